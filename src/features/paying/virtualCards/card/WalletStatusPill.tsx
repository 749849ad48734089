/*
 * Draws a wallet icon and a translated text in a rounded bar that can't be pressed; it takes a
 * translation key, not finished text.
 */
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { WalletIcon } from '@/components/logos/WalletIcon';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Says where a card stands that needs no button any more. */
export function WalletStatusPill({ text }: { text: TextKey }) {
  return (
    <View style={styles.pill}>
      <WalletIcon />
      <VorplaTextV2 dynamicType="Body" fontWeight="bold" style={styles.text}>
        {i18n.t(text)}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The radius is half the minimum height, so the ends of a bar with one line are half circles. A
 * long text shrinks to the room left and wraps, and the bar grows with it.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    minHeight: 50,
    paddingHorizontal: Spacing.SIXTEEN,
    borderRadius: 25,
    backgroundColor: ColorsV2.lightGray100,
  },
  text: { flexShrink: 1 },
});
