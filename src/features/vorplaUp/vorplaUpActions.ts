import type { VorplaUpStatus } from './types';

export const GET_VORPLA_UP_STATUS_REQUEST = 'VORPLA_UP/GET_VORPLA_UP_STATUS_REQUEST';
export const GET_VORPLA_UP_STATUS_SUCCESS = 'VORPLA_UP/GET_VORPLA_UP_STATUS_SUCCESS';

export const getVorplaUpStatusRequest = () => ({ type: GET_VORPLA_UP_STATUS_REQUEST }) as const;
export const getVorplaUpStatusSuccess = (vorplaUp: VorplaUpStatus) =>
  ({ type: GET_VORPLA_UP_STATUS_SUCCESS, vorplaUp }) as const;
