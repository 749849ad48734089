/*
 * Shows the result of a code as a page, built from its route's parameters alone. `RedeemCodeView`
 * clears the slice just before it navigates here, so nothing can be read from there any more. Both
 * the close action and the button go back, which gives the focus to the page for codes again.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { expiryText } from '../spendTexts';

/** What a code has given, and until when. */
export function RedeemCodeSuccessView() {
  const { goBack } = useNavigation();
  // `amount` is in cents; when it is missing or 0, the text names no sum. `expirationDate` comes
  // as "2026-03-14", and a missing or empty one leaves the line about the expiry out.
  const { amount = 0, expirationDate } = useRouteParams<'VorplaSpendRedeemCodeSuccessModal'>();
  return (
    <Page
      header={{ actionRight: closeAction(goBack) }}
      foot={<PageButton title={i18n.t('done')} onPress={() => goBack()} />}
    >
      <View style={styles.body}>
        <SuccessIcon />
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.text}>
          {amount
            ? i18n.t('redeemCodeSuccessView.applied', { amount: i18n.formatCents(amount) })
            : i18n.t('redeemCodeSuccess.promoCodeApplied')}
        </VorplaTextV2>
        {expirationDate ? (
          <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.text}>
            {expiryText(expirationDate)}
          </VorplaTextV2>
        ) : null}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.SIXTEEN, paddingTop: 120, paddingHorizontal: Spacing.SIXTEEN },
  text: { textAlign: 'center' },
});
