import type { ShopperProfile } from './types';

export const GET_PROFILE_REQUEST = 'PROFILE_MANAGEMENT/GET_PROFILE_REQUEST';
export const GET_PROFILE_SUCCESS = 'PROFILE_MANAGEMENT/GET_PROFILE_SUCCESS';
export const GET_PROFILE_FAILURE = 'PROFILE_MANAGEMENT/GET_PROFILE_FAILURE';

export const getProfile = () => ({ type: GET_PROFILE_REQUEST }) as const;
export const receiveProfile = (profile: ShopperProfile | null) =>
  ({ type: GET_PROFILE_SUCCESS, profile }) as const;
export const receiveProfileFailure = (errors: unknown = {}) =>
  ({ type: GET_PROFILE_FAILURE, errors }) as const;
