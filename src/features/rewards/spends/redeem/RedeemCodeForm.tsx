/*
 * Draws the heading and the single field of the redeem sheet. It keeps no state: text, error and
 * submission all belong to the form that `RedeemCode` passes in, so the done key takes the same
 * way as the sheet's button.
 */
import { i18n } from '@/core/i18n/i18n';
import type { Form } from '@/components/hooks/useForm';
import { TextInput } from '@/components/inputs/TextInput';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { StyleSheet } from 'react-native';

export type PromoCodeValues = { promo_code: string };

/**
 * The heading is drawn here because the sheet hides its own title.
 */
export function RedeemCodeForm({ form }: { form: Form<PromoCodeValues> }) {
  return (
    <>
      <VorplaTextV2
        dynamicType="Headline"
        fontWeight="bold"
        accessibilityRole="header"
        style={styles.heading}
      >
        {i18n.t('redeemCodeForm.enterPromoCode')}
      </VorplaTextV2>
      <TextInput
        label={i18n.t('redeemCodeForm.inputLabel')}
        fsClass="fs-unmask"
        autoFocus
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
        value={form.values.promo_code}
        errorMessage={form.errors.promo_code}
        onChangeText={(promo_code) => form.change({ promo_code })}
        onSubmitEditing={() => form.submit()}
      />
    </>
  );
}

const styles = StyleSheet.create({ heading: { textAlign: 'center' } });
