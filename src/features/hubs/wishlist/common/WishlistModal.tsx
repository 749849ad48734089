/*
 * Gives the wishlist sheets one common set of props by handing visible and closeModal to the
 * general Sheet under the names that it expects.
 */
import type { ComponentProps } from 'react';
import { Sheet } from '@/components/page/Sheet';

export type WishlistSheetProps = {
  visible: boolean;
  closeModal: () => void;
  /** It has slid out. */
  onModalHide?: () => void;
};

type Props = WishlistSheetProps &
  Pick<ComponentProps<typeof Sheet>, 'title' | 'foot' | 'onEndReached' | 'children'>;

export function WishlistModal({ visible, closeModal, ...sheet }: Props) {
  return <Sheet {...sheet} isVisible={visible} onClose={closeModal} />;
}
