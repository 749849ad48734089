/*
 * Lays a game's actions out as a horizontal list, as task cards or rewards cards depending on
 * typeOffer. The status of each card is derived here, while boost and time left pass through
 * unchanged.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { PlaytimeCampaignAction } from '@/platform/playtime';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { AdjoeRewardsCard, AdjoeTaskCard } from './AdjoeCards';

type Props = {
  /**
   * Holds the bonus actions when typeOffer is 'bonus'.
   */
  sequentialActions: PlaytimeCampaignAction[];
  typeOffer: 'task' | 'bonus';
  accessibilityLabel?: string;
  boostFactor?: number;
  timeLeft?: string;
};

/** What a game pays for, side by side. */
export function AdjoeCarousel({
  sequentialActions,
  typeOffer,
  accessibilityLabel,
  boostFactor,
  timeLeft,
}: Props) {
  const isBonus = typeOffer !== 'task';
  return (
    <FlatList
      horizontal
      data={sequentialActions}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => {
        // Only rewardedAt decides: set gives 'completed', otherwise 'verifying', so 'expired' and
        // 'gold' do not arise here. The const assertion keeps the literals, which lets one object
        // fit the props of both cards.
        const card = { item, status: item.rewardedAt ? 'completed' : 'verifying', boostFactor } as const;
        return (
          <View style={isBonus && styles.belowTimer}>
            {isBonus ? <AdjoeRewardsCard {...card} timeLeft={timeLeft} /> : <AdjoeTaskCard {...card} />}
          </View>
        );
      }}
      tabIndex={0}
      aria-label={accessibilityLabel}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={3}
      maxToRenderPerBatch={5}
      contentContainerStyle={styles.row}
    />
  );
}

/**
 * The padding in belowTimer makes room for the badge above a rewards card. It goes on every bonus
 * card, with or without a badge, so that they stay level.
 */
const styles = StyleSheet.create({
  row: { gap: Spacing.EIGTH, paddingHorizontal: GUTTER },
  belowTimer: { paddingTop: 10 },
});
