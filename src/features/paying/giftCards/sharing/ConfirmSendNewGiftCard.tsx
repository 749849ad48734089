/*
 * Shows a gift's details for a last look and then starts its checkout. Merchant, form values and
 * denomination arrive as route parameters, and the terms come from the store. The design version
 * picks one of two layouts, while both share the same amount, picture, note and pay handler.
 * Pressing the button starts the checkout, reports the event and navigates to the checkout screen,
 * handing on the form values so that the gift can be sent after payment.
 */
import { useState } from 'react';
import { View, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { backAction } from '@/components/modals/headerActions';
import { useFrameWidth } from '@/components/page/frame';
import { LeadingFact } from '@/components/page/LeadingFact';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { CardPicture } from '../common/CardPicture';
import { GiftedGiftCardAccordionContent } from '../display/GiftCardAccordions';
import { currencySymbolOf, giftCardImageOf } from '../model/giftCardHelpers';
import { selectMerchantGiftCardDetails } from '../model/giftCardSelectors';
import { useDesignVersion, useStartCheckout } from '../common/purchaseHooks';
import { NonRefundableGiftCard } from '../notices/NonRefundableGiftCard';
import { TermsContent } from '../notices/noticeContents';

const checkoutMethod = 'sharing-webview';
const currentPage = 'ConfirmSendNewGiftCard';

export function ConfirmSendNewGiftCard() {
  const navigation = useNavigation();
  const { merchant, formValue, selectedDenomination } = useRouteParams<'ConfirmSendNewGiftCard'>();
  const version = useDesignVersion();
  const isRedesigned = version === 'v2';
  const { terms } = useAppSelector(selectMerchantGiftCardDetails);
  // The sheet with the terms sits beside the page, not inside it, and this flag is all that opens
  // and closes it. The note sets it and the sheet's onClose clears it.
  const [areTermsOpen, setTermsOpen] = useState(false);
  const width = useFrameWidth() - 72;
  // One figure is shown and bought: the one that the form has checked.
  const { customAmount: amountInCents } = formValue;
  const storeId = merchant.id;
  const start = useStartCheckout({ merchant, amountInCents, checkoutMethod, storeId, currentPage, version });

  // Focus is asked for at the moment of the press, not at render, so a handler kept from an
  // earlier render also sees that the screen has moved on.
  const pay = () => {
    // A second press reaches this screen before the checkout is drawn, and would ask for one without a recipient.
    if (!navigation.isFocused()) return;
    // The amount was already given to the hook above, so only the denomination is passed here. The
    // navigate call comes last in this handler, and it is what takes the focus away and so shuts
    // the guard above.
    start(selectedDenomination);
    GAEventCatalog.GiftCards.ReviewDetailsShareNewGiftCard({
      merchantName: merchant.name,
      shareGCInfos: formValue,
      current_page: currentPage,
      checkoutAmount: String(amountInCents),
    });
    // The formValues parameter is what makes the next screen treat the purchase as a gift. Without
    // it that screen runs a plain checkout and sends nothing.
    navigation.navigate('ReviewPurchaseGiftCardWebView', {
      checkoutMethodTypeEvent: checkoutMethod,
      formValues: formValue,
      storeId,
    });
  };

  // The form counts in cents and the currency formatter gets whole units, so 5000 becomes 50 and
  // 5050 becomes 50.5.
  const dollars = amountInCents / 100;
  // The older layout drops the decimals of a round amount: 5000 cents are shown with precision 0
  // and 5050 with precision 2. The v2 layout keeps two decimals for both.
  const isWhole = !isRedesigned && Number.isInteger(dollars);
  const value = i18n.toCurrency(dollars, {
    unit: currencySymbolOf(merchant.currency_code),
    precision: isWhole ? 0 : 2,
  });
  const picture = giftCardImageOf(merchant);
  // Built once and placed once: v2 puts it in the foot above the button, the older layout at the
  // end of the page's content.
  const note = <NonRefundableGiftCard terms={terms} onTermsAndConditionsPress={() => setTermsOpen(true)} />;
  return (
    <>
      <Page
        fsClass="fs-unmask"
        header={{
          actionLeft: backAction(navigation.goBack),
          ...(!isRedesigned && { title: i18n.t('sharingGC.confirmDetails'), divider: true }),
        }}
        foot={
          <>
            {isRedesigned && note}
            <PageButton title={i18n.t('continue')} onPress={pay} />
          </>
        }
      >
        {isRedesigned ? (
          <>
            <VorplaTextV2 accessibilityRole="header" dynamicType="Title2" color="primary">
              {i18n.t('sharingGC.confirmGCSharing')}
            </VorplaTextV2>
            <View style={[styles.box, styles.row]}>
              <CardPicture source={picture} width={77} />
              <VorplaTextV2 dynamicType="Subhead" fontWeight="bold" style={styles.name}>
                {i18n.t('merchantGiftCard', { merchantLegalName: merchant.name })}
              </VorplaTextV2>
              <VorplaTextV2 dynamicType="Title3" fontWeight="bold">
                {value}
              </VorplaTextV2>
            </View>
          </>
        ) : (
          <View style={styles.box}>
            <CardPicture source={picture} width={width} />
            <LeadingFact
              label={i18n.t('merchantGiftCard', { merchantLegalName: merchant.name })}
              value={value}
            />
          </View>
        )}
        <GiftedGiftCardAccordionContent sendGiftCardValue={formValue} />
        {!isRedesigned && note}
      </Page>
      <Sheet
        isVisible={areTermsOpen}
        title={i18n.t('accordions.title.termsCondition')}
        onClose={() => setTermsOpen(false)}
      >
        <TermsContent terms={terms} />
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 12,
    padding: Spacing.SIXTEEN,
    borderRadius: 10,
    backgroundColor: theme.colors.backgrounds.background,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
});
