/*
 * Lays out one page from fixed texts and a single live value, the shopper's default payment method
 * from the store. The foot holds the notice of the ending membership and the reactivate button;
 * the body has a gradient band, the marketing cards and three rows for managing the membership.
 * Two of those rows navigate, to the payment methods and to the list of orders. Nothing is
 * requested or dispatched here, so the page depends on the payment method having been put into the
 * store elsewhere.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { VorplaUpMark } from '@/components/logos/VorplaUpMark';
import { Alert } from '@/components/messages/Alert';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formattedHiddenShortCardNumber } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import { selectDownDefaultMethod } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { ResourceCards } from './ResourceCards';

/**
 * Shared by the reactivate button and the cancel row, which both get a handler that changes
 * nothing.
 */
const notOffered = () => undefined;

/** A sample of a member's account page: its dates are fixed, cancelling and reactivating do nothing, and no screen leads here. */
export function VorplaUpAccountView() {
  const navigation = useNavigation();
  // May be missing: the payment row then has no subtitle, and the short number is formatted only
  // when there is a method.
  const method = useAppSelector(selectDownDefaultMethod);
  // The target is nested three deep, so each navigator gets the next screen in its `params`:
  // Protected, then Orders, then OrdersList with the two list options.
  const toAllOrders = () =>
    navigation.navigate('Protected', {
      screen: 'Orders',
      params: { screen: 'OrdersList', params: { scrollUp: true, showAllTab: true } },
    });
  return (
    <Page
      foot={
        <>
          <Alert
            color="error"
            iconName="info-outline"
            subTitle={i18n.t('vorplaUpAccount.membershipEnding', { date: 'Feb 20' })}
          />
          <PageButton title={i18n.t('vorplaUpAccount.reactivateMembershipButton')} onPress={notOffered} />
        </>
      }
    >
      <LinearGradient
        colors={[theme.colors.gradientLeftPurpleTransparent, theme.colors.backgroundSecondary]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.band}
      >
        <VorplaUpMark width={165} height={55} />
        <VorplaTextV2 dynamicType="Subhead">Since March 2023</VorplaTextV2>
      </LinearGradient>
      <Section title={i18n.t('vorplaUpAccount.resource')}>
        <ResourceCards page="account" />
      </Section>
      <Section title={i18n.t('vorplaUpAccount.manage')}>
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t('vorplaUpAccount.nextPaymentDue', { date: '20 Apr 2023' })}
        </VorplaTextV2>
        <Row
          title={i18n.t('vorplaUpAccount.paymentMethodButton')}
          subtitle={method ? formattedHiddenShortCardNumber(method.account_short_id) : undefined}
          fsClass="fs-exclude"
          onPress={() => navigation.navigate('PaymentMethods')}
        />
        <Row title={i18n.t('vorplaUpAccount.billingPeriodButton')} onPress={toAllOrders} />
        <Row title={i18n.t('vorplaUpAccount.cancelMembershipButton')} onPress={notOffered} />
      </Section>
    </Page>
  );
}

/**
 * The band has no height of its own. It follows from the width by `aspectRatio`: 345 wide gives
 * 345 / 2.3 = 150 high.
 */
const styles = StyleSheet.create({
  band: {
    aspectRatio: 2.3,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    borderRadius: 10,
  },
});
