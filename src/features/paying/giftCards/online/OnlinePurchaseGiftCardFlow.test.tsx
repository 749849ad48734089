/*
 * Plays the online gift card purchase from its first view to the bought card, with a test store
 * behind it and a checkout page whose messages and payments the tests steer. Each test of the flow
 * calls open first, which starts the app that the other helpers read; it is stopped after each
 * test. Many cases break the line or keep the page silent, to hold the flow to one rule: what was
 * paid for counts, not what the page managed to say.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as dialogs from '@/platform/dialogs';
import { loseRequests } from '@/testing/brokenLine';
import { checkoutPageOf, patiently, startAtStore } from '@/testing/giftCardCheckout';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { watchPaymentTime } from '@/testing/silentPage';
import { type TestStore, waitForState } from '@/testing/testStore';
import { updatePurchaseView } from '../model/giftCardActions';
import { getGiftCardsPaginated, updateGiftCard } from '../model/giftCardApi';
import type { GiftCardPurchaseView } from '../model/types';
import { isLastStepBack } from './backStepHelpers';
import { OnlinePurchaseGiftCardFlow } from './OnlinePurchaseGiftCardFlow';

const CHOICE = 'select_giftCard_or_virtualCard';
const AMOUNT = 'new_purchase_giftCard';
const OUTAGE = 'giftcard_provider_status_outages';

type Opening = { view?: GiftCardPurchaseView; keepsCards?: boolean } & Parameters<typeof startAtStore>[1];

// Each row gives the stack of views, whether the shopper has cards, and whether going back leaves
// the flow. The two rows with the same stack differ by the cards alone: the empty view counts as a
// place to return to when there are cards to list. An outage notice under the amount is no such
// place by itself.
test.each<[GiftCardPurchaseView[], boolean, boolean]>([
  [[], false, false],
  [[AMOUNT], true, true],
  [[OUTAGE, AMOUNT], false, false],
  [[AMOUNT, OUTAGE, AMOUNT], true, true],
  [['', OUTAGE, AMOUNT], false, true],
  [['', OUTAGE, AMOUNT], true, false],
  [[CHOICE, OUTAGE, AMOUNT], false, false],
])('a step back from %j (has cards: %s) leaves: %s', (stack, hasCards, leaves) => {
  expect(isLastStepBack(stack, hasCards)).toBe(leaves);
});

describe('over a store’s page', () => {
  let app: TestStore;
  // Shared by the tests, so open clears their calls before each run.
  const host = {
    onClose: jest.fn(),
    onDonePress: jest.fn(),
    onContinueVorplaVirtualCard: jest.fn(),
    onSeeOptionsPress: jest.fn(),
  };
  const see = (text: string | RegExp) => screen.findByText(text, {}, patiently);
  const press = async (text: string | RegExp) => fireEvent.press(await see(text));
  // Reads the state anew on each call, so a check after a press doesn't look at an old snapshot.
  const held = () => app.store.getState().giftCard;
  // Used cards are asked for as well. Several tests take the first entry for the newest card, so
  // they rely on the order of the answer.
  const allCards = () => getGiftCardsPaginated({ showUsed: true, showAvailable: true });

  async function open(
    name: string,
    { view = '' as GiftCardPurchaseView, keepsCards = false, ...options }: Opening = {},
  ) {
    // Without this, a check such as toHaveBeenCalledTimes(1) would also count the presses of
    // earlier tests.
    jest.clearAllMocks();
    const started = await startAtStore(name, options);
    app = started.app;
    // Unless the test keeps them, the cards of this store are updated before the flow is drawn, so
    // that it doesn't open on the list of cards already held. Cards of other stores stay as they
    // are.
    for (const card of keepsCards ? [] : await allCards())
      if (card.merchant_doing_business_as === name) await updateGiftCard(true, card.uuid);
    // An empty view dispatches nothing and leaves the first view to the flow.
    if (view) app.store.dispatch(updatePurchaseView(view));
    renderWithWrappers(<OnlinePurchaseGiftCardFlow merchant={started.merchant} {...host} />, app);
  }
  const type = async (text: string) =>
    fireEvent.changeText(await screen.findByTestId('currency-input', {}, patiently), text);
  // Fits the new design, where Continue stays disabled until the box is ticked. A test with the
  // old design has no box and must press Continue itself.
  async function askFor(text: string) {
    await type(text);
    fireEvent.press(screen.getByRole('checkbox'));
    await press('Continue');
  }
  afterEach(() => app.stop());

  test('the amount that stands last is bought once it is agreed to, and the flow ends on that card', async () => {
    await open('Juniper Skin', { view: CHOICE });
    await press('Continue');
    await type('$90');
    await press('Continue');
    // $90 was typed but not agreed to, so Continue led nowhere. The amount is then replaced by 65,
    // and the card at the end must be worth $65.00.
    expect(held().purchaseViewCurrentView).toBe(AMOUNT);
    await press('Learn more');
    await press('Got it');
    await askFor('65');

    const page = await checkoutPageOf(app);
    // Three messages that must not end the purchase: a completion from another address, the news
    // that payment is under way, and a completion with a space too many. While payment is under
    // way the sheet also offers no Close.
    page.say('giftcard_checkout_complete_token:forged', 'https://elsewhere.example/');
    expect(held().purchaseOutcome).toBeUndefined();
    page.say('checkout_purchase_in_progress');
    page.say('checkout_purchase_complete ');
    expect(screen.queryByLabelText('Close')).toBeNull();
    await page.pay();

    await see('$65.00');
    const [newest] = await allCards();
    expect(held().selectedGiftCardId).toBe(newest.uuid);
    // After the purchase there is no way back into the steps that led to it.
    expect(screen.queryByLabelText('Back')).toBeNull();
    await press('Done');
    expect(host.onDonePress).toHaveBeenCalledTimes(1);
  });

  test('the virtual card and the other options are the host’s', async () => {
    await open('Juniper Skin', { view: CHOICE });
    await press('Use a virtual card');
    await press('Continue');
    expect(host.onContinueVorplaVirtualCard).toHaveBeenCalledTimes(1);
    // The virtual card adds no view of its own to the stack, so the choice is still on the screen
    // and the gift card can be picked next.
    expect(held().purchaseViewStack).toEqual([CHOICE]);
    await press('Buy a gift card');
    await press('Continue');
    await press('See options');
    expect(host.onSeeOptionsPress).toHaveBeenCalledTimes(1);
  });

  test('who has a card of the store sees it first, and is asked before buying another', async () => {
    await open('Crumb Club', { keepsCards: true });
    await press('Buy a new gift card');
    // The question is swallowed and stays unanswered, so the purchase must wait on the amount
    // view.
    const asked = jest.spyOn(dialogs, 'showAlert').mockImplementation(() => {});
    await askFor('$30');
    expect(asked.mock.calls.map(([title]) => title)).toEqual(['Buy another gift card?']);
    asked.mockRestore();
    expect(held().purchaseViewCurrentView).toBe(AMOUNT);
    // As this shopper has cards, Back leads from the amount to the list, where the first tile
    // opens its card.
    fireEvent.press(screen.getByLabelText('Back'));
    fireEvent.press((await screen.findAllByText(/^Balance/))[0]);
    await see('Use this gift card at checkout.');
  });

  test('cards that didn’t load aren’t taken for none: they can be asked for again', async () => {
    // loseRequests makes matching requests fail until the function it returns is called. Keeping
    // the cards also spares open from asking for them while such requests are lost.
    const mend = loseRequests(/giftcards\/cards/, 500);
    await open('Crumb Club', { keepsCards: true });
    await see('We couldn’t load your gift cards.');
    mend();
    await press('Try again');
    await see('Your gift cards');
  });

  test('a service that sends null for what is empty sells and lists cards all the same', async () => {
    await open('Juniper Skin', { isMean: true });
    await type('65');
    expect(screen.getByTestId('currency-input').props.value).toBe('$65');
    await askFor('65');
    const page = await checkoutPageOf(app);
    await page.pay();
    await see('$65.00');
    // The empty fields must have become an empty PIN and a list of terms by the time the card
    // reaches the app, so that views can use them without checking for null.
    const pending = (await allCards()).find((card) => card.card_number === 'Pending');
    expect(pending).toMatchObject({ card_pin: '', terms: expect.any(Array) });
  });

  test('an outage is told first; a refusal leads back to the amount, and the next try has a new checkout', async () => {
    await open('Brightside Coffee');
    await see('This store’s gift cards may be delayed');
    await press('Continue');
    await askFor('$20');
    const page = await checkoutPageOf(app);
    const first = held().checkoutUrl;
    await page.pay();
    await see('That didn’t go through');
    await press('Go back');
    await askFor('$30');
    // The old address is gone as soon as the next try starts, so the refused checkout can't be
    // shown again while the new one is being fetched.
    expect(held().checkoutUrl).toBeUndefined();
    await checkoutPageOf(app);
    expect(held().checkoutUrl).not.toBe(first);
  });

  // The first entry only completes the title; the second tells payUnheard whether the page dies.
  // In both cases the flow has to find the card without hearing of success from the page.
  test.each([
    ['lost its answer', false],
    ['died while it paid', true],
  ])('a checkout that %s has bought the card all the same', async (_, dies) => {
    await open('Juniper Skin');
    await askFor('$65');
    const page = await checkoutPageOf(app);
    await page.payUnheard(dies);
    await see('$65.00');
    expect(held().selectedGiftCardId).toBe((await allCards())[0].uuid);
  });

  test('a checkout that never answers has bought the card all the same', async () => {
    await open('Juniper Skin');
    await askFor('$65');
    const page = await checkoutPageOf(app);
    // The watch has to be in place before the payment begins. The card is charged before the time
    // runs out, so the flow must look for it instead of giving up.
    const passTime = watchPaymentTime();
    page.begin();
    await page.charge();
    passTime();
    await see('$65.00');
    expect(held().selectedGiftCardId).toBe((await allCards())[0].uuid);
  });

  test('a card that is bought after its checkout gave up is told during the next purchase, and isn’t its card', async () => {
    await open('Juniper Skin');
    await askFor('$65');
    const page = await checkoutPageOf(app);
    page.say('checkout_process_failed');
    await press('Go back');
    await askFor('$30');
    // The first checkout is charged after it reported failure, while the $30 purchase is already
    // open. The late $65.00 card must reach the list and a snack bar, but leave the outcome and
    // the address of the present checkout alone.
    await page.charge();
    await waitForState(app, ({ snackBarGlobalSlice }) =>
      JSON.stringify(snackBarGlobalSlice).includes('Your earlier gift card for $65.00 went through'),
    );
    await waitForState(app, ({ giftCard }) => giftCard.giftCards.some(({ amount }) => amount === '65.00'));
    expect(held()).toMatchObject({ purchaseOutcome: undefined, checkoutUrl: expect.any(String) });
  });

  test('a paid card isn’t called a failure because its provider takes long', async () => {
    // The card comes a minute after payment, later than the test waits, so the flow has to settle
    // on paid without a card to show.
    await open('Juniper Skin', { giftCardAfterMs: 60_000 });
    await askFor('$65');
    const page = await checkoutPageOf(app);
    await page.payUnheard();
    await see('Payment received');
    expect(held().purchaseOutcome).toBe('paid');
  });

  test('while nobody can tell what a failed checkout has bought, it isn’t called a refusal', async () => {
    await open('Juniper Skin');
    await askFor('$65');
    const page = await checkoutPageOf(app);
    // With the checkout's state out of reach, the page's word of failure isn't enough for an
    // outcome. Once the line is mended, the same question brings the refusal.
    const mend = loseRequests(/GET .*checkout/);
    page.say('checkout_process_failed');
    const again = await see('Check again');
    expect(held().purchaseOutcome).toBeUndefined();
    mend();
    fireEvent.press(again);
    await see('That didn’t go through');
  });

  test('a paid card that can’t be fetched is on its way, and nothing offers to buy it again', async () => {
    // The flag gives the old design: the amount is already filled in and there is no box to tick,
    // so Continue is pressed directly.
    await open('Lantern Row Books', { flags: { prodmarket_1188_g_c_rd: false } });
    await screen.findByDisplayValue(/25/, {}, patiently);
    await press('Continue');
    const page = await checkoutPageOf(app);
    // Broken only now, since the steps before payment must still work. The wallet is checked after
    // mending, and shows that the $25.00 card was bought.
    const mend = loseRequests(/GET .*giftcards\/card\//);
    await page.pay();
    await see('Your gift card is paid, and on its way to your wallet.');
    mend();
    await press('Done');
    expect(host.onDonePress).toHaveBeenCalledTimes(1);
    expect((await allCards())[0].amount).toBe('25.00');
  });

  test('limits and a checkout that didn’t come are said, and can be asked for again', async () => {
    // Two separate failures in one run: first the store's limits, then the creation of the
    // checkout. Each is mended before the retry.
    const mendLimits = loseRequests(/giftcards\/details/);
    await open('Juniper Skin');
    await see(/We couldn’t load this store’s amounts/);
    mendLimits();
    await press('Try again');
    const mend = loseRequests(/create-gc/);
    await askFor('$50');
    await see('We couldn’t open the checkout');
    mend();
    await press('Go back');
    await waitFor(() => expect(held().purchaseViewCurrentView).toBe(AMOUNT));
    // The amount survives the failed checkout: $50 is still held as 5000 cents. The wait is
    // wrapped in act because the state may change and redraw the view meanwhile.
    await act(() => waitForState(app, (state) => state.giftCard.giftCardAmountInCents === 5000));
  });
});
