import type { VorplaUpStatus } from './types';

export const GET_VORPLA_UP_STATUS_SUCCESS = 'VORPLA_UP/GET_VORPLA_UP_STATUS_SUCCESS';

export const getVorplaUpStatusSuccess = (vorplaUp: VorplaUpStatus) =>
  ({ type: GET_VORPLA_UP_STATUS_SUCCESS, vorplaUp }) as const;
