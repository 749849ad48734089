import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { BenefitImageIDs as IDs } from '../model/planConstants';
import { selectPlanState, selectPlanTopic } from '../model/planSelectors';
import type { AccountBenefit, PlanKind } from '../model/types';

const forMembers = [
  IDs.EXCLUSIVE_DEALS,
  IDs.EXTRA_RESCHEDULE,
  IDs.VORPLA_SPEND,
  IDs.PRIORITY_SUPPORT,
] as const;

/** Stand wherever the service's staff have set no list. */
const builtIn = {
  premium: [IDs.PAY_LATER, ...forMembers, IDs.APP_ICON],
  lumivo: [IDs.PAY_LATER, IDs.BACK_PURCHASES, ...forMembers, IDs.ARCADE, IDs.APP_ICON],
  orbix: [IDs.ORBIX_STORES, IDs.EXCLUSIVE_DEALS],
} as const;

/** What a plan gives its members. The insurance partner’s benefit joins them once its page is known. */
export function useAccountBenefits(plan: PlanKind): AccountBenefit[] {
  const configured = useAppSelector((state) => selectPlanTopic(state, 'vorplaPremiumBenefits'));
  const hasCare = useAppSelector(
    (state) => plan === 'lumivo' && !!selectPlanState(state).avibraJoinBenefitsURL,
  );
  if (plan === 'premium' && configured) return configured;
  return [...builtIn[plan], ...(hasCare ? [IDs.CARE] : [])].map((id) => ({
    id,
    title: i18n.t(
      id === IDs.PAY_LATER && plan === 'lumivo' ? 'joinPlan.pitch.lumivo' : `memberBenefit.${id}.title`,
    ),
    linkText: i18n.t(`memberBenefit.${id}.link`),
  }));
}
