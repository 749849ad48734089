/*
 * Puts the page together from the store: one hook says whether the data is in, another whether
 * there is a reason to show no amount. Requests go out each time the screen gains focus and again
 * on a retry, and their answers come back through selectors. `Page` is given the loading, failed
 * and empty states, and the sections for the normal case. The available amount is passed to the
 * offer and the products, which ask anew when it changes.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Card } from '@/components/containers/Card';
import { GUTTER } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectIsBof } from '@/features/shopper/profile/model/profileSelectors';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
import { getOrderTotalsRequest } from '@/features/paying/orders/model/orderManagementSlice';
import {
  selectIsTotalOwedAwaited,
  selectNumberOfFailedPayments,
} from '@/features/paying/orders/model/orderSelectors';
import { getInitialPaymentData } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { selectPaymentCards } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';
import { selectInitialDataStatus } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { ActiveAmounts } from './ActiveAmounts';
import { AvailablePower } from './AvailablePower';
import { NoPower, type NoPowerReason } from './NoPower';
import { PowerQuestions } from './PowerQuestions';
import { ProductsWithinPower } from './ProductsWithinPower';
import { TotalOwed } from './TotalOwed';
import { CounterOfferSection } from './counterOffer/CounterOfferSection';
import { useShowSpendingPowerBanner } from './model/useShowSpendingPowerBanner';
import { useStanding } from './model/useStanding';

/** What the shopper can spend, what holds the rest, and how to get more. */
export function VorplaSpendingPower() {
  const dispatch = useAppDispatch();
  const isStandardUser = useIsStandardUser();
  const standing = useStanding();
  const isStarting = useAppSelector((state) =>
    ['initial', 'inProgress'].includes(selectInitialDataStatus(state)),
  );
  const isOwedAwaited = useAppSelector(selectIsTotalOwedAwaited);
  // Without a status the limit is an empty object, so the sections need no null checks and the
  // available amount is 0.
  const limit = useAppSelector(selectVorplaUp)?.credit_limit ?? {};
  const available = limit.available_credit_limit_in_cents ?? 0;
  const reason = useNoPowerReason(isStandardUser, !!limit.total_credit_limit_in_cents);
  useFirstContent(true);

  // Guests have none of this data, so nothing is asked for them. `isStandardUser` is a dependency:
  // someone who signs in while the page is in focus gets a new `load`, and the focus effect then
  // runs it at once.
  const load = useCallback(() => {
    if (!isStandardUser) return;
    dispatch(getVorplaUpStatusRequest());
    dispatch(getOrderTotalsRequest());
    dispatch(getMissedPaymentsRequest(0, 0));
  }, [dispatch, isStandardUser]);
  useFocusEffect(load);
  // Does more than a return to the page: the profile and the payment methods feed the decision
  // below as well, and `load` doesn't fetch them.
  const retry = () => {
    load();
    dispatch(getProfile());
    dispatch(getInitialPaymentData());
  };

  // A standard user with a reason waits until the initial data has settled, as the reason may
  // still change. A guest doesn't wait for it, since signing in is the answer either way. Without
  // a reason, only what is owed is awaited.
  return (
    <Page
      testID="spending-power"
      // Flags and cohorts decide who sees an amount, too: nobody is told "none" before they are known. What is owed
      // stands high on the page, and would push away the rest.
      isLoading={standing === 'loading' || (reason ? isStandardUser && isStarting : isOwedAwaited)}
      hasFailed={standing === 'failed'}
      failedText={i18n.t('vorplaSP.notLoaded')}
      onRetry={retry}
      empty={reason && <NoPower reason={reason} />}
    >
      <AvailablePower limit={limit} />
      <TotalOwed />
      <ActiveAmounts />
      <Card>
        <Row
          icon="looks-one"
          title={i18n.t('vorplaSP.payIn1.title')}
          subtitle={i18n.t('vorplaSP.payIn1.text')}
        />
      </Card>
      <CounterOfferSection available={available} />
      <View style={styles.flush}>
        <PlacementCards placement="spending_power_medium_top" pressedFrom="spending_power" />
        <ProductsWithinPower available={available} />
      </View>
      <PowerQuestions />
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('vorplaSP.terms')}
      </VorplaTextV2>
    </Page>
  );
}

/** A link leads here past the banner, so the banner's rule is asked again. */
function useNoPowerReason(isStandardUser: boolean, hasLimit: boolean): NoPowerReason | null {
  // The order of the checks is the rule. Having no account comes before all else, and an overdue
  // payment before a missing card, so a shopper with both is asked to pay first. What none of
  // these explains is `withheld`.
  const { showSpendingPower } = useShowSpendingPowerBanner();
  const isOverdue = useAppSelector((state) => selectNumberOfFailedPayments(state) > 0);
  const lacksCard = useAppSelector((state) => !selectIsBof(state) && selectPaymentCards(state).length === 0);
  if (!isStandardUser) return 'noAccount';
  // Both are needed for an amount: a total of 0 counts as no limit, so a shopper whom the banner
  // rule lets through still gets a reason instead of an empty ring.
  if (showSpendingPower && hasLimit) return null;
  if (isOverdue) return 'overdue';
  return lacksCard ? 'noMethod' : 'withheld';
}

/**
 * The negative margin cancels the page's gutter on both sides, so that the cards and the product
 * list can run to the edges of the screen.
 */
const styles = StyleSheet.create({ flush: { marginHorizontal: -GUTTER, gap: Spacing.EIGTH } });
