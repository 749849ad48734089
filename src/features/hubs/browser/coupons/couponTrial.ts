import type { AutofillCouponConfig, ClickStep, CouponTrialState, TriedCoupon } from '../model/couponTypes';

/** Stores take a moment to work out the new total. */
export const DEFAULT_PRICE_UPDATE_WAIT_MS = 2500;

/** What a trial does in the store's page. */
export type TrialPage = {
  /** The shopper has cancelled, or is on another page. */
  isStopped(): boolean;
  click(steps: ClickStep[] | undefined): Promise<void>;
  apply(code: string): void;
  /** Not a number when the page shows no total. */
  readTotal(): Promise<number>;
  wait(ms: number): Promise<void>;
};

type TrialResult = { best: TriedCoupon | null; successful: TriedCoupon[]; tried: TriedCoupon[] };

class Stopped extends Error {}

/**
 * Tries each code and leaves the best one applied. Of equal totals the earlier code wins, and a code that saves nothing
 * isn't left. Null: it was stopped on the way.
 */
export async function runCouponTrial(
  { couponCodes = [], preClickSequence, clearCouponSequence }: AutofillCouponConfig,
  page: TrialPage,
  tell: (change: Partial<CouponTrialState>) => void,
): Promise<TrialResult | null> {
  const goOn = () => {
    if (page.isStopped()) throw new Stopped();
  };

  async function measure(original: number, code: string): Promise<TriedCoupon & { total: number }> {
    page.apply(code);
    await page.wait(DEFAULT_PRICE_UPDATE_WAIT_MS);
    goOn();
    const total = await page.readTotal();
    goOn();
    tell({ currentPrice: total });
    return { code, savings: toCents(original - total), total };
  }

  try {
    goOn();
    await page.click(preClickSequence);
    goOn();
    const original = await page.readTotal();
    tell({ originalPrice: original, currentPrice: original });

    const tried: TriedCoupon[] = [];
    let best: TriedCoupon | null = null;
    let lowest = original;
    for (const [i, code] of couponCodes.entries()) {
      goOn();
      tell({ currentCoupon: code, progress: { current: i + 1, total: couponCodes.length } });
      const { total, savings } = await measure(original, code);
      tried.push({ code, savings });
      if (total < lowest) {
        lowest = total;
        best = { code, savings };
        tell({ bestCoupon: best });
      }
      await page.click(clearCouponSequence);
    }

    goOn();
    if (best) {
      await page.click(clearCouponSequence);
      await page.click(preClickSequence);
      if (!page.isStopped()) page.apply(best.code);
    }
    return { best, tried, successful: tried.filter(({ savings }) => savings > 0) };
  } catch (error) {
    if (error instanceof Stopped) return null;
    throw error;
  }
}

/** Differences of decimals come with noise: 50 − 45.1 is 4.899999999999999. */
const toCents = (amount: number) => Math.round(amount * 100) / 100;
