/*
 * Draws one row of streak activity. An activity that carries a tier becomes a banner about the
 * tier change, which can't be pressed; without one it becomes a payment row with shop, points,
 * instalment and date. Both share the caption, worked out from remotely configured texts, and the
 * base look, so these are prepared before the branch. The list type matters only to payment rows,
 * where it decides whether points are drawn.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import { getPaymentStreakTierTranslation, getTierGradient } from '../tierFunctions';
import type { PaymentStreakActivity } from '../model/types';
import { captionOf, type EventTexts, signedPoints, tierChangeOf } from './activityHelpers';

type Props = {
  activity: PaymentStreakActivity;
  /** The list that it stands in. What is pending has no points yet. */
  type: 'completed' | 'pending';
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Shared by the shop logo and the round picture behind a badge, so that texts line up from row to
 * row.
 */
const PICTURE = 48;

/**
 * The texts come from the remote config, which may not have them; the result is then undefined and
 * `captionOf` gives no caption.
 */
function useEventTexts() {
  const texts = useAppSelector(
    (state) =>
      selectAdminDashRemoteConfig(state).paymentStreaksEventTexts as LocaleKeyed<EventTexts> | undefined,
  );
  return texts && checkForTranslationFromObject(texts);
}

/** A payment that counted or will count, or a change of tier. */
export function PaymentStreakActivityEvent({ activity, type, containerStyle }: Props) {
  const navigation = useNavigation();
  const theme = useAppTheme();
  const { colors } = theme;
  // For a payment, `captionOf` looks up the result alone first, then the result joined with the
  // type: result "paid" and type "early" try "paid", then "paid|early". A tier change that has a
  // type is looked up by that type only.
  const caption = captionOf(useEventTexts(), activity);
  const { order_uuid: orderUUID, merchant_id: isBalanceMovement, tier_change_tier: tier } = activity;
  const { installment_number: installment, total_order_installments: totalInstallments } = activity;

  function open() {
    // The same condition disables the touchable below. Here it also narrows the type, so that the
    // order's parameter is a real value.
    if (!orderUUID) return;
    if (isBalanceMovement)
      navigation.navigate('Protected', { screen: 'Account', params: { screen: 'VorplaBalance' } });
    else navigation.navigate('OrderDetailsStack', { screen: 'OrderDetails', params: { orderUUID } });
  }

  // Null when there is no text, so the column doesn't keep a gap for an empty line.
  const captionLine = caption ? (
    <VorplaTextV2 dynamicType="Caption1" color="info">
      {caption}
    </VorplaTextV2>
  ) : null;
  // Later styles win, so the caller's `containerStyle` can override the row, for instance to round
  // the corners at the ends of a list. The tier banner adds its own styles after this, and there
  // they win over the caller's.
  const look = [styles.row, { backgroundColor: colors.card }, containerStyle];

  // The tier decides which kind of row this is, whatever else the activity holds. Hooks have to
  // stay above this early return, or their order would differ between the two kinds.
  if (tier) {
    // Several back end types share one headline: "timeout" reads as a downgrade and "reset_timer"
    // as a reset. An unknown type gives undefined, and the banner then leaves out the headline but
    // keeps its badge and any caption.
    const change = tierChangeOf(activity.type);
    const { warning, error } = colors.alerts;
    return (
      <View style={[look, styles.change, { borderTopColor: warning.background }]}>
        <LinearGradient colors={getTierGradient(tier, theme)} style={styles.picture}>
          <PaymentStreakIcons paymentStreakTier={tier} iconSize="medium" isWhiteIcon />
        </LinearGradient>
        <View style={styles.texts}>
          {change ? (
            <VorplaTextV2 dynamicType="Subhead">
              {i18n.t(`PaymentStreakActivityView.events.${change}`, {
                tier: getPaymentStreakTierTranslation(tier),
              })}
            </VorplaTextV2>
          ) : null}
          {captionLine}
        </View>
        <VorplaTextV2
          dynamicType="Caption2"
          fontWeight="medium"
          style={[styles.badge, { backgroundColor: warning.background, color: error.copy }]}
        >
          {i18n.t('PaymentStreakActivityView.events.statusChange')}
        </VorplaTextV2>
      </View>
    );
  }

  const date = DateTimeLib(activity.event_date).format(
    localPattern(ConfigMap.getCurrent().meta.dateFormat[8]),
  );
  // Without an order the row stays in place but is disabled and has no button role, so screen
  // readers don't announce an action that isn't there. The instalment text needs both the number
  // and the total; its element stays even when empty, because it pushes the date to the far end.
  return (
    <TouchableOpacity
      accessibilityRole={orderUUID ? 'button' : undefined}
      activeOpacity={0.6}
      disabled={!orderUUID}
      onPress={open}
      style={look}
    >
      {activity.logo ? (
        <StoreLogo uri={activity.logo} name={activity.merchant_name} size={PICTURE} />
      ) : (
        <VorplaLogoIcon
          width={28}
          height={36}
          containerStyle={[styles.picture, { backgroundColor: colors.backgroundDarkPurple }]}
        />
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          <VorplaTextV2 dynamicType="Subhead" numberOfLines={1} style={styles.start}>
            {activity.merchant_name}
          </VorplaTextV2>
          {type === 'completed' ? <Points points={activity.points} /> : null}
        </View>
        {captionLine}
        <View style={styles.line}>
          <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.start}>
            {installment && totalInstallments
              ? i18n.t('PaymentStreakActivityView.events.installmentText', { installment, totalInstallments })
              : null}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {date}
          </VorplaTextV2>
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The signed points of a completed payment, coloured by whether they were gained or lost.
 */
function Points({ points }: { points?: number }) {
  const { texts } = useAppTheme().colors;
  // Only missing points hide the text; a plain falsy check would hide 0 as well.
  if (points === undefined) return null;
  // Below zero takes the error colour, above zero the success colour, and 0 falls through both to
  // the main one.
  const color = (points < 0 && texts.error) || (points > 0 && texts.success) || texts.main;
  // The size decides the wording, not the sign: -1, 0 and 1 take the singular text, while -2 takes
  // the plural and is shown as "-2".
  const key = Math.abs(points) <= 1 ? 'singularPointText' : 'pluralPointText';
  return (
    <VorplaTextV2 dynamicType="Subhead" fontWeight="bold" style={{ color }}>
      {i18n.t(`PaymentStreakActivityView.events.${key}`, { value: signedPoints(points) })}
    </VorplaTextV2>
  );
}

/**
 * The badge is positioned absolutely in the top right corner, so it takes no width from the texts.
 * `picture` clips its content to the circle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
  },
  change: { paddingVertical: Spacing.THIRTYTWO, borderTopWidth: Spacing.FOUR },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: Spacing.TWO },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  start: { flex: 1 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.FOUR,
    borderBottomLeftRadius: 10,
  },
});
