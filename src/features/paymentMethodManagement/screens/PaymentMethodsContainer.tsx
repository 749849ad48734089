/*
 * Requests the payment data whenever the screen gains focus and shows the list, a loading view or
 * an error, as the status in the store says. The first focus loads everything the page opens with;
 * later ones reload only the methods, without an order, which brings back the general defaults.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { NoConnection } from '@/components/illustrations/NoConnection';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getInitialPaymentData, getPaymentMethodsRequest } from '../paymentMethodActions';
import { selectPaymentMethodsStatus } from '../paymentMethodSelectors';
import { PaymentMethodsLoading } from '../v2/PaymentMethodsLoading';
import { PaymentMethodsList } from './PaymentMethodsList';

/** The shopper's payment methods: what is saved, and what pays by default. */
export function PaymentMethodsContainer() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectPaymentMethodsStatus);
  // A ref, because setting it must not cause a render. It lasts as long as the screen stays
  // mounted, so coming back from a screen on top counts as a later focus.
  const hasOpened = useRef(false);

  // `useCallback` is needed here: the effect runs again when its function changes, so an inline
  // one would send a request after each render.
  useFocusEffect(
    useCallback(() => {
      // Another screen may have loaded the methods of one order meanwhile.
      dispatch(hasOpened.current ? getPaymentMethodsRequest() : getInitialPaymentData());
      // Must come before the flag is set, or the page view would not be recorded at all.
      if (!hasOpened.current) GAEventCatalog.PaymentMethodManagement.DownPayment.PageViewed();
      hasOpened.current = true;
    }, [dispatch]),
  );

  // A status other than these three leaves the area empty. The retry sends the full initial
  // request, even when it was a later reload that failed.
  return (
    <StyledSafeArea edges={['left', 'right', 'bottom']}>
      {status === 'done' ? <PaymentMethodsList /> : null}
      {status === 'initial' ? <PaymentMethodsLoading /> : null}
      {status === 'error' ? (
        <View style={styles.error}>
          <NoConnection width={180} />
          <VorplaTextV2 dynamicType="Callout" style={styles.text}>
            {i18n.t('paymentMethodsNotLoaded')}
          </VorplaTextV2>
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
            title={i18n.t('tryAgain')}
            onPress={() => dispatch(getInitialPaymentData())}
          />
        </View>
      ) : null}
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  error: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
    padding: Spacing.TWENTYFOUR,
  },
  text: { textAlign: 'center' },
});
