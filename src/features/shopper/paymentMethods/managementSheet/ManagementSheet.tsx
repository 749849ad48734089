/*
 * Draws the one sheet for managing payment methods and picks its content from the name of the
 * current step. The state lives in the sheet object that is passed in: the steps call its methods,
 * such as send and succeed, which change the component name, and Step turns the new name into the
 * next view. ManagementSheet adds what the steps share, such as closing, going back, the failure
 * alert and the card scanner.
 */
import { useIsFocused } from '@react-navigation/native';
import { Platform } from 'react-native';
import { useAddressManagementV3 } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Alert } from '@/components/messages/Alert';
import { useHoldSheet } from '@/components/modals/SheetHostContext';
import { PageButton } from '@/components/page/PageButton';
import { addressContext } from '@/features/shopper/address/model/addressContext';
import { RoktViewName } from '@/features/paying/checkout/model/placementViews';
import { usePlacement } from '@/features/paying/checkout/model/usePlacement';
import { navigateToScanCard } from '../model/addPaymentMethodRoutes';
import { AddressStep } from '../cardForm/AddressStep';
import { StepSheet } from '../common/StepSheet';
import { useRequestCameraPermissions } from '../model/paymentMethodHooks';
import { CameraSheet } from '../scan/CameraSheet';
import { canGoBack } from '../model/managementSheet/sheetMachine';
import { BankStep, VerifyStep } from './steps/BankSteps';
import { CardStep } from './steps/CardStep';
import { DownPaymentSteps } from './steps/DownPaymentSteps';
import { FirstDesignSteps } from './steps/FirstDesignSteps';
import { BankActionsStep, CardActionsStep, RemoveStep } from './steps/OtherMethodSteps';
import { ScheduledPaymentSteps } from './steps/ScheduledPaymentSteps';
import { SetDefaultStep } from './steps/SetDefaultStep';
import { SuccessStep } from './steps/SuccessStep';
import type { StepProps } from '../model/managementSheet/useManagementSheet';

const paymentAddedViewName =
  Platform.OS === 'android'
    ? RoktViewName.RoktPaymentAddedExperienceAndroid
    : RoktViewName.RoktPaymentAddedExperience;

/** The one sheet in which methods are added, edited, verified, removed and chosen. */
export function ManagementSheet({ sheet }: StepProps) {
  const isFocused = useIsFocused();
  const showOffer = usePlacement(paymentAddedViewName, '');
  // A scan lays the new number and expiry over the draft and leaves its other fields as they were.
  // CardStep uses the number as its key, so a changed number builds the form anew with the merged
  // draft.
  const camera = useRequestCameraPermissions({
    onPermissionsGiven: () =>
      navigateToScanCard(({ creditCardNumber: pan, validThruDate: expiry }) =>
        sheet.send({ type: 'noted', notes: { cardDraft: { ...sheet.cardDraft, pan, expiry } } }),
      ),
  });
  const isAddressV3 = useAddressManagementV3();
  const { component } = sheet;

  // Only the address step logs its closing, and only with the newer address management on; the
  // sheet closes in either case.
  const close = () => {
    if (component === 'add-new-address' && isAddressV3) {
      GAEventCatalog.AddressManagement.AddressModalClosed(addressContext(false, false));
    }
    sheet.close();
  };

  // The set-default step has its button in the foot, disabled until a choice differs, while other
  // steps get no foot from here. CameraSheet stands beside StepSheet and not inside it, because
  // StepSheet is hidden while the camera question is shown.
  return (
    <>
      <StepSheet
        // It would lie over the debit agreement, the scanner, or over whatever page a late result finds.
        isVisible={sheet.isVisible && isFocused && !camera.showEnableCameraModal}
        name={i18n.t('paymentMethodsPageTitle')}
        step={component}
        onClose={close}
        onBack={canGoBack(sheet) ? sheet.goBack : undefined}
        foot={
          component === 'set-default' ? (
            <PageButton
              title={i18n.t('continue')}
              disabled={!sheet.hasChanges}
              isLoading={sheet.isBusy}
              onPress={() => sheet.saveDefaults(sheet.changes)}
            />
          ) : undefined
        }
      >
        {sheet.failure ? <Alert color="error" subTitle={sheet.failure} /> : null}
        <Step sheet={sheet} onScanCardTap={camera.openCamera} showOffer={showOffer} />
      </StepSheet>
      <CameraSheet camera={camera} />
    </>
  );
}

/**
 * A component of its own because a hook reads the context above the component that calls it.
 * Called in ManagementSheet, useHoldSheet would run outside StepSheet; here it runs within.
 */
function Step({
  sheet,
  onScanCardTap,
  showOffer,
}: StepProps & { onScanCardTap: () => void; showOffer: () => void }) {
  // Some steps have no button on show while they send.
  useHoldSheet(sheet.isBusy);
  // Many names share one view, which reads sheet.component again to tell its variants apart. For
  // example, 'dp-add-card-change-default' draws CardStep, which then leads back to
  // 'dp-change-default'.
  switch (sheet.component) {
    case 'add-card':
    case 'add-first-card':
    case 'add-another-card':
    case 'add-prepaid-card':
    case 'edit-card':
    case 'edit-card-payment-method':
    case 'dp-add-card':
    case 'dp-add-card-change-default':
    case 'dp-add-card-remove-default':
    case 'dp-add-card-delete-default':
      return <CardStep sheet={sheet} onScanCardTap={onScanCardTap} />;
    // Going back returns to the card form with its draft. If no address comes back, the spread
    // adds nothing, so an address already in the draft stays.
    case 'add-new-address':
      return (
        <AddressStep
          onDone={(address) =>
            sheet.send({
              type: 'wentBack',
              notes: { cardDraft: { ...sheet.cardDraft, ...(address && { address }) } },
            })
          }
        />
      );
    case 'add-bank':
    case 'add-first-bank':
    case 'sp-change-default-add-bank':
      return <BankStep sheet={sheet} />;
    case 'verify-bank':
    case 'microdeposit-pending':
      return <VerifyStep sheet={sheet} />;
    case 'delete-bank-account':
      return <RemoveStep sheet={sheet} />;
    case 'set-default':
      return <SetDefaultStep sheet={sheet} />;
    case 'success-card':
      return <SuccessStep sheet={sheet} showOffer={showOffer} />;
    // 'actions' and 'delete-default' carry no prefix but belong to the down payment; 'sp-actions'
    // and 'sp-delete-default' are their scheduled counterparts.
    case 'actions':
    case 'dp-change-default':
    case 'dp-set-new-default-remove':
    case 'dp-set-new-default-delete':
    case 'dp-remove-default':
    case 'delete-default':
      return <DownPaymentSteps sheet={sheet} />;
    case 'sp-actions':
    case 'sp-change-default':
    case 'sp-remove-default':
    case 'sp-delete-default':
      return <ScheduledPaymentSteps sheet={sheet} />;
    case 'bank-account-actions':
      return <BankActionsStep sheet={sheet} />;
    case 'card-actions':
      return <CardActionsStep sheet={sheet} />;
    // Takes the names without a case, among them 'replace-downpayment-method' and
    // 'select-payment-method-to-add-default', to which CardStep leads. A new step needs a case
    // above, or it ends up here without a type error.
    default:
      return <FirstDesignSteps sheet={sheet} />;
  }
}
