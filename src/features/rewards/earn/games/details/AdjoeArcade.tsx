/*
 * Draws a bordered box with what a game pays: the full boosted amount while nothing has been
 * earned, or the earned amount with a progress bar and an "earned of total" line once something
 * has. Both figures are worked out by hooks from the one campaign passed in, and AdjoeProgressBar
 * gets their ratio.
 */
import { StyleSheet, View } from 'react-native';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useGameOfferCalculations, useInProgressCampaignCalculations } from '../campaigns';
import { CoinAmount } from '../cards/offerCardParts';
import { AdjoeProgressBar } from './AdjoeProgressBar';

const { backgroundDarkGray, borderLight, gradientLeftPurple, gradientRightPurple } = theme.colors;

/** What the game pays; once begun, how much of it the shopper has. */
export function AdjoeArcade({ item }: { item: PlaytimeCampaign }) {
  // The bar takes its width as a number, so the outer margin and inner padding of styles.box are
  // subtracted here for both sides. Change them there and this sum has to follow.
  const barWidth = useFrameWidth() - 2 * GUTTER - 2 * Spacing.SIXTEEN;
  // The base total only decides whether the box shows at all; the boosted total is what gets
  // printed and divided by.
  const { boostedTotalAmount, baseTotalAmount } = useGameOfferCalculations(item);
  const { currentReward } = useInProgressCampaignCalculations(item);
  // Has to stay below the hooks, since React needs them called in the same order on every render.
  if (!baseTotalAmount) return null;
  // Switches label, amount and bar together: 300 earned of a boosted 1200 shows 300 and a bar at
  // 0.25, while 0 earned shows 1200 and no bar.
  const hasEarned = currentReward > 0;
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.label}>
          {i18n.t(hasEarned ? 'adjoeDetails.earned' : 'adjoeDetails.youCanEarn')}
        </VorplaTextV2>
        <CoinAmount amount={hasEarned ? currentReward : boostedTotalAmount} />
      </View>
      {hasEarned && (
        <>
          <AdjoeProgressBar
            progress={currentReward / boostedTotalAmount}
            barWidth={barWidth}
            barHeight={8}
            backgroundColors={[borderLight, backgroundDarkGray]}
            fillColors={[gradientRightPurple, gradientLeftPurple]}
          />
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {i18n.t('adjoeDetails.earnedOf', {
              earned: i18n.toCurrency(currentReward),
              total: i18n.toCurrency(boostedTotalAmount),
            })}
          </VorplaTextV2>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Spacing.EIGTH,
    marginHorizontal: GUTTER,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    borderWidth: 1,
    borderColor: borderLight,
    borderRadius: 10,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.EIGTH },
  label: { flex: 1 },
});
