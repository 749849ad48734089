/*
 * Turns the link waiting in the store into navigation. The hook gathers plans, cohorts and flags
 * into a context, runs the rules of signedInLinkRules against link and context, and takes the
 * resulting steps in order. The link is cleared once an outcome consumes it; until then it stays,
 * and the rules run again when the context changes. Refs keep what must outlast a render without
 * causing one. The effects rely on their order: the context is stored before the rules read it,
 * and hasStarted is set after their first run.
 */
import { useEffect, useRef } from 'react';
import { CommonActions, useLinkTo, useNavigation } from '@react-navigation/native';
import type { Dispatch } from '@reduxjs/toolkit';
import { captureException, captureMessage } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { openAppSettings } from '@/platform/permissions';
import { ConfigMap } from '@/core/config/configMap';
import {
  useAccountTabRelocationEnabled,
  useIsStandardUser,
  useProductTabInNavBarEnabled,
} from '@/core/flags/featureFlags';
import { selectHasExclusiveStores, selectHasLumivoPlan, selectHasPremiumPlan } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getCMSBannerJoinPremiumFunnel } from '@/analytics/funnels/funnels';
import { selectCardPaymentPlans } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useProgramToken } from '@/features/paying/virtualCards/model/programTokenHooks';
import {
  getCardPreferencesRequest,
  setPurchaseAmountDeepLinkData,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { isPayInFourVCPaymentPlan } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectFocusedTab } from '@/features/shopper/splash/model/splashSelectors';
import {
  selectCategories,
  selectCohortsStatus,
  selectFirstDataRequestComplete,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { setDeeplinkStoreRedirect } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { resetDeepLinkUrl, selectLinkToFollow } from '../routes/deepLinkSlice';
import { carries } from '../routes/deepLinkURL';
import {
  signedInLinkRules,
  type LinkContext,
  type LinkOutcome,
  type LinkStep,
} from '../deepLinks/signedInLinkRules';
import { useHasEarnTab } from '../tabs/useCachedIsShowEarnTabEnabled';
import { afterSheets } from './followAlone';

type OpenStep = Extract<LinkStep, { kind: 'open' }>;

/**
 * Packs the path from its last screen outwards into the nested parameters that React Navigation
 * expects. A path of A, B, C with parameters p becomes navigate(A, { screen: B, params: { screen:
 * C, params: p } }); a path of one screen hands it p directly.
 */
function open(
  { path, params, titleKey, isAboveRoot }: OpenStep,
  send: (action: CommonActions.Action) => void,
): void {
  if (params && 'productId' in params)
    captureMessage(`Redirecting to product multi store for product ID: ${params.productId}`);
  // The parameters are spread last, so a name among them wins over the translated title.
  const own = titleKey ? { name: i18n.t(titleKey), ...params } : params;
  const [route, ...inner] = path;
  // With initial set to false, a nested navigator that isn't mounted yet puts its first screen
  // below the opened one, so there is something to go back to.
  const nested = inner.reduceRight<object | undefined>(
    (within, screen) => ({ screen, params: within, ...(isAboveRoot && { initial: false }) }),
    own,
  );
  send(CommonActions.navigate(route, nested));
}

type Ways = {
  dispatch: Dispatch;
  send: (action: CommonActions.Action) => void;
  openAddress: (path: string) => void;
};

/**
 * Carries out a single step. The kinds are ruled out one after another, so that only an open step
 * is left for the last two branches; a new kind needs its own branch before them.
 */
function take(step: LinkStep, { dispatch, send, openAddress }: Ways): void {
  if (step.kind === 'openAppSettings') openAppSettings();
  else if (step.kind === 'openStore') dispatch(setDeeplinkStoreRedirect(step));
  else if (step.kind === 'askForAmount') {
    // Only these three fields go into the state; the step's kind stays behind.
    const { amount, openCheckout, merchantUUID } = step;
    dispatch(setPurchaseAmountDeepLinkData({ amount, openCheckout, merchantUUID }));
    GAEventCatalog.VCOnDemand.DeepLink.Launched(amount, openCheckout);
  } else if (step.kind === 'logJoinPremium') {
    GAEventCatalog.PremiumFunnels.JoinPremiumPressed(getCMSBannerJoinPremiumFunnel());
  } else if (step.kind === 'openAddress') openAddress(step.path);
  else if (step.isLater) runAfterInteractions(() => open(step, send));
  else open(step, send);
}

/** Takes a waiting link to its place, once it can; a link that comes before the sign-in is followed after it. */
export function useSignedInLinks(showVorplaCard: boolean): void {
  const dispatch = useAppDispatch();
  const { dispatch: send } = useNavigation();
  const openAddress = useLinkTo();
  const link = useAppSelector(selectLinkToFollow);
  const context = useLinkContext();
  // The context is a new object at each render. Read through a ref, it needn't be a dependency of
  // the effect below, which would otherwise run at every render.
  const latest = useRef(context);
  useEffect(() => {
    latest.current = context;
  });
  // The rules run again when what they wait for has come, not each time that this is drawn.
  const changes = JSON.stringify([
    context.categories.length > 0,
    context.hasPremiumPlan,
    context.hasLumivoPlan,
    context.hasExclusiveStores,
    context.cohorts,
    context.isGuestOrSimpleSignup,
    context.hasEarnTab,
    context.isShopReady,
    context.areCohortsSettled,
    context.paysInFour,
  ]);

  // A link to an amount waits for the card's plans, which only the card tab loads by itself.
  const programToken = useProgramToken(useAppSelector(selectProfile));
  // Reduced to a boolean, so the request goes out when the answer turns true or the program token
  // changes, not at each render.
  const needsPlans =
    !!link &&
    carries(link, 'purchaseRequest') &&
    showVorplaCard &&
    context.isShopReady &&
    !context.isGuestOrSimpleSignup;
  useEffect(() => {
    if (needsPlans) dispatch(getCardPreferencesRequest({ programToken }));
  }, [dispatch, needsPlans, programToken]);

  // The link whose steps were last taken, kept to avoid opening the same screen again while that
  // link goes on waiting.
  const shown = useRef<string>(undefined);
  const hasStarted = useRef(false);
  const waitsInAccount = useRef(false);
  useEffect(() => {
    if (!link) return;
    // An outcome of undefined means that the rule has nothing to say about this link, and it is
    // left out.
    const outcomes = signedInLinkRules.flatMap((rule): LinkOutcome[] => {
      try {
        return [rule(link, latest.current)].filter((outcome) => outcome !== undefined);
      } catch (error) {
        captureException(error);
        // A rule that throws counts as having consumed the link, which would otherwise stay and
        // throw again at the next change. The steps of the other rules are still taken.
        return [{ steps: [], isConsumed: true }];
      }
    });
    // A link to the card tab waits until the shopper has one.
    const hasCardTab = showVorplaCard || latest.current.isGuestOrSimpleSignup;
    // The outcome is left out as a whole, its isConsumed too, so it can't clear the link. As
    // showVorplaCard is a dependency, the rules run again when the card tab appears.
    const possible = outcomes.filter(
      ({ steps }) =>
        hasCardTab || steps.every((step) => step.kind !== 'open' || !step.path.includes('VorplaCard')),
    );
    // One consuming outcome is enough to clear the link, even if others would have it wait.
    const isConsumed = possible.some((outcome) => outcome.isConsumed);
    const steps = possible.flatMap((outcome) => outcome.steps);
    const follow = () => steps.forEach((step) => take(step, { dispatch, send, openAddress }));
    // A link that waits on for the sign-in has shown its screen: the shopper may have left it since.
    const isShown = !isConsumed && shown.current === link;
    // Before the sign-in an unconsumed link opens its screen once, and later runs find it in shown
    // and do nothing. When the sign-in makes an outcome consume the same link, isShown is false
    // and the steps are taken after all.
    if (steps.length && !isShown) {
      shown.current = link;
      if (hasStarted.current) afterSheets(dispatch, follow);
      else follow();
    }
    // Set anew at each run with a link, so a consumed link is no longer dropped by the effect that
    // watches the tabs.
    waitsInAccount.current =
      !isConsumed && steps.some((step) => step.kind === 'open' && step.path.at(-1) === 'Menu');
    // Clearing the link doesn't cancel steps that still wait for the sheets: follow holds them
    // itself.
    if (isConsumed) dispatch(resetDeepLinkUrl());
  }, [changes, dispatch, link, openAddress, send, showVorplaCard]);

  // A link that waits for the sign-in in the account tab is dropped when the shopper leaves that tab: a later
  // sign-in, somewhere else, mustn't take them to it.
  const tab = useAppSelector(selectFocusedTab);
  const lastTab = useRef(tab);
  useEffect(() => {
    // Going from Account to Orders counts as leaving, going from Orders to Account doesn't. The
    // previous tab must be compared before it is overwritten.
    const hasLeft = lastTab.current === 'Account' && tab !== 'Account';
    lastTab.current = tab;
    if (hasLeft && waitsInAccount.current) dispatch(resetDeepLinkUrl());
  }, [dispatch, tab]);

  // The link that the tabs are opened for is followed at once: no sheet is open yet.
  useEffect(() => {
    hasStarted.current = true;
  }, []);
}

/**
 * Collects what the rules may ask about. Values from selectors and hooks redraw the caller when
 * they change; the premium toggle is merely read from the current configuration at each render.
 */
function useLinkContext(): LinkContext {
  const isStandardUser = useIsStandardUser();
  const isProductsTabInBar = useProductTabInNavBarEnabled();
  const isAccountTabMoved = useAccountTabRelocationEnabled();
  const hasEarnTab = useHasEarnTab();
  const categories = useAppSelector(selectCategories);
  const hasPremiumPlan = useAppSelector(selectHasPremiumPlan);
  const hasLumivoPlan = useAppSelector(selectHasLumivoPlan);
  const hasExclusiveStores = useAppSelector(selectHasExclusiveStores);
  const cohorts = useAppSelector(selectCohorts);
  const isShopReady = useAppSelector(selectFirstDataRequestComplete);
  // A failed request counts as settled too, so that a link needn't wait for cohorts that didn't
  // come.
  const areCohortsSettled = useAppSelector((state) => ['done', 'error'].includes(selectCohortsStatus(state)));
  const paysInFour = useAppSelector((state) => isPayInFourVCPaymentPlan(selectCardPaymentPlans(state)));
  return {
    categories,
    cohorts,
    isPremiumOffered: ConfigMap.getCurrent().toggles.vorplaPremiumEnabled,
    hasPremiumPlan,
    hasLumivoPlan,
    hasExclusiveStores,
    isGuestOrSimpleSignup: !isStandardUser,
    isProductsTabInBar,
    isAccountTabMoved,
    hasEarnTab,
    isShopReady,
    areCohortsSettled,
    paysInFour,
  };
}
