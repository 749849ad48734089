/*
 * Leads through adding a card in up to three steps: the card form, an address form if the shopper
 * wants a new address, and a success message. One step is mounted at a time, so what was typed is
 * held here and given back to the card form on return. The steps are drawn either in a sheet of
 * their own or straight into the host's, and in the host's case a callback replaces the success
 * step.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { addressContext } from '@/features/shopper/address/model/addressContext';
import { AddressFormV3 } from '@/features/shopper/address/form/AddressFormV3';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { CardPrefill } from '../cardForm/CardPaymentMethodForm';
import { CardPaymentMethodSliceUpModalContent } from '../cardForm/CardPaymentMethodSliceUpModalContent';
import { PaymentMethodSuccessBottomSheetView } from '../common/PaymentMethodSuccessBottomSheetView';
import { StepSheet } from '../common/StepSheet';
import { getbillingAddresses, getPaymentMethodsRequest } from '../model/paymentMethodActions';
import { selectPaymentCards } from '../model/paymentMethodSelectors';
import { nameScheme } from '../model/paymentMethodTexts';

export enum AddCardBottomSheetComponent {
  ADD_CARD = 'add-card',
  ADD_ADDRESS = 'add-address',
  SUCCESS_CARD = 'success-card',
}
const { ADD_CARD, ADD_ADDRESS, SUCCESS_CARD } = AddCardBottomSheetComponent;

/**
 * For use with a sheet of its own: the host holds the open state, and this component merely asks
 * for it to be changed.
 */
type OwnSheet = {
  paymentBottomSheetOpen: boolean;
  setPaymentBottomSheetOpen: (isOpen: boolean) => void;
  onAddCardSuccess?: () => void;
};

/** The steps are drawn inside the host's own sheet. */
type InHost = {
  /**
   * The literal true tells the two kinds of props apart.
   */
  isInSimpleSignupFlow: true;
  /** In place of the success step. */
  onCardAddedSimpleSignupFlow: () => void;
};

/**
 * Turns each key into an optional one that can't hold a value. Mixing the props of both kinds then
 * fails to compile, while the component may still destructure all of them.
 */
type Without<Props> = { [Key in keyof Props]?: undefined };

export type AddCardFlowProps = ((OwnSheet & Without<InHost>) | (InHost & Without<OwnSheet>)) & {
  /** The card only counts as added once the shop knows what the shopper may spend with it. */
  shouldWaitForAddCardSuccess?: boolean;
};

/**
 * What the success step needs, copied when the card is added, so it doesn't depend on the reload
 * of the payment methods.
 */
type AddedCard = { scheme: string; shortId: string; isFirstDefault: boolean };

/** Adds a card without leaving the screen. Mount it anew for each opening: it keeps its step. */
export function AddCardFlowInSliceUpModal({
  paymentBottomSheetOpen = false,
  setPaymentBottomSheetOpen,
  onAddCardSuccess,
  isInSimpleSignupFlow,
  onCardAddedSimpleSignupFlow,
  shouldWaitForAddCardSuccess,
}: AddCardFlowProps) {
  const dispatch = useAppDispatch();
  // Follows the store, so it turns false as soon as a reload brings the new card. The success step
  // therefore uses the isFirstDefault that came with the card.
  const hasNoCard = useAppSelector((state) => selectPaymentCards(state).length === 0);
  const [step, setStep] = useState(ADD_CARD);
  // Outlives the card form, which is unmounted during the address step and would otherwise come
  // back empty.
  const [typed, setTyped] = useState<CardPrefill>();
  const [added, setAdded] = useState<AddedCard>();

  // Tells the host to close and leaves the step as it is, which is why each opening needs a new
  // mount. Leaving from the address step is logged first.
  const close = () => {
    if (step === ADD_ADDRESS)
      GAEventCatalog.AddressManagement.AddressModalClosed(addressContext(false, false));
    setPaymentBottomSheetOpen?.(false);
  };
  // Runs once the card form reports success. It drops the typed values before the success step,
  // then reloads the methods and tells the host; the sheet stays open until the shopper presses
  // done or dismisses it.
  const finish = (card: AddedCard) => {
    // In the host's sheet everything below is skipped, including the reload of the payment
    // methods, so what follows is up to the host's callback.
    if (onCardAddedSimpleSignupFlow) return onCardAddedSimpleSignupFlow();
    setTyped(undefined);
    setAdded(card);
    setStep(SUCCESS_CARD);
    dispatch(getPaymentMethodsRequest());
    onAddCardSuccess?.();
  };
  // Goes back to the card form after an address was saved. With card details typed and address A
  // chosen, saving B gives the same details with B; if no address is passed, the typed values
  // return unchanged. The reloads bring in what may depend on the new address.
  const returnWithAddress = (address?: AddressRecord) => {
    if (address) setTyped({ ...typed, address });
    setStep(ADD_CARD);
    dispatch(getProfile());
    dispatch(getbillingAddresses());
    dispatch(getCohortGroupsRequest());
  };

  const content = (
    <>
      {step === ADD_CARD ? (
        <CardPaymentMethodSliceUpModalContent
          defaultDownPaymentOnSuccess={(scheme, shortId, _card, isFirstDefault) =>
            finish({ scheme, shortId, isFirstDefault })
          }
          shouldWaitForAddCardSuccess={shouldWaitForAddCardSuccess}
          removePaddingHorizontal
          preFilledValues={typed}
          onAddAddressPress={(values) => {
            // The values must be stored before the step changes, because the change unmounts the
            // form that holds them.
            setTyped(values);
            setStep(ADD_ADDRESS);
          }}
          markDefaultFirstPayment={ConfigMap.isUserCA()}
          markDefaultScheduledPayment={ConfigMap.isUserCA()}
          hideDefaultDownPaymentCheckbox
          disableAsScheduledPayment
          isFirstCardAdded={hasNoCard}
          showAddCardSubtitle={isInSimpleSignupFlow}
        />
      ) : null}
      {step === ADD_ADDRESS ? (
        <View style={styles.address}>
          <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
            {isInSimpleSignupFlow
              ? i18n.t('loginWithBottomsheet.loginInfoView.addCardBottomSheet.title')
              : i18n.t('addAddressLabel')}
          </VorplaTextV2>
          {isInSimpleSignupFlow ? (
            <VorplaTextV2 dynamicType="Subhead" color="info">
              {i18n.t('loginWithBottomsheet.loginInfoView.addCardBottomSheet.subtitle')}
            </VorplaTextV2>
          ) : null}
          <AddressFormV3 removePaddingHorizontal onSuccess={(_all, saved) => returnWithAddress(saved)} />
        </View>
      ) : null}
      {step === SUCCESS_CARD && added ? (
        <PaymentMethodSuccessBottomSheetView
          // A further card, a prepaid one, or one whose change of the default failed, pays nothing yet.
          heading={
            added.isFirstDefault
              ? i18n.t('setNewDefaultBottomSheet.downPaymentUpdateSuccess', {
                  institutionName: nameScheme(added.scheme),
                  shortId: added.shortId,
                })
              : i18n.t('cardAddedSuccess')
          }
          buttonText={i18n.t('done')}
          onDonePress={close}
          onDismiss={close}
        />
      ) : null}
    </>
  );

  // Here paymentBottomSheetOpen plays no part: the content is drawn for as long as the host keeps
  // this mounted.
  if (isInSimpleSignupFlow) {
    // The key gives each step a new scroll view, so a step starts at its top and not where the
    // last one was scrolled to. Taps must get through while the keyboard is open, or the first
    // press on a button would merely close it.
    return (
      <ScrollView key={step} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.inHost}>
        {content}
      </ScrollView>
    );
  }
  // Back exists in the address step alone. It returns without the reloads, since nothing was
  // saved, and the card form gets its typed values back.
  return (
    <StepSheet
      isVisible={paymentBottomSheetOpen}
      name={i18n.t('AddCardBottomSheet.heading')}
      step={step}
      onClose={close}
      onBack={step === ADD_ADDRESS ? () => setStep(ADD_CARD) : undefined}
    >
      {content}
    </StepSheet>
  );
}

const styles = StyleSheet.create({
  address: { gap: Spacing.SIXTEEN },
  inHost: { padding: GUTTER, paddingTop: 0 },
});
