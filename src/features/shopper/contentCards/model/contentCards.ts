import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import {
  changeUser,
  getContentCards,
  logContentCardImpression,
  onContentCardsUpdated,
  requestBannersRefresh,
  requestContentCardsRefresh,
} from '@/platform/engagement';
import { setContentCards } from '@/features/stores/storeDirectory/model/storeDirectorySlice';

let store: { dispatch: Dispatch } | undefined;
let stopListening: (() => void) | undefined;

/** The partner answers outside the watchers, so it needs the store itself. */
export function injectStoreForStoreDirectorySagas(stateStore: { dispatch: Dispatch }): void {
  store = stateStore;
}

async function takeCards(): Promise<void> {
  const cards = await getContentCards();
  if (!cards.length) return;
  for (const { id } of cards) logContentCardImpression(id);
  store?.dispatch(setContentCards(cards));
}

/** Shows the marketing cards of this shopper: those that are there, and once more when the partner has newer ones. */
export function startContentCards(userId: string): void {
  changeUser(userId);
  takeCards().catch(captureException);

  stopListening?.();
  const stop = onContentCardsUpdated(() => {
    stop();
    takeCards().catch(captureException);
  });
  stopListening = stop;

  requestContentCardsRefresh();
  requestBannersRefresh(['purchase-request-subscription-upsell']);
}
