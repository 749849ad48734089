/*
 * Tests buying, listing, marking and sending gift cards by dispatching the app's own actions and
 * waiting until the store reaches a given state. Many tests then compare that state with a fresh
 * list from the API, so that what the app believes is held against what was really bought or sent.
 * Failures are brought in by breaking chosen requests or answers, and each such helper returns a
 * function that mends the line again. The variable app is shared: a test has to start it first,
 * and it is stopped after each one.
 */
import { waitFor } from '@testing-library/react-native';
import { httpClient, post } from '@/core/http/client';
import { shopperLeft } from '@/core/store/shopperLeft';
import { getGiftCardStores } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import { convertStoreToGiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { seedUuid } from '../../../../server/ids';
import * as actions from './model/giftCardActions';
import { getGiftCardsPaginated } from './model/giftCardApi';
import {
  selectBoughtGiftCard,
  selectIsMarkedUsed,
  selectPurchasedGiftCards,
} from './model/giftCardSelectors';
import { getGiftCardMerchantDetailsRequest } from './model/giftCardSlice';
import { sendTimeOf } from './sharing/giftDayHelpers';
import type { GiftCardPurchase } from './model/types';

/**
 * How many cards the account has before a test buys one, used and available together; purchases
 * are counted from here.
 */
const SEEDED = 15;
const BUYING = /POST .*new-card/;

let app: TestStore;
/**
 * Reads the state anew on each call. A state kept in a variable would go on showing the values
 * from before a dispatch.
 */
const held = () => app.store.getState().giftCard;
const until = (isReached: () => boolean) => waitForState(app, isReached);
/**
 * Asks the API and leaves the store aside, so it also finds a card that the app doesn't know it
 * has bought.
 */
const allCards = () => getGiftCardsPaginated({ showUsed: true, showAvailable: true });
const uuidOf = async (name: string) =>
  (await getGiftCardStores(false)).find((store) => store.name === name)!.merchant_uuid;

async function start(giftCardAfterMs = 0) {
  app = await startTestStore({ giftCardAfterMs });
  await app.signIn(phones.ava);
}
afterEach(() => app.stop());

/**
 * The defaults make a purchase that goes through, so a test names only what it wants to be
 * different. The amount is in cents: 4500 comes back on the card as 45.00.
 */
async function purchase({
  store = 'Juniper Skin',
  lastFour = '4417',
  amount = 4500,
} = {}): Promise<GiftCardPurchase> {
  const payment_token = seedUuid(`ava card ${lastFour}`);
  return { method: 'in-store', amount, merchant_uuid: await uuidOf(store), payment_token, currency: 'USD' };
}

/**
 * Continues from the offset in the store, so a second call brings the next page. The wait relies
 * on the loading flag going up during the dispatch; otherwise it would end before the page is
 * there.
 */
async function loadPage() {
  app.store.dispatch(
    actions.getPurchasedGiftCardsRequest({
      showUsed: false,
      showAvailable: true,
      limit: 10,
      offset: held().purchasedGiftCardsOffset,
    }),
  );
  await until(() => !held().purchasedGiftCardsLoading);
}

// The same request is dispatched three times: twice in a row while it is being sent, and once when
// it is paid but the card hasn't come. The delay of 800 ms keeps that middle state open long
// enough to press in it.
test('presses while it is sent or awaited buy once, and the slow card is the one that was paid for', async () => {
  await start(800);
  const request = actions.addGiftCardRequest(await purchase());
  app.store.dispatch(request);
  app.store.dispatch(request);
  await until(() => held().purchaseOutcome === 'paid');
  app.store.dispatch(request);
  await until(() => !held().loadingPurchase);

  const cards = await allCards();
  expect(cards).toHaveLength(SEEDED + 1);
  expect(selectBoughtGiftCard(app.store.getState())).toMatchObject({ uuid: cards[0].uuid, amount: '45.00' });
  // Once the shopper has left, the whole state is searched as text, so a card number left behind
  // in any slice fails the test.
  app.store.dispatch(shopperLeft());
  expect(JSON.stringify(app.store.getState())).not.toContain(cards[0].card_number);
});

// Each row changes one thing in a purchase that would otherwise succeed, so the message can only
// come from that change. The amount of 4550 is refused where 4500 is accepted in the test above.
test.each([
  ['a refused card', { lastFour: '0002' }, /couldn’t approve/],
  ['a provider that is down', { store: 'Brightside Coffee' }, /aren’t available/],
  ['an amount between the store’s steps', { amount: 4550 }, /Check the amount/],
])('%s buys nothing', async (_, change, message) => {
  await start();
  app.store.dispatch(actions.addGiftCardRequest(await purchase(change)));
  await until(() => !held().loadingPurchase);
  expect(held()).toMatchObject({
    purchaseOutcome: 'refused',
    failedPurchaseMessage: expect.stringMatching(message),
    includeBlogLink: false,
  });
  expect(held().retryIdentifier).not.toBe('');
  expect(await allCards()).toHaveLength(SEEDED);
});

/**
 * Here an answer does arrive, but without a body, which is a different case from an answer that is
 * lost. Only addresses ending in new-card are touched, and the returned function takes the
 * interceptor out again.
 */
function emptyAnswers(): () => void {
  const id = httpClient.interceptors.response.use((answer) =>
    answer.config.url?.endsWith('new-card') ? { ...answer, data: undefined } : answer,
  );
  return () => httpClient.interceptors.response.eject(id);
}

// The last column is the number of cards really added. An unconfirmed outcome stands for 1 in the
// first row and 0 in the third, so the app must not read it as either bought or failed.
test.each([
  ['the answer is empty', emptyAnswers, 'unconfirmed', 1],
  ['the answer is lost', () => loseAnswers(BUYING), 'bought', 1],
  ['the request is lost', () => loseRequests(BUYING), 'unconfirmed', 0],
  ['the paid card can’t be fetched', () => loseRequests(/GET \/v1\/giftcards\/card\//, 500), 'onItsWay', 1],
])('when %s', async (_, breakLine, outcome, bought) => {
  await start();
  const request = actions.addGiftCardRequest(await purchase({ amount: 5000 }));
  // The line breaks only after the purchase has looked up its store, and is mended before the
  // cards are counted, so neither of those lookups is hit.
  const mend = breakLine();
  app.store.dispatch(request);
  await until(() => !held().loadingPurchase);
  mend();
  const cards = await allCards();
  expect(held().purchaseOutcome).toBe(outcome);
  expect(cards).toHaveLength(SEEDED + bought);
  expect(held().boughtGiftCardId).toBe(outcome === 'bought' ? cards[0].uuid : undefined);
});

test('a purchase that was left while it was sent doesn’t become the next one’s card', async () => {
  await start();
  app.store.dispatch(actions.addGiftCardRequest(await purchase()));
  app.store.dispatch(actions.resetPurchaseView());
  // Waits until the card exists, which proves that the purchase went through after the view was
  // reset. Only then does a missing outcome show that its answer was ignored.
  await waitFor(async () => expect(await allCards()).toHaveLength(SEEDED + 1));
  await loadPage();
  expect(held().purchaseOutcome).toBeUndefined();
});

test('a new purchase never gets an old checkout, card or recipient; the page’s token brings the new one', async () => {
  await start();
  const gift_card_specific_data = { gift_card_merchant_uuid: await uuidOf('Juniper Skin') };
  const begin = (amount: number) =>
    app.store.dispatch(
      actions.createGCCheckoutRequest({
        amount,
        currency_code: 'USD',
        requires_billing_info: false,
        customer: {},
        gift_card_specific_data,
      }),
    );
  begin(2000);
  await until(() => !!held().checkoutUrl);
  const present = { recipientName: 'Noor', recipientEmail: 'noor@example.com', shareMessage: '' };
  app.store.dispatch(actions.buyAsPresent({ ...present, sendDate: sendTimeOf('Mar 5, 2031') }));
  begin(3000);
  // Checked right after the dispatch, with no wait: the old address and recipient have to go when
  // the new checkout is asked for, not when it arrives.
  expect(held()).toMatchObject({ checkoutUrl: undefined, present: undefined });
  await until(() => !!held().checkoutUrl);

  // The checkout's id is cut out of the page address, and paying there returns the messages the
  // page would send. The token is what follows the colon in the first one.
  const [, checkout] = /client-token\?.*checkout=([\w-]+)/.exec(held().checkoutUrl ?? '') ?? [];
  const { messages } = (await post<{ messages: string[] }>(`/pages/checkout/${checkout}/pay`)).data;
  const token = messages[0].split(':')[1];
  app.store.dispatch(actions.getGiftCardTokenSuccess(token));
  await until(() => held().purchaseOutcome === 'bought');
  // The amount tells the two checkouts apart: 3000 cents gives 30.00, while a card from the first
  // one would say 20.00.
  expect(selectBoughtGiftCard(app.store.getState())?.amount).toBe('30.00');

  // The token is handed in again just before a new checkout starts, so its card may arrive late.
  // It must not be taken for the card of the new purchase.
  app.store.dispatch(actions.getGiftCardTokenSuccess(token));
  begin(4000);
  await until(() => !held().purchasedGiftCardsLoading && !!held().checkoutUrl);
  expect(selectBoughtGiftCard(app.store.getState())).toBeUndefined();
});

test('the “used” switch goes back when refused, and a card that left the list makes no page skip', async () => {
  await start();
  await loadPage();
  const first = () => held().giftCards[0];
  const mend = loseRequests(/set-status/, 400);
  app.store.dispatch(actions.updateGiftCardRequest(true, first().uuid));
  // No wait here either: the switch shows the new value before the answer, and the next line waits
  // for the refusal to undo it.
  expect(selectIsMarkedUsed(app.store.getState(), first())).toBe(true);
  await until(() => !selectIsMarkedUsed(app.store.getState(), first()));
  mend();

  app.store.dispatch(actions.updateGiftCardRequest(true, first().uuid));
  await until(() => !first().available);
  // Ten cards were loaded and one has since left the list of available ones, so the eleventh has
  // moved up to index 9. Asking from offset 10 would skip it; the offset has to go down by one
  // with the card.
  await loadPage();
  expect(selectPurchasedGiftCards(app.store.getState())).toHaveLength(11);
  expect(held().canLoadMorePurchasedGiftCards).toBe(false);
});

test('a present is sent once, for the day that was chosen, also when the answer is lost', async () => {
  await start();
  await loadPage();
  const share = {
    giftCardId: held().giftCards[0].uuid,
    recipientName: 'Noor',
    recipientEmail: 'noor@example.com',
    shareMessage: 'Enjoy',
    sendDate: sendTimeOf('Mar 5, 2031'),
  };
  const mend = loseAnswers(/PUT .*share/);
  app.store.dispatch(actions.shareGCRequest(share));
  // Another recipient for the same card while the first request is under way. This one has to be
  // dropped, so both the store and the API must still name the first.
  app.store.dispatch(actions.shareGCRequest({ ...share, recipientEmail: 'other@example.com' }));
  await until(() => held().sharedGCStatus[share.giftCardId] !== undefined);
  mend();
  // The chosen day is sent as noon UTC, which is still March 5 from UTC-12 up to UTC+11. Midnight
  // would already be March 4 across the Americas.
  const sent = { share_email: 'noor@example.com', share_send_date: '2031-03-05T12:00:00.000Z' };
  expect(held().sharedGCStatus).toEqual({ [share.giftCardId]: true });
  expect([held().giftCards[0], (await allCards())[0]]).toMatchObject([sent, sent]);
});

test('two cards that are sent at once both go out, each with an outcome of its own', async () => {
  await start();
  await loadPage();
  const [first, second] = held().giftCards.map(({ uuid }) => uuid);
  const present = { recipientName: 'Noor', shareMessage: '', sendDate: sendTimeOf('Mar 5, 2031') };
  // The pattern holds the first card's uuid, so only that request is refused and the second has to
  // succeed beside it.
  const mend = loseRequests(new RegExp(`PUT .*${first}`), 400);
  for (const giftCardId of [first, second])
    app.store.dispatch(
      actions.shareGCRequest({ ...present, giftCardId, recipientEmail: 'noor@example.com' }),
    );
  await until(() => held().sharedGCStatus[second] !== undefined);
  mend();
  expect(held().sharedGCStatus).toEqual({ [first]: false, [second]: true });
  expect((await allCards()).filter((card) => card.share_name === 'Noor')).toMatchObject([{ uuid: second }]);
});

test('one store’s fixed values aren’t offered at the next', async () => {
  await start();
  const details = () => app.store.getState().giftCardSlice.merchantGiftCardDetails;
  const next = await uuidOf('Juniper Skin');
  app.store.dispatch(getGiftCardMerchantDetailsRequest(await uuidOf('Puddle Parade')));
  await until(() => details().denominations.length === 3);
  app.store.dispatch(getGiftCardMerchantDetailsRequest(next));
  // The old values must be gone as soon as the next store is asked for; waiting for its answer
  // would hide a moment in which they are still offered.
  expect(details().denominations).toEqual([]);
});

test('a store of both countries sells a Canadian its cards in her currency', async () => {
  // Doesn't use start(), which signs in at once as another shopper: here the country has to be
  // chosen before the sign-in.
  app = await startTestStore();
  await app.chooseCountry('CA');
  await app.signIn(phones.chloe);
  const store = (await getGiftCardStores(false)).find(({ name }) => name === 'Juniper Skin')!;
  expect(convertStoreToGiftCardMerchant(store, true).currency_code).toBe('CAD');
});
