/*
 * Explains to a shopper without a payment method that a free trial still needs a card, and what
 * will be charged when the trial ends. It only displays what it is given, and its one action is
 * passed on through onAddCardPress.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * trialAmount is a bare number that is read together with trialFrequency, as in 30 and 'days'. The
 * price and the renewal date must arrive as finished text, because they go into the sentence
 * unchanged.
 */
type Props = {
  onAddCardPress: () => void;
  subscriptionAmount: string;
  subscriptionProduct: string;
  trialAmount: number;
  trialFrequency: string;
  trialRenewalDate: string;
};

/** Why a free trial needs a card. */
export function FreeTrialNoPaymentMethodBottomSheetView({ onAddCardPress, ...trial }: Props) {
  // The body is one sentence in three translated parts, so that the trial length can be set in a
  // heavier weight. Nothing is added between the parts, which means the translations must bring
  // their own spaces.
  return (
    <View style={styles.column}>
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
        {i18n.t('lumivoAndPremiumModalV2.freeTrialAddCardTitle')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('lumivoAndPremiumModalV2.freeTrialAddCardBody.part1')}
        <VorplaTextV2 dynamicType="Body" fontWeight="medium">
          {i18n.t('lumivoAndPremiumModalV2.freeTrialAddCardBody.part2', {
            amount: trial.trialAmount,
            frequency: trial.trialFrequency,
          })}
        </VorplaTextV2>
        {i18n.t('lumivoAndPremiumModalV2.freeTrialAddCardBody.part3', {
          productName: trial.subscriptionProduct,
          renewalDate: trial.trialRenewalDate,
          amount: trial.subscriptionAmount,
        })}
      </VorplaTextV2>
      <PageButton
        title={i18n.t('lumivoAndPremiumModalV2.addCard')}
        onPress={onAddCardPress}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH, padding: GUTTER, paddingTop: 0 },
  button: { marginTop: Spacing.EIGTH },
});
