/*
 * Draws a game on offer inside BaseOfferCard: picture, chip, name and rewards, with an optional
 * button. The figures are worked out once from the campaign and decide whether the card counts as
 * boosted. The detailed layout receives them as props, while the standard one gets just the
 * campaign and leaves the amount to RewardAmountDisplay.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { OfferCardImage } from '../../cards/OfferCardImage';
import { useGameOfferCalculations } from '../campaigns';
import { BaseOfferCard } from './BaseOfferCard';
import { OfferCardButton, OfferCardChip } from './offerCardParts';
import { DetailedRewardsLayout, StandardRewardsLayout } from './rewardsLayouts';

type Props = {
  campaign: PlaytimeCampaign;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  chipText?: string;
  savingsStyle?: StyleProp<ViewStyle>;
  showButton?: boolean;
  /**
   * 120 when it is missing or 0.
   */
  imageHeight?: number;
  /** The best task and the sum, in place of the sum alone. */
  showDetailedRewards?: boolean;
  /** Marks a game whose rewards are multiplied. */
  showGoldBorder?: boolean;
};

const { borderLight, warningAction } = theme.colors;
/**
 * Handed to the detailed layout, which picks one of the two for its boxes.
 */
const borderStyles = { gold: { borderColor: warningAction }, normal: { borderColor: borderLight } };

/** A game on offer. */
export function LargeOfferCard({
  campaign,
  onPress,
  containerStyle,
  chipText,
  savingsStyle,
  showButton = true,
  imageHeight,
  showDetailedRewards = false,
  showGoldBorder = false,
}: Props) {
  // Called whichever layout is shown, because the border depends on it too.
  const figures = useGameOfferCalculations(campaign);
  const { hasBonusMultiplier } = figures;
  // Gold takes both a factor above 1 and showGoldBorder; otherwise undefined leaves the frame's
  // own colour in place. Card and button share one onPress, so both lead to the same place. The
  // landscape picture stands in when there is no portrait one.
  return (
    <BaseOfferCard
      testID="game-offer-card"
      onPress={onPress}
      borderColor={hasBonusMultiplier && showGoldBorder ? warningAction : undefined}
      containerStyle={[hasBonusMultiplier && styles.boosted, containerStyle]}
      button={showButton && <OfferCardButton buttonText={i18n.t('playtime.playNow')} onPress={onPress} />}
    >
      <OfferCardImage
        imageSource={campaign.image?.portrait || campaign.image?.landscape}
        placeholderIcon="gamepad-variant"
        placeholderText="Game Image"
        imageStyle={{ ...styles.picture, height: imageHeight || 120 }}
      />
      <OfferCardChip chipText={chipText} />
      <View style={styles.texts}>
        {showDetailedRewards ? (
          <DetailedRewardsLayout
            {...figures}
            campaign={campaign}
            borderStyles={borderStyles}
            showGoldBorder={showGoldBorder}
          />
        ) : (
          <StandardRewardsLayout campaign={campaign} savingsStyle={savingsStyle} />
        )}
      </View>
    </BaseOfferCard>
  );
}

/**
 * The thinner border comes with any factor above 1, gold or not, unless containerStyle overrides
 * it.
 */
const styles = StyleSheet.create({
  boosted: { borderWidth: 0.5 },
  picture: { width: '100%', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  texts: { padding: Spacing.EIGTH },
});
