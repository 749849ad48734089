import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { getUserCurrencyCode } from '@/core/utils/general';
import { selectCheckoutUrlStatus } from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  createOnDemandPRCheckoutRequest,
  createPurchaseRequestCheckoutRequest,
  type FetchStatus,
  setUserSeenPurchaseRequestCheckout,
  type UsageType,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';

/** Starts the checkout of an amount. Without a currency, which the profile gives, nothing is started. */
export function useCreateCheckout() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const currencyCode = getUserCurrencyCode(useAppSelector(selectProfile));
  const isCreating = useAppSelector((state) => hasStatus(state, 'inProgress'));
  // Asked anew: a second press can come before the button shows that it is busy.
  const isIdle = () => !hasStatus(store.getState(), 'inProgress');

  return {
    isCreating,
    canCreate: Boolean(currencyCode),
    createMultiUse(amountInCents: number): void {
      if (currencyCode && isIdle())
        dispatch(createPurchaseRequestCheckoutRequest({ amountInCents, currencyCode }));
    },
    createSingleUse(amountInCents: number, usage_type: UsageType, associatedMerchantUUID?: string): void {
      if (!currencyCode || !isIdle()) return;
      dispatch(
        createOnDemandPRCheckoutRequest({ amountInCents, currencyCode, associatedMerchantUUID, usage_type }),
      );
    },
  };
}

/** For the view that asks for the amount: a checkout that isn't there yet when the shopper leaves must not open later. */
export function useDropCheckoutOnLeaving(): void {
  const store = useStore<RootState>();
  useEffect(
    () => () => {
      if (hasStatus(store.getState(), 'inProgress')) store.dispatch(setUserSeenPurchaseRequestCheckout());
    },
    [store],
  );
}

/** The last attempt to start a checkout failed. */
export const useCreationFailed = (): boolean =>
  useAppSelector((state) => hasStatus(state, 'failure') && !hasStatus(state, 'inProgress'));

const hasStatus = (state: RootState, status: FetchStatus) =>
  [true, false].some((isSingleUse) => selectCheckoutUrlStatus(state, isSingleUse) === status);
