/*
 * Fills the page when an order can't be shown, in one of two forms. A missing order gets a fixed
 * text and a button to the list, since asking again wouldn't find it; a failed load gets advice
 * and a button that tries again. `isMissing` alone decides the title, text, button label and
 * action, so these can't contradict each other.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { NavigationService } from '@/navigation/service';
import { useFailureAdvice } from '@/core/utils/failureAdvice';

type OrderNotShownProps = {
  /** There is no such order, or it belongs to somebody else. Else loading it failed. */
  isMissing: boolean;
  /**
   * Called only when loading failed; for a missing order the button goes to the list instead.
   */
  onRetry: () => void;
};

/** In place of an order that can't be shown, with a way on. */
export function OrderNotShown({ isMissing, onRetry }: OrderNotShownProps) {
  // Read in both cases, because hooks can't be called conditionally, but shown only for a failed
  // load.
  const advice = useFailureAdvice();
  // Asks for the tab of all orders.
  const openList = () =>
    NavigationService.navigate({ routeName: 'OrdersList', params: { showAllTab: true } });
  return (
    <View role="alert" style={styles.block}>
      <EmptyOrders width={211} height={180} />
      <VorplaTextV2 dynamicType="Headline" style={styles.text}>
        {i18n.t(isMissing ? 'orderDetails.missing.title' : 'orderDetails.failed.title')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
        {isMissing ? i18n.t('orderDetails.missing.text') : advice}
      </VorplaTextV2>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t(isMissing ? 'orderDetails.missing.button' : 'tryAgain')}
        onPress={isMissing ? openList : onRetry}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    padding: Spacing.TWENTYFOUR,
  },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: Spacing.SIXTEEN },
});
