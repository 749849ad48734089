/*
 * The large gradient store icon in the app's icon frame, ready to serve as a heading's picture.
 */
import { GradientStoreIcon } from '@/components/icons/GradientStoreIcon';
import { VorplaIcon } from '@/components/icons/VorplaIcon';

export const StorePicture = () => (
  <VorplaIcon icon={<GradientStoreIcon size="large" />} size="large" variant="standard" color="secondary" />
);
