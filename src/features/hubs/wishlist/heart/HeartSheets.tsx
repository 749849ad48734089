/*
 * Keeps one value, shown, that names the visible sheet; undefined means the last one is closing.
 * The add sheet can hand over to the create sheet, and both stay mounted so that each can slide.
 */
import { useState } from 'react';
import { CreateList } from '../common/CreateList';
import { AddProductModal } from './AddProductModal';
import { RemoveProductModal } from './RemoveProductModal';
import type { HeartProps } from './WishlistFavoriteButton';

export type HeartSheetsProps = HeartProps & { first: 'add' | 'remove'; onGone: () => void };

/** What one press on a heart opens, from the first sheet until the last has slid out. */
export function HeartSheets({ first, onGone, ...heart }: HeartSheetsProps) {
  const [shown, setShown] = useState<typeof first | 'create' | undefined>(first);
  const sheet = (name: typeof shown) => ({
    visible: shown === name,
    closeModal: () => setShown(undefined),
    // When 'add' hides to make way for 'create', shown is already 'create', so onGone is held back
    // until a sheet hides with none to follow.
    onModalHide: () => !shown && onGone(),
  });
  // Goes by first, not shown, so the remove sheet stays mounted while it slides out.
  if (first === 'remove') return <RemoveProductModal {...heart} {...sheet('remove')} />;
  return (
    <>
      <AddProductModal {...heart} {...sheet('add')} handleCreateNewList={() => setShown('create')} />
      <CreateList {...sheet('create')} autoAddProductIds={[heart.product.id]} />
    </>
  );
}
