/*
 * Draws the two kinds of card for a game's actions, tasks and bonus rewards. Each card looks up
 * its colours and icon by status in adjoeCardLooks and passes them on as a ready look, so the
 * shared Reward, which prints title and amount, never tests the status itself. The rewards card
 * can also carry a badge with the time left on its top edge.
 */
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import type { PlaytimeCampaignAction } from '@/platform/playtime';
import { i18n } from '@/core/i18n/i18n';
import { Glyph } from '@/components/icons/Glyph';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { timerGoldAdjoeRewardsCard } from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { theme, useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import {
  type AmountIcon,
  getRewardsCardConfig,
  getTaskCardConfig,
  type RewardStatus,
  type TaskStatus,
} from './adjoeCardLooks';

/**
 * Generic over the status so that each card accepts its own set: 'gold' type-checks for the
 * rewards card but not for the task card.
 */
type CardProps<Status> = {
  item: PlaytimeCampaignAction;
  status: Status;
  /** By which a promotion multiplies the reward. */
  boostFactor?: number;
};

/**
 * The check sits in a disc of 16 by 16, the size of the coin, so the amount beside it keeps its
 * place whichever icon is drawn. A plain 'coin' passes no colour and leaves that to
 * SpendTokenIcon.
 */
function RewardIcon({ icon }: { icon: AmountIcon }) {
  if (icon !== 'check') {
    return (
      <SpendTokenIcon
        width={16}
        height={16}
        colorIcon={icon === 'grayCoin' ? theme.colors.texts.disabled : undefined}
      />
    );
  }
  return (
    <View style={styles.check}>
      <Glyph family="MaterialCommunityIcons" name="check" size={12} color={theme.colors.whiteText} />
    </View>
  );
}

/**
 * Derived from the function because its return type is not exported. The rewards look extends that
 * type, so both cards can hand theirs to Reward.
 */
type Look = ReturnType<typeof getTaskCardConfig>;

/**
 * Returns a fragment so that title and amounts become direct children of the card, whose
 * space-between then pushes them to its top and bottom.
 */
function Reward({
  item,
  look,
  boostFactor = 1,
}: {
  item: PlaytimeCampaignAction;
  look: Look;
  /**
   * The cards forward an undefined factor as it is, and the default of 1 then means no promotion.
   */
  boostFactor?: number;
}) {
  // An action without an amount counts as 0. With 250 cents and a factor of 2 the card shows 250
  // crossed out above a bold 500; with a factor of 1 it shows just 250.
  const cents = item.amount ?? 0;
  return (
    <>
      <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" style={[styles.title, { color: look.title }]}>
        {item.taskDescription || item.name || ''}
      </VorplaTextV2>
      <View style={styles.amounts}>
        {boostFactor > 1 && (
          <VorplaTextV2
            dynamicType="Caption2"
            fontWeight="medium"
            style={[styles.crossed, { color: look.crossed }]}
          >
            {i18n.formatCents(cents)}
          </VorplaTextV2>
        )}
        <View style={styles.row}>
          <RewardIcon icon={look.icon} />
          <VorplaTextV2 dynamicType="Callout" fontWeight="bold" style={{ color: look.amount }}>
            {i18n.formatCents(cents * boostFactor)}
          </VorplaTextV2>
        </View>
      </View>
    </>
  );
}

export function AdjoeTaskCard({ item, status, boostFactor }: CardProps<TaskStatus>) {
  const look = getTaskCardConfig(status, useAppTheme());
  return (
    <View
      testID={`task-${status}`}
      style={[styles.card, styles.task, { backgroundColor: look.background, borderColor: look.border }]}
    >
      <Reward {...{ item, look, boostFactor }} />
    </View>
  );
}

type RewardsCardProps = CardProps<RewardStatus> & {
  /** Until when it can be earned: on the card's top edge. */
  timeLeft?: string;
};

export function AdjoeRewardsCard({ item, status, boostFactor, timeLeft }: RewardsCardProps) {
  const look = getRewardsCardConfig(status, useAppTheme());
  // The badge needs both a colour from the look and a text, so a completed card, whose look has no
  // timer colour, shows none even when timeLeft is given. An empty text makes this value an empty
  // string, which React Native cannot render outside a Text; hence the ternary with null below.
  const timer = look.timer && timeLeft && (
    <>
      <Glyph family="MaterialCommunityIcons" name="alarm" size={16} color={look.timer} />
      <VorplaTextV2
        dynamicType="Caption2"
        fontWeight="medium"
        numberOfLines={1}
        style={{ color: look.timer }}
      >
        {timeLeft}
      </VorplaTextV2>
    </>
  );
  // Gold gets a gradient behind the badge since its look has no timerBackground; the other
  // statuses use that plain colour.
  return (
    <View
      testID={`reward-${status}`}
      style={[styles.card, styles.reward, { backgroundColor: look.background, borderColor: look.border }]}
    >
      {timer ? (
        <View style={styles.edge}>
          {status === 'gold' ? (
            <LinearGradient
              colors={timerGoldAdjoeRewardsCard}
              start={{ x: 0.2, y: 0.2 }}
              end={{ x: 1, y: 1 }}
              style={styles.timer}
            >
              {timer}
            </LinearGradient>
          ) : (
            <View style={[styles.timer, { backgroundColor: look.timerBackground }]}>{timer}</View>
          )}
        </View>
      ) : null}
      <Reward {...{ item, look, boostFactor }} />
    </View>
  );
}

/**
 * The edge style takes the badge out of the flow, so it claims no share of the card's
 * space-between, and spans the full width to centre it. It starts 11 above the card, so whatever
 * holds the card must leave room there, as AdjoeCarousel does with its belowTimer padding.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 95,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.FOUR,
    borderWidth: 1,
    borderRadius: 10,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
  },
  task: { width: 164 },
  reward: { width: 164 },
  title: { textAlign: 'center' },
  amounts: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  crossed: { textDecorationLine: 'line-through' },
  check: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.successActionDark,
  },
  edge: { position: 'absolute', top: -11, left: 0, right: 0, alignItems: 'center' },
  timer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    borderRadius: 10,
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.TWO,
  },
});
