/*
 * Holds the pieces that the offer cards are put together from: chip, button, reward and time left.
 * RewardAmountDisplay works out a reward from the campaign, unless it is given amounts, and passes
 * the result to CoinAmount. ExpirationDisplay expects days that have been counted already and only
 * chooses their colour and wording.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Glyph } from '@/components/icons/Glyph';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

const { alerts, lightGreenBackground, texts } = theme.colors;

/** Over the card's picture. */
export function OfferCardChip({
  chipText,
  containerStyle,
}: {
  chipText?: string;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  // An empty text gives no chip either, rather than an empty pill over the picture.
  if (!chipText) return null;
  return (
    <View testID="chip-container" style={[styles.chip, containerStyle]}>
      <Glyph family="MaterialCommunityIcons" name="tag-outline" size={16} color={texts.success} />
      <VorplaTextV2 dynamicType="Caption2" fontWeight="medium" numberOfLines={1} style={styles.earned}>
        {chipText}
      </VorplaTextV2>
    </View>
  );
}

export function OfferCardButton({ buttonText, onPress }: { buttonText?: string; onPress?: () => void }) {
  return (
    <VorplaButtonsV2
      buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
      buttonSize="medium"
      title={buttonText}
      onPress={onPress}
      containerStyle={styles.button}
    />
  );
}

type RewardAmountProps = {
  campaign: PlaytimeCampaign;
  containerStyle?: StyleProp<ViewStyle>;
  /** These two are in dollars. */
  customBaseAmount?: number;
  /**
   * Shown as it is: the promotion's factor is not applied to it, so it has to be included already.
   */
  customTotalAmount?: number;
  customText?: string;
  showCrossedAmount?: boolean;
};

export function RewardAmountDisplay({
  campaign,
  containerStyle,
  customBaseAmount,
  customTotalAmount,
  customText,
  showCrossedAmount = true,
}: RewardAmountProps) {
  // 2500 coins make 25 dollars. A custom amount of 0 is kept, as ?? passes over null and undefined
  // alone.
  const base = customBaseAmount ?? (campaign.event?.totalCoinsPossible ?? 0) / 100;
  // A missing factor or 0 becomes 1, and anything below 1 is raised to 1, so a promotion can't
  // lower the reward shown.
  const factor = Math.max(campaign.promotion?.boostFactor || 1, 1);
  const isBoosted = factor > 1;
  // The wording for a boosted reward leads into the crossed-out amount. With 25 dollars and a
  // factor of 1.5, 25 is struck through and 37.5 stands below.
  const label = customText ?? i18n.t(isBoosted ? 'playtime.upTo' : 'playtime.rewardUpTo');
  return (
    <View style={[styles.reward, containerStyle]}>
      <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" style={styles.label}>
        {label}
        {isBoosted && showCrossedAmount && (
          <>
            {' '}
            <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" style={[styles.label, styles.crossed]}>
              {i18n.toCurrency(base)}
            </VorplaTextV2>
          </>
        )}
      </VorplaTextV2>
      <CoinAmount amount={customTotalAmount ?? base * factor} />
    </View>
  );
}

/** In dollars. */
export function CoinAmount({ amount }: { amount: number }) {
  return (
    <View style={styles.row}>
      <SpendTokenIcon width={16} height={16} />
      <VorplaTextV2 dynamicType="Title3" fontWeight="bold" numberOfLines={1} style={styles.amount}>
        {i18n.toCurrency(amount)}
      </VorplaTextV2>
    </View>
  );
}

type ExpirationProps = {
  daysRemaining?: number | null;
  isUnexpiring?: boolean;
  expirationColor?: string;
  iconSize?: number;
  /** What follows the number in place of the usual words. */
  customTextSuffix?: string;
  showIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What follows a number of days. */
export const daysLeft = (days: number | null | undefined): string =>
  i18n.t(`expirationDisplay.daysLeft.${i18n.formOf(days)}`);

/**
 * 45 days or more are calm, 11 to 44 a warning, and 10 or fewer urgent.
 */
function urgencyColor(days: number): string {
  if (days >= 45) return alerts.info.copy;
  return days >= 11 ? texts.warning : texts.error;
}

export function ExpirationDisplay({
  daysRemaining,
  isUnexpiring,
  expirationColor,
  iconSize = 16,
  customTextSuffix,
  showIcon = true,
  containerStyle,
}: ExpirationProps) {
  // The loose comparison catches undefined along with null. 0 passes, so a campaign on its last
  // day still shows its days.
  if (isUnexpiring || daysRemaining == null) return null;
  // A colour from the caller replaces the one for urgency, on the icon and the text alike.
  const color = expirationColor ?? urgencyColor(daysRemaining);
  // With a suffix the number is simply put before it; an empty suffix falls back to the translated
  // words, whose form depends on the number.
  return (
    <View style={[styles.row, containerStyle]}>
      {showIcon && <Glyph family="MaterialCommunityIcons" name="alarm" size={iconSize} color={color} />}
      <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" style={{ color }}>
        {customTextSuffix
          ? `${daysRemaining} ${customTextSuffix}`
          : i18n.t(`earnOfferFulfilledModal.rewardTimeDays.${i18n.formOf(daysRemaining)}`, {
              days: daysRemaining,
            })}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The chip is held to 80% of the card's width and its text may shrink, so a long one is cut to a
 * single line instead of running over the edge.
 */
const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    top: 12,
    left: 12,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    maxWidth: '80%',
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.FOUR,
    borderRadius: 100,
    backgroundColor: lightGreenBackground,
  },
  earned: { flexShrink: 1, color: texts.success },
  button: { alignSelf: 'stretch', marginTop: Spacing.EIGTH, marginHorizontal: Spacing.EIGTH },
  reward: { alignItems: 'flex-start' },
  label: { color: texts.secondary },
  crossed: { textDecorationLine: 'line-through' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  amount: { flexShrink: 1, lineHeight: 22, color: texts.success },
});
