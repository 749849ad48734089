import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '../styles/spacing';
import type { ColorVariant } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type AmountRowProps = {
  label: string;
  cents: number;
  /** Shown right after the label, on the same line. */
  children?: ReactNode;
  /** With a minus sign: it was taken off, or came back. */
  isNegative?: boolean;
  isTotal?: boolean;
  color?: ColorVariant;
};

/** What something is at one end, how much at the other. */
export function AmountRow({ label, cents, children, isNegative, isTotal, color }: AmountRowProps) {
  const text = { dynamicType: 'Subhead', color, fontWeight: isTotal ? 'bold' : undefined } as const;
  const amount = i18n.formatCents(cents);
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <VorplaTextV2 {...text} style={styles.text}>
          {label}
        </VorplaTextV2>
        {children}
      </View>
      <VorplaTextV2 {...text}>{isNegative ? `-${amount}` : amount}</VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacing.SIXTEEN,
    paddingVertical: Spacing.FOUR,
  },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Spacing.FOUR },
  text: { flexShrink: 1 },
});
