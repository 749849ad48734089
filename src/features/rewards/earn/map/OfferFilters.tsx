/*
 * Draws a horizontal row of category chips, led by one for all categories, and keeps the chosen
 * chip in view. The choice belongs to the parent: a press only reports the code, and the chip
 * changes its look when `selectedFilters` comes back changed. Each chip records its horizontal
 * place when laid out, and an effect uses those places to scroll.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { markChosen } from '@/platform/chosen';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE, type ChipType } from '@/components/messages/chipTypes';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { ALL_CATEGORIES } from '../model/earnConstants';
import type { OfferCategoryRecord } from '../model/types';

type Props = {
  availableFilters: OfferCategoryRecord[];
  selectedFilters: string[];
  /** `ALL_CATEGORIES` for the first chip. */
  onFilterChange: (code: string) => void;
  chipStyle?: StyleProp<ViewStyle>;
  /** The look of a chip that isn't chosen. */
  disabledChipType?: ChipType;
};

/** A row of categories, which scrolls to the chosen one. */
export function OfferFilters({
  availableFilters,
  selectedFilters,
  onFilterChange,
  chipStyle,
  disabledChipType = CHIP_TYPE.FILTER_LABEL_SECONDARY,
}: Props) {
  const row = useRef<ScrollView>(null);
  // Left edge of each chip by category code. A ref, since a new measurement needs no new drawing.
  const places = useRef<Record<string, number>>({});
  // Several filters may be selected, but the row can scroll to one place, so the first counts;
  // with none it is the chip for all.
  const chosen = selectedFilters[0] ?? ALL_CATEGORIES;

  useEffect(() => {
    // Put off to the next timer turn, to give chips that were just added a chance to report their
    // layout. A chip without a known place causes no scroll.
    const timer = setTimeout(() => {
      const x = places.current[chosen];
      // Stops one gutter before the chip, so that it doesn't stick to the screen's edge. The first
      // chip starts right after the row's padding of one gutter, so its target is 0.
      if (x !== undefined) row.current?.scrollTo({ x: x - GUTTER, animated: true });
    }, 0);
    return () => clearTimeout(timer);
  }, [chosen, availableFilters]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.frame}
      contentContainerStyle={styles.row}
    >
      {[ALL_CATEGORIES, ...availableFilters.map(({ code }) => code)].map((code) => {
        // The first chip has no entry of its own in `selectedFilters`: an empty array is what
        // marks it as chosen.
        const isChosen = code === ALL_CATEGORIES ? !selectedFilters.length : selectedFilters.includes(code);
        const text = code === ALL_CATEGORIES ? 'offerCategories2.all' : `offerCategories2.${code}`;
        return (
          <TouchableOpacity
            key={code}
            accessibilityRole="button"
            activeOpacity={0.7}
            hitSlop={6}
            onPress={() => onFilterChange(code)}
            onLayout={({ nativeEvent }) => {
              places.current[code] = nativeEvent.layout.x;
            }}
            {...markChosen('button', isChosen)}
          >
            <Chip
              content={i18n.t(text as TextKey, { defaults: [{ scope: 'offerCategories2.OTHER' }] })}
              chipType={isChosen ? CHIP_TYPE.FILTER_LABEL_PRIMARY : disabledChipType}
              chipTextSize="large"
              textTransform="none"
              style={[styles.flat, chipStyle]}
            />
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 0, flexShrink: 0 },
  row: { gap: Spacing.EIGTH, paddingHorizontal: GUTTER, paddingVertical: Spacing.FOUR },
  flat: { shadowOpacity: 0, elevation: 0 },
});
