/*
 * Renders the rows that lead to the payment method, another plan, support and the settings, with
 * the cancel button below them. `membership` supplies the route names and the way to open them,
 * `payment` the card and the handler that changes it, and no state is held here. Which rows appear
 * depends on the plan kind, on whether the plan is active and on whether there is a support phone
 * number.
 */
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { formattedHiddenShortCardNumber } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import type { PlanPayment } from '../../joining/payment/usePlanPaymentMethod';
import { offerSupportCall, premiumSupportPhone } from '../../model/prioritySupport';
import type { Membership } from '../useMembership';

/** What a member can change. Leaving is as near as everything else. */
export function MembershipRows({ membership, payment }: { membership: Membership; payment: PlanPayment }) {
  const { kind, routes, isActive, open } = membership;
  const { method } = payment;
  // The card row has three subtitles: a request to try again after a failed load, the hidden short
  // number of a known method, or none. A press calls `payment.change` in each case. The cancel
  // button opens `askWhy` if the plan's routes have it, otherwise the manage page.
  return (
    <>
      <Card contentStyle={{ paddingVertical: 4 }}>
        <Row
          icon="credit-card"
          fsClass="fs-exclude"
          title={i18n.t('paymentMethodSubscription.title')}
          subtitle={
            payment.hasFailed
              ? `${i18n.t('paymentMethodsNotLoaded')} ${i18n.t('tryAgain')}`
              : method && formattedHiddenShortCardNumber(method.account_short_id)
          }
          onPress={payment.change}
        />
        {kind === 'premium' && isActive ? (
          <Row
            icon="swap-horiz"
            title={i18n.t('managePlan.changePlan')}
            onPress={() => open('ChangeMyPremiumPlan')}
          />
        ) : null}
        {kind === 'orbix' || !premiumSupportPhone ? null : (
          <Row
            icon="headset-mic"
            title={i18n.t('managePlan.contactSupport')}
            onPress={() => offerSupportCall()}
          />
        )}
        <Row
          icon="settings"
          title={i18n.t('vorplaPremiumSettings.title')}
          onPress={() => open(routes.settings)}
        />
      </Card>
      {isActive ? (
        <PageButton
          kind="destructive"
          title={i18n.t(membership.texts.cancel)}
          onPress={() => open(routes.askWhy ?? routes.manage)}
        />
      ) : null}
    </>
  );
}
