/*
 * Builds the virtual cards and purchase requests that the demo shoppers hold, as plain objects in
 * the shape the app reads. The seeds for Ava and Ben start from the empty set of cards and lay
 * their own lists over it. Later changes are made in place on the shopper's own list: the lasting
 * card is added on first request, and a terminated card stays in the list with a new state. A
 * single-use amount finds its card through the issuer token, so both must be built from the same
 * card.
 */
import { newUuid, seedUuid } from '../ids';
import type { PurchaseRequest, VirtualCard } from '@/features/paying/virtualCards/model/types';
import type { Cards, Shopper } from '../state';
import { dueInDays, minutesFromNow, timeText } from '../time';

export const CARD_PROGRAM = 'marqeta_visa_credit_program_token';
/** Of every one-time card that has paid an order. */
export const ONE_TIME_CARD_NUMBER = '4000001234565523';

/**
 * A function and not a shared constant, because lists such as virtualCards are changed in place;
 * with one object, shoppers would see each other's cards.
 */
export const noCards = (): Cards => ({
  virtualCards: [],
  purchaseRequests: [],
  preferences: [
    { priority: 1, product_type: 'vorpla-payinfour' },
    { priority: 2, product_type: 'vorpla-payinfull' },
  ],
  fraudReports: [],
  hasJoinedStores: false,
});

/** Counted up from above the seeds: a store knows a card by its number. */
let lastIssued = 8000;

/** Numbers of the test range of the card schemes: valid by form, never issued. */
export function makeVirtualCard(
  token: string,
  type: VirtualCard['card_type'],
  holder: { id: string; firstName: string; lastName: string },
  lastFour = String((lastIssued += 1)),
): VirtualCard {
  // The first card without a given last four gets 8001, so its number is 400000123456 followed by
  // 8001, sixteen digits. The default counts up only when the argument is left out, so the seeds
  // leave the counter alone. The expiry is September three years ahead as month and year: in 2026
  // it gives 0929.
  return {
    issued_at: timeText(Date.now()),
    card_type: type,
    vorpla_virtual_card_token: token,
    issuer_card_token: `issuer-${token}`,
    shopper_uuid: holder.id,
    card_last_four: lastFour,
    state: 'ACTIVE',
    state_reason: '',
    card_holder_data: {
      pan: `400000123456${lastFour}`,
      expiration_date: `09${String((new Date().getUTCFullYear() + 3) % 100).padStart(2, '0')}`,
      cvv: '123',
      first_name: holder.firstName,
      last_name: holder.lastName,
    },
    issuer_details: { issuing_bank: 'Harborline Bank' },
    display_usage_type: 'any',
    can_provision: true,
  };
}

/** It is issued when it is first asked for. */
export function lastingCardOf(shopper: Shopper): VirtualCard {
  const { virtualCards } = shopper.cards;
  const held = virtualCards.find((card) => card.card_type === 'multi_use');
  if (held) return held;
  const card = makeVirtualCard(newUuid(), 'multi_use', shopper);
  virtualCards.push(card);
  return card;
}

/**
 * Looks for the issuer's token, not for the card's own token. An unknown token changes nothing and
 * raises no error.
 */
export function terminateCard({ cards }: Shopper, issuerToken: string): void {
  const card = cards.virtualCards.find((one) => one.issuer_card_token === issuerToken);
  if (!card) return;
  card.state = 'TERMINATED';
  card.terminated_at = timeText(Date.now());
}

/**
 * A new request has its whole amount available and nothing used. Whoever overrides one figure must
 * override the other too, so that they still add up to the original amount.
 */
export const makePurchaseRequest = (
  name: string,
  cents: number,
  payments: number,
  currency = 'USD',
): PurchaseRequest => ({
  uuid: seedUuid(name),
  current_status_type: 'approved',
  lender: 'vorpla',
  is_on_demand: false,
  issuer_token: '',
  currency_code: currency,
  original_amount_in_cents: cents,
  available_amount_in_cents: cents,
  total_utilized_amount_in_cents: 0,
  number_of_payments: payments,
  expires_at: dueInDays(5),
});

export function avaCards(holder: { id: string; firstName: string; lastName: string }): Cards {
  const multiUse = makeVirtualCard(seedUuid('ava multi-use card'), 'multi_use', holder, '2048');
  const single = makeVirtualCard(seedUuid('ava single-use card'), 'single_use', holder, '7316');
  // The second amount is partly spent: 21050 available and 10950 used make up its 32000 cents.
  return {
    ...noCards(),
    virtualCards: [multiUse, single],
    purchaseRequests: [
      makePurchaseRequest('ava amount 1', 15000, 4),
      {
        ...makePurchaseRequest('ava amount 2', 32000, 4),
        available_amount_in_cents: 21050,
        total_utilized_amount_in_cents: 10950,
      },
      {
        ...makePurchaseRequest('ava single-use amount', 8000, 4),
        is_on_demand: true,
        issuer_token: single.issuer_card_token,
        expires_at: minutesFromNow(180),
      },
    ],
  };
}

/**
 * Ben has no multi-use card at first, so lastingCardOf issues him one when it is asked. His
 * single-use amount lasts 26 hours, a little over a day.
 */
export function benCards(holder: { id: string; firstName: string; lastName: string }): Cards {
  const single = makeVirtualCard(seedUuid('ben single-use card'), 'single_use', holder, '5520');
  return {
    ...noCards(),
    virtualCards: [single],
    purchaseRequests: [
      {
        ...makePurchaseRequest('ben single-use amount', 12500, 4),
        is_on_demand: true,
        issuer_token: single.issuer_card_token,
        expires_at: minutesFromNow(26 * 60),
      },
    ],
  };
}
