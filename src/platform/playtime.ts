/*
 * Stands in for a partner that offers games. Calls are recorded first, then refused outside the
 * demo, except for campaigns, which are simply empty there. In the demo the campaigns come from
 * the local back end and the catalogue is a sheet of their names. Whether a start succeeded is
 * kept for the whole module, but neither the catalogue nor the campaigns ask for it.
 */
import { showAlert } from './dialogs';
import { askLocalBackEnd, isDemo, record, showDemoSheet } from './standIn';

export type PlaytimeOptions = { userId: string; params?: { placement: string } };

type PlaytimeStartOptions = {
  userId: string;
  applicationProcessName: string;
  playtimeParams: { placement: string };
};

/** One task of a game. 100 coins are a dollar. */
export type PlaytimeCampaignAction = {
  name?: string;
  taskDescription?: string;
  taskType?: string;
  amount?: number;
  rewardedAt?: string;
};

export type PlaytimeCampaignEvent = {
  sequentialActions?: PlaytimeCampaignAction[];
  bonusActions?: PlaytimeCampaignAction[];
  timeBasedActions?: PlaytimeCampaignAction[];
  totalCoinsCollected?: number;
  totalCoinsPossible?: number;
};

/** An app or a game on offer. The partner may leave out any field. */
export type PlaytimeCampaign = {
  campaignUUID?: string;
  appID?: string;
  appName?: string;
  appDescription?: string;
  iconImage?: string;
  image?: { portrait?: string; landscape?: string };
  video?: { landscape?: string };
  campaignExpiresAt?: string;
  /** Days. */
  rewardingExpiresAfter?: number;
  installedAt?: string;
  promotion?: { boostFactor?: number };
  event?: PlaytimeCampaignEvent;
};

let hasStarted = false;

/**
 * Records before it throws, so a refused call is still on the list.
 */
function reachPartner(call: string, placement?: string): void {
  record('playtime', call, placement === undefined ? undefined : { placement });
  if (!isDemo()) throw new Error('No game offers');
}

/**
 * Milliseconds, in place of the one second that `askLocalBackEnd` waits by default.
 */
const PATIENCE = 10_000;

async function loadCampaigns(): Promise<PlaytimeCampaign[]> {
  if (!isDemo()) return [];
  const campaigns = await askLocalBackEnd<PlaytimeCampaign[]>(
    '/partners/playtime-campaigns',
    undefined,
    PATIENCE,
  );
  // Null means that no usable answer came. An empty list is a valid answer and passes.
  if (!campaigns) throw new Error('The game offers didn’t come');
  return campaigns;
}

/**
 * Leaving the sheet gives null, and then no alert follows.
 */
async function showCampaigns(names: string[]): Promise<void> {
  const game = await showDemoSheet({
    title: 'Play games, earn rewards',
    choices: names.map((label) => ({ label, answer: label })),
  });
  if (isDemo() && game) showAlert(game, 'The demo has no games to install.');
}

/** Answers once the catalogue is open, not when it is left. */
async function openCatalog(): Promise<void> {
  // Loading is awaited, so its failure reaches the caller; the sheet is not, as it lasts until the
  // shopper leaves it. Campaigns without a name drop out, because `flatMap` flattens the empty
  // list to nothing.
  void showCampaigns((await loadCampaigns()).flatMap(({ appName }) => appName ?? []));
}

/** Game offers. Where there is no partner, `init` and the catalogues fail, and there are no campaigns. */
export const playtime = {
  async isInitialized(): Promise<boolean> {
    return hasStarted;
  },
  async init(_sdkKey: string, options: PlaytimeStartOptions): Promise<void> {
    reachPartner('init', options.playtimeParams.placement);
    // Reached only if `reachPartner` didn't throw, so a refused start leaves this false.
    hasStarted = true;
  },
  async showCatalogWithOptions(options: PlaytimeOptions): Promise<void> {
    reachPartner('showCatalogWithOptions', options.params?.placement);
    await openCatalog();
  },
  async showCatalog(): Promise<void> {
    reachPartner('showCatalog');
    await openCatalog();
  },
  getCampaigns(options: PlaytimeOptions): Promise<PlaytimeCampaign[]> {
    // Unlike `reachPartner`, this doesn't throw in production, where the list is empty.
    record('playtime', 'getCampaigns', options.params);
    return loadCampaigns();
  },
};
