/*
 * Runs two queries for one checkout, one for the plan products on offer and one for promotions,
 * and dispatches their results to the checkout session. Flags, the merchant, the order's namespace
 * and the shopper's cohort decide whether they run. Callers get only loading, failure and a way to
 * retry; the data has to be read from the checkout state.
 */
import { useEffect, useRef } from 'react';
import { useQuery } from '@tanstack/react-query';
import { selectHasPlanPromotions, selectOffersPlanAtCheckout } from '@/core/flags/questions';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { EVENT_STATUS } from '@/analytics/events/constants';
import { getUpsellSubscriptionFunnel } from '@/analytics/funnels/funnels';
import { currentLocale } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsPRUpsellCohort } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { getPromosFailure, getPromosSuccess, setUpsellSubscriptionProducts } from '../model/checkoutActions';
import { getPromos, getUpsellSubscriptionProducts } from '../model/checkoutApi';
import { IsPurchaseRequest, Namespace, SupportUpsell } from '../model/checkoutConstants';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';

/**
 * Both queries depend on `isOn`, so a checkout at one of these merchants loads neither products
 * nor promotions.
 */
const EXCLUDED_MERCHANTS = [191163];
/** What is on offer doesn't change under the shopper's eyes. */
const once = { staleTime: Infinity, gcTime: 0 };

/** Loads the plan that is offered with this order, and its promotion. */
export function useSubscriptionProducts() {
  const { uuid, dispatch } = useCheckoutSession();
  const { checkout } = useCheckoutState();
  const offersPlan = useAppSelector(selectOffersPlanAtCheckout);
  const hasPromotions = useAppSelector(selectHasPlanPromotions);
  const isInCohort = useAppSelector((state) => checkIfUserIsPRUpsellCohort(selectCohorts(state)));
  // Only the language part is kept: 'fr-CA' becomes 'fr', so locales of one language share a query
  // key.
  const language = currentLocale().split('-')[0].toLowerCase();

  const namespace = checkout?.namespace;
  const requiresPass = namespace === Namespace.OnDemand && !!checkout?.classification?.requires_ob;
  // While the checkout isn't there its merchant counts as 0, which isn't excluded. Promotions can
  // therefore load before the checkout is known.
  const isOn = offersPlan && !EXCLUDED_MERCHANTS.includes(checkout?.merchant_id ?? 0);
  // Where IsPurchaseRequest holds, a supported namespace isn't enough: the order must require the
  // pass or the shopper must be in the cohort.
  const isOffered =
    isOn && SupportUpsell(namespace) && (!IsPurchaseRequest(namespace) || requiresPass || isInCohort);

  const products = useQuery({
    queryKey: ['upsellSubscriptionProducts', uuid, language],
    queryFn: () => getUpsellSubscriptionProducts(language),
    enabled: isOffered,
    ...once,
  });
  const promos = useQuery({
    queryKey: ['promos', uuid],
    queryFn: () => getPromos(uuid),
    enabled: isOn && hasPromotions,
    ...once,
  });

  // An empty list is neither success nor failure. It leaves the outcome undefined, as loading
  // does, and nothing is logged.
  const outcome = products.error
    ? EVENT_STATUS.FAILURE
    : products.data?.length
      ? EVENT_STATUS.SUCCESS
      : undefined;
  // A failure and a later success are both logged, but a second failure after a retry isn't. It is
  // a ref because noting an outcome needs no new render.
  const reported = useRef(new Set<typeof outcome>());
  useEffect(() => {
    if (!outcome || reported.current.has(outcome)) return;
    reported.current.add(outcome);
    GAEventCatalog.PurchaseRequestCheckout.UpsellSubscription.GetUpsell(
      getUpsellSubscriptionFunnel(),
      outcome,
    );
  }, [outcome]);

  // An empty list isn't dispatched. The action also carries `requiresPass`, so it is sent again
  // when that changes.
  useEffect(() => {
    if (products.data?.length) dispatch(setUpsellSubscriptionProducts(products.data, requiresPass));
  }, [products.data, requiresPass, dispatch]);

  useEffect(() => {
    if (promos.data) dispatch(getPromosSuccess(promos.data));
    if (promos.error) dispatch(getPromosFailure(String(promos.error)));
  }, [promos.data, promos.error, dispatch]);

  return {
    isLoading: products.isLoading || promos.isLoading,
    /** An order goes on without an offer, but not without the pass that its store asks for. */
    hasFailed: requiresPass && products.isError,
    // `refetch` ignores `enabled`, so the test for `isOffered` has to be repeated here, or a retry
    // would load products that aren't on offer.
    reload: () => void (isOffered && products.isError && products.refetch()),
  };
}
