/*
 * Renders one scrolling page: a heading, a panel for the two default methods, and below it a
 * section for each entry of usePaymentMethodSections. The defaults, the available methods and the
 * method count are read from the store. The page keeps no state of its own, so it changes when the
 * store does.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { defaultMarks, navigateToAddCard } from '../model/addPaymentMethodRoutes';
import { PaymentMethods } from '../choosing/PaymentMethods';
import { PaymentMethodSection } from './PaymentMethodSection';
import * as selectors from '../model/paymentMethodSelectors';
import { usePaymentMethodSections } from './usePaymentMethodSections';

/** One default for first instalments, one for the later ones, and all that is saved. */
export function TwoDefaultsPaymentMethods() {
  // Each entry also carries data and linkTitle, which are taken off in the map below so that only
  // the props of PaymentMethodSection are spread into it.
  const sections = usePaymentMethodSections();
  const first = useAppSelector(selectors.selectDownDefaultMethod);
  const scheduled = useAppSelector(selectors.selectDefaultMethod);
  // The panel gets the methods available for a down payment as cards and those available for
  // scheduled payments as banks. The sections below are filled by other selectors.
  const cards = useAppSelector(selectors.selectAvailableDownPaymentMethods);
  const banks = useAppSelector(selectors.selectAvailableSchedPaymentMethods);
  // Feeds both the panel's empty flag and the marks sent along when a card is added: with 0
  // methods noPaymentMths is true and defaultMarks gets false.
  const hasMethods = useAppSelector(selectors.selectNumberOfPaymentMethods) > 0;

  return (
    <ScrollView fsClass="fs-unmask" contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
          {i18n.t('defPM')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Subhead" color="info">
          {i18n.t('defPMSubtitle')}
        </VorplaTextV2>
      </View>
      <PaymentMethods
        defaultFirstPaymentAccount={first}
        defaultScheduledPaymentAccount={scheduled}
        noPaymentMths={!hasMethods}
        cards={cards}
        banks={banks}
        hideBank={!ConfigMap.getCurrent().toggles.allowAddingBankAccount}
        onAddCard={() => navigateToAddCard(defaultMarks(hasMethods))}
      />
      {sections.map(({ data: _data, linkTitle: _linkTitle, ...section }) => (
        <PaymentMethodSection key={section.mkey} {...section} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.TWENTYFOUR, paddingTop: 20, paddingBottom: Spacing.THIRTYTWO },
  heading: { gap: Spacing.FOUR, marginHorizontal: Spacing.SIXTEEN },
});
