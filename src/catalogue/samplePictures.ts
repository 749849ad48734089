import { ConfigMap } from '@/core/config/configMap';

/** Pictures that the local back end draws. */
const picture = (path: string) =>
  new URL(`/pages/images/${path}`, ConfigMap.getCurrent().urls.vorplaCMS).href;

export const sampleLogo = () => picture('stores/northfold-outfitters-logo.svg');
export const sampleGiftCard = () => picture('stores/lantern-row-books-giftcard.svg');
