/*
 * Shows the held plan's badge and name with a button that opens that plan's account. The button
 * uses the navigation of the surrounding screen, so this must be drawn inside a navigator and be
 * given the plan already held.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';
import { openPlanAccount } from '../model/planEntryHelpers';
import { planNames } from '../model/planConstants';
import type { PlanKey } from '../model/types';
import { PlanBadge } from './PlanLogo';

/** In place of a page that the shopper's plan has made needless. */
export function AlreadyMember({ plan }: { plan: PlanKey }) {
  const navigation = useNavigation();
  return (
    <EmptyState
      picture={<PlanBadge plan={plan} size={88} />}
      title={i18n.t('joinPlan.alreadyMember', { plan: planNames[plan] })}
      action={{ title: i18n.t('joinPlan.seePlan'), onPress: () => openPlanAccount(navigation, plan) }}
    />
  );
}
