/*
 * Keeps a gift form's values and errors while the amount lives outside it, in the object passed
 * in. The two are joined each time the values are validated or submitted, and the outcome decides
 * the amount field's message. A submit that passes navigates with the merchant, the joined values
 * and the denomination.
 */
import { useNavigation } from '@react-navigation/native';
import { useDisableGCContinueBtnValidation } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { useForm } from '@/components/hooks/useForm';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { GiftCardAmount } from '../amount/useGiftCardAmount';
import type { NewGiftValues } from '../model/types';
import { checkNewGiftForm, emptyGiftForm } from './giftFormRules';

/** The form of a card that is bought as a present. What passes goes on to the review. */
export function useNewGiftForm(merchant: GiftCardMerchant, amount: GiftCardAmount) {
  const navigation = useNavigation();
  const profile = useAppSelector(selectProfile);
  const isAlwaysEnabled = useDisableGCContinueBtnValidation();
  // Laid over the form's own customAmount, so that validation and submit use the current cents
  // even if the form still holds earlier ones.
  const withAmount = (values: NewGiftValues) => ({ ...values, customAmount: amount.cents });
  const form = useForm<NewGiftValues>({
    initialValues: {
      ...emptyGiftForm(),
      senderName: [profile?.first_name, profile?.last_name].filter(Boolean).join(' '),
      customAmount: amount.cents,
    },
    validate: (values) => checkNewGiftForm(withAmount(values)),
    onSubmit(values) {
      // With the flag on, Continue can be pressed on an unbuyable amount, so the submit has to
      // stop it here.
      if (!amount.check(amount.cents) || amount.isUnbuyable) return;
      navigation.navigate('ConfirmSendNewGiftCard', {
        merchant,
        formValue: withAmount(values),
        selectedDenomination: amount.denomination,
      });
    },
  });
  return {
    form,
    /** For the amount's field, which also says what the form finds wrong with it. */
    amount: { ...amount, errorMessage: (!amount.cents && form.errors.customAmount) || amount.errorMessage },
    isContinueDisabled: !amount.areLimitsKnown || (!isAlwaysEnabled && amount.isUnbuyable),
  };
}
