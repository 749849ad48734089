/*
 * Frames the payment methods page and picks its content by the loading status in the store. Each
 * time the page gains focus it dispatches a load, and the outcome comes back through the selector.
 * The status 'initial' shows a skeleton, 'done' the list beneath its note, and 'error' a retry
 * that starts the initial load again.
 */
import { useCallback, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { PageFrame } from '@/components/page/PageFrame';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { HelpButton } from '@/features/shopper/support/help/HelpButton';
import { showHelpCenterZenDesk } from '@/features/shopper/support/model/helpCenter';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { OutdatedMethodsNote } from './OutdatedMethodsNote';
import { getInitialPaymentData, getPaymentMethodsRequest } from '../model/paymentMethodActions';
import { selectPaymentMethodsStatus } from '../model/paymentMethodSelectors';
import { PaymentMethodsList } from './PaymentMethodsList';

/** The shopper's payment methods: what is saved, and what pays by default. */
export function PaymentMethodsContainer() {
  const advice = useFailureAdvice();
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectPaymentMethodsStatus);
  // A ref because it has to last from one focus to the next without causing a render. A page
  // mounted anew starts at false and counts as a first opening.
  const hasOpened = useRef(false);

  const navigation = useStackNavigation<'PaymentMethods'>();
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <HelpCentreButton /> }), [navigation]);

  // The useCallback is needed: useFocusEffect runs again whenever its function changes, so an
  // inline one would load on every render in focus.
  useFocusEffect(
    useCallback(() => {
      // The first focus loads the initial data and counts a page view; later ones, such as a
      // return from another page, ask for the methods alone. The flag is set last because both
      // lines above it still read it.
      dispatch(hasOpened.current ? getPaymentMethodsRequest() : getInitialPaymentData());
      if (!hasOpened.current) GAEventCatalog.PaymentMethodManagement.DownPayment.PageViewed();
      hasOpened.current = true;
    }, [dispatch]),
  );

  return (
    <PageFrame>
      {status === 'done' ? (
        <>
          <OutdatedMethodsNote style={styles.note} />
          <PaymentMethodsList />
        </>
      ) : null}
      {status === 'initial' ? (
        <View style={styles.note}>
          <Skeleton />
        </View>
      ) : null}
      {status === 'error' ? (
        <NotLoaded
          text={`${i18n.t('paymentMethodsNotLoaded')} ${advice}`}
          onRetry={() => dispatch(getInitialPaymentData())}
        />
      ) : null}
    </PageFrame>
  );
}

/**
 * Reads the profile itself, so a change of profile reaches the button without setting the header
 * options again.
 */
function HelpCentreButton() {
  const profile = useAppSelector(selectProfile);
  return <HelpButton onPress={() => showHelpCenterZenDesk(profile)} />;
}

const styles = StyleSheet.create({
  note: { marginHorizontal: Spacing.SIXTEEN, marginVertical: Spacing.EIGTH },
});
