/*
 * Writes the heading and lines for the three tier modals as plain functions of the tier and the
 * summary. They share the `TellNews` shape, which lets one component render any of them. An
 * unknown tier is worded as bronze but gets no emblem.
 */
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { TIER_NAMES, tierIdOf, tierNameOf } from '../model/tierConstants';
import { getPaymentStreakTierTranslation, onTimePayments, paymentsForUpgrade } from '../tierFunctions';
import type { PaymentStreakSummary, TierName } from '../model/types';

type TierNews = { heading: string; lines: string[]; hasEmblem: boolean };

/** Without a summary, what would need its figures is left unsaid. */
export type TellNews = (tier: string | null, summary: PaymentStreakSummary | null) => TierNews;

const titleOf = (name: TierName) => getPaymentStreakTierTranslation(tierIdOf(name));
/**
 * The last name in `TIER_NAMES` has none after it and returns itself.
 */
const above = (name: TierName) => TIER_NAMES[TIER_NAMES.indexOf(name) + 1] ?? name;

/** The day as the back end wrote it, whatever the phone's time zone. */
export function deadlineOf(summary: PaymentStreakSummary | null): string | undefined {
  // A missing or malformed date parses as invalid and comes out as `undefined`, which callers test
  // before using the date in a sentence.
  const date = DateTimeLib.parseZone(summary?.tier_expiration?.expiration_date ?? '', DateTimeLib.ISO_8601);
  return date.isValid() ? date.format(localPattern(ConfigMap.getCurrent().meta.dateFormat[10])) : undefined;
}

export const resetNews: TellNews = (tier, summary) => {
  const name = tierNameOf(tier) ?? 'bronze';
  const payments = paymentsForUpgrade(summary);
  const expirationDate = deadlineOf(summary);
  const figures = { numberOfPaymentForUpgrade: onTimePayments(payments), expirationDate };
  // The sub-heading names both a number of payments and a date, so it is left out if either is
  // lacking. Onyx gets its line in any case.
  return {
    heading: i18n.t(`tierResetModal.${name}Heading`),
    lines:
      name === 'onyx' || (payments && expirationDate)
        ? [i18n.t(`tierResetModal.${name}SubHeading`, figures)]
        : [],
    hasEmblem: !!tierNameOf(tier),
  };
};

const canTimeOut: TierName[] = ['gold', 'platinum', 'diamond'];

/**
 * `tier` is taken as the one the shopper has fallen to, so the old tier is the next one up in
 * `TIER_NAMES`.
 */
export const decreaseNews: TellNews = (tier, summary) => {
  const name = tierNameOf(tier) ?? 'bronze';
  const tiers = { oldTier: titleOf(above(name)), newTier: titleOf(name) };
  // Both conditions are needed: without a summary, or for another tier, the ordinary downgrade
  // text is used.
  const hasTimedOut = canTimeOut.includes(name) && summary?.current_tier?.tier_change_type === 'timeout';
  const payments = paymentsForUpgrade(summary);
  return {
    heading: i18n.t('downgradeHeading'),
    lines: [
      i18n.t(hasTimedOut ? 'timeoutSubText' : 'downgradeSubtext', tiers),
      ...(payments
        ? [i18n.t('downgradeBottomText', { ...tiers, numberOfPaymentForUpgrade: onTimePayments(payments) })]
        : []),
    ],
    hasEmblem: !!tierNameOf(tier) && name !== 'onyx',
  };
};

/**
 * Needs no figures, so the text is complete even before a summary has loaded.
 */
export const upgradeNews: TellNews = (tier) => ({
  heading: i18n.t('tierUpgradeModal.heading', { tier: getPaymentStreakTierTranslation(tier) }),
  lines: [i18n.t('tierUpgradeModal.text')],
  hasEmblem: !!tierNameOf(tier),
});
