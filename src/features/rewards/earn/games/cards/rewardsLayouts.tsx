/*
 * Lays out the name and rewards of a large game card in two ways. The standard layout puts the
 * name beside one amount that RewardAmountDisplay works out itself. The detailed one is given
 * finished figures and shows the best task and the total in two boxes, with the days left above
 * them and, for a gold card, the factor in a badge on top.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { OfferFigures } from '../campaigns';
import { ExpirationDisplay, RewardAmountDisplay } from './offerCardParts';

const { background, warningAction, whiteText } = theme.colors;

/**
 * The name takes the width its neighbour leaves and is cut after two lines, so the amount or the
 * days beside it keep their place.
 */
function AppName({ campaign }: { campaign: PlaytimeCampaign }) {
  return (
    <VorplaTextV2 dynamicType="Body" fontWeight="bold" numberOfLines={2} style={styles.name}>
      {campaign.appName}
    </VorplaTextV2>
  );
}

export function StandardRewardsLayout({
  campaign,
  savingsStyle,
}: {
  campaign: PlaytimeCampaign;
  savingsStyle?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={styles.top}>
      <AppName campaign={campaign} />
      <View testID="savings-container" style={[styles.savings, savingsStyle]}>
        <RewardAmountDisplay campaign={campaign} />
      </View>
    </View>
  );
}

/**
 * The figures come in flat, spread by the card from offerFiguresOf, so a figure added there
 * becomes a required prop here.
 */
type DetailedProps = OfferFigures & {
  campaign: PlaytimeCampaign;
  borderStyles: Record<'gold' | 'normal', { borderColor: string }>;
  showGoldBorder?: boolean;
};

/** The best task and the sum of them all, side by side. */
export function DetailedRewardsLayout({ campaign, borderStyles, showGoldBorder, ...figures }: DetailedProps) {
  const { hasBonusMultiplier } = figures;
  // The same condition under which LargeOfferCard colours its own border, so card and boxes turn
  // gold together.
  const isGold = hasBonusMultiplier && showGoldBorder;
  const box = [styles.box, isGold ? borderStyles.gold : borderStyles.normal];
  // With a best task of 4 dollars, a total of 25 and a factor of 1.5, the boxes show 6 and 37.5,
  // with 25 struck through in the second. A factor of 0.5 is no bonus, so the plain 4 and 25 are
  // shown, although the boosted figures would be 2 and 12.5. The badge's layer covers both boxes
  // and comes last, so that it is drawn over them; it ignores touches, which would otherwise not
  // reach the card beneath.
  return (
    <View>
      <View style={styles.top}>
        <AppName campaign={campaign} />
        <ExpirationDisplay
          daysRemaining={figures.daysRemaining}
          isUnexpiring={figures.isUnexpiring}
          containerStyle={styles.days}
        />
      </View>
      <View style={styles.boxes}>
        <View style={box}>
          <RewardAmountDisplay
            campaign={campaign}
            customText={i18n.t('appOfferExplorePage.maxPerTask')}
            customBaseAmount={figures.maxPerTaskAmount}
            customTotalAmount={
              hasBonusMultiplier ? figures.boostedMaxPerTaskAmount : figures.maxPerTaskAmount
            }
            showCrossedAmount={false}
          />
        </View>
        <View style={box}>
          <RewardAmountDisplay
            campaign={campaign}
            customText="Total"
            customBaseAmount={figures.baseTotalAmount}
            customTotalAmount={hasBonusMultiplier ? figures.boostedTotalAmount : figures.baseTotalAmount}
            showCrossedAmount={hasBonusMultiplier}
          />
        </View>
        {isGold && (
          <View pointerEvents="none" style={styles.over}>
            <View style={styles.badge}>
              <View style={styles.ring}>
                <VorplaTextV2 dynamicType="Footnote" fontWeight="bold" style={styles.factor}>
                  {`x${figures.boostFactor}`}
                </VorplaTextV2>
              </View>
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * A radius of half the size makes the square a circle.
 */
const circle = (size: number): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  alignItems: 'center',
  justifyContent: 'center',
});

/**
 * The two boxes share the width evenly, so the badge, centred in the layer above them, sits over
 * the gap. Its ring is 2 smaller than the badge, which leaves a rim of 1 in the badge's colour all
 * round.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  name: { flex: 1, marginHorizontal: Spacing.FOUR },
  savings: { alignItems: 'flex-end' },
  days: { marginTop: Spacing.TWO },
  boxes: { flexDirection: 'row', gap: Spacing.EIGTH, marginTop: Spacing.EIGTH, marginBottom: Spacing.FOUR },
  box: {
    flex: 1,
    borderWidth: 1,
    borderRadius: 8,
    paddingTop: Spacing.FOUR,
    paddingBottom: Spacing.EIGTH,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
  },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  badge: { ...circle(34), backgroundColor: warningAction },
  ring: { ...circle(32), borderWidth: 1, borderColor: background },
  factor: { color: whiteText },
});
