/*
 * Makes the playable game campaigns of the demo from a short table of seeds. Two helpers write the
 * task lists from compact text, and a last step turns each seed into the full campaign, filling in
 * ids, picture paths, dates and defaults. Dates are given as days from today, so that the demo
 * keeps showing running, endless and ended campaigns.
 */
import type { PlaytimeCampaign, PlaytimeCampaignAction } from '@/platform/playtime';
import { seedUuid } from '../ids';
import { dueInDays } from '../time';

/** Each as "what to do | its coins". The first `done` are rewarded. */
const tasks = (taskType: string, done: number, ...lines: string[]): PlaytimeCampaignAction[] =>
  lines.map((line, i) => {
    // The separator includes its spaces, and the part after it must be a plain number: "Daily
    // Login | 50" gives the name Daily Login and 50 coins.
    const [name, coins] = line.split(' | ');
    // Rewards lie one day apart and end yesterday: with three done, the tasks were rewarded three,
    // two and one days ago. The others get no rewardedAt at all.
    return {
      name,
      taskDescription: name,
      taskType,
      amount: Number(coins),
      ...(i < done && { rewardedAt: dueInDays(i - done) }),
    };
  });

/**
 * Coins grow by a fixed step: levels(3, 7, 100, 50) pays 100, 150, 200 and so on up to 400, with
 * the first three levels rewarded.
 */
const levels = (done: number, count: number, first: number, step: number, what = 'Level') =>
  tasks(
    'level_complete',
    done,
    ...Array.from({ length: count }, (_, i) => `Complete ${what} ${i + 1} | ${first + i * step}`),
  );

type Seed = Pick<PlaytimeCampaign, 'appDescription' | 'promotion' | 'rewardingExpiresAfter' | 'video'> & {
  scene: string;
  /** From today. None: it doesn't end. */
  endsInDays?: number;
  /**
   * Sets the install date, and nothing else; rewarded tasks and collected coins have to be given
   * to match.
   */
  hasBegun?: boolean;
  sequential: PlaytimeCampaignAction[];
  bonus?: PlaytimeCampaignAction[];
  timed?: PlaytimeCampaignAction[];
  /** In coins. */
  collected?: number;
  /**
   * All the coins the campaign can pay. Neither this nor the collected sum is worked out from the
   * tasks, so a change to a task has to be carried over by hand.
   */
  most: number;
};

/**
 * The key is the name shown, and the campaign's uuid and app id are made from it too, so renaming
 * a game changes all three.
 */
const seeds: Record<string, Seed> = {
  'Harbor Builder': {
    scene: 'harbor',
    video: { landscape: '/pages/videos/harbor.webm' },
    appDescription: 'Turn a quiet bay into a busy port, one pier at a time.',
    promotion: { boostFactor: 2 },
    endsInDays: 20,
    rewardingExpiresAfter: 14,
    sequential: levels(0, 5, 100, 100),
    bonus: tasks('daily_login', 0, 'Log in three days in a row | 150', 'Invite a friend | 200'),
    most: 1850,
  },
  'Zen Life: Tile Match Games': {
    scene: 'tiles',
    appDescription: 'Match tiles at your own pace.',
    endsInDays: 25,
    rewardingExpiresAfter: 30,
    hasBegun: true,
    sequential: levels(3, 7, 100, 50),
    bonus: tasks('daily_login', 1, 'Daily Login | 50', 'Share Game | 75', 'Rate Game | 100'),
    timed: tasks('playtime', 1, 'Play 30 minutes | 100', 'Play 1 hour | 200', 'Play 2 hours | 300'),
    collected: 450,
    most: 2000,
  },
  'Puzzle Master Pro': {
    scene: 'puzzle',
    appDescription: 'Small puzzles that grow with you.',
    endsInDays: 8,
    rewardingExpiresAfter: 9,
    hasBegun: true,
    sequential: [...tasks('level_complete', 1, 'Complete Tutorial | 50'), ...levels(1, 4, 100, 50, 'Puzzle')],
    bonus: tasks('daily_login', 0, 'Daily Challenge | 75', 'Share Achievement | 50'),
    timed: tasks('playtime', 1, 'Play 15 minutes | 50', 'Play 45 minutes | 150'),
    collected: 275,
    most: 1000,
  },
  'Word Connect Challenge': {
    scene: 'words',
    appDescription: 'Find the words that hide in a handful of letters.',
    hasBegun: true,
    sequential: levels(3, 6, 25, 5, 'Word'),
    bonus: tasks('daily_login', 1, 'Daily Word | 20', 'Share Score | 30'),
    timed: tasks('playtime', 0, 'Play 10 minutes | 25', 'Play 30 minutes | 75'),
    collected: 165,
    most: 400,
  },
  'Tile Garden': {
    scene: 'garden',
    appDescription: 'Grow a garden by matching what belongs together.',
    endsInDays: 60,
    rewardingExpiresAfter: 60,
    sequential: levels(0, 4, 200, 100),
    most: 1400,
  },
  'Orchard Tales': {
    scene: 'orchard',
    appDescription: 'The harvest is over.',
    endsInDays: -5,
    hasBegun: true,
    sequential: levels(2, 4, 100, 50),
    collected: 400,
    most: 1000,
  },
};

/**
 * Builds new campaigns on each call, so that their end and install dates count from that moment.
 */
export const playtimeCampaigns = (): PlaytimeCampaign[] =>
  Object.entries(seeds).map(([appName, seed]) => {
    const { sequential, bonus = [], timed = [] } = seed;
    // The app id keeps only the letters a to z: Tile Garden becomes com.example.tilegarden. An end
    // of 0 days would still be a date, because only undefined selects the year 1 date that means
    // no end.
    return {
      campaignUUID: seedUuid(`campaign ${appName}`),
      appID: `com.example.${appName.toLowerCase().replaceAll(/[^a-z]/g, '')}`,
      appName,
      appDescription: seed.appDescription,
      iconImage: `/pages/images/games/${seed.scene}/icon.svg`,
      image: { landscape: `/pages/images/games/${seed.scene}/cover.svg` },
      video: seed.video,
      campaignExpiresAt:
        seed.endsInDays === undefined ? '0001-01-01T00:00:00.000Z' : dueInDays(seed.endsInDays),
      rewardingExpiresAfter: seed.rewardingExpiresAfter,
      ...(seed.hasBegun && { installedAt: dueInDays(-4) }),
      promotion: seed.promotion ?? { boostFactor: 1 },
      event: {
        sequentialActions: sequential,
        bonusActions: bonus,
        timeBasedActions: timed,
        totalCoinsCollected: seed.collected ?? 0,
        totalCoinsPossible: seed.most,
      },
    };
  });
