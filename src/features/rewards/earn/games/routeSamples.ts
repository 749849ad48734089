/*
 * Supplies sample params for two routes: a fixed giveaway id, and the first campaign read from the
 * partner endpoint.
 */
import type { PlaytimeCampaign } from '@/platform/playtime';
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

export const samples: RouteSamples<typeof routes> = {
  Giveaway: { giveawayId: 1 },
  AdjoeDetails: async (read) => {
    const [adjoeGame] = await read<PlaytimeCampaign[]>('/partners/playtime-campaigns');
    return { adjoeGame };
  },
};
