/*
 * Finds out whether the page in front can take the store's codes, and runs the trial that tries
 * them. The config entry and the scripts have to be there first; then a background check asks the
 * page for its elements, and couponsAvailable turns true if they are found. tryAllCoupons checks
 * once more, runs the trial and copies its progress into couponState for the sheets. The trial ref
 * is shared by starting, cancelling and leaving the page, and holds the token by which a running
 * trial learns that it should end.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAutofillCouponsFeatureEnabled } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { reportUnexpected } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { DOMValidationResult } from '../bridge/bridgeHelpers';
import type { PageAnswers } from '../messages/pageAnswers';
import type { PageInFront } from '../visitContext';
import { codesOf, getMatchingConfig, isTrialPage } from './couponHelpers';
import { couponPage, type CouponScripts, scriptNames, validateDOM } from './couponPage';
import { runCouponTrial } from './couponTrial';
import { loggedForm } from '../model/addressHelpers';
import type { CouponAutofillError, CouponTrialState } from '../model/couponTypes';
import { useGetAutofillScripts } from './useGetAutofillScripts';

const BACKGROUND_CHECK_DELAY_MS = 2000;
const CHECK_DELAY_MS = 100;
const CHECK_LASTS_MS = 30_000;

const idle: CouponTrialState = {
  isTryingCoupons: false,
  showCouponDialog: false,
  originalPrice: null,
  currentPrice: null,
  currentCoupon: '',
  bestCoupon: null,
  progress: { current: 0, total: 0 },
};

type PageCheck = DOMValidationResult & { lastCheckedURL: string; timestamp: number };
type Given = { url: string; page: PageInFront; store: Store | null; answers: PageAnswers };

const events = () => GAEventCatalog.AutoFillWebView.Coupons;

const missingElements = ({ missing }: DOMValidationResult): CouponAutofillError => ({
  type: 'DOM_VALIDATION_FAILED',
  message: `Required page elements not found: ${missing.join(', ')}`,
});

/** Tries the store's codes on its checkout page. One trial runs at a time, and leaving the page ends it. */
export function useCouponAutofill({ url, page, store, answers }: Given) {
  const isOn = useAutofillCouponsFeatureEnabled();
  const entries = useAppSelector(selectAdminDashRemoteConfig)?.autofillCouponConfigs;
  const couponCodes = codesOf(store?.offers);
  const found = isOn && couponCodes.length > 0 ? getMatchingConfig(url, entries) : undefined;
  // A new object on each render, so the effects below depend on isEnabled, isOnTrialPage and url
  // instead; depending on entry would rerun them every time.
  const entry = found && { ...found, couponCodes };
  const { data } = useGetAutofillScripts(scriptNames, !!entry);
  const scripts = data && scriptNames.every((name) => data[name]) ? (data as CouponScripts) : null;

  const [couponState, setCouponState] = useState(idle);
  const [error, setError] = useState<CouponAutofillError | null>(null);
  const [pageCheck, setPageCheck] = useState<PageCheck | null>(null);
  // Null while no trial runs. It is a ref because asynchronous code and cleanups need its present
  // value, not the one from the render they were made in.
  const trial = useRef<{ isCancelled: boolean } | null>(null);

  const isEnabled = !!entry && !!scripts;
  // Merges into the latest state, so that several changes told in a row, such as price and then
  // best code, don't overwrite one another.
  const tell = (change: Partial<CouponTrialState>) => setCouponState((state) => ({ ...state, ...change }));

  // Only marks the token; the trial notices at its next test and ends by itself. Prices and
  // currentCoupon stay in the state, and the latter keeps CouponSheets from offering the codes
  // again.
  function cancelCouponAutofill() {
    if (trial.current) trial.current.isCancelled = true;
    trial.current = null;
    tell({ isTryingCoupons: false, showCouponDialog: false });
  }

  async function check(delay: number): Promise<DOMValidationResult> {
    if (!isEnabled) return { valid: false, missing: ['configurationNotEnabled'], details: {} };
    const result = await validateDOM({ page, answers }, entry, delay);
    // Stored with the address the check was started for. If the shopper has moved on meanwhile, it
    // doesn't match the new url and couponsAvailable stays false.
    setPageCheck({ ...result, lastCheckedURL: url, timestamp: Date.now() });
    return result;
  }

  const checkInBackground = useEffectEvent(async (isCurrent: () => boolean) => {
    const result = await check(0);
    // After a change of page the outcome no longer concerns the shopper, so it neither sets the
    // error nor logs an event.
    if (!isCurrent()) return;
    setError(result.valid ? null : missingElements(result));
    if (result.valid) return;
    const { missing, details } = result;
    events().CouponAutofillConfigErr({
      type: 'DOM_VALIDATION_FAILED',
      url: loggedForm(url),
      missingElements: missing,
      details,
    });
  });
  // An effect event, so that storing a check result doesn't rerun the effect that asked for it. A
  // check of the same url made 20 seconds ago still counts, one made 31 seconds ago doesn't.
  const needsCheck = useEffectEvent(
    () =>
      !trial.current &&
      !(pageCheck?.lastCheckedURL === url && Date.now() - pageCheck.timestamp <= CHECK_LASTS_MS),
  );
  useEffect(() => {
    if (!isEnabled || !needsCheck()) return undefined;
    let isCurrent = true;
    // Moving on within the two seconds clears the timer, so in a chain of redirects only the page
    // that stays is checked.
    const timer = setTimeout(
      () => checkInBackground(() => isCurrent).catch(reportUnexpected),
      BACKGROUND_CHECK_DELAY_MS,
    );
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isEnabled, url]);

  // Leaving the store's checkout ends the trial; a code may well reload it.
  const isOnTrialPage = !!entry && isTrialPage(url, entry);
  const [lastUrl, setLastUrl] = useState(url);
  // Setting state during render makes React render again before it shows anything, so the old
  // page's error or dialog doesn't flash up on the new one. lastUrl has to be set here, or this
  // would loop.
  if (lastUrl !== url) {
    setLastUrl(url);
    setError(null);
    if (!isOnTrialPage) tell({ isTryingCoupons: false, showCouponDialog: false });
  }
  useEffect(() => {
    if (!isOnTrialPage) return undefined;
    // Runs when the page stops being a trial page and on unmount. A move between two addresses
    // that both match leaves the value true, and the trial carries on.
    return () => {
      if (trial.current) trial.current.isCancelled = true;
      trial.current = null;
    };
  }, [isOnTrialPage]);

  async function tryAllCoupons(): Promise<void> {
    if (!entry || !scripts || trial.current) return;
    const own = { isCancelled: false };
    trial.current = own;
    // Asks the page for its present address, as the url of this closure stays that of the render
    // in which the trial began.
    const isStopped = () => own.isCancelled || !isTrialPage(page.url(), entry);
    try {
      const result = await check(CHECK_DELAY_MS);
      // The check takes time, and a cancellation during it must not open the dialog.
      if (own.isCancelled) return;
      if (!result.valid) {
        const { missing, details } = result;
        events().CouponAutofillConfigErr({
          type: 'DOM_VALIDATION_FAILED_BEFORE_TRYING_COUPONS',
          currentUrl: loggedForm(url),
          missingElements: missing,
          details,
        });
        setError(missingElements(result));
        return;
      }
      events().TriggeredCouponAutofill();
      setError(null);
      // Starts from idle so that the price and best code of an earlier trial aren't shown for this
      // one.
      setCouponState({
        ...idle,
        isTryingCoupons: true,
        showCouponDialog: true,
        progress: { current: 0, total: couponCodes.length },
      });
      const ended = await runCouponTrial(
        entry,
        couponPage(entry, { page, answers, scripts }, isStopped),
        (change) => {
          // A step already under way can still report after cancelling; that must not change the
          // state any more.
          if (!own.isCancelled) tell(change);
        },
      );
      // Null means stopped on the way, which counts neither as a discount found nor as none.
      if (!ended) return;
      const { best, successful, tried } = ended;
      if (best) {
        events().CouponAutofillFoundDiscount(
          couponCodes.length,
          tried.length,
          best.savings,
          best.code,
          successful,
          tried,
        );
      } else {
        events().CouponAutofillNoDiscount(couponCodes.length, tried.length, tried);
      }
    } catch (fault) {
      reportUnexpected(fault);
      events().CouponAutofillConfigErr(fault);
      const message = fault instanceof Error ? fault.message : 'An error occurred while testing coupons';
      setError({ type: 'COUPON_PROCESSING_ERROR', message });
    } finally {
      // Compared with its own token, so a run that ends late doesn't release a trial started after
      // it.
      if (trial.current === own) trial.current = null;
      // The dialog is left open on purpose: with isTryingCoupons false the progress sheet turns to
      // the result and starts its countdown.
      if (!own.isCancelled) tell({ isTryingCoupons: false });
    }
  }

  return {
    tryAllCoupons,
    cancelCouponAutofill,
    isEnabled,
    /** The page in front takes codes, and there are some. */
    couponsAvailable:
      !!entry && isEnabled && isTrialPage(url, entry) && pageCheck?.lastCheckedURL === url && pageCheck.valid,
    couponCount: couponCodes.length,
    couponCodes,
    couponState,
    error,
  };
}

export type CouponAutofill = ReturnType<typeof useCouponAutofill>;
