import { StyleSheet, View } from 'react-native';
import { trackConversion } from '@/platform/experiments';
import { selectHasTwoDefaultMethods } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { useHeldWhile } from '@/components/hooks/useHeldWhile';
import { Spacing } from '@/components/styles/spacing';
import { FormStatus } from '@/components/messages/FormStatus';
import { navigateToAddressForm } from '@/navigation/routes/menuNavigation';
import { NavigationService } from '@/navigation/routes/service';
import {
  getbillingAddresses,
  setDefaultFirstPaymentAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import type { CardPaymentMethodResponse, PaymentMethodAccount } from '../model/types';
import { BillingAddressField } from './BillingAddressField';
import { formatExpiry } from './cardExpiryHelpers';
import { CardFields } from './CardFields';
import { CardFormHeader, type CardFormHeaderProps } from './CardFormHeader';
import { formatCardNumber } from './cardNumber';
import type { CardValues } from './cardRules';
import { DefaultChoices } from './DefaultChoices';
import { useCardEntry } from './useCardEntry';
import { usePresentMethods } from './usePresentMethods';

/** What a sheet keeps while the shopper adds an address or scans their card. */
export type CardPrefill = Partial<CardValues>;

type CardCallback = (
  cardScheme: string,
  shortId: string,
  card: CardPaymentMethodResponse,
  /** The card is to pay first instalments from now on, and nothing is known to have stopped that. */
  isFirstDefault: boolean,
) => void;

export type CardPaymentMethodFormProps = CardFormHeaderProps & {
  /** At once when the card is saved. */
  onSuccess?: CardCallback;
  /** Once for each saved card: when the change of the default that follows is over, or at once when there is none. */
  defaultDownPaymentOnSuccess?: CardCallback;
  /** The change of the default is only over when the shop is loaded again. */
  shouldWaitForAddCardSuccess?: boolean;
  /** Prepaid cards have no name on them, and can't be a default. */
  isPrepaid?: boolean;
  markDefaultFirstPayment?: boolean;
  markDefaultScheduledPayment?: boolean;
  /** The shopper sets up payment methods for the first time, and is asked about scheduled payments next. */
  isInitialFlow?: boolean;
  /** A saved card, to renew its expiry. */
  selectedPMAccount?: PaymentMethodAccount;
  isEditingCard?: boolean;
  /** The sheet has a step of its own for a new address. Without it the address form opens as a screen. */
  onAddAddressPress?: (typed: CardValues) => void;
  preFilledValues?: CardPrefill;
  addCardBottomSheetBtnText?: string;
  removePaddingHorizontal?: boolean;
  hideDefaultDownPaymentCheckbox?: boolean;
  disableAsDownPayment?: boolean;
  disableAsScheduledPayment?: boolean;
  isLoading?: boolean;
};

/** The card form of sheets. A saved card leaves it busy: the sheet goes on to what comes next. */
export function CardPaymentMethodForm({
  onSuccess,
  defaultDownPaymentOnSuccess,
  shouldWaitForAddCardSuccess = false,
  isPrepaid = false,
  markDefaultFirstPayment = false,
  markDefaultScheduledPayment = false,
  isInitialFlow = false,
  selectedPMAccount,
  isEditingCard = false,
  onAddAddressPress,
  preFilledValues,
  addCardBottomSheetBtnText,
  removePaddingHorizontal = false,
  hideDefaultDownPaymentCheckbox = false,
  disableAsDownPayment = false,
  disableAsScheduledPayment = false,
  isLoading = false,
  isFirstCardAdded = false,
  ...headerProps
}: CardPaymentMethodFormProps) {
  const dispatch = useAppDispatch();
  const hasTwoDefaults = useAppSelector(selectHasTwoDefaultMethods);
  const present = usePresentMethods();
  const editedCard = isEditingCard ? selectedPMAccount : undefined;
  const isNewCard = !isPrepaid && !isEditingCard;

  const finish = (card: CardPaymentMethodResponse, { first_payment, sched_payment }: CardValues) => {
    tell(() => trackConversion('paymentMethodAddCardClick'));
    // Who renews a card sees no boxes: what the host ticked beforehand isn't their choice.
    const canPay = isNewCard && !card.is_prepaid_card;
    const isFirstDefault = canPay && !disableAsDownPayment && (first_payment || present.becomesFirst);
    const call = (callback: CardCallback | undefined, isDefault = isFirstDefault) =>
      tell(() => callback?.(card.card_scheme, card.short_id, card, isDefault));
    const canBeDefault = canPay && hasTwoDefaults;

    if (canBeDefault && isFirstDefault) {
      const end = () => call(defaultDownPaymentOnSuccess);
      dispatch(
        setDefaultFirstPaymentAccountRequest(
          card.account_token,
          shouldWaitForAddCardSuccess ? undefined : end,
          true,
          shouldWaitForAddCardSuccess,
          end,
          // The card is there all the same.
          () => call(defaultDownPaymentOnSuccess, false),
        ),
      );
    }
    if (canBeDefault && sched_payment && !disableAsScheduledPayment) {
      dispatch(setDefaultSchedPaymentAccountRequest(card.account_token, undefined, true));
    }
    if (onSuccess) call(onSuccess);
    else GAEventCatalog.PaymentMethodManagement.PaymentMethodAdded();
    if (!canBeDefault || !isFirstDefault) call(defaultDownPaymentOnSuccess);
  };

  const entry = useCardEntry({
    start: {
      first_payment: markDefaultFirstPayment,
      sched_payment: markDefaultScheduledPayment,
      ...preFilledValues,
      pan: editedCard?.account_short_id ?? formatCardNumber(preFilledValues?.pan ?? ''),
      expiry: formatExpiry(
        editedCard
          ? `${editedCard.expiration_month}/${editedCard.expiration_year}`
          : (preFilledValues?.expiry ?? ''),
      ),
      cvc: editedCard ? '' : (preFilledValues?.cvc ?? ''),
    },
    isPrepaid,
    editedCard,
    onAdded: finish,
    onFailed: (message) => entry.form.setStatus(message),
    onHomeAddressSaved: () => dispatch(getbillingAddresses()),
  });

  const isFirstCard = useHeldWhile(entry.isBusy, isFirstCardAdded);
  const hasFirst = useHeldWhile(
    entry.isBusy,
    isNewCard && present.canChooseFirst && !hideDefaultDownPaymentCheckbox && !disableAsDownPayment,
  );
  const hasScheduled = useHeldWhile(
    entry.isBusy,
    isNewCard && present.canChooseScheduled && !isInitialFlow && !disableAsScheduledPayment,
  );

  const openAddressForm = () =>
    navigateToAddressForm({
      onSuccess: (address) => {
        if (address) entry.chooseAddress(address);
        NavigationService.goBack();
        dispatch(getbillingAddresses());
      },
    });

  return (
    <View fsClass="fs-mask" style={[styles.column, !removePaddingHorizontal && styles.gutter]}>
      <CardFormHeader
        {...headerProps}
        isFirstCardAdded={isFirstCard}
        editedCard={editedCard}
        isEditing={isEditingCard}
      />
      <CardFields entry={entry} isPrepaid={isPrepaid} isEditing={!!editedCard} />
      <BillingAddressField
        entry={entry}
        onAddAddressPress={onAddAddressPress ? () => onAddAddressPress(entry.values) : openAddressForm}
      />
      <FormStatus text={entry.form.status} />
      <DefaultChoices entry={entry} hasFirst={hasFirst} hasScheduled={hasScheduled} />
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={addCardBottomSheetBtnText || i18n.t('cardForm.saveCard')}
        isLoading={entry.isBusy || isLoading}
        onPress={() => entry.form.submit()}
        containerStyle={styles.button}
        testID="saveCard"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.SIXTEEN },
  gutter: { paddingHorizontal: Spacing.SIXTEEN, paddingBottom: Spacing.SIXTEEN },
  button: { alignSelf: 'stretch' },
});
