import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import type { AddressRecord } from '@/features/menu/address/types';
import { getAccountCreationToken, postCardPaymentMethod } from '../paymentMethodsApi';
import type { CardPaymentMethodResponse, PaymentMethodAccount } from '../types';
import { describeCardFailure } from './cardFailure';
import { buildCardRequest, type CardValues } from './cardRules';
import { saveHomeAsBilling } from './saveHomeAsBilling';

type Card = {
  values: CardValues & { address: AddressRecord };
  /** Serves for one try; without one a new one is asked for. */
  token: string | undefined;
  /** The saved card whose expiry is renewed. */
  editedCard?: PaymentMethodAccount;
  hasOwnWords: boolean;
  onHomeAddressSaved?: () => void;
};

type Outcome = { card: CardPaymentMethodResponse } | { message: string };

/** Sends a card to the back end, and nowhere else. Answers the saved card, or why there is none. */
export async function sendCard({
  values,
  token,
  editedCard,
  hasOwnWords,
  onHomeAddressSaved,
}: Card): Promise<Outcome> {
  try {
    const ticket = token ?? (await getAccountCreationToken()).data.account_creation_token;
    const request = buildCardRequest(values, ticket, editedCard?.token);
    const { status, data } = await postCardPaymentMethod(request, !!editedCard, hasOwnWords);
    if (values.address.isHomeAddress) void saveHomeAsBilling(values.address, onHomeAddressSaved);
    return status === http.StatusCreated ? { card: data } : { message: i18n.t('cardAddError') };
  } catch (error) {
    return { message: describeCardFailure(error, hasOwnWords) };
  }
}
