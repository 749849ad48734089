/*
 * Supplies example params for a route, typed against this feature's `routes`.
 */
import { ProgramToken } from '@/features/inStore/cardConstants';
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

export const samples: RouteSamples<typeof routes> = {
  TargetIntroModal: { programToken: ProgramToken.Visa },
};
