/*
 * Gathers the parts of a checkout into one object. Session state, payment accounts, credits,
 * upsell and loan documents go in, and the figures worked out from them feed both the page and
 * useCompleteTransaction. The hook itself holds only the two credit switches and the consent.
 * Flipping a switch changes the figures, and with them the request that completing the order would
 * send.
 */
import { useState, useEffect } from 'react';
import { useCheckoutAccounts } from '../accounts/useCheckoutAccounts';
import { useTilaDocuments } from '../agreements/useTilaDocuments';
import { setUsableVorplaBalance } from '../model/checkoutActions';
import { SubscriptionTypes } from '../model/checkoutConstants';
import { useFetchSpends } from '../credits/useFetchSpends';
import { getFigures } from '../money/scheduleHelpers';
import { useUpsell } from '../upsell/useUpsell';
import { useCheckoutSession, useCheckoutState } from './checkoutSession';
import { useCompleteTransaction } from './useCompleteTransaction';

/** The order as it stands: the shopper's choices, the figures that follow from them, and whether it can be placed. */
export function useOrder() {
  const { uuid, dispatch } = useCheckoutSession();
  const state = useCheckoutState();
  const accounts = useCheckoutAccounts();
  const spends = useFetchSpends();
  const upsell = useUpsell();
  const tila = useTilaDocuments();
  const [applySpends, setApplySpends] = useState(false);
  const [applyVorplaBalance, setApplyVorplaBalance] = useState(false);
  /** A consent is given to one plan's documents, and to its payments: offered again, they can be others. */
  const [consent, setConsent] = useState<{ terms?: string; isGiven: boolean }>({ isGiven: false });
  const term = state.selectedLoanTerm;
  const terms = term && [term.uuid, ...term.plan.installments.map((one) => one.amount_in_cents)].join(' ');
  // Setting state while rendering makes React run the hook again before the page is drawn with the
  // old tick. It settles on the next pass, where both keys are equal; without the comparison it
  // would loop. A plan p with two payments of 2000 has the key "p 2000 2000", so other amounts
  // under the same uuid clear the tick too.
  if (consent.terms !== terms) setConsent({ terms, isGiven: false });

  const { chosen } = upsell;
  // A plan that is already joined still brings its discount, but enters the figures at price 0.
  const plan = chosen && {
    discount: upsell.discount,
    price: state.joinedPlan ? 0 : chosen.SubscriptionAmount,
  };
  const figures = getFigures(state, { applySpends, applyVorplaBalance, plan });
  useEffect(() => dispatch(setUsableVorplaBalance(figures.usableBalance)), [figures.usableBalance, dispatch]);

  const completion = useCompleteTransaction(
    {
      checkoutUUID: uuid,
      downPaymentAccountToken: accounts.down?.token ?? '',
      scheduledPaymentAccountToken: accounts.scheduled?.token ?? '',
      skipApplyingVorplaSpends: !applySpends,
      acceptedAddOns: figures.acceptedAddOns,
      subscriptionAdded: !!chosen,
      useVorplaBalance: figures.balanceUsed > 0,
      usableVorplaBalance: figures.usableBalance,
      joinsLumivo: chosen?.Name === SubscriptionTypes.LUMIVO,
    },
    chosen,
  );

  // Methods from an earlier read stay in use when a later read fails: loading and failure of this
  // query count only while there are none.
  const { data: methods, isFetching, isError } = accounts.query;
  return {
    ...completion,
    accounts,
    upsell,
    tila,
    figures,
    switches: { applySpends, setApplySpends, applyVorplaBalance, setApplyVorplaBalance },
    /** The order goes on without them. */
    credits: {
      areKnown: !!spends.data,
      hasFailed: !spends.data && spends.isError,
      retry: () => void spends.refetch(),
    },
    checked: consent.isGiven,
    setChecked: (isGiven: boolean) => setConsent({ terms, isGiven }),
    isLoading: (!methods && isFetching) || !spends.isFetched || upsell.isLoading,
    hasFailed: (!methods && isError) || upsell.hasFailed,
    reload() {
      for (const { refetch } of [accounts.query, spends]) void refetch();
      upsell.reload();
    },
    isReady: !!term && consent.isGiven && tila.hasDocuments && accounts.areChosen && upsell.fee.isKnown,
  };
}

export type Order = ReturnType<typeof useOrder>;
