/*
 * Shows one of two fee notices, or nothing. With a scheduled account that isn't a bank account,
 * the fee comes from that account and the notice is styled as an error; with no scheduled account,
 * the fee comes from the shopper's profile and the notice is milder. The flag for card fees
 * switches both off.
 */
import { StyleSheet, View } from 'react-native';
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Callout, CalloutStyles } from '@/components/messages/Callout';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isBankAccount } from '../model/accountTypeHelpers';
import { describeFee } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';

/** What it costs to pay the later instalments with a card, or would cost. */
export function CardFeeCallout({ scheduled }: { scheduled?: PaymentMethodAccount | null }) {
  const isOn = useAppSelector(selectHasCardFee);
  const profileFee = useAppSelector((state) => selectProfile(state)?.preference_fee);
  // Stands after both selectors, because hooks must run in the same order on each render. Past
  // this line `scheduled` is either missing or not a bank account.
  if (!isOn || isBankAccount(scheduled)) return null;

  if (scheduled) {
    const text = describeFee(
      'paymentMethodsList.paymentMethods.cardFeeDisclaimerSubtitle',
      scheduled.preference_fee,
    );
    // `describeFee` may give no text, for instance when there is no fee to tell of; then no empty
    // callout is drawn, margins included.
    return text ? (
      <Callout
        fsClass="fs-unmask"
        calloutStyle={CalloutStyles.INFO_ERROR}
        iconSize={22}
        containerStyle={styles.callout}
      >
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Subhead" fontWeight="bold" color="error">
            {i18n.t('paymentMethodsList.paymentMethods.cardFeeDisclaimerTitle')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Footnote">{text}</VorplaTextV2>
        </View>
      </Callout>
    ) : null;
  }
  // Reached only without a scheduled account, so the profile's fee stands in for that of an
  // account.
  const text = describeFee('paymentMethodsList.paymentMethods.noPaymentDisclaimerCardFee', profileFee);
  return text ? (
    <Callout
      fsClass="fs-exclude"
      calloutStyle={CalloutStyles.INFO_ACTION}
      iconSize={22}
      text={text}
      textDynamicType="Footnote"
      textStyle={styles.bold}
      containerStyle={styles.callout}
    />
  ) : null;
}

const styles = StyleSheet.create({
  callout: {
    borderWidth: 0,
    marginHorizontal: Spacing.SIXTEEN,
    marginTop: Spacing.SIXTEEN,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  bold: { fontWeight: '700' },
});
