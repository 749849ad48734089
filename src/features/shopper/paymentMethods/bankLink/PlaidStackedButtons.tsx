/*
 * Renders the pressable bank-link area and, if wanted, a cancel button, for both the full page and
 * the sheet. It gathers what PlaidView needs from the host's props and the store, and passes the
 * host's callbacks through untouched. Its own part is the press: it closes the page if the route
 * asks for that, and reports the event that fits the kind of link.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Spacing } from '@/components/styles/spacing';
import type { PlaidIdentityVerifyAnswer } from '@/features/shopper/creditBuilding/model/types';
import { NavigationService } from '@/navigation/routes/service';
import { useRouteParams } from '@/navigation/routes/hooks';
import { BankLinkButtonFace } from './BankLinkButtonFace';
import { PlaidView } from './PlaidView';
import {
  selectBankProviderConfig,
  selectDefaultMethod,
  selectManualLoginForm,
} from '../model/paymentMethodSelectors';
import type { BankProviderConfig, NewBankAccount } from '../model/types';

export type PlaidStackedButtonsProps = {
  primaryButtonTitle: string;
  /**
   * Only passed on to PlaidView; nothing here depends on it.
   */
  isVorplaUp?: boolean;
  /** Its token opens the bank link in place of the stored one. */
  bankProviderConfig?: BankProviderConfig | null;
  /**
   * With goBackOnLoginPress the page is left on the press, so this can be called after the host
   * has gone from the screen.
   */
  onPlaidSuccess: (account: NewBankAccount) => void;
  /**
   * Receives the verdict of an identity check, positive or negative. In that case no account is
   * added and onPlaidSuccess isn't called.
   */
  onPlaidVerified?: (answer: PlaidIdentityVerifyAnswer) => void;
  /** Without it there is no cancel button. */
  onCancelPress?: () => void;
  /**
   * Here it only decides which event a press reports; what makes PlaidView check the identity is
   * not this flag.
   */
  isPlaidIdentityV2?: boolean;
  setNoDefaultScheduledPaymentAccount?: boolean;
};

/** The button that opens the bank link, and one to leave it. */
export function PlaidStackedButtons({
  primaryButtonTitle,
  isVorplaUp = false,
  bankProviderConfig,
  onPlaidSuccess,
  onPlaidVerified,
  onCancelPress,
  isPlaidIdentityV2 = false,
  setNoDefaultScheduledPaymentAccount,
}: PlaidStackedButtonsProps) {
  // Inside the sheet these are the params of the screen that shows it, whatever the type says, so
  // the flag may well be absent.
  const params = useRouteParams<'PlaidInterstitial'>();
  const storedToken = useAppSelector(selectBankProviderConfig)?.token;
  const manualLoginForm = useAppSelector(selectManualLoginForm);
  // Lets PlaidView ask before a newly linked account takes the place of the present default.
  const defaultMethod = useAppSelector(selectDefaultMethod);
  const events = GAEventCatalog.PaymentMethodManagement.PlaidInterstitial;
  useEffect(() => GAEventCatalog.PaymentMethodManagement.PlaidInterstitial.InterstitialShown(), []);

  // Runs on the press, before the outcome of the link is known. PlaidInterstitialScreen reads the
  // same flag and then doesn't go back again.
  const goOn = () => {
    if (params.goBackOnLoginPress) NavigationService.goBack();
    if (isPlaidIdentityV2) GAEventCatalog.PlaidIdentityV2.BottomSheetContinuePressed();
    else events.InterstitialContinuePressed();
  };
  return (
    <View style={styles.column}>
      <PlaidView
        token={bankProviderConfig?.token || storedToken || ''}
        manualLoginForm={manualLoginForm}
        schedDefaultPaymentMethod={defaultMethod}
        isVorplaUp={isVorplaUp}
        onSuccess={onPlaidSuccess}
        onPlaidVerified={onPlaidVerified}
        setNoDefaultScheduledPaymentAccount={setNoDefaultScheduledPaymentAccount}
        onPress={goOn}
      >
        <BankLinkButtonFace title={primaryButtonTitle} />
      </PlaidView>
      {onCancelPress ? (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.FLAT_DARKPURPLE}
          title={i18n.t('cancel')}
          onPress={onCancelPress}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacing.FOUR } });
