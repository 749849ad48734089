/*
 * Explains in three steps how a gift card is used in a store, and leads on to its purchase. It
 * keeps no state: the merchant comes from the route and goes on to the next screen with the same
 * navigateToWalletGC flag.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { PhoneWithBarcode } from '@/components/illustrations/PhoneWithBarcode';
import { StepView } from '@/components/layout/StepView';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { closeAction } from '@/components/modals/headerActions';
import { useRouteParams } from '@/navigation/routes/hooks';

export function ViewGiftCardInstructions() {
  const navigation = useNavigation();
  const { merchant, navigateToWalletGC } = useRouteParams<'GiftCardInstructions'>();
  // The purchase screen gets its merchant from the route, so both params must be handed on here.
  const begin = () =>
    navigation.navigate('CheckoutInStorePurchaseGiftCard', { merchant, navigateToWalletGC });
  // The steps come from a tuple of literals, which keeps the text keys built from them literal
  // too. A further step needs its own title and description texts.
  return (
    <Page
      header={{ actionRight: closeAction(navigation.goBack) }}
      foot={<PageButton title={i18n.t('checkoutGC.instructions.getStarted')} onPress={begin} />}
    >
      <ViewHeading
        picture={<PhoneWithBarcode width={200} />}
        title={i18n.t('checkoutGC.instructions.shopInStoreWithVorpla')}
        text={i18n.t('checkoutGC.instructions.payinFourInstallments')}
      />
      {/* On a small screen the keyboard needs something to scroll to. */}
      <View tabIndex={0} style={styles.steps}>
        {([1, 2, 3] as const).map((step) => (
          <StepView
            key={step}
            step={step}
            title={i18n.t(`checkoutGC.instructions.step${step}.title`)}
            description={i18n.t(`checkoutGC.instructions.step${step}.description`)}
          />
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ steps: { gap: 12 } });
