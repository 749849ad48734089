/*
 * Connects a coupon trial to the web page in front by injecting scripts and waiting for the
 * messages they send back. validateDOM is the check beforehand: it matches the address and asks
 * the page whether the needed elements exist. couponPage then supplies the steps of the trial
 * itself, built on one run function that injects a named script. Failures to inject don't throw to
 * the caller; they are reported or turned into an invalid result.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { readAmount } from '../bridge/amountHelpers';
import type { DOMValidationResult } from '../bridge/bridgeHelpers';
import type { PageAnswers } from '../messages/pageAnswers';
import { callInPage } from '../scripts/callInPage';
import { injectArgumentsIntoScript } from '../scripts/fillTemplate';
import checkElements from '../scripts/page/checkElements.page';
import type { PageInFront } from '../visitContext';
import { isCheckoutUrl } from './couponHelpers';
import type { TrialPage } from './couponTrial';
import type { AutofillCouponConfig } from '../model/couponTypes';

export const DEFAULT_EXTRACTION_TIMEOUT_MS = 2000;
const CHECK_TIMEOUT_MS = 2000;
const TOTAL = 'PRICE';

/**
 * Both the type below and the hook's request for scripts derive from this list. A name added here
 * must also be delivered, as the hook stays disabled until each script has content.
 */
export const scriptNames = ['extract-text', 'coupon-apply', 'perform-click'] as const;
export type CouponScripts = Record<(typeof scriptNames)[number], string>;

const reportFault = (fault: unknown) => GAEventCatalog.AutoFillWebView.Coupons.CouponAutofillConfigErr(fault);
const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** The page in front, as a trial uses it. A script that can't be put in is reported; the trial goes on. */
export function couponPage(
  entry: AutofillCouponConfig,
  { page, answers, scripts }: { page: PageInFront; answers: PageAnswers; scripts: CouponScripts },
  isStopped: () => boolean,
): TrialPage {
  function run(name: keyof CouponScripts, given: Record<string, string>): void {
    // Checked right before injecting, so a trial that was stopped during a wait does nothing more
    // to the page.
    if (isStopped()) return;
    try {
      page.inject(injectArgumentsIntoScript(scripts[name], given));
    } catch (error) {
      reportFault(error);
    }
  }

  return {
    isStopped,
    wait,
    // Steps run strictly one after another, each followed by its own pause. With waits of 300 and
    // none, the second click comes after 300 ms and the call ends right after it.
    async click(steps = []) {
      for (const { selector, waitTime = 0 } of steps) {
        if (isStopped()) return;
        run('perform-click', { selector });
        await wait(waitTime);
      }
    },
    apply(code) {
      const { couponInputSelector = '', submitButtonSelector = '' } = entry;
      run('coupon-apply', { couponInputSelector, submitButtonSelector, code });
    },
    // The key travels with the script and has to come back in the message, so text extracted under
    // another key isn't taken for the total. No answer in time is read as empty text.
    async readTotal() {
      const text = await answers.ask(
        () => run('extract-text', { selector: entry.priceSelector ?? '', key: TOTAL }),
        (message) => (message.kind === 'extractedText' && message.key === TOTAL ? message.value : undefined),
        DEFAULT_EXTRACTION_TIMEOUT_MS,
      );
      return readAmount(text ?? '');
    },
  };
}

const failed = (reason: string): DOMValidationResult => ({ valid: false, missing: [reason], details: {} });

/** Whether the page has what a trial at this store needs. */
export async function validateDOM(
  { page, answers }: { page: PageInFront; answers: PageAnswers },
  entry: AutofillCouponConfig | undefined,
  delay: number,
): Promise<DOMValidationResult> {
  // The cheap tests come before the delay, so a wrong page fails at once without anything being
  // injected. A pattern that isn't a valid expression throws, is reported and counts as no
  // checkout page.
  if (!entry) return failed('configuration');
  try {
    if (!isCheckoutUrl(page.url(), entry.checkoutPageURLPattern)) return failed('notCheckoutPage');
  } catch (error) {
    reportFault(error);
    return failed('notCheckoutPage');
  }
  await wait(delay);

  const firstClick = entry.preClickSequence?.[0];
  // With a click sequence, the code field and its button may not exist until the clicks are done,
  // so only the first element to click and the total are looked for.
  const looked = {
    ...(!firstClick && { couponInput: entry.couponInputSelector, submitButton: entry.submitButtonSelector }),
    priceElement: entry.priceSelector,
    firstPreClickElement: firstClick?.selector,
  };
  // Elements without a selector in the entry are dropped here, so the page isn't asked about them.
  const selectors = Object.fromEntries(
    Object.entries(looked).filter((one): one is [string, string] => !!one[1]),
  );
  try {
    const result = await answers.ask(
      () => page.injectInTopFrame(callInPage(checkElements, selectors)),
      (message) => (message.kind === 'domValidation' ? message.result : undefined),
      CHECK_TIMEOUT_MS,
    );
    return result ?? failed('timeout');
  } catch {
    // The answer says so, and is reported by whoever asked.
    return failed('scriptInjection');
  }
}
