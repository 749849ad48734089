import { i18n } from '@/core/i18n/i18n';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { EmptyState } from '@/components/page/EmptyState';

/** In place of the lists, for a shopper who has no payment method yet. */
export function AddFirstCardNotice({ handleAddCard }: { handleAddCard: () => void }) {
  return (
    <EmptyState
      picture={<EmptyPaymentMethods width={220} />}
      title={i18n.t('addFirstCardNotice.title')}
      text={i18n.t('addFirstCardNotice.subTitle')}
      action={{ title: i18n.t('addFirstCardNotice.addCard'), onPress: handleAddCard }}
    />
  );
}
