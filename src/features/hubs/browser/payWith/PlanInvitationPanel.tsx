import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { PlanInvitationSheet } from '@/features/paying/plans/joining/storeSheets/JoinSubscriptionBottomSheets';
import { selectLargePlanHeld } from '@/features/paying/plans/model/planSelectors';
import type { PlanKey } from '@/features/paying/plans/model/types';
import { useVisit } from '../visitContext';

/** The plan that the store is a preview of, for a shopper who may join it. */
export function useInvitation(): PlanKey | undefined {
  const { merchant } = useVisit();
  const cohorts = useAppSelector(selectCohorts);
  const isMember = !!useAppSelector(selectLargePlanHeld);
  if (!merchant || isMember) return undefined;
  if (merchant.is_premium_preview && !merchant.is_lumivo && checkIfUserIsPremium(cohorts)[1])
    return 'premium';
  const isLumivoOnly = merchant.is_lumivo_preview && !merchant.is_premium;
  return isLumivoOnly && checkIfUserIsInVorplaLumivo(cohorts)[1] ? 'lumivo' : undefined;
}

/** In place of a way to pay, which only members have here. */
export function PlanInvitationPanel({ plan, onClose }: { plan: PlanKey; onClose: () => void }) {
  const name = useVisit().merchant?.name ?? '';
  return <PlanInvitationSheet plan={plan} isVisible merchant={{ name }} onClose={onClose} />;
}
