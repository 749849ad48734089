/*
 * Lets the shopper enter or tap an amount, pick a payment method and start a load. The amount is
 * held here in cents and handed both to useBalanceLoad, which returns the handlers, the chosen
 * method and a fault in the amount, and to the confirmation sheet, which ignores an intent made
 * for another amount. The three sheets lie beside the page and open by state of their own: the
 * method sheet by load.isChoosing, the camera by the scan hook, the confirmation by a flag in the
 * store. When the load is done, the confirmation sheet calls leave, which goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Alert } from '@/components/messages/Alert';
import { CurrencyTextInput } from '@/components/money/CurrencyTextInput';
import { LeadingFact } from '@/components/page/LeadingFact';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectIsBalanceLoadAsked } from '@/features/shopper/profile/model/menuSelectors';
import { setSbPaymentMethodToken } from '@/features/shopper/profile/model/menuSlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { SelectPaymentMethodBottomSheet } from '../methodSheet/SelectPaymentMethodBottomSheet';
import { navigateToScanCard } from '../model/addPaymentMethodRoutes';
import { MethodBox } from '../common/MethodBox';
import { PaymentMethodButton } from '../common/PaymentMethodButton';
import {
  getPaymentMethodsRequest,
  getVorplaBalanceConfigurationRequest,
  getVorplaBalanceRequest,
} from '../model/paymentMethodActions';
import { useRequestCameraPermissions, useScannedCardData } from '../model/paymentMethodHooks';
import { CameraSheet } from '../scan/CameraSheet';
import { checkLoadAmount } from '../model/balanceHelpers';
import { LoadConfirmationSheet } from './LoadConfirmationSheet';
import { useBalanceLoad } from './useBalanceLoad';

/**
 * In cents: 2500 is shown as $25.00. An amount gets a button only if checkLoadAmount finds no
 * fault with it under the current configuration, so the row can be shorter than this list.
 */
const USUAL_AMOUNTS = [2500, 5000, 10000];

/** Loads money onto the stored balance. */
export function AddVorplaBalanceScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The page shows its loading and failed states only while there is no configuration. One that is
  // already held keeps the form usable, even if asking for it again fails.
  const {
    vorplaBalanceAccount: balance,
    vorplaBalanceConfiguration: config,
    hasVorplaBalanceConfigurationFailed: hasFailed,
    vorplaBalanceLoadStatus: loadStatus,
  } = useAppSelector((state) => state.paymentMethodManagement);
  /** Then the balance already includes the amount, which mustn't be added again for the balance afterwards. */
  const hasLoaded = useAppSelector(selectIsBalanceLoadAsked) && loadStatus === 'loaded';
  // Zero stands for no amount: no balance afterwards is worked out for it.
  const [cents, setCents] = useState(0);
  /** The field keeps its own text: an amount that is tapped starts a fresh one. */
  const [field, setField] = useState<{ key: number; cents?: number }>({ key: 0 });
  const load = useBalanceLoad(cents);
  // After a scan the method sheet opens again, now with the card's data, so that the shopper
  // carries on where they left off.
  const scan = useCardScan(() => load.setIsChoosing(true));

  // Doubles as the page's retry. The analytics event and the profile request stay outside it, so a
  // retry isn't counted as another showing of the screen.
  const loadSettings = () => {
    dispatch(getVorplaBalanceConfigurationRequest());
    dispatch(getVorplaBalanceRequest());
    dispatch(getPaymentMethodsRequest());
  };
  // As an effect event it can be called from the effect below without being one of its
  // dependencies.
  const open = useEffectEvent(() => {
    GAEventCatalog.AddVorplaBalance.ScreenShown();
    dispatch(getProfile());
    loadSettings();
  });
  // The empty list ties this to mounting. Without it each render would dispatch the requests
  // again, and their answers would cause further renders.
  useEffect(() => open(), []);

  // The amount is cleared because closing the confirmation makes hasLoaded false while this page
  // is still on screen. With 2500 left in place, a balance that has already grown to 7320 would be
  // shown as 9820 on the way out.
  const leave = () => {
    setCents(0);
    navigation.goBack();
  };
  // Texts for the field's error and the line of limits. Without a configuration they fall back to
  // 1 and 0 cents; the line of limits is hidden then, as it needs a maximum other than zero.
  const limits = {
    least: i18n.formatCents(config?.min_load_in_cents ?? 1),
    most: i18n.formatCents(config?.max_load_in_cents ?? 0),
  };
  // A number only if there is a balance, the load isn't done yet and the amount is within the
  // limits; otherwise something falsy, which makes the heading fall back to the available balance.
  // With 4820 available and 2500 entered it is 7320, and the label changes along with it.
  const amountAfter =
    balance &&
    !hasLoaded &&
    cents > 0 &&
    !checkLoadAmount(cents, config ?? {}) &&
    balance.available_balance_in_cents + cents;

  return (
    <>
      <Page
        isLoading={!config && !hasFailed}
        hasFailed={!config && hasFailed}
        failedText={i18n.t('vorplaBalanceView.notLoaded')}
        onRetry={loadSettings}
        foot={<PageButton title={i18n.t('continue')} onPress={load.handleContinue} testID="continue-load" />}
      >
        {balance ? (
          <LeadingFact
            label={i18n.t(amountAfter ? 'vorplaBalanceView.balanceAfter' : 'vorplaBalanceView.available')}
            value={i18n.formatCents(amountAfter || balance.available_balance_in_cents)}
          />
        ) : null}
        <CurrencyTextInput
          key={field.key}
          label={i18n.t('vorplaBalanceView.amount')}
          initialValue={field.cents}
          maxLength={5}
          onChange={setCents}
          onSubmitEditing={load.handleContinue}
          errorMessage={load.amountFault && i18n.t(`vorplaBalanceView.${load.amountFault}`, limits)}
        />
        <View style={styles.amounts}>
          {USUAL_AMOUNTS.filter((usual) => !checkLoadAmount(usual, config ?? {})).map((usual) => (
            <VorplaButtonsV2
              key={usual}
              buttonType={
                usual === cents ? BUTTON_TYPE.CONTAINED_DARKPURPLE : BUTTON_TYPE.OUTLINED_DARKPURPLE
              }
              buttonSize="small"
              title={i18n.formatCents(usual)}
              containerStyle={styles.amount}
              onPress={() => {
                setCents(usual);
                // The raised key mounts a new field, which drops the typed text and starts from
                // the tapped amount. A counter is used rather than the amount itself, so that
                // tapping $25.00, typing something else and tapping $25.00 again still resets the
                // field.
                setField({ key: field.key + 1, cents: usual });
              }}
            />
          ))}
        </View>
        {config?.max_load_in_cents ? (
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {i18n.t('vorplaBalanceView.limits', limits)}
          </VorplaTextV2>
        ) : null}
        <Section title={i18n.t('vorplaBalanceView.from')}>
          {load.method ? (
            <PaymentMethodButton
              paymentAccount={load.method}
              onPress={load.chooseMethod}
              testID="load-method"
            />
          ) : (
            <MethodBox>
              <Row
                icon="add"
                title={i18n.t('selectPaymentMethodModal.title')}
                onPress={load.chooseMethod}
                testID="load-method"
              />
            </MethodBox>
          )}
        </Section>
        {load.needsSsn ? <Alert color="info" subTitle={i18n.t('vorplaBalanceView.ssnNeeded')} /> : null}
      </Page>
      <SelectPaymentMethodBottomSheet
        addVorplaBalance
        isVisible={load.isChoosing}
        availableScheduledPaymentAccounts={load.methods}
        defaultScheduledPaymentAccount={load.method}
        cardData={scan.cardData}
        onScanCardTap={scan.camera.openCamera}
        changePaymentMethod={load.goOn}
        onDismissed={load.goOn}
        onBankLinked={(token) => {
          // The token is stored before the sheet is shown again, so the sheet comes back with the
          // newly linked account already noted in the store.
          dispatch(setSbPaymentMethodToken(token));
          load.setIsChoosing(true);
        }}
        onClose={() => {
          // The scanned card is dropped together with the sheet. Otherwise its data would be
          // handed over again the next time the sheet opens.
          scan.forget();
          load.setIsChoosing(false);
        }}
      />
      <CameraSheet camera={scan.camera} />
      <LoadConfirmationSheet cents={cents} method={load.method} onDone={leave} />
    </>
  );
}

/**
 * Chains the camera permission, the scan page and the card's data. Once permission is given the
 * scan page opens, and its callback brings the card back to this hook's state.
 */
function useCardScan(onScanned: () => void) {
  const { scannedCardData, setScannedCardData } = useScannedCardData();
  const camera = useRequestCameraPermissions({
    onPermissionsGiven: () =>
      navigateToScanCard((card) => {
        // The card is kept before onScanned runs, since onScanned opens the sheet that reads it.
        setScannedCardData(card);
        onScanned();
      }),
  });
  return { camera, cardData: scannedCardData, forget: () => setScannedCardData(undefined) };
}

/**
 * The amount buttons share the width of the row evenly, however many of them are left after
 * filtering.
 */
const styles = StyleSheet.create({
  amounts: { flexDirection: 'row', gap: Spacing.EIGTH },
  amount: { flex: 1, minHeight: 44 },
});
