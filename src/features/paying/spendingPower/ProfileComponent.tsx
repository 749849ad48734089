/*
 * Renders either the initial alone or a pill with the initial and a label on spending power.
 * `useShowSpendingPowerBanner` decides between three outcomes: the amount, the call to get
 * started, or neither. The tap belongs to whichever element is outermost, the icon or the pill.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { HighIndicatorValue, LowIndicatorValue } from '@/components/icons/progressIndicator';
import { ColorsV2 } from '@/components/styles/colors';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectNameInitial } from '@/features/shopper/profile/model/profileSelectors';
import { NameIcon } from '@/features/shopper/profile/NameIcon';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { useShowSpendingPowerBanner } from './model/useShowSpendingPowerBanner';
import { caculateAvailableSpendingPowerLimitPercentageByTotal } from './model/spendingPowerHelpers';

const { colors } = theme;

/**
 * Checks from the top down, so the first threshold reached wins. NaN means that there is no
 * percentage: each comparison with it is false, so it falls through to the last line. That is why
 * the third check isn't superfluous, though it looks like the rest of the second.
 */
function boltColor(percentage: number, mayGetStarted: boolean): string | undefined {
  if (percentage >= HighIndicatorValue) return colors.highIndicatorAction;
  if (percentage >= LowIndicatorValue) return colors.mediumIndicatorAction;
  if (percentage < LowIndicatorValue) return colors.lowIndicatorAction;
  return mayGetStarted ? ColorsV2.orange100 : undefined;
}

type Props = {
  onTap?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Both are of the view around the initial, for whoever points at it. */
  nameIconRef?: Ref<View>;
  onLayout?: ViewProps['onLayout'];
};

/** For a header: the shopper's initial, and beside it what they can spend or the call to find out. */
export function ProfileComponent({ onTap, containerStyle, nameIconRef, onLayout }: Props) {
  const initial = useAppSelector(selectNameInitial);
  // The status may not be there yet; the limit is then undefined, and the amount below is shown as
  // zero cents.
  const limit = useAppSelector((state) => selectVorplaUp(state)?.credit_limit);
  const isGuest = useIsAGuestUser();
  const { showSpendingPower, showSpendingPowerGetStarted } = useShowSpendingPowerBanner();
  const isAlone = !showSpendingPower && !showSpendingPowerGetStarted;
  // `collapsable={false}` keeps Android from flattening this view away, which would leave the ref
  // and the layout callback without a native view. Without an initial the icon is drawn as for a
  // guest. It takes the tap only when it stands alone, since otherwise the pill around it does.
  const icon = (
    <View ref={nameIconRef} onLayout={onLayout} collapsable={false}>
      <NameIcon
        testID="nameIcon"
        nameInitial={initial ?? ''}
        isGuestUser={isGuest || !initial}
        onTap={isAlone ? onTap : undefined}
      />
    </View>
  );
  if (isAlone) return icon;

  // A percentage only makes sense beside an amount. NaN, unlike 0, doesn't count as low: 0 would
  // paint the bolt in the low colour for someone who has merely not started.
  const percentage = showSpendingPower
    ? caculateAvailableSpendingPowerLimitPercentageByTotal(limit ?? {})
    : NaN;
  // Shared by both forms of the pill: under the amount in medium weight, or in bold as the heading
  // above the call.
  const label = (
    <View style={styles.row}>
      <VorplaTextV2
        fontWeight={showSpendingPower ? 'medium' : 'bold'}
        maxFontSizeMultiplier={1.2}
        style={styles.small}
      >
        {i18n.t('spendingPower')}
      </VorplaTextV2>
      <MaterialIcon name="bolt" size={16} color={boltColor(percentage, showSpendingPowerGetStarted)} />
    </View>
  );
  // Guests are asked to sign in and others to get started, both under the same label. The font
  // scaling is capped at 1.2 throughout the pill, so that large system fonts don't blow up the
  // header.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID="profile-pill"
      hitSlop={4}
      onPress={onTap}
      style={[styles.pill, containerStyle]}
    >
      {icon}
      {showSpendingPower ? (
        <View>
          <VorplaTextV2 fontWeight="bold" maxFontSizeMultiplier={1.2} style={styles.amount}>
            {i18n.formatCents(limit?.available_credit_limit_in_cents ?? 0)}
          </VorplaTextV2>
          {label}
        </View>
      ) : (
        <View>
          {label}
          <VorplaTextV2 maxFontSizeMultiplier={1.2} style={[styles.small, styles.link]}>
            {i18n.t(isGuest ? 'guestUserVcView.cta' : 'getStarted')}
          </VorplaTextV2>
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingRight: 12,
    borderRadius: 32,
    backgroundColor: colors.actionLightNonTransparent,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  amount: { fontSize: 13, lineHeight: 16 },
  small: { fontSize: 12, lineHeight: 16 },
  link: { textDecorationLine: 'underline' },
});
