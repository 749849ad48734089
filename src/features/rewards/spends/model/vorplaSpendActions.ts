/*
 * Defines the actions with which the spends are requested and their outcome is reported. The
 * history and the earnings each have a request, a success and a failure; the guest summary has no
 * failure action here. Requests are defined by their type alone, while each success names the
 * field that carries its result, and code that handles the action has to read that same name.
 */
import { defineAction } from '@/core/utils/defineAction';
import type { RequestFailure } from '@/core/utils/errors';
import type { Spend, SpendTransaction } from './types';

/**
 * Shared by both failures. `errors` may be left out, and the field is then undefined.
 */
const withErrors = (errors?: RequestFailure) => ({ errors });

/**
 * Each type must stay unique, since it is what tells one action from another.
 */
export const GET_VORPLA_SPENDS_REQUEST = 'VORPLA_SPEND/GET_VORPLA_SPENDS_REQUEST';
export const GET_VORPLA_SPENDS_SUCCESS = 'VORPLA_SPEND/GET_VORPLA_SPENDS_SUCCESS';
export const GET_VORPLA_SPENDS_FAILURE = 'VORPLA_SPEND/GET_VORPLA_SPENDS_FAILURE';
export const GET_VORPLA_SPENDS_EARNING_REQUEST = 'VORPLA_SPEND/GET_VORPLA_SPENDS_EARNING_REQUEST';
export const GET_VORPLA_SPENDS_EARNING_SUCCESS = 'VORPLA_SPEND/GET_VORPLA_SPENDS_EARNING_SUCCESS';
export const GET_VORPLA_SPENDS_EARNING_FAILURE = 'VORPLA_SPEND/GET_VORPLA_SPENDS_EARNING_FAILURE';
export const GET_GUEST_SPEND_SUMMARY_REQUEST = 'VORPLA_SPEND/GET_GUEST_SPEND_SUMMARY_REQUEST';
export const GET_GUEST_SPEND_SUMMARY_SUCCESS = 'VORPLA_SPEND/GET_GUEST_SPEND_SUMMARY_SUCCESS';

/** The history. */
export const getVorplaSpendsRequest = defineAction(GET_VORPLA_SPENDS_REQUEST);
/**
 * The transactions travel in a field called `vorplaSpend`, which is also the name of the slice.
 */
export const getVorplaSpendsSuccess = defineAction(
  GET_VORPLA_SPENDS_SUCCESS,
  (vorplaSpend: SpendTransaction[]) => ({ vorplaSpend }),
);
export const getVorplaSpendsFailure = defineAction(GET_VORPLA_SPENDS_FAILURE, withErrors);

/** The spends that the shopper can use now. */
export const getVorplaSpendsEarningRequest = defineAction(GET_VORPLA_SPENDS_EARNING_REQUEST);
export const getVorplaSpendsEarningSuccess = defineAction(
  GET_VORPLA_SPENDS_EARNING_SUCCESS,
  (earnings: Spend[]) => ({ earnings }),
);
export const getVorplaSpendsEarningFailure = defineAction(GET_VORPLA_SPENDS_EARNING_FAILURE, withErrors);

/** A guest has a total only. */
export const getGuestSpendSummaryRequest = defineAction(GET_GUEST_SPEND_SUMMARY_REQUEST);
export const getGuestSpendSummarySuccess = defineAction(
  GET_GUEST_SPEND_SUMMARY_SUCCESS,
  (totalAvailable: number) => ({ totalAvailable }),
);
