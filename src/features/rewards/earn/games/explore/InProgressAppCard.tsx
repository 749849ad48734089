/*
 * Shows one started campaign as a card with its name, the tasks and days left, the coins earned so
 * far and a progress bar. All figures come from `useInProgressCampaignCalculations`; the card
 * itself just limits the percentage and subtracts the earned reward from the total. Expiry decides
 * the layout: an expired campaign keeps its picture and name but shows an expired note in place of
 * the tasks, and loses the button, the amounts and the bar. The card holds no state and leaves the
 * reaction to a press to its caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { i18n } from '@/core/i18n/i18n';
import { Glyph } from '@/components/icons/Glyph';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { OfferCardImage } from '../../cards/OfferCardImage';
import { useInProgressCampaignCalculations } from '../campaigns';
import { BaseOfferCard } from '../cards/BaseOfferCard';
import { CoinAmount, daysLeft, ExpirationDisplay, OfferCardButton } from '../cards/offerCardParts';

type Props = {
  campaign: PlaytimeCampaign;
  /**
   * Goes to both the card and its button, so a press on either does the same thing.
   */
  onPress?: () => void;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * True is not enough to show the button: an expired campaign has none either way.
   */
  showButton?: boolean;
  /**
   * Changes the label of the button and nothing else in this card: "play now" when true, "download
   * now" when false.
   */
  isGameOffers?: boolean;
};

/** A game that the shopper has begun: what is left to do, and to earn. */
export function InProgressAppCard({
  campaign,
  onPress,
  containerStyle,
  showButton = true,
  isGameOffers = false,
}: Props) {
  // A hook, so it has to run on each render, before any branch on expiry.
  const progress = useInProgressCampaignCalculations(campaign);
  // `isUnexpiring` hides the dot together with the days, so that no separator is left hanging
  // after the task count. `totalReward` includes what is already earned: with 500 in total and 120
  // earned, the card shows 120 and 380 to go.
  const { isExpired, isUnexpiring, daysRemaining, currentReward, totalReward } = progress;
  // Held within 0 to 100 and then rounded, because it serves both as the width of the bar and as
  // the value read to screen readers, whose stated range is 0 to 100. So 33.6 gives 34, 120 gives
  // 100 and -5 gives 0.
  const percentage = Math.round(Math.min(100, Math.max(0, progress.progressPercentage)));
  // With `showButton` off or the campaign expired, `button` is false rather than an element. The
  // form of the task text is chosen by `i18n.formOf`, so the translations need a key under
  // `tasksRemaining` for whatever forms it returns.
  return (
    <BaseOfferCard
      testID="in-progress-playtime-campaign-card"
      onPress={onPress}
      containerStyle={[styles.card, containerStyle]}
      button={
        showButton &&
        !isExpired && (
          <OfferCardButton
            buttonText={i18n.t(isGameOffers ? 'playtime.playNow' : 'playtime.downloadNow')}
            onPress={onPress}
          />
        )
      }
    >
      <View style={styles.content}>
        <View style={styles.top}>
          <OfferCardImage
            imageSource={campaign.iconImage}
            placeholderIcon="gamepad-variant"
            placeholderText="Game Icon"
            imageStyle={styles.icon}
          />
          <View style={styles.texts}>
            <VorplaTextV2 dynamicType="Subhead" numberOfLines={2} style={styles.name}>
              {campaign.appName}
            </VorplaTextV2>
            {isExpired ? (
              <View style={styles.facts}>
                <Glyph family="MaterialCommunityIcons" name="alarm-off" size={12} color={texts.error} />
                <VorplaTextV2 dynamicType="Caption1" color="error">
                  {i18n.t('appOfferExplorePage.expired')}
                </VorplaTextV2>
              </View>
            ) : (
              <View style={styles.facts}>
                <VorplaTextV2 dynamicType="Caption1" color="info">
                  {progress.tasksRemaining}{' '}
                  {i18n.t(`appOfferExplorePage.tasksRemaining.${i18n.formOf(progress.tasksRemaining)}`)}
                </VorplaTextV2>
                {!isUnexpiring && (
                  <>
                    <View style={styles.dot} />
                    <ExpirationDisplay
                      daysRemaining={daysRemaining}
                      iconSize={12}
                      customTextSuffix={daysLeft(daysRemaining)}
                    />
                  </>
                )}
              </View>
            )}
          </View>
        </View>
        {!isExpired && (
          <>
            <View style={styles.amounts}>
              <CoinAmount amount={currentReward} />
              <View style={styles.toGo}>
                <SpendTokenIcon width={16} height={16} colorIcon={texts.disabled} />
                <VorplaTextV2 dynamicType="Title3" fontWeight="bold" color="info" style={styles.toGoText}>
                  {`${i18n.toCurrency(totalReward - currentReward)} ${i18n.t('appOfferExplorePage.toGo')}`}
                </VorplaTextV2>
              </View>
            </View>
            <View
              accessible
              role="progressbar"
              aria-label={campaign.appName}
              aria-valuemin={0}
              aria-valuemax={100}
              aria-valuenow={percentage}
              style={styles.track}
            >
              <LinearGradient
                colors={[primary, gradientLeftPurple, gradientRightPurple]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={[styles.fill, { width: `${percentage}%` }]}
              />
            </View>
          </>
        )}
      </View>
    </BaseOfferCard>
  );
}

/**
 * Must stay above `styles`, which reads `texts` and `borderLight` as the module loads. The
 * component may use these names although it stands higher up, because it runs after the module has
 * loaded.
 */
const { borderLight, gradientLeftPurple, gradientRightPurple, primary, texts } = theme.colors;

/**
 * The fill is as tall as its track, and the track clips what overflows, so the rounded ends hold
 * even at a small percentage. `flexShrink` lets a long "to go" text wrap inside its row instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  content: { gap: Spacing.EIGTH, padding: Spacing.EIGTH + Spacing.FOUR },
  top: { flexDirection: 'row', gap: Spacing.EIGTH + Spacing.FOUR },
  icon: { width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1, gap: Spacing.FOUR },
  name: { fontSize: 16, fontWeight: '600' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.FOUR },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: texts.secondary },
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacing.EIGTH,
  },
  toGo: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  toGoText: { flexShrink: 1 },
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: borderLight },
  fill: { height: 8, borderRadius: 4 },
});
