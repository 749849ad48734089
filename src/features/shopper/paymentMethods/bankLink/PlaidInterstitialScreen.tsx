/*
 * Wraps the bank-link explanation and its buttons in a full-screen modal and passes the linked
 * account to the callback in the route's params. The cross and the cancel button share one way
 * out. After a link, the page closes itself before the callback runs, unless it was already closed
 * when the button was pressed.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { runAfterInteractions } from '@/platform/interactions';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { FullScreenModal } from '@/components/modals/FullScreenModal';
import { closeAction } from '@/components/modals/headerActions';
import { GUTTER } from '@/components/page/frame';
import { NavigationService } from '@/navigation/routes/service';
import { useRouteParams } from '@/navigation/routes/hooks';
import type { NewBankAccount } from '../model/types';
import { PlaidInterstitialContent } from './PlaidInterstitialContent';
import { PlaidStackedButtons } from './PlaidStackedButtons';

/** Stands before the bank link, and hands the linked account to whoever opened it. */
export function PlaidInterstitialScreen() {
  const { onPlaidSuccess, isVorplaUp, setNoDefaultScheduledPaymentAccount, goBackOnLoginPress } =
    useRouteParams<'PlaidInterstitial'>();
  const events = GAEventCatalog.PaymentMethodManagement.PlaidInterstitial;

  const whenInFront = useWhenInFront();

  const leave = () => {
    NavigationService.goBack();
    events.InterstitialCancelPressed();
  };
  // With goBackOnLoginPress, PlaidStackedButtons has gone back on the press already, so a second
  // goBack would close the screen beneath. Without it this page is still there, and it has to go
  // before the account is handed over.
  const finish = (account: NewBankAccount) => {
    events.InterstitialSuccess();
    if (!onPlaidSuccess) return;
    // It may open a sheet, which must not meet this page on its way out.
    const handOver = () => runAfterInteractions(() => onPlaidSuccess(account));
    if (goBackOnLoginPress) handOver();
    else {
      // goBack closes whichever screen is on top, so it goes through whenInFront in case another
      // screen, such as the debit agreement, lies over this one.
      whenInFront(() => {
        NavigationService.goBack();
        handOver();
      });
    }
  };
  return (
    <FullScreenModal
      headerBarProps={{
        actionRight: closeAction(leave, { accessibilityLabel: i18n.t('back') }),
      }}
      bottomUpperChildren={
        <PlaidStackedButtons
          isVorplaUp={!!isVorplaUp}
          primaryButtonTitle={i18n.t('AddBankBottomSheet.linkPlaidAccount')}
          onPlaidSuccess={finish}
          onCancelPress={leave}
          setNoDefaultScheduledPaymentAccount={setNoDefaultScheduledPaymentAccount}
        />
      }
      bottomUpperChildrenStyle={styles.buttons}
    >
      <ScrollView contentContainerStyle={styles.body}>
        <PlaidInterstitialContent title={i18n.t('plaidInterstitialView.title')} />
      </ScrollView>
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  body: { padding: GUTTER },
  buttons: { paddingHorizontal: GUTTER },
});
