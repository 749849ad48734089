/*
 * Draws a store type's subcategories as a horizontal row of chips and hands the pressed one to the
 * caller. The selection belongs to the caller: a press on the selected chip is reported like any
 * other, so whether it clears the choice is decided there.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { markChosen } from '@/platform/chosen';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import type { StoreType } from '@/features/stores/storeDirectory/model/types';

type Props = {
  subCategoryNameData: StoreType[];
  selectedSubCategory?: StoreType | null;
  onSubCategoryPillPress: (subCategory: StoreType) => void;
};

export function SubCategoriesList({
  subCategoryNameData,
  selectedSubCategory,
  onSubCategoryPillPress,
}: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      fsClass="fs-unmask"
      contentContainerStyle={styles.row}
    >
      {subCategoryNameData.map((item) => {
        // Selection goes by `code`, so a selected object from another load still matches. The key
        // below is the name, so names must be unique within the list.
        const isSelected = item.code === selectedSubCategory?.code;
        // `disabled` goes to the chip alone. The Pressable around it has no such prop, so chips
        // that aren't selected still take presses.
        return (
          <Pressable
            key={item.name}
            accessibilityRole="button"
            {...markChosen('button', isSelected)}
            onPress={() => onSubCategoryPillPress(item)}
            style={styles.pill}
          >
            <Chip
              content={item.name}
              chipType={CHIP_TYPE.FILTER_LABEL_PRIMARY}
              chipTextSize="large"
              textTransform="none"
              disabled={!isSelected}
            />
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 12 }, pill: { padding: Spacing.FOUR } });
