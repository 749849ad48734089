/*
 * Collects a card's details, saves them and then settles which payments the new card is to make.
 * The values and the sending live in the card entry, which the fields, the address picker and the
 * default choices share; scanner and address screen write into the same entry through callbacks.
 * After a success the form reports, reloads the methods, sets defaults where that applies, and
 * leaves.
 */
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { selectHasTwoDefaultMethods } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { setIsFirstTimeAddingCard } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showError, showSuccess } from '@/core/utils/alertHelper';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { navigateToAddressForm } from '@/navigation/routes/menuNavigation';
import { NavigationService } from '@/navigation/routes/service';
import { navigateToPaymentMethods, navigateToScanCard } from '../model/addPaymentMethodRoutes';
import type { AddCardParams } from '../model/routeTypes';
import { BillingAddressField } from '../cardForm/BillingAddressField';
import { CardFields } from '../cardForm/CardFields';
import type { CardValues } from '../cardForm/cardRules';
import { DefaultChoices } from '../cardForm/DefaultChoices';
import { ScanCardButton } from '../cardForm/ScanCardButton';
import { useCardEntry } from '../cardForm/useCardEntry';
import { usePresentMethods } from '../cardForm/usePresentMethods';
import {
  getbillingAddresses,
  getPaymentMethodsRequest,
  setDefaultFirstPaymentAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import { type ScannedCardData, useRequestCameraPermissions } from '../model/paymentMethodHooks';
import { CameraSheet } from '../scan/CameraSheet';
import type { CardPaymentMethodResponse } from '../model/types';

/** The card form of the add-card screen. */
export function AddCardForm({
  isPrepaid = false,
  markDefaultFirstPayment = false,
  markDefaultScheduledPayment = false,
  onSuccess,
}: AddCardParams) {
  const dispatch = useAppDispatch();
  const hasTwoDefaults = useAppSelector(selectHasTwoDefaultMethods);
  const present = usePresentMethods();
  // Used for leaving: the callback is handed to it instead of being called directly.
  const whenInFront = useWhenInFront();
  const events = GAEventCatalog.PaymentMethodManagement;

  // Uses entry, which is declared further down. That works because it runs after a submission,
  // when entry has long been set; calling it while rendering would throw.
  const finish = (card: CardPaymentMethodResponse, { first_payment, sched_payment }: CardValues) => {
    // Not awaited: if the storage fails, that is recorded and the shopper still gets on.
    setIsFirstTimeAddingCard('no').catch(captureException);
    showSuccess('cardAddedSuccess');
    dispatch(getPaymentMethodsRequest());
    // Both checks for prepaid are needed: the first is about what the screen was opened for, the
    // second about what the service says of the card, and a prepaid card may be typed into the
    // ordinary form.
    if (!isPrepaid && hasTwoDefaults && !card.is_prepaid_card) {
      // A ticked box wins and is sent the ordinary way. With the box unticked and becomesFirst
      // true, the same request goes out with the quiet flag; with both false, no request is sent
      // for the first payment.
      if (first_payment) dispatch(setDefaultFirstPaymentAccountRequest(card.account_token));
      else if (present.becomesFirst) {
        // Nobody asked for it, so nobody is told.
        dispatch(setDefaultFirstPaymentAccountRequest(card.account_token, undefined, true));
      }
      // Independent of the choice above, so one card can cause both requests.
      if (sched_payment) dispatch(setDefaultSchedPaymentAccountRequest(card.account_token));
    }
    // The number goes with the screen, and the screen may stay.
    runAfterInteractions(entry.startOver);
    // With an onSuccess the caller decides where to go, and the event below is left to the caller
    // too; without one the list of payment methods opens.
    whenInFront(onSuccess ?? (() => navigateToPaymentMethods({ addCardSuccess: true })));
    if (!onSuccess) events.PaymentMethodAdded();
  };

  // The two marks are starting values for the choices; finish gets the values as they were
  // submitted, so a shopper's change counts.
  const entry = useCardEntry({
    start: { first_payment: markDefaultFirstPayment, sched_payment: markDefaultScheduledPayment },
    isPrepaid,
    onAdded: finish,
    onFailed: showError,
  });

  // Writes just what the scanner could read. A scan with a number but no date changes pan and
  // leaves a typed expiry alone, because spreading undefined adds nothing.
  const takeScan = ({ creditCardNumber: pan, validThruDate: expiry }: ScannedCardData) =>
    entry.form.change({ ...(pan && { pan }), ...(expiry && { expiry }) });
  // The scanner opens from the callback for granted permission; the sheet at the end of the form
  // is given the same camera object.
  const camera = useRequestCameraPermissions({ onPermissionsGiven: () => navigateToScanCard(takeScan) });

  // The address form may report success without an address. Then the chosen one stays, but the
  // shopper is still brought back and the list is still reloaded.
  const addAddress = () => {
    events.AddNewAddressPressed();
    navigateToAddressForm({
      onSuccess: (address) => {
        // Chosen straight from the answer, so the new address is selected without waiting for the
        // reload below.
        if (address) entry.chooseAddress(address);
        NavigationService.goBack();
        dispatch(getbillingAddresses());
      },
    });
  };

  // A prepaid card is offered no default, which matches finish, where it is given none. If neither
  // choice is left, the divider goes too.
  const hasFirst = !isPrepaid && present.canChooseFirst;
  const hasScheduled = !isPrepaid && present.canChooseScheduled;
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
          {i18n.t('cardForm.description')}
        </VorplaTextV2>
        <ScanCardButton onPress={camera.openCamera} />
      </View>
      <CardFields entry={entry} isPrepaid={isPrepaid} />
      <BillingAddressField entry={entry} onAddAddressPress={addAddress} />
      {hasFirst || hasScheduled ? <Divider style={styles.line} /> : null}
      <DefaultChoices entry={entry} hasFirst={hasFirst} hasScheduled={hasScheduled} />
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('cardForm.saveCard')}
        isLoading={entry.isBusy}
        onPress={() => entry.form.submit()}
        containerStyle={styles.button}
        testID="saveCard"
      />
      <CameraSheet camera={camera} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.SIXTEEN },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  text: { flex: 1 },
  line: { marginVertical: 0 },
  button: { alignSelf: 'stretch', marginTop: Spacing.EIGTH },
});
