import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  title?: string;
  price: string;
  /** Struck through, beside a lowered price. */
  priceBefore?: string;
  /** What the press opens, for screen readers. */
  opens?: string;
  onPress: () => void;
  /** The picture and what lies over it. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * What a product's card and a sponsored one have in common. It has no accessibility label: screen readers
 * read the texts inside.
 */
export function ProductTile({ title, price, priceBefore, opens, onPress, children, style }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint={i18n.t('products.opensHint', { name: opens })}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed, style]}
    >
      <View>{children}</View>
      <View style={styles.details}>
        <VorplaTextV2
          dynamicType="Caption1"
          numberOfLines={2}
          maxFontSizeMultiplier={1.2}
          style={styles.tight}
        >
          {title}
        </VorplaTextV2>
        <View style={styles.prices}>
          <VorplaTextV2
            dynamicType="Footnote"
            fontWeight="bold"
            color={priceBefore ? 'error' : undefined}
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={styles.price}
          >
            {price}
          </VorplaTextV2>
          {priceBefore ? (
            <VorplaTextV2
              dynamicType="Caption2"
              color="info"
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              accessibilityLabel={i18n.t('products.priceBefore', { price: priceBefore })}
              style={[styles.tight, styles.before]}
            >
              {priceBefore}
            </VorplaTextV2>
          ) : null}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.background,
  },
  pressed: { opacity: 0.8 },
  details: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.SIX,
  },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: Spacing.FOUR },
  // A browser cuts the last digit by less than a pixel, which shows.
  price: { paddingRight: 1 },
  tight: { letterSpacing: 0 },
  before: { flexShrink: 1, textDecorationLine: 'line-through' },
});
