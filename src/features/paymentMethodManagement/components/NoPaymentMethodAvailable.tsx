/*
 * Stands in for a list of payment methods with a picture, two centred texts and a button that
 * leads to adding a card.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { navigateToAddCard } from '../addPaymentMethodRoutes';

export function NoPaymentMethodAvailable() {
  // The arrow function around navigateToAddCard keeps the press event out. Passed on as params,
  // the event would be spread over the defaults that the route is opened with.
  return (
    <View style={styles.view}>
      <EmptyPaymentMethods width={180} />
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.text}>
        {i18n.t('noPaymentMethodsHeadingLabel')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Callout" color="info" style={styles.text}>
        {i18n.t('noPaymentMethodsDescriptionLabel')}
      </VorplaTextV2>
      <ArrowButton type="forward" title={i18n.t('addCardButtonLabel')} onPress={() => navigateToAddCard()} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: Spacing.EIGTH, padding: Spacing.THIRTYTWO },
  text: { textAlign: 'center' },
});
