/*
 * Draws a small outlined pill with a title and passes other touchable props through.
 */
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = Omit<TouchableOpacityProps, 'children'> & { title: string };

/**
 * The caller's style comes last in the array, so it can override the pill, and the remaining props
 * are spread after the defaults, so a caller's hitSlop wins too. The disabled prop is picked out
 * because it dims the pill besides blocking the press.
 */
export function PaymentMethodCardButton({ title, disabled, style, ...touchableProps }: Props) {
  const { colors } = useAppTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={6}
      style={[
        styles.pill,
        { borderColor: colors.text, backgroundColor: colors.background },
        disabled && styles.disabled,
        style,
      ]}
      {...touchableProps}
    >
      <VorplaTextV2 color="primary" style={styles.title}>
        {title}
      </VorplaTextV2>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    borderRadius: 30,
    borderWidth: 2,
    paddingVertical: Spacing.SIX,
    paddingHorizontal: Spacing.SIXTEEN,
  },
  disabled: { opacity: 0.3 },
  title: { fontSize: 14 },
});
