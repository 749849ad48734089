/*
 * Draws a plan as a row of circles, one per payment, each filled as far as the total is paid by
 * then and captioned with when it falls due. Four payments give a quarter, a half, three quarters
 * and a full circle with a tick; a single payment gives just the full one, drawn larger.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { i18n } from '@/core/i18n/i18n';
import { Palette } from '@/components/illustrations/palette';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * Pie slices around the centre (28, 28) with radius 26, clockwise from the top: 90, 180 and 270
 * degrees. Index 0 means one quarter paid. The last needs the large-arc flag, as it spans more
 * than 180 degrees. A full circle has no entry, because an arc can't end where it starts.
 */
const quarters = ['M28 28V2A26 26 0 0 1 54 28Z', 'M28 28V2A26 26 0 0 1 28 54Z', 'M28 28V2A26 26 0 1 1 2 28Z'];

/** How much is paid after each payment of a plan. */
export function PlanPicture({ payments }: { payments: 1 | 4 }) {
  // Only the drawn size changes; the 56-unit view box stays, so the same paths fit both.
  const size = payments === 1 ? 88 : 48;
  // The fill follows paid, the caption follows index. In four payments, indexes 0 to 3 read today,
  // 2, 4 and 6 weeks; the single payment has paid 3 but index 0, so it is full and due today.
  return (
    <View style={styles.panel}>
      {(payments === 1 ? [3] : [0, 1, 2, 3]).map((paid, index) => (
        <View key={paid} style={styles.payment}>
          <Svg width={size} height={size} viewBox="0 0 56 56" aria-hidden>
            <Circle
              cx={28}
              cy={28}
              r={26}
              fill={paid === 3 ? Palette.violet : Palette.white}
              stroke={Palette.ink}
              strokeWidth={1.5}
            />
            {paid < 3 ? (
              <Path
                d={quarters[paid]}
                fill={Palette.violet}
                stroke={Palette.ink}
                strokeWidth={1.5}
                strokeLinejoin="round"
              />
            ) : (
              <Path
                d="M18 29l7 7 14-15"
                fill="none"
                stroke={Palette.white}
                strokeWidth={4}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            )}
          </Svg>
          <VorplaTextV2 dynamicType="Caption1" color="primary" style={styles.label}>
            {index === 0
              ? i18n.t('vcPaymentPlanView.today')
              : i18n.t('vcPaymentPlanView.weeks', { weeks: index * 2 })}
          </VorplaTextV2>
        </View>
      ))}
    </View>
  );
}

/**
 * Equal flex shares the row evenly, which also centres a lone payment.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 144,
    padding: Spacing.EIGTH,
    borderRadius: 12,
    backgroundColor: theme.colors.actionTransparent,
  },
  payment: { flex: 1, alignItems: 'center', gap: Spacing.EIGTH },
  label: { textAlign: 'center' },
});
