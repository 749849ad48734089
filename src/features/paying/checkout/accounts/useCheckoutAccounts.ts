/*
 * Loads the shopper's payment methods for a checkout and keeps two choices on it: the account that
 * pays today and the one that pays later. Fetched data goes into the store through
 * `receivePaymentMethods`; the accounts handed out are then read back from the store, not from the
 * query. A choice, whether pressed, newly added or proposed, goes through `saveAccount`, which
 * updates the server first and the store after it. Making an account the shopper's default is an
 * extra step that the two press handlers pass in.
 */
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import {
  removeDefaultScheduledPaymentMethod,
  setDefaultAccount,
  setFirstPayment,
} from '@/features/shopper/paymentMethods/model/paymentMethodsApi';
import { cancelXhrError, receivePaymentMethods, updateCheckoutData } from '../model/checkoutActions';
import { getPaymentMethods, updateCheckoutAccounts, type AccountChoice } from '../model/checkoutApi';
import { Token } from '../model/checkoutConstants';
import { useCheckoutSession, useCheckoutState, type CheckoutSession } from '../flow/checkoutSession';
import type { CheckoutPaymentMethod } from '../model/types';
import { getAccount, IsAccountAvailableForCheckout } from './accountHelpers';

/**
 * Turns a null fee into undefined. Callers here test it for truth, so a fee of 0 counts as no fee.
 */
export const useLateSaverFee = () =>
  useAppSelector((state) => selectProfile(state)?.late_saver_fee ?? undefined);

type Role = 'down_payment_account_uuid' | 'scheduled_payment_account_uuid';

/** On the checkout first, then as the shopper's default. */
function saveAccount(
  { uuid, read, dispatch, choices, fail }: CheckoutSession,
  role: Role,
  token: string,
  makeDefault?: () => Promise<unknown>,
) {
  // The computed key makes a plain object with one role in it, so saving one account sends nothing
  // about the other.
  const put = (value: string) => updateCheckoutAccounts({ [role]: value } as AccountChoice, uuid);
  choices.save({
    kind: role,
    // The steps depend on their order. When `put` rejects, the store keeps the former token and
    // `makeDefault` isn't reached.
    async send() {
      // The store is read when the save is sent, not when it was asked for. A token that is
      // already there ends the whole step, the default included.
      if (read().checkout?.[role] === token) return;
      // The answer is spread last, so where the server returns a different value for the role,
      // that value wins over the token sent.
      dispatch(updateCheckoutData({ [role]: token, ...(await put(token)) }));
      dispatch(cancelXhrError());
      if (!makeDefault) return;
      await makeDefault();
      // Changing the default alters the methods themselves, so the list is asked for again.
      dispatch(getPaymentMethodsRequest());
    },
    // Puts back what the store holds at that moment. After a failed `put` that is still the former
    // account, or an empty string where there was none.
    restore: () => put(read().checkout?.[role] ?? ''),
    onError: fail,
  });
}

/** The accounts that pay today and later. Each is there only if it can pay the chosen plan. */
export function useCheckoutAccounts() {
  const session = useCheckoutSession();
  const { paymentMethods, selectedLoanTerm, selectedDownPaymentAccount, selectedScheduledPaymentAccount } =
    useCheckoutState();
  const isLateSaverFeeShopper = !!useLateSaverFee();
  const query = useQuery({
    queryKey: ['getPaymentMethods', session.uuid],
    queryFn: () => getPaymentMethods(session.uuid),
    retry: 2,
    gcTime: 0,
  });
  // `refetch` is a dependency of the focus callback below, which joins a request already under way
  // instead of starting a second one.
  const { data, error, refetch } = query;
  // Tokens that first turned up during this checkout. A ref keeps them between fetches without
  // causing a render.
  const added = useRef(new Set<string>());

  // The shopper may come back with a new one.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));

  useEffect(() => {
    if (error) GAEventCatalog.PurchaseRequestCheckout.Error(error);
  }, [error]);

  useEffect(() => {
    if (!data) return;
    // Must be read before the dispatch below: `known` is the list from before this fetch, and
    // afterwards no account would look new.
    const { checkout, paymentMethods: known, selectedLoanTerm: term } = session.read();
    session.dispatch(
      receivePaymentMethods(
        data,
        checkout?.down_payment_account_uuid,
        checkout?.scheduled_payment_account_uuid,
      ),
    );
    // On the first load everything would look new, so nothing is saved here. `propose` fills the
    // gaps instead.
    if (known.length === 0) return;
    // A card that is added in the middle of a checkout pays today; a bank account pays later, if the shopper says so.
    for (const account of data.filter((one) => IsAccountAvailableForCheckout(one, term))) {
      const before = known.find(({ token }) => token === account.token);
      // A bank account may arrive before it is primary. Say b1 comes with `is_primary` false: it
      // waits in the set. A later fetch shows it as primary, `delete` returns true and it is
      // saved; on the fetch after that `delete` returns false, so a later choice by the shopper
      // isn't overwritten.
      if (!before) added.current.add(account.token);
      if (isDebitOrCreditCard(account)) {
        if (!before) saveAccount(session, 'down_payment_account_uuid', account.token);
      } else if (account.is_primary && added.current.delete(account.token))
        saveAccount(session, 'scheduled_payment_account_uuid', account.token);
    }
  }, [data, session]);

  // A selected account that can't pay the current plan reads as undefined, which makes `areChosen`
  // false and lets `propose` look for another.
  const usable = (account?: CheckoutPaymentMethod) =>
    account && IsAccountAvailableForCheckout(account, selectedLoanTerm) ? account : undefined;
  const down = usable(selectedDownPaymentAccount);
  const scheduled = usable(selectedScheduledPaymentAccount);
  const cards = paymentMethods.filter(isDebitOrCreditCard);

  // What is only proposed doesn't become a default.
  const propose = useEffectEvent(() => {
    const [card] = getAccount(cards, undefined, selectedLoanTerm);
    const [account] = getAccount(paymentMethods, undefined, selectedLoanTerm);
    // No `makeDefault` is passed, so the proposal stays on this checkout.
    if (!down && card) saveAccount(session, 'down_payment_account_uuid', card.token);
    if (!scheduled && account && !isLateSaverFeeShopper)
      saveAccount(session, 'scheduled_payment_account_uuid', account.token);
  });
  // Runs when the list or the plan changes. As an effect event, `propose` sees the latest `down`
  // and `scheduled` without running again each time one of them changes.
  useEffect(() => {
    if (selectedLoanTerm) propose();
  }, [paymentMethods, selectedLoanTerm]);

  return {
    query,
    cards,
    down,
    scheduled,
    areChosen: !!down && (!!scheduled || isLateSaverFeeShopper),
    /** A prepaid card can pay in full, but can't be the default. */
    handleUpdateDownPayment: ({ token, is_card_prepaid }: CheckoutPaymentMethod) =>
      saveAccount(
        session,
        'down_payment_account_uuid',
        token,
        is_card_prepaid ? undefined : () => setFirstPayment(token),
      ),
    handleUpdateScheduledPayment(token: string) {
      const isPrepaid = paymentMethods.some((one) => one.token === token && one.is_card_prepaid);
      // Paying later without an account is stored as an empty token, and the shopper's default for
      // scheduled payments is removed as well.
      if (token === Token.Later)
        saveAccount(session, 'scheduled_payment_account_uuid', '', removeDefaultScheduledPaymentMethod);
      else
        saveAccount(
          session,
          'scheduled_payment_account_uuid',
          token,
          isPrepaid ? undefined : () => setDefaultAccount(token),
        );
    },
  };
}

export type CheckoutAccountsProps = ReturnType<typeof useCheckoutAccounts>;
