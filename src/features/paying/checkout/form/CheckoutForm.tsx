/*
 * Lays out the whole checkout and decides which state of it is seen: loading, failed, identity
 * check, choice of plan, the order with its sections, or an order in doubt. It takes the order
 * from useOrder and hands parts of it to the sections, whose changes come back through the setters
 * in that same object. A press on the button first passes the check for an unanswered upsell, then
 * goes to the order's completeTransaction. Whether the plan chooser is open lives in the route's
 * params, so that closing and opening it are navigation updates.
 */
import { useState, useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, View, StyleSheet } from 'react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { OnboardingSecure } from '@/components/illustrations/OnboardingSecure';
import { RetryNote } from '@/components/messages/RetryNote';
import type { HeaderBarProps } from '@/components/modals/HeaderBar';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { i18n } from '@/core/i18n/i18n';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { Alert } from '@/components/messages/Alert';
import { StorePassSection } from '../upsell/StorePassSection';
import { PaymentMethodsSection } from '../accounts/PaymentMethodsSection';
import { Agreements } from '../agreements/Agreements';
import { PromoAndSpendsView } from '../credits/PromoAndSpendsView';
import { UnconfirmedOrder } from '../errors/UnconfirmedOrder';
import { useCheckoutState } from '../flow/checkoutSession';
import { useOrder } from '../flow/useOrder';
import { withoutZeroCents } from '../money/formatHelpers';
import { useFormatMoney } from '../money/useFormatMoney';
import { InstallmentSchedule } from '../plans/InstallmentSchedule';
import { PaymentPlanPopup } from '../plans/PaymentPlanPopup';
import { LoanDisclosure, OrderSummary } from '../summary/OrderSummary';
import { Addons } from '../upsell/Addons';
import { PromotionBanner } from '../upsell/PromotionBanner';
import { SpecialDiscount } from '../upsell/SpecialDiscount';
import { UpsellSubscriptionSection } from '../upsell/UpsellSubscriptionSection';
import { CheckoutFoot } from './CheckoutFoot';
import { Header } from './Header';
import { useIsCanadaShopper } from './useIsCanadaShopper';

/**
 * While "running" the page shows as loading, and "failed" makes it a failed page whatever the
 * order says. With "done" both depend on the order's own loading and failure.
 */
export type Opening = 'running' | 'failed' | 'done';

type Props = {
  header: HeaderBarProps;
  opening: Opening;
  /**
   * Blocks the complete button and puts a spinner on the choose-plan button. The sections are not
   * frozen by it; that happens only while the order is being placed.
   */
  isSaving: boolean;
  /**
   * Called by the page's retry, together with the reload of the order's own data.
   */
  onReopen: () => void;
  /**
   * The way on from the identity page, which this form offers when the route says need_ssn.
   */
  onGoOnInWeb: () => void;
};

/** The checkout's page, with every section. */
export function CheckoutForm({ header, opening, isSaving, onReopen, onGoOnInWeb }: Props) {
  const navigation = useStackNavigation<'PurchaseRequestCheckoutView'>();
  const params = useRouteParams<'PurchaseRequestCheckoutView'>();
  const {
    checkout,
    selectedLoanTerm: offer,
    vorplaOffers,
    shouldShowMonthlyOption,
    isLoading: isPlacing,
    joinedPlan,
    xhrError,
  } = useCheckoutState();
  const money = useFormatMoney();
  const isCanadaShopper = useIsCanadaShopper();
  const order = useOrder();
  const { upsell, figures, outcome } = order;
  // Set by a press that came before the upsell was answered, and not set back here. It goes to
  // both upsell sections, so that they can ask for the missing answer.
  const [mustSelectSubscription, setMustSelectSubscription] = useState(false);
  const scroll = useRef<ScrollView>(null);
  // Where the upsell begins, measured within the sections' container. A ref is enough, since the
  // value is read only when scrolling and needs no new drawing.
  const upsellTop = useRef(0);

  // Stops a little above the section, so that its top isn't flush with the edge of the page.
  const showUpsell = () => scroll.current?.scrollTo({ y: upsellTop.current - Spacing.SIXTEEN });
  // Opening the chooser also takes need_ssn back. Otherwise the identity page would stay in place
  // for a shopper who has decided to pick another plan.
  const showChooser = (show_payment_plan_popup: boolean) =>
    navigation.setParams({ show_payment_plan_popup, need_ssn: false });
  // As an effect event the scrolling can be called from the effect without being one of its
  // dependencies. The effect thus runs for a new outcome, and not after each drawing, which would
  // pull the shopper back to the upsell.
  const showUpsellError = useEffectEvent(showUpsell);
  useEffect(() => {
    if (outcome?.kind === 'notJoined') showUpsellError();
  }, [outcome]);

  // Places the order unless the upsell still needs something. An offered plan needs an answer,
  // where a no is as good as a yes and only null stops the order; an offered pass must be ticked.
  // Neither is asked for once a plan was joined, because a retry must not get stuck on a section
  // that is no longer drawn.
  function handleCompleteTransaction() {
    if (!joinedPlan && ((upsell.product && upsell.answer === null) || (upsell.pass && !upsell.wantsPass))) {
      setMustSelectSubscription(true);
      showUpsell();
      return;
    }
    GAEventCatalog.PurchaseRequestCheckout.UserSpendsStatus(
      order.switches.applySpends ? 'applied_spends' : 'skipped_applying_spends',
    );
    order.completeTransaction();
  }

  // This return has to stay below the hooks, which must run in the same order in each drawing. It
  // replaces the whole page, so there is no button to place a second order while the first may
  // have gone through.
  if (outcome?.kind === 'unconfirmed') {
    return <UnconfirmedOrder header={header} isChecking={isPlacing} onCheckAgain={order.checkAgain} />;
  }

  // The reason for a failed joining disappears while a new try is running, and shows again only if
  // that one ends the same way.
  const joinError = outcome?.kind === 'notJoined' && !isPlacing ? outcome.why : undefined;
  const isLoading = opening === 'running' || order.isLoading;
  const hasOptions = vorplaOffers.length > 0 || shouldShowMonthlyOption;
  const isDeclined = !!params.declines?.length;
  // Having no offer is a failure only when nothing else explains it. With vorplaOffers empty, no
  // monthly option, no declines and no need_ssn the page fails; a single entry in declines is
  // enough to keep it from counting as failed here.
  const hasFailed =
    opening === 'failed' || order.hasFailed || (!offer && !hasOptions && !isDeclined && !params.need_ssn);
  const choosePlan = (
    <PageButton
      kind={params.need_ssn ? 'quiet' : 'primary'}
      title={i18n.t('checkout.choosePlan')}
      isLoading={isSaving}
      onPress={() => showChooser(true)}
    />
  );

  // With a plan chosen the foot completes the order, without one it leads to the chooser, and with
  // no options either it is false and stays empty.
  let foot = offer ? (
    <CheckoutFoot
      order={order}
      isSaving={isSaving}
      onComplete={handleCompleteTransaction}
      onShowTerms={() => scroll.current?.scrollToEnd()}
    />
  ) : (
    hasOptions && choosePlan
  );
  // Comes last because it overrides both cases above: as long as identity is to be confirmed, the
  // order can't be completed here, even with a plan chosen. The chooser stays available as the
  // quieter button.
  if (params.need_ssn)
    foot = (
      <>
        <PageButton title={i18n.t('continue')} onPress={onGoOnInWeb} />
        {hasOptions && choosePlan}
      </>
    );

  return (
    <>
      <Page
        header={header}
        scrollRef={scroll}
        isLoading={isLoading}
        hasFailed={hasFailed}
        failedText={i18n.t('checkout.notLoaded')}
        onRetry={() => {
          // Either side may have failed, and the page doesn't tell which, so a retry starts both.
          order.reload();
          onReopen();
        }}
        empty={
          params.need_ssn && (
            <EmptyState
              picture={<OnboardingSecure width={180} />}
              title={i18n.t('checkout.confirmIdentity')}
              text={i18n.t('checkout.confirmIdentityText')}
            />
          )
        }
        foot={foot}
      >
        {/* What is being booked can't be changed any more. */}
        <View style={[styles.sections, isPlacing && styles.frozen]} aria-busy={isPlacing}>
          <Header />
          {!offer && xhrError ? (
            <RetryNote text={i18n.t('checkout.planNotTaken')} onRetry={() => showChooser(true)} />
          ) : null}
          {offer && checkout && (
            <>
              {upsell.product && upsell.promo && !upsell.answer && !joinedPlan && (
                <PromotionBanner
                  formattedAmount={withoutZeroCents(money(upsell.promo.cents))}
                  subscriptionType={upsell.product.Name}
                />
              )}
              <InstallmentSchedule offer={offer} figures={figures} onChangePlan={() => showChooser(true)} />
              <PromoAndSpendsView figures={figures} credits={order.credits} {...order.switches} />
              {joinedPlan && upsell.chosen && (
                <Alert
                  color="success"
                  title={i18n.t('checkout.joined', { plan: joinedPlan })}
                  subTitle={i18n.t('checkout.joinedText')}
                />
              )}
              {!joinedPlan && (upsell.product || upsell.pass) && (
                <View
                  style={styles.sections}
                  onLayout={({ nativeEvent }) => {
                    // Measured again with each change of layout, since a banner or alert above the
                    // upsell moves it.
                    upsellTop.current = nativeEvent.layout.y;
                  }}
                >
                  {upsell.product && (
                    <UpsellSubscriptionSection
                      product={upsell.product}
                      upsell={upsell}
                      lastFourDigits={order.accounts.down?.account_short_id}
                      mustSelectSubscription={mustSelectSubscription}
                      error={joinError}
                    />
                  )}
                  {upsell.pass && (
                    <StorePassSection
                      pass={upsell.pass}
                      larger={upsell.product?.Name}
                      isWanted={upsell.wantsPass}
                      onChange={upsell.setWantsPass}
                      mustAnswer={mustSelectSubscription}
                      error={joinError}
                    />
                  )}
                </View>
              )}
              <Addons />
              <PaymentMethodsSection
                accounts={order.accounts}
                needsScheduled={!!params.need_scheduled_payment}
              />
              <OrderSummary
                checkout={checkout}
                figures={figures}
                plan={joinedPlan ? undefined : upsell.chosen}
              />
              {!isCanadaShopper && <LoanDisclosure offer={offer} figures={figures} />}
              <Agreements
                key={offer.uuid}
                tila={order.tila}
                checked={order.checked}
                setChecked={order.setChecked}
                buttonText={i18n.t('checkout.complete')}
                isSubscriptionSelected={!!upsell.chosen}
              />
            </>
          )}
        </View>
      </Page>
      <PaymentPlanPopup
        isVisible={!!params.show_payment_plan_popup && !isLoading && !isPlacing && !isDeclined && hasOptions}
        onClose={() => navigation.setParams({ show_payment_plan_popup: false })}
      />
      {figures.upsellPromo > 0 &&
        upsell.promo?.isRedeemed &&
        !isLoading &&
        !params.show_payment_plan_popup && (
          <SpecialDiscount
            discountAmountInCents={figures.upsellPromo}
            totalAmountInCents={figures.total + figures.upsellPromo}
          />
        )}
    </>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Spacing.SIXTEEN },
  frozen: { pointerEvents: 'none', opacity: 0.6 },
});
