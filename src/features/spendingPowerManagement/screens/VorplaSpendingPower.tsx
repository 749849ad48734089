/*
 * Builds the spending page from the status kept in the store. When the screen gains focus, a
 * standard user's visit sends three requests, whose results arrive through selectors rather than
 * return values. The limit, the banner's rule, failed payments and payment cards are boiled down
 * to one reason for showing no amount, or null. That reason is worked out before the loading
 * state, which depends on it, and goes to the page as its empty content.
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
import { selectIsBof } from '@/features/menu/profile/profileSelectors';
import { getMissedPaymentsRequest } from '@/features/orderManagementV2/orderActions';
import { getOrderTotalsRequest } from '@/features/orderManagementV2/orderManagementSlice';
import { selectNumberOfFailedPayments } from '@/features/orderManagementV2/orderSelectors';
import { selectPaymentCards } from '@/features/paymentMethodManagement/paymentMethodSelectors';
import { useFirstContent } from '@/features/splash/useFirstContent';
import { PlacementCards } from '@/features/storeDirectory/contentCards/PlacementCards';
import { selectInitialDataStatus } from '@/features/storeDirectory/storeDirectorySelectors';
import { getVorplaUpStatusRequest } from '@/features/vorplaUp/vorplaUpActions';
import { ActiveAmounts } from '../components/ActiveAmounts';
import { AvailablePower } from '../components/AvailablePower';
import { NoPower, type NoPowerReason } from '../components/NoPower';
import { PowerQuestions } from '../components/PowerQuestions';
import { ProductsWithinPower } from '../components/ProductsWithinPower';
import { TotalOwed } from '../components/TotalOwed';
import { CounterOfferSection } from '../counterOffer/CounterOfferSection';
import { useShowSpendingPowerBanner } from '../hooks/useShowSpendingPowerBanner';

/** What the shopper can spend, what holds the rest, and how to get more. */
export function VorplaSpendingPower() {
  const dispatch = useAppDispatch();
  const isStandardUser = useIsStandardUser();
  const { vorplaUp: status, fetchingStatus } = useAppSelector((state) => state.vorplaUp);
  // Returns a boolean, so changes of the status that don't alter the answer cause no new render
  // through this selector.
  const isStarting = useAppSelector((state) =>
    ['initial', 'inProgress'].includes(selectInitialDataStatus(state)),
  );
  // The empty object lets the reads below work without a limit: the available amount becomes 0 and
  // `hasLimit` false.
  const limit = status?.credit_limit ?? {};
  const available = limit.available_credit_limit_in_cents ?? 0;
  // The total decides, not what is left of it. A total of 50000 cents with 0 available still
  // counts as having a limit; a total that is missing or 0 doesn't.
  const reason = useNoPowerReason(isStandardUser, !!limit.total_credit_limit_in_cents);
  useFirstContent(true);

  // `useFocusEffect` runs again whenever its callback changes, so without `useCallback` each
  // render in focus would send the requests anew. The page also uses this function to retry.
  const load = useCallback(() => {
    // Others request nothing, which is why loading and failure are masked for them below; they get
    // the 'noAccount' reason instead.
    if (!isStandardUser) return;
    dispatch(getVorplaUpStatusRequest());
    dispatch(getOrderTotalsRequest());
    dispatch(getMissedPaymentsRequest(0, 0));
  }, [dispatch, isStandardUser]);
  // Tied to focus, not to mounting, so coming back from another screen refreshes the figures.
  useFocusEffect(load);

  // Flags and cohorts decide who sees an amount: nobody is told "none" before they are known.
  const isLoading = status ? !!reason && isStarting : fetchingStatus !== 'done';
  // With a status at hand, a reload doesn't hide the page. Loading then needs both a reason and
  // unfinished initial data: 'overdue' is held back while the data is 'inProgress' and shown once
  // it is settled, whereas a null reason lets the amounts appear at once.
  return (
    <Page
      testID="spending-power"
      isLoading={isStandardUser && isLoading}
      hasFailed={isStandardUser && !status}
      failedText={i18n.t('vorplaSP.notLoaded')}
      onRetry={load}
      empty={reason && <NoPower reason={reason} />}
    >
      <AvailablePower limit={limit} />
      <CounterOfferSection available={available} />
      <TotalOwed />
      <ActiveAmounts />
      <Card>
        <Row
          icon="looks-one"
          title={i18n.t('vorplaSP.payIn1.title')}
          subtitle={i18n.t('vorplaSP.payIn1.text')}
        />
      </Card>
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
  const { showSpendingPower } = useShowSpendingPowerBanner();
  const isOverdue = useAppSelector((state) => selectNumberOfFailedPayments(state) > 0);
  // Where `selectIsBof` is true, an empty list of cards isn't held against the shopper.
  const lacksCard = useAppSelector((state) => !selectIsBof(state) && selectPaymentCards(state).length === 0);
  // The order decides which reason wins. With the banner's rule false, one failed payment and no
  // card, the result is 'overdue'; without the failed payment it is 'noMethod', and with a card as
  // well, 'withheld'. An overdue shopper still sees amounts if the banner's rule and the limit
  // allow it, since that check comes first.
  if (!isStandardUser) return 'noAccount';
  if (showSpendingPower && hasLimit) return null;
  if (isOverdue) return 'overdue';
  return lacksCard ? 'noMethod' : 'withheld';
}

/**
 * The negative margin widens the block by one `GUTTER` on either side.
 */
const styles = StyleSheet.create({ flush: { marginHorizontal: -GUTTER, gap: Spacing.EIGTH } });
