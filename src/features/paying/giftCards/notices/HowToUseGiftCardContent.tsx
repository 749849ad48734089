/*
 * Explains to a shopper how a merchant's gift card is bought and used: selling points, the places
 * that take it, three numbered steps, the terms and a way to the questions page. It returns a
 * fragment with no title or frame, so that a full page and a sheet can both wrap it. The
 * merchant's name fills the texts, and one shared set of fields goes into both analytics events.
 * It keeps no state.
 */
import { View, StyleSheet } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { StepView } from '@/components/layout/StepView';
import { Divider } from '@/components/modals/Divider';
import { Row } from '@/components/page/Row';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { placeWord } from '../amount/EnterGiftCardAmount';
import { Accordion } from '../display/GiftCardAccordions';
import { rewriteTermTitles, termsAndConditionsOf } from '../model/giftCardHelpers';
import type { GiftCardCheckoutMethod, GiftCardTerm } from '../model/types';

/**
 * The bold part is nested in the outer text, so it flows on in the same paragraph instead of
 * starting a new block. The space before it and the full stop after it are added here, so bold
 * must come without them: "online" is shown as " online."
 */
function Point({ icon, text, bold }: { icon: IconName; text: string; bold?: string }) {
  return (
    <View style={styles.point}>
      <MaterialIcon name={icon} size={22} color={theme.colors.action} />
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
        {text}
        {bold && <VorplaTextV2 dynamicType="Body" color="info" fontWeight="bold">{` ${bold}.`}</VorplaTextV2>}
      </VorplaTextV2>
    </View>
  );
}

type Props = {
  merchant: GiftCardMerchant;
  terms: GiftCardTerm[];
  /**
   * Goes into the analytics events and changes nothing on the screen.
   */
  checkoutMethod: GiftCardCheckoutMethod;
  currentPage: string;
};

export function HowToUseGiftCardContent({ merchant, terms, checkoutMethod, currentPage }: Props) {
  const named = { merchantLegalName: merchant.name };
  const about = { merchantName: merchant.name, current_page: currentPage, checkoutMethod };
  // Undefined where the merchant's terms hold no such entry; the accordion is then left out, and
  // the divider and the questions row stay.
  const term = termsAndConditionsOf(terms);
  // Both places share this sentence and differ in the bold word alone. A merchant that sells
  // online and in store gets two points, one with neither gets none.
  const whereToUse = i18n.t('checkoutGC.howToUseGC.useMerchantGC', named);
  // The event is sent without waiting for the page to open, so it counts presses and not pages
  // that were seen.
  const openQuestions = () => {
    void openUrl(addLocaleToUrl(ConfigMap.getCurrent().urls.vorplaGiftCardFAQsURL));
    GAEventCatalog.GiftCards.GiftCardFAQPressed({ ...about, storeID: merchant.id });
  };
  // The order of the step names is the order on the screen, and index + 1 numbers them 1 to 3.
  // Each name is also the end of a translation key, so a new step needs a text under the same
  // name.
  return (
    <>
      <Point icon="shopping-bag" text={i18n.t('checkoutGC.howToUseGC.shopAllTheLoveBrands')} />
      <Point icon="send" text={i18n.t('checkoutGC.howToUseGC.shareWithSomeoneOrUseForYrSelf')} />
      {merchant.supported_online && (
        <Point icon="phone-iphone" text={whereToUse} bold={placeWord('online')} />
      )}
      {merchant.supported_in_store && (
        <Point icon="storefront" text={whereToUse} bold={placeWord('inStore')} />
      )}
      <Divider />
      {(['enterAmount', 'completeOrder', 'applyAtCheckout'] as const).map((step, index) => (
        <StepView
          key={step}
          step={index + 1}
          descriptionProps={{ dynamicType: 'Body' }}
          description={i18n.t(`checkoutGC.howToUseGC.steps.${step}`, named)}
        />
      ))}
      <View>
        {term && (
          <Accordion
            title={i18n.t('accordions.title.termsCondition')}
            text={term.content}
            onPress={() =>
              GAEventCatalog.GiftCards.GiftCardTermExpanded({ ...about, term: rewriteTermTitles(term.title) })
            }
          />
        )}
        <Divider />
        <Row
          icon="help-outline"
          title={i18n.t('checkoutGC.howToUseGC.haveMoreQuestions')}
          subtitle={i18n.t('checkoutGC.howToUseGC.viewourFAQs')}
          onPress={openQuestions}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
