/*
 * Runs the reducers of the lasting card and of the slice as plain functions, with no store, saga
 * or server. Each check folds a row of actions over the initial state and looks at the fields that
 * result.
 */
import * as actions from './inStoreActions';
import { vorplaCardReducer } from './inStoreReducer';
import * as slice from './inStoreSlice';
import type { CardEntry, PurchaseRequest, StoreLocation } from './types';

/**
 * The initial state isn't exported, so it is got by reducing undefined with a type that no case
 * knows. The actions then apply from left to right.
 */
const after = (...done: { type: string }[]) =>
  done.reduce(vorplaCardReducer, vorplaCardReducer(undefined, { type: '' }));

test('only an onboarding answer changes the limits', () => {
  const limit = { user_limit_in_cents: 150, user_usable_limit_in_cents: 100 };
  const onboarded = actions.onboardCardSuccess({
    decisioning_status: { is_eligible: true, user_limit: limit },
  });
  // The second success has no underwriting and leaves 150 and 100 as they were. In the next check
  // the underwriting is there but holds no decision, which clears the limit.
  expect(after(onboarded, actions.onboardCardSuccess())).toMatchObject(limit);
  expect(after(onboarded, actions.onboardCardSuccess({})).user_limit_in_cents).toBeUndefined();
});

test('the card counts as loaded once any load has ended', () => {
  const request = actions.vorplaCardDetailsRequest();
  expect(after(request).loadedCardDataOnce).toBe('inProgress');
  // Load, failure, load: the first failure sets 'done', and the second request raises the loading
  // flag without taking 'done' back.
  const state = after(request, actions.vorplaCardDetailsFailure({}), request);
  expect(state).toMatchObject({ loadedCardDataOnce: 'done', loadingCardData: true });
  const card = {} as CardEntry;
  expect(after(actions.vorplaCardDetailsSuccess(card)).cards).toEqual([card]);
});

test('one chain never shows among the stores', () => {
  // The comparison ignores case but needs the whole name. The first two entries go; 'Gamestop
  // Retro' and the store without a name stay, hence `slice(2)`.
  const named = (store?: string) => ({ store }) as StoreLocation;
  const found = [named('GameStop'), named('gamestop'), named('Gamestop Retro'), named()];
  expect(after(actions.getStoreLocationsSuccess(found)).storeLocations).toEqual(found.slice(2));
});

test('what the slice keeps of single cards and checkouts', () => {
  const run = (...done: { type: string }[]) =>
    done.reduce(slice.inStoreSliceReducer, slice.inStoreSliceReducer(undefined, { type: '' }));

  // An answer without details still counts as a success for token 'a', but adds no entry to the
  // details.
  const noDetails = run(slice.getCardDetailsSuccess({ token: 'a' }));
  expect([noDetails.allCardDetails, noDetails.getCardDetailsStatus]).toEqual([{}, { a: 'success' }]);

  // Having seen the checkout resets its status and keeps its address.
  const seen = run(
    slice.createPurchaseRequestCheckoutSuccess('https://pay.example/?a'),
    slice.setUserSeenPurchaseRequestCheckout(),
  );
  expect([seen.purchaseRequestCheckoutUrl, seen.purchaseRequestCheckoutUrlStatus]).toEqual([
    'https://pay.example/?a',
    'initial',
  ]);

  // One answer fills two fields: the whole items, and the purchase requests taken out of them.
  const purchase_request = { uuid: 'x' } as PurchaseRequest;
  const item = { purchase_request, virtual_card: {} as CardEntry['virtual_card'] };
  expect(run(slice.getOnDemandPurchaseRequestsSuccess([item]))).toMatchObject({
    singleUseCards: [item],
    purchaseRequests: [purchase_request],
  });
});
