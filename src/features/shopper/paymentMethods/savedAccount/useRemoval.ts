/*
 * Finds out what has to happen before a saved method can go, and leads the shopper through it.
 * `start` collects facts from the store, lets `bankRemoval` or `cardRemoval` name a step, and runs
 * it: a confirmation, a notice about orders, the choice of a new default, or a refusal. For a new
 * default, `toReplace` tells the caller which chooser is wanted, and the caller hands the result
 * to `finishReplacing`. The removal is dispatched from the confirmation's destructive button
 * alone, so each path that ends in a removal passes through `confirm`.
 */
import { useState } from 'react';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { NavigationService } from '@/navigation/routes/service';
import {
  selectMissedPayments,
  selectNextPaymentsByDayRange,
} from '@/features/paying/orders/model/orderSelectors';
import { isBankAccount } from '../model/accountTypeHelpers';
import { defaultMarks, navigateToAddCard } from '../model/addPaymentMethodRoutes';
import type { ChooserType } from '../model/chooserRules';
import type { ChooserOutcome } from '../choosing/SelectPaymentMethodDialog';
import {
  removePaymentMethod,
  setDefaultFirstPaymentAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import * as selectors from '../model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '../model/types';
import { bankRemoval, cardRemoval } from './removalRules';

const fixed = { cancelable: false };

/** Whether an instalment that is still to be paid is set to be paid with the account. */
function usePaysOpenInstalments(token: string): boolean {
  const upcoming = useAppSelector(selectNextPaymentsByDayRange);
  const missed = useAppSelector(selectMissedPayments);
  // Upcoming payments are grouped by key and so flattened first; a list that isn't there counts as
  // empty. The token may stand on the payment itself or on its nested account, and either one is a
  // match.
  return [...Object.values(upcoming ?? {}).flat(), ...(missed?.payment_details ?? [])].some(
    (payment) => payment.payment_method_token === token || payment.account?.token === token,
  );
}

/** Removes a saved method, with all that has to happen before. */
export function useRemoval(account: PaymentMethodAccount) {
  const dispatch = useAppDispatch();
  const isBank = isBankAccount(account);
  const first = useAppSelector(selectors.selectDownDefaultMethod);
  const scheduled = useAppSelector(selectors.selectDefaultMethod);
  const cards = useAppSelector(selectors.selectAvailableDownPaymentMethods);
  const hasOutstandingPayments = useAppSelector(selectors.selectHasOutstandingPayments);
  const numberOfMethods = useAppSelector(selectors.selectNumberOfPaymentMethods);
  const paysOpenInstalments = usePaysOpenInstalments(account.token);
  const whenInFront = useWhenInFront();
  const [isBusy, setIsBusy] = useState(false);
  /** The default that another method has to take over. */
  const [toReplace, setToReplace] = useState<ChooserType>();

  // While no default is known, the token is compared with undefined and the answer is false.
  const isFirstDefault = account.token === first?.token;
  const isScheduledDefault = account.token === scheduled?.token;

  const remove = () => {
    setIsBusy(true);
    // `leave` doesn't reset `isBusy`, as it takes the shopper off this page; the last callback
    // does, so that the page can be used again.
    const leave = () => whenInFront(NavigationService.goBack);
    dispatch(removePaymentMethod(account.token, leave, false, () => setIsBusy(false)));
  };

  const confirm = (message?: string) =>
    showAlert(
      i18n.t('ayu'),
      message ?? i18n.t(isBank ? 'removeBankNote' : 'removeCardNote', { acct: account.account_short_id }),
      [
        { text: i18n.t('cancel'), style: 'cancel' },
        { text: i18n.t('remove'), style: 'destructive', onPress: remove },
      ],
      fixed,
    );

  // Two alerts in a row: OK here removes nothing yet, it opens `confirm` with a text that replaces
  // the usual note.
  const confirmWithOrders = () =>
    showAlert(
      i18n.t('updAllOrderPmTitle'),
      i18n.t('rupdAllOrderPmSubtitle'),
      [
        { text: i18n.t('cancel'), style: 'cancel' },
        { text: 'OK', onPress: () => confirm(i18n.t('updRemoveSubtitle')) },
      ],
      fixed,
    );

  const refuse = () => {
    const way = isBank
      ? {
          text: i18n.t('learnMore'),
          onPress: () => showAlert(i18n.t('revocationTitle'), i18n.t('revocationMessage')),
        }
      : {
          text: i18n.t('addCardPageTitle'),
          onPress: () =>
            navigateToAddCard({
              ...defaultMarks(numberOfMethods > 0),
              // Back to the list: this page was about the old card.
              onSuccess: () => {
                // The first call leaves the add-card form, the second the page of this account.
                NavigationService.goBack();
                NavigationService.goBack();
              },
            }),
        };
    showAlert(
      i18n.t('cantRemovePM'),
      i18n.t(isBank ? 'cantRemovePMSubtitle' : 'cantRemoveCardPMSubtitle'),
      [way, { text: 'OK' }],
      fixed,
    );
  };

  const start = () => {
    // `isOnlyCard` asks whether no card with another token exists: for account A, [A] gives true
    // and [A, B] gives false. An empty list gives true as well.
    const facts = {
      hasOutstandingPayments,
      isFirstDefault,
      isScheduledDefault,
      paysOpenInstalments,
      isOnlyCard: !cards.some(({ token }) => token !== account.token),
      numberOfMethods,
    };
    const steps = {
      confirm: () => confirm(),
      updateOrders: confirmWithOrders,
      // An account that is both defaults starts with the first payment; `finishReplacing` asks for
      // the scheduled one afterwards.
      chooseDefault: () => setToReplace(isFirstDefault ? 'first_payment' : 'sched_payment'),
      refuse,
    };
    steps[isBank ? bankRemoval(facts) : cardRemoval(facts)]();
  };

  /** The chooser for the new default has closed. */
  const finishReplacing = (outcome?: ChooserOutcome) => {
    const token = outcome?.selectedAccount?.token;
    const replaced = toReplace;
    // Cleared before the token is checked, so closing the chooser without a choice also ends the
    // replacing, and nothing is removed.
    setToReplace(undefined);
    if (!token) return;
    // Runs once the new default is saved. An account that was both defaults goes through
    // `first_payment`, then `sched_payment`, then the confirmation; one that was only the
    // scheduled default has a single round.
    const goOn = () => {
      setIsBusy(false);
      if (replaced === 'first_payment' && isScheduledDefault) setToReplace('sched_payment');
      else whenInFront(confirm);
    };
    const setDefault =
      replaced === 'first_payment'
        ? setDefaultFirstPaymentAccountRequest
        : setDefaultSchedPaymentAccountRequest;
    setIsBusy(true);
    dispatch(setDefault(token, goOn, true, false, undefined, () => setIsBusy(false)));
  };

  return { start, isBusy, toReplace, finishReplacing };
}
