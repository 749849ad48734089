/*
 * Puts the one-line pitch of the chosen plan on its hero, and adds the service fee note for Lumivo
 * alone. The text key is built from the plan key, so each plan needs its own pitch text.
 */
import { i18n } from '@/core/i18n/i18n';
import { CenteredText } from '@/components/text/CenteredText';
import { PlanHero } from '../common/PlanHero';
import type { PlanKey } from '../model/types';

/** What a plan is for, in one line. */
export function PlanPitch({ plan, hasServiceFee }: { plan: PlanKey; hasServiceFee?: boolean }) {
  return (
    <PlanHero plan={plan}>
      <CenteredText type="Title3" color="contrast">
        {i18n.t(`joinPlan.pitch.${plan}`)}
      </CenteredText>
      {plan === 'lumivo' && hasServiceFee ? (
        <CenteredText type="Caption1" color="contrast">
          {i18n.t('vorplaLumivoAccountViewV2.serviceFeeApplies')}
        </CenteredText>
      ) : null}
    </PlanHero>
  );
}
