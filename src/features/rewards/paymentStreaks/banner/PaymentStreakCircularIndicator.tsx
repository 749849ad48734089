/*
 * Draws a tier's badge inside a disc with up to two progress arcs around it. The size name fixes
 * the geometry, and the state or tier fixes the colours, which the disc, the main ring and the
 * error sign share. Without a value, a plain border stands in for the rings.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { arcShare, indicatorGeometry } from '@/components/icons/progressIndicator';
import { ProgressRing } from '@/components/icons/ProgressRing';
import { useAppTheme } from '@/components/styles/theme';
import { tierNameOf } from '../model/tierConstants';

type Props = {
  paymentStreakTier: string;
  iconSize?: 'small' | 'medium' | 'large';
  /** In percent. Without it there is no ring. */
  value?: number;
  /** A paler arc under the first: where pending payments will take it. */
  lowerLevelValue?: number;
  enableLowerLevelIndicator?: boolean;
  disabled?: boolean;
  error?: boolean;
  duration?: number;
  clockwise?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A tier's badge in the ring of its progress. */
export function PaymentStreakCircularIndicator({
  paymentStreakTier,
  iconSize,
  value,
  lowerLevelValue = 0,
  enableLowerLevelIndicator,
  disabled,
  error,
  duration,
  clockwise = true,
  containerStyle,
}: Props) {
  const { colors } = useAppTheme();
  const { radius, stroke, border, glyph } = indicatorGeometry(iconSize);
  const name = tierNameOf(paymentStreakTier);
  // The first match wins: disabled, then error, then the tier's own colours, and transparent ones
  // for a tier that has no known name. With both flags set the colours are the disabled ones,
  // though the error sign still replaces the badge.
  const { background, main } =
    (disabled && { background: colors.backgroundGrayTransparent, main: colors.disableAction }) ||
    (error && { background: colors.errorBackground, main: colors.errorAction }) ||
    (name
      ? colors.paymentStreak[name]
      : { background: colors.actionTransparent, main: colors.actionTransparent });
  // Because of `||`, a duration of 0 also becomes 1000.
  const ring = { radius, stroke, clockwise, duration: duration || 1000 };
  // The paler ring comes first so the main one is painted over it, and the main track turns
  // transparent to let it show: with 40 and 60 percent, the stretch from 40 to 60 stays pale. A
  // value of 0 still draws a ring with its track; only undefined removes it.
  return (
    <View
      style={[
        styles.disc,
        { width: radius * 2, height: radius * 2, borderRadius: radius, backgroundColor: background },
        value === undefined && { borderWidth: border, borderColor: main },
        containerStyle,
      ]}
    >
      {value !== undefined && enableLowerLevelIndicator ? (
        <ProgressRing
          {...ring}
          share={arcShare(lowerLevelValue)}
          color={colors.dividerV2}
          trackColor={colors.borderLight}
        />
      ) : null}
      {value !== undefined ? (
        <ProgressRing
          {...ring}
          share={arcShare(value)}
          color={main}
          trackColor={enableLowerLevelIndicator ? 'transparent' : colors.disableBackground}
        />
      ) : null}
      {error ? (
        <MaterialIcon name="error-outline" size={glyph} color={main} />
      ) : (
        <PaymentStreakIcons
          paymentStreakTier={paymentStreakTier}
          iconSize={iconSize === 'small' ? 'xSmall' : 'small'}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
