/*
 * Shows a dots button that mounts the edit sheets for one wishlist, and tells the parent of a
 * deletion only after those sheets have gone. EditList raises one flag when the list is deleted
 * and clears the other when it has gone; an effect waits for both.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { EditList } from './EditList';

type Props = {
  wishlist: WishlistGroup;
  direction?: 'horizontal' | 'vertical';
  onRenamed?: (wishlist: WishlistGroup) => void;
  /** The list is deleted, and the sheet has gone. */
  onDeleted?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ThreeDotsMenu({ wishlist, direction = 'vertical', onRenamed, onDeleted, style }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Separate from isOpen, as the deletion comes while the sheets are still up: true with isOpen
  // true tells nothing yet, and onDeleted follows when isOpen turns false.
  const [isDeleted, setDeleted] = useState(false);
  // Reads the newest onDeleted without being a dependency, so a parent that passes a new function
  // on each render doesn't get a second call.
  const tellDeleted = useEffectEvent(() => onDeleted?.());
  useEffect(() => {
    if (isDeleted && !isOpen) tellDeleted();
  }, [isDeleted, isOpen]);
  return (
    <>
      <BaseButton
        type="icon"
        icon={direction === 'horizontal' ? 'more-horiz' : 'more-vert'}
        iconSize={24}
        accessibilityLabel={i18n.t('editWishlistFlow.manageNamed', { listName: wishlist.name })}
        onPress={() => setOpen(true)}
        style={[styles.target, style]}
      />
      {isOpen && (
        <EditList
          wishlist={wishlist}
          onRenamed={onRenamed}
          onDeleted={() => setDeleted(true)}
          onGone={() => setOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ target: { width: 44, height: 44 } });
