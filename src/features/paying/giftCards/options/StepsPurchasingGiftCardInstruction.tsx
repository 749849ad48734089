/*
 * Explains in three steps how a gift card works, with one set of texts for the shopper's own card
 * and another for a present.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { StepView } from '@/components/layout/StepView';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { BuyingFor } from './PurchasingGiftCardOptions';

export function StepsPurchasingGiftCardInstruction({ buyingFor }: { buyingFor: BuyingFor }) {
  const isOwn = buyingFor === 'myself';
  // The start of the translation keys: step 2 for a present reads
  // `checkoutGC.howSharingGCWorksSteps.step2.title`. Both groups need a title and a description
  // for steps 1 to 3.
  const steps = isOwn ? 'checkoutGC.howPurchasingGCWorksSteps' : 'checkoutGC.howSharingGCWorksSteps';
  return (
    <View style={styles.body}>
      <VorplaTextV2 accessibilityRole="header" dynamicType="Title2" color="primary" style={styles.centred}>
        {i18n.t('howItWorks')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info" style={[styles.centred, styles.subtitle]}>
        {i18n.t(
          isOwn
            ? 'checkoutGC.howPurchasingGCWorksSteps.purchasingGC'
            : 'checkoutGC.howSharingGCWorksSteps.sharingGC',
        )}
      </VorplaTextV2>
      {([1, 2, 3] as const).map((step) => (
        <StepView
          key={step}
          step={step}
          title={i18n.t(`${steps}.step${step}.title`)}
          description={i18n.t(`${steps}.step${step}.description`)}
        />
      ))}
    </View>
  );
}

/**
 * The margin of `subtitle` adds to the gap of `body`, so the steps begin at twice the usual
 * distance.
 */
const styles = StyleSheet.create({
  body: { gap: Spacing.EIGTH },
  subtitle: { marginBottom: Spacing.EIGTH },
  centred: { textAlign: 'center' },
});
