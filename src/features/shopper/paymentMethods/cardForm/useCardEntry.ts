/*
 * Keeps the state of a card form and runs its submission. Typed values go into the form, gaps are
 * filled from the profile and the billing addresses, and the completed values are what is
 * validated, shown and sent. `send` then passes them to `sendCard` and reports through `onAdded`
 * or `onFailed`. A ref and a state track the same busy period and must change together.
 */
import { useRef, useState } from 'react';
import { selectExplainsRefusedCards } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { type FormErrors, useForm } from '@/components/hooks/useForm';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectAccountCreationToken } from '../model/paymentMethodSelectors';
import type { CardPaymentMethodResponse, PaymentMethodAccount } from '../model/types';
import { useAddOnce } from '../model/useAddOnce';
import { type CardValues, fullNameOf, validateCard } from './cardRules';
import { sendCard } from './sendCard';
import { useBillingAddresses } from './useBillingAddresses';

/** What the shopper has entered. Until they touch it, the name is the profile's and the address the first one. */
type Entered = Omit<CardValues, 'name_on_card'> & { name_on_card: string | null };

type CardEntryOptions = {
  start?: Partial<Entered>;
  isPrepaid?: boolean;
  /** The saved card whose expiry is renewed. */
  editedCard?: PaymentMethodAccount;
  onAdded: (card: CardPaymentMethodResponse, values: CardValues) => void;
  onFailed: (message: string) => void;
  onHomeAddressSaved?: () => void;
};

const blank: Entered = {
  name_on_card: null,
  pan: '',
  expiry: '',
  cvc: '',
  address: null,
  first_payment: false,
  sched_payment: false,
};

/**
 * A card that is being typed in. Its number lives in here, with the screen, and leaves it in the one request. After a
 * success the entry stays busy, so that another press adds nothing, until the screen is left or `startOver` is called.
 */
export function useCardEntry({
  start,
  isPrepaid = false,
  editedCard,
  onAdded,
  onFailed,
  onHomeAddressSaved,
}: CardEntryOptions) {
  const profile = useAppSelector(selectProfile);
  const storedToken = useAppSelector(selectAccountCreationToken);
  const hasOwnWords = useAppSelector(selectExplainsRefusedCards);
  const addresses = useBillingAddresses();
  const addOnce = useAddOnce();
  const isSending = useRef(false);
  const usedToken = useRef<string | null>(null);
  const [isBusy, setIsBusy] = useState(false);

  // Only `null` falls back to the profile: a name the shopper has cleared stays "" and fails
  // validation. A prepaid card takes the profile's name regardless of what was entered.
  const complete = (entered: Entered): CardValues => ({
    ...entered,
    name_on_card: isPrepaid ? fullNameOf(profile) : (entered.name_on_card ?? fullNameOf(profile)),
    address: entered.address ?? addresses[0] ?? null,
  });
  // The ref changes at once and the state with the next render. Without the ref, a second press
  // before that render would send the card twice.
  const setBusy = (isNowBusy: boolean) => {
    isSending.current = isNowBusy;
    setIsBusy(isNowBusy);
  };

  const send = async (entered: Entered) => {
    const values = complete(entered);
    const { address } = values;
    if (isSending.current || !address) return;
    setBusy(true);
    GAEventCatalog.PaymentMethodManagement.PaymentMethodAddButtonPressed();
    // With "A" in the store, the first try sends "A" and remembers it. If "A" is still there on a
    // second try, `undefined` goes out and `sendCard` asks for a new one. The comparison has to
    // come before the line that remembers.
    const token = storedToken && storedToken !== usedToken.current ? storedToken : undefined;
    usedToken.current = storedToken;
    const outcome = await sendCard({
      values: { ...values, address },
      token,
      editedCard,
      hasOwnWords,
      addOnce,
      onHomeAddressSaved,
    });
    if ('card' in outcome) {
      tell(() => GAEventCatalog.PaymentMethodManagement.CardAddedSuccessfully());
      // These are the values as submitted, even if the form has changed since.
      tell(() => onAdded(outcome.card, values));
      return;
    }
    // Released before `onFailed`, so the shopper can correct the card and try again.
    setBusy(false);
    GAEventCatalog.PaymentMethodManagement.ErrorAddingCard();
    onFailed(outcome.message);
  };

  const form = useForm<Entered>({
    initialValues: { ...blank, ...start },
    // Completed first, so that an untouched name or address isn't reported as missing.
    validate: (entered) => validateCard(complete(entered), isPrepaid) as FormErrors<Entered>,
    onSubmit: send,
  });

  return {
    form,
    values: complete(form.values),
    addresses,
    isBusy,
    chooseAddress: (address: AddressRecord) => form.change({ address }),
    // Goes back to `blank`, not to `start`, so prefilled values don't return. The used token stays
    // remembered and isn't sent again.
    startOver: () => {
      form.reset(blank);
      setBusy(false);
    },
  };
}

export type CardEntry = ReturnType<typeof useCardEntry>;
