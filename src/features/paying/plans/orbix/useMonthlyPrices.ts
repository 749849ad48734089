/*
 * Turns the stored plans into price labels, one per plan kind, for the cards and the table.
 */
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectPlanState } from '../model/planSelectors';
import type { PlanKind, SubscriptionPlan } from '../model/types';

/**
 * Takes the first plan that isn't 'Annual', so order matters if several qualify. No plan, no
 * amount and an amount of 0 all give undefined.
 */
function monthlyPrice(plans: SubscriptionPlan[] = []) {
  const cents = plans.find(({ Frequency }) => Frequency !== 'Annual')?.Amount;
  return cents ? i18n.t('orbix.perMonth', { price: i18n.formatCents(cents) }) : undefined;
}

/** "$12.99/mo.", for each plan whose price is known. */
export function useMonthlyPrices(): Partial<Record<PlanKind, string>> {
  const { vorplaOrbixPlan, premiumPlan, vorplaLumivoPlan } = useAppSelector(selectPlanState);
  return {
    orbix: monthlyPrice(vorplaOrbixPlan),
    premium: monthlyPrice(premiumPlan),
    lumivo: monthlyPrice(vorplaLumivoPlan),
  };
}
