/*
 * Draws the store categories as a sideways scrolling row of pills, from the fixed list in the
 * helpers, and gives `PillIcon` to store rows as well. The chosen pill comes in as a prop and
 * presses go out by key, so the parent holds the state. Taps are handled while the keyboard is up,
 * so a pill can be pressed in mid-search without closing the keyboard first.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { markChosen } from '@/platform/chosen';
import { i18n } from '@/core/i18n/i18n';
import { GradientStoreIcon } from '@/components/icons/GradientStoreIcon';
import { LumivoIcon } from '@/components/icons/LumivoIcon';
import { PremiumIcon } from '@/components/icons/PremiumIcon';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { type Pill, vcStoreCategoryList } from './storeSearchHelpers';

/**
 * `onSelectedCategory` also fires for the pill that is already chosen; whether that clears it is
 * up to the parent.
 */
type Props = { selectedCategory?: Pill; onSelectedCategory: (pill: Pill) => void };

export function HorizontalVCStoreCategoryPillList({ selectedCategory, onSelectedCategory }: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.pills}
    >
      {vcStoreCategoryList.map(({ key, name }) => {
        // With no category chosen, `selectedCategory` is undefined and equals no key, so every
        // pill is drawn plain.
        const isSelected = key === selectedCategory;
        return (
          <Pressable
            key={key}
            accessibilityRole="button"
            {...markChosen('button', isSelected)}
            onPress={() => onSelectedCategory(key)}
            style={styles.target}
          >
            <View style={[styles.pill, isSelected && styles.selected]}>
              <PillIcon pill={key} isSelected={isSelected} />
              <VorplaTextV2 dynamicType="Footnote" color={isSelected ? 'contrast' : 'default'}>
                {i18n.t(name)}
              </VorplaTextV2>
            </View>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

export function PillIcon({ pill, isSelected }: { pill: Pill; isSelected?: boolean }) {
  // Left undefined when not chosen, so that each icon falls back to its own colour, or to
  // 'success' for deals.
  const color = isSelected ? 'contrast' : undefined;
  if (pill === 'lumivo') return <LumivoIcon iconSize="small" color={color} />;
  if (pill === 'premium') return <PremiumIcon isVorplaIcon vorplaIconSize="mini" color={color} />;
  if (pill === 'deals') return <VorplaIcon icon="local-offer" iconSize={18} color={color ?? 'success'} />;
  // Reached by 'vorpla-partner', and by a new key until it gets a branch above. The gradient icon
  // is given no colour here, so a chosen pill swaps it for a plain storefront in the contrast
  // colour.
  return isSelected ? <VorplaIcon icon="storefront" iconSize={20} color={color} /> : <GradientStoreIcon />;
}

/**
 * A radius of 17 is half the height of 34, which makes the ends full half circles; change the two
 * together. The pressable around it is taller, at 44.
 */
const styles = StyleSheet.create({
  pills: { gap: Spacing.EIGTH, paddingHorizontal: GUTTER },
  target: { minHeight: 44, justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: theme.colors.dividerV2,
  },
  selected: { backgroundColor: theme.colors.primary, borderColor: theme.colors.primary },
});
