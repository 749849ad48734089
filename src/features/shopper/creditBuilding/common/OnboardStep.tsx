/*
 * Draws one row of the joining steps, with colours, arrow and pressing all decided by its status.
 * The status picks a look from a table, the row is built once from that look, and then it is
 * wrapped either in a button or in a plain group. Both wrappers carry the same spoken label, so a
 * screen reader hears the status that sighted users get from the colours.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { i18n } from '@/core/i18n/i18n';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { STATUS_ACTIVE, STATUS_DONE, STATUS_LOCKED, type StepStatus } from '../vorplaUpConstants';

type Props = {
  status: StepStatus;
  text: string;
  /**
   * Without it the row is a plain group, whatever the status.
   */
  onPress?: () => void;
  isLoading?: boolean;
  /**
   * Hides only the arrow; the row can still be pressed.
   */
  hideStartButton?: boolean;
  iconName?: IconName;
};

const { colors } = theme;
/**
 * A gradient needs at least two colours. The same one twice gives an even fill, so each status can
 * go through the same component.
 */
const flat = [colors.card, colors.card] as const;
/**
 * Shared by the locked and the next step, which therefore look alike; the spoken label tells them
 * apart.
 */
const plain = { fill: flat, text: colors.text, badge: colors.divider, icon: colors.subTextV2 };
/**
 * Looked up by status, so a new status needs an entry here. With four evenly spread stops and the
 * first three equal, the active fill starts to change at two thirds of the width.
 */
const looks = {
  done: {
    fill: flat,
    text: colors.backgroundDarkPurple,
    badge: colors.successBackground,
    icon: colors.successAction,
  },
  active: {
    // It turns light only behind the arrow: white text would fade on it.
    fill: [
      colors.gradientLeftPurple,
      colors.gradientLeftPurple,
      colors.gradientLeftPurple,
      colors.gradientRightPurple,
    ] as const,
    text: colors.card,
    badge: colors.text,
    icon: colors.card,
  },
  locked: plain,
  next: plain,
};

/** One step towards membership. What is done, or not yet within reach, can't be pressed. */
export function OnboardStep({ status, text, onPress, isLoading, hideStartButton, iconName }: Props) {
  // While loading the row takes no space at all, so the content below moves down when it appears.
  if (isLoading) return null;
  const look = looks[status];
  // The status doubles as the translation key, so each one needs a text under `onboardStep`.
  const label = `${text}. ${i18n.t(`onboardStep.${status}`)}`;
  const row = (
    <LinearGradient colors={look.fill} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.row}>
      {iconName ? (
        <View style={[styles.badge, { backgroundColor: look.badge }]}>
          <MaterialIcon name={iconName} size={20} color={look.icon} />
        </View>
      ) : null}
      <VorplaTextV2 dynamicType="Subhead" style={[styles.text, { color: look.text }]}>
        {text}
      </VorplaTextV2>
      {status === STATUS_ACTIVE && onPress && !hideStartButton ? (
        <MaterialIcon name="arrow-forward-ios" size={16} color={colors.card} />
      ) : null}
    </LinearGradient>
  );
  // A next step with `onPress` is a button too, though it shows no arrow: that one is kept for the
  // active step.
  return onPress && status !== STATUS_DONE && status !== STATUS_LOCKED ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.7}
      onPress={onPress}
    >
      {row}
    </TouchableOpacity>
  ) : (
    <View accessible role="group" aria-label={label}>
      {row}
    </View>
  );
}

/**
 * The height is a minimum, so long or enlarged text can make the row grow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: 62,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH,
    borderRadius: 10.5,
    borderWidth: 1,
    borderColor: colors.divider,
  },
  badge: { padding: Spacing.EIGTH, borderRadius: 18 },
  text: { flex: 1 },
});
