/*
 * Draws the card that starts a new list, and beside it the sheet that asks for the name. A press
 * only sets a flag; creating the list and opening it is left to CreateList. The card lies flat as
 * a row or stands as a narrower column.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CreateList } from './CreateList';
import { cardStyles, useThumbnailSize } from './WishlistCard';

export function NewWishlistCard({ direction = 'horizontal' }: { direction?: 'horizontal' | 'vertical' }) {
  const [isCreating, setCreating] = useState(false);
  const isColumn = direction === 'vertical';
  // A column gets a smaller square: with a frame of 400, a row has 80 and a column 54.
  const size = useThumbnailSize() - (isColumn ? 26 : 0);
  // CreateList is rendered even while hidden, because it opens the new list only after its sheet
  // has closed.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() => setCreating(true)}
        style={[cardStyles.card, isColumn && styles.column]}
      >
        <View style={[cardStyles.square, cardStyles.empty, { width: size, height: size }]}>
          <MaterialIcon name="add" size={28} color={theme.colors.action} />
        </View>
        <VorplaTextV2 dynamicType={isColumn ? 'Footnote' : 'Subhead'} fontWeight="bold" color="secondary">
          {i18n.t('createWishlistFlow.newList')}
        </VorplaTextV2>
      </Pressable>
      <CreateList visible={isCreating} closeModal={() => setCreating(false)} />
    </>
  );
}

/**
 * Applied after the shared card style, so it turns the row into a column. The left padding then
 * equals the right one, which keeps the content centred.
 */
const styles = StyleSheet.create({
  column: { flexDirection: 'column', justifyContent: 'center', gap: Spacing.FOUR, paddingLeft: 12 },
});
