import { createContext, use } from 'react';
import type { Store, UnknownAction } from '@reduxjs/toolkit';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { http } from '@/core/http/status';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { isNetworkError, refusalOf } from '@/core/utils/errors';
import { selectUnconfirmedPlanId } from '@/features/paying/plans/model/planSelectors';
import { expireCheckout, updateNextSteps, xhrFailure } from '../model/checkoutActions';
import { CheckoutSteps, GENERIC_API_ERROR, NO_ANSWER } from '../model/checkoutConstants';
import type { NativeCheckoutParams } from '../routes';
import { createChoiceQueue } from './choiceQueue';
import { paramsOfStep, type StepDetails } from './stepHelpers';

type Screen = {
  setParams: (params: NativeCheckoutParams) => void;
  showFailure: () => void;
  onSavingChange: (isSaving: boolean) => void;
};

/** One checkout, for everything that works on it. Answers that come after another has begun, or after a sign-out, change nothing. */
export function createCheckoutSession(
  store: Pick<Store<RootState>, 'getState' | 'dispatch'>,
  uuid: string,
  screen: Screen,
) {
  const read = () => store.getState().purchaseRequestCheckout;
  const isCurrent = () => read().checkout?.uuid === uuid;
  /** Nobody knows yet what became of an earlier try to join this plan. */
  const isJoinOpen = (productId: string) => selectUnconfirmedPlanId(store.getState()) === productId;

  function dispatch(action: UnknownAction): void {
    if (isCurrent()) store.dispatch(action);
  }

  return {
    uuid,
    read,
    isCurrent,
    isJoinOpen,
    dispatch,
    choices: createChoiceQueue(screen.onSavingChange),
    /** Keeps the steps, and goes to the first of them. */
    routeFromStep(steps: string[], details?: StepDetails): void {
      if (!isCurrent()) return;
      dispatch(updateNextSteps(steps));
      const params = paramsOfStep(steps[0], details);
      if (params) screen.setParams(params);
      if (steps[0] === CheckoutSteps.ReturnToStore) screen.showFailure();
    },
    /** Shows a failed request in the checkout's error box, by `code` where the caller has a better one than the back end. */
    fail(error: unknown, code?: string): void {
      const { status, body } = refusalOf(error);
      GAEventCatalog.PurchaseRequestCheckout.Error(error);
      if (status === http.StatusGone) dispatch(expireCheckout());
      else if (code || Object.keys(body).length > 0) dispatch(xhrFailure(code ?? body));
      else dispatch(xhrFailure(isNetworkError(error) ? NO_ANSWER : GENERIC_API_ERROR));
    },
  };
}

export type CheckoutSession = ReturnType<typeof createCheckoutSession>;

export const CheckoutSessionContext = createContext<CheckoutSession | null>(null);

export function useCheckoutSession(): CheckoutSession {
  const session = use(CheckoutSessionContext);
  if (!session) throw new Error('A part of the checkout is drawn outside its screen');
  return session;
}

export const useCheckoutState = () => useAppSelector((state) => state.purchaseRequestCheckout);
