/*
 * Carries one card through a save: it gets a creation token, builds the request, posts it through
 * `addOnce` and turns the result into a card or a message. Failures along this path become a
 * message, so callers check for `card` in the outcome instead of catching.
 */
import { reportUnexpected } from '@/core/utils/errors';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { isDebitOrCreditCard } from '../model/accountTypeHelpers';
import { getAccountCreationToken, postCardPaymentMethod } from '../model/paymentMethodsApi';
import type { CardPaymentMethodResponse, PaymentMethodAccount } from '../model/types';
import type { AddOnce } from '../model/useAddOnce';
import { describeCardFailure } from './cardFailure';
import { recogniseCard } from './cardNumber';
import { buildCardRequest, type CardValues } from './cardRules';
import { saveHomeAsBilling } from './saveHomeAsBilling';

type Card = {
  values: CardValues & { address: AddressRecord };
  /** Serves for one try; without one a new one is asked for. */
  token: string | undefined;
  /** The saved card whose expiry is renewed. */
  editedCard?: PaymentMethodAccount;
  hasOwnWords: boolean;
  addOnce: AddOnce;
  onHomeAddressSaved?: () => void;
};

type Outcome = { card: CardPaymentMethodResponse } | { message: string };

/**
 * Used when the card was found among the saved methods instead of answered by the post. The scheme
 * is then worked out from the number sent, and is empty for an unknown network.
 */
const asAnswer = (card: PaymentMethodAccount, pan: string): CardPaymentMethodResponse => ({
  account_token: card.token,
  short_id: card.account_short_id,
  is_prepaid_card: card.is_card_prepaid,
  card_scheme: recogniseCard(pan)?.network ?? '',
});

/** Sends a card to the back end, and nowhere else. Answers the saved card, or why there is none. */
export async function sendCard({
  values,
  token,
  editedCard,
  hasOwnWords,
  addOnce,
  onHomeAddressSaved,
}: Card): Promise<Outcome> {
  try {
    // Asked for inside the try, so a failed token request also ends as a message.
    const ticket = token ?? (await getAccountCreationToken()).account_creation_token;
    const request = buildCardRequest(values, ticket, editedCard?.token);
    // The second function tells whether a saved method is this card: a debit or credit card whose
    // short id ends the number, as 4242 ends 4242424242424242.
    const outcome = await addOnce(
      () => postCardPaymentMethod(request, !!editedCard, hasOwnWords),
      (method) => isDebitOrCreditCard(method) && request.pan.endsWith(method.account_short_id),
    );
    // Not awaited: the card's answer doesn't wait for the address.
    if (values.address.isHomeAddress) void saveHomeAsBilling(values.address, onHomeAddressSaved);
    return { card: 'found' in outcome ? asAnswer(outcome.found, request.pan) : outcome.answer };
  } catch (error) {
    reportUnexpected(error);
    return { message: describeCardFailure(error, hasOwnWords) };
  }
}
