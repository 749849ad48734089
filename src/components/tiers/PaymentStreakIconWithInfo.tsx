/*
 * Draws one tier as a column: a ring around a badge or a lock, the points below it inside the
 * ring, and the name underneath. It keeps no state: the `tier` object decides what is shown, and a
 * press hands the same object back to the caller. `size` picks one row of `looks`, from which the
 * widths, the disc and the text styles follow. Texts are held to one line that shrinks, because
 * the column's width is fixed by the icon and not by the words.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { i18n } from '@/core/i18n/i18n';

import { MaterialIcon } from '../icons/MaterialIcon';
import { PaymentStreakIcons } from '../icons/paymentStreakIcons/PaymentStreakIcons';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type PaymentStreakTierInfo = {
  /** The tier's id, which picks its picture. */
  cohortTag: string;
  /** Translated; empty means no name line. */
  name?: string;
  /** Such as "0/20"; empty means no points. */
  pointText?: string;
  /**
   * Gives the ring the tier's gradient and a width of 2 in place of a grey 1, and makes the name
   * bold.
   */
  isCurrentTier?: boolean;
  /** Not reached yet. */
  locked?: boolean;
  /**
   * Needs two colours or more; with none or one, grey is drawn instead.
   */
  backgroundGradient?: readonly string[];
};

export type PaymentStreakIconWithInfoProps = {
  tier: PaymentStreakTierInfo;
  /**
   * Without it the column is disabled and isn't announced as a button.
   */
  onPressTier?: (tier: PaymentStreakTierInfo) => void;
  size?: 'small' | 'medium' | 'large';
};

/**
 * `icon` is the side of the disc; `first` styles the points and the name, `second` the word under
 * the points.
 */
const looks: Record<string, { icon: number; first: DynamicType; second: DynamicType }> = {
  small: { icon: 24, first: 'Caption1', second: 'Caption2' },
  medium: { icon: 32, first: 'Body', second: 'Footnote' },
  large: { icon: 48, first: 'Body', second: 'Callout' },
};

/** One line in a fixed width: shrinks to fit and doesn't follow the phone's text size. */
const fixedLine = { numberOfLines: 1, adjustsFontSizeToFit: true, allowFontScaling: false } as const;

/** A tier of the payment streak: badge or lock, points, and its name. */
export function PaymentStreakIconWithInfo({
  tier,
  onPressTier,
  size = 'small',
}: PaymentStreakIconWithInfoProps) {
  const { colors } = useAppTheme();
  // The fallback serves callers that pass a size from untyped data.
  const { icon, first, second } = looks[size] ?? looks.small;
  const { name, pointText, isCurrentTier = false, locked = false, backgroundGradient = [] } = tier;

  // A flat fill, written as two equal stops because a gradient needs at least two.
  const grey = [colors.disableBackground, colors.disableBackground] as const;
  const [start, ...rest] = backgroundGradient;
  // Taken apart and put together in the same order, only to show the type checker that two stops
  // exist: three colours become `start`, `rest[0]` and a `rest.slice(1)` of one.
  const gradient = rest.length > 0 ? ([start, rest[0], ...rest.slice(1)] as const) : grey;
  // Half the side as radius makes a circle: 24 gives 12. The column is then 2 * 24 + 4 = 52 wide,
  // and the current tier's ring takes 2 on either side. That leaves 48, which equals the inside's
  // `minHeight`, so it is round until the content grows taller.
  const disc = { width: icon, height: icon, borderRadius: icon / 2 };
  return (
    <TouchableOpacity
      accessibilityRole={onPressTier && 'button'}
      disabled={!onPressTier}
      onPress={() => onPressTier?.(tier)}
      style={[styles.column, { width: 2 * icon + 4 }]}
    >
      <LinearGradient
        colors={isCurrentTier ? gradient : grey}
        style={[styles.ring, { padding: isCurrentTier ? 2 : 1 }]}
      >
        <View style={[styles.inside, { minHeight: 2 * icon, backgroundColor: colors.backgrounds.white }]}>
          {locked ? (
            <View style={[styles.disc, disc, { backgroundColor: colors.disableBackground }]}>
              <MaterialIcon name="lock-outline" size={icon} color={colors.disableTextV2} />
            </View>
          ) : (
            <LinearGradient colors={gradient} style={[styles.disc, disc]}>
              <PaymentStreakIcons paymentStreakTier={tier.cohortTag} iconSize={size} isWhiteIcon />
            </LinearGradient>
          )}
          {pointText ? (
            <View style={styles.points}>
              <VorplaTextV2 {...fixedLine} dynamicType={first} style={styles.text}>
                {pointText}
              </VorplaTextV2>
              <VorplaTextV2 {...fixedLine} dynamicType={second} fontWeight="normal" style={styles.text}>
                {i18n.t('PaymentStreakActivityView.tierList.points')}
              </VorplaTextV2>
            </View>
          ) : null}
        </View>
      </LinearGradient>
      {name ? (
        <VorplaTextV2
          {...fixedLine}
          dynamicType={first}
          fontWeight={isCurrentTier ? 'bold' : 'medium'}
          style={[styles.text, { color: locked ? colors.texts.disabled : colors.texts.main }]}
        >
          {name}
        </VorplaTextV2>
      ) : null}
    </TouchableOpacity>
  );
}

/**
 * `flexShrink` lets a column get narrower than its set width when a row runs out of room.
 * `overflow` cuts the badge at the disc's round edge.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 0, flexShrink: 1, gap: Spacing.FOUR, alignItems: 'center' },
  // A circle that grows with its content.
  ring: { width: '100%', borderRadius: 1000 },
  inside: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.FOUR,
    padding: Spacing.FOUR,
    borderRadius: 1000,
  },
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  points: { marginBottom: Spacing.EIGTH, alignSelf: 'stretch' },
  text: { textAlign: 'center' },
});
