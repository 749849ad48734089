/*
 * Keeps two independent loads: the history of spends and what can still be spent, each with a
 * status and a failure flag. Both totals are derived when their rows arrive, so they can't drift
 * from the rows of the same answer. For a guest only a ready-made total arrives, and it goes into
 * the same fields as the total of a signed-in shopper.
 */
import { createReducer } from '@reduxjs/toolkit';
import { positiveSpendTypes } from './spendConstants';
import type { Spend, SpendTransaction } from './types';
import * as actions from './vorplaSpendActions';

/**
 * Has no value for a failure: a failed load goes back to 'initial' and sets its flag, so both must
 * be read to tell it from a load that never began.
 */
type Status = 'initial' | 'inProgress' | 'done';

export const initialState = {
  isAvailableFetching: 'initial' as Status,
  isUnavailableFetching: 'initial' as Status,
  /** The last load did, and none has begun since. */
  hasAvailableFailed: false,
  hasHistoryFailed: false,
  /** The history. */
  spends: [] as SpendTransaction[],
  /** What the history adds up to. */
  totalSpendsInCents: 0,
  totalAvailableSpendsInCents: 0,
  /** Some load has answered. What it said holds until the next one does. */
  isTotalAvailableKnown: false,
  /** What can be spent. */
  earnings: [] as Spend[],
};

/**
 * The description decides the sign, not the amount: 1000 of a type in `positiveSpendTypes` and 300
 * of another give 700. A type missing from that list is subtracted. An empty history gives 0.
 */
export const computeSpendBalance = (spends: SpendTransaction[]): number =>
  spends.reduce(
    (total, { description, amount_in_cents }) =>
      positiveSpendTypes.includes(description) ? total + amount_in_cents : total - amount_in_cents,
    0,
  );

export const vorplaSpendPageReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getVorplaSpendsRequest, (state) => {
      state.isUnavailableFetching = 'inProgress';
      state.hasHistoryFailed = false;
    })
    .addCase(actions.getVorplaSpendsSuccess, (state, { vorplaSpend }) => {
      state.isUnavailableFetching = 'done';
      state.spends = vorplaSpend;
      state.totalSpendsInCents = computeSpendBalance(vorplaSpend);
    })
    .addCase(actions.getVorplaSpendsFailure, (state) => {
      state.isUnavailableFetching = 'initial';
      // `spends` and their total keep what the last good load brought.
      state.hasHistoryFailed = true;
    })
    .addCase(actions.getVorplaSpendsEarningRequest, (state) => {
      state.isAvailableFetching = 'inProgress';
      state.hasAvailableFailed = false;
    })
    .addCase(actions.getVorplaSpendsEarningSuccess, (state, { earnings }) => {
      state.isAvailableFetching = 'done';
      state.earnings = earnings;
      state.isTotalAvailableKnown = true;
      // Adds what is left of each spend: 500 and 250 give 750, and no spends give 0.
      state.totalAvailableSpendsInCents = earnings.reduce(
        (total, spend) => total + spend.remaining_amount_in_cents,
        0,
      );
    })
    .addCase(actions.getVorplaSpendsEarningFailure, (state) => {
      state.isAvailableFetching = 'initial';
      state.hasAvailableFailed = true;
      // Only the rows go. The total and `isTotalAvailableKnown` stay, so after a failed reload the
      // sum can be above 0 while the list is empty.
      state.earnings = [];
    })
    .addCase(actions.getGuestSpendSummaryRequest, (state) => {
      // Shares its status with the earnings load. It has no failure case of its own, because the
      // saga reports a failed summary as `getVorplaSpendsEarningFailure`.
      state.isAvailableFetching = 'inProgress';
      state.hasAvailableFailed = false;
    })
    .addCase(actions.getGuestSpendSummarySuccess, (state, { totalAvailable }) => {
      state.isAvailableFetching = 'done';
      state.totalAvailableSpendsInCents = totalAvailable;
      state.isTotalAvailableKnown = true;
    }),
);
