/*
 * Checks the form rules, the round trip of dates, and sending from screen to server. The sending
 * tests start a test store, drive the checkout page or dispatch actions directly, and then ask the
 * gift card API what was really given away. Lost requests are simulated by loseRequests, whose
 * returned function ends the loss. Alerts are spied on where the shopper has left the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setMomentLocale } from '@/core/i18n/dateTime';
import { AlertHelper } from '@/core/utils/alertHelper';
import { PageButton } from '@/components/page/PageButton';
import { loseRequests } from '@/testing/brokenLine';
import { checkoutPageOf, patiently, startAtStore } from '@/testing/giftCardCheckout';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { type TestStore } from '@/testing/testStore';
import {
  createGCCheckoutRequest,
  getMerchantAvailableGiftCardsRequest,
  shareGCRequest,
} from '../model/giftCardActions';
import { getGiftCardsPaginated } from '../model/giftCardApi';
import type { SendGiftCardValues } from '../model/types';
import { isTodayHere, sendTimeOf, shownDay } from './giftDayHelpers';
import { checkGiftForm, emptyGiftForm } from './giftFormRules';
import { ConfirmSendNewGiftCard } from './ConfirmSendNewGiftCard';
import { PresentCheckout } from './PresentCheckout';
import { SendPurchasedGiftCard } from './SendPurchasedGiftCard';
import { SharedGiftCardFailure } from './SharedGiftCardFailure';

/**
 * The name has to begin with "mock", since Jest lifts jest.mock above this line and lets its
 * factory refer only to outside variables named so.
 */
const mockToday = '2031-03-05';
jest.mock('@/platform/calendar/days', () => ({
  ...jest.requireActual('@/platform/calendar/days'),
  // Only the local day is fixed; the rest of the module stays real. The value is read when the
  // function is called, by which time the constant is set.
  fromDate: () => mockToday,
}));

const EMAIL = 'noor@example.com';
/**
 * A function, so that each case spreads its change over fresh and otherwise valid values.
 */
const filled = () => ({
  ...emptyGiftForm(),
  recipientName: 'Noor',
  recipientEmail: EMAIL,
  confirmRecipientEmail: EMAIL,
});

test.each<[Partial<SendGiftCardValues>, string[]]>([
  [{ message: 'x'.repeat(499) }, []],
  [{ message: 'x'.repeat(500) }, ['Keep it under 500 characters.']],
  [{ recipientName: '' }, ['Enter their name.']],
  [{ recipientEmail: '', confirmRecipientEmail: '' }, ['Enter their email.', 'Enter their email again.']],
  [
    { recipientEmail: `${EMAIL} `, confirmRecipientEmail: `${EMAIL} ` },
    ['Enter an email like name@example.com, without spaces.'],
  ],
  [{ confirmRecipientEmail: 'nor@example.com' }, ['The two emails don’t match.']],
  [{ sendDate: '' }, ['Please choose a date']],
  [{ sendDate: 'soon' }, ['Choose the day again.']],
])('the form’s rules, case %#', (change, errors) => {
  // Fields without a problem are undefined and drop out. The messages keep the order in which
  // checkGiftForm lists its fields, so the expected arrays must follow that order.
  expect(Object.values(checkGiftForm({ ...filled(), ...change })).filter(Boolean)).toEqual(errors);
});

test.each(['en-US', 'es-US', 'fr-CA'])('in %s the day that is shown is the day that is sent', (locale) => {
  setMomentLocale(locale);
  // One day in each month, so every month name goes through the format and back. A swap of day and
  // month would show: 2027-01-03 would return as 2027-03-01.
  const days = Array.from({ length: 12 }, (_, month) => `2027-${String(month + 1).padStart(2, '0')}-03`);
  const sent = days.map((day) => sendTimeOf(shownDay(day)));
  // The locale is global, so it is put back before the expectation, which may throw and would
  // otherwise leave it set for later tests.
  setMomentLocale('en');
  expect(sent).toEqual(days.map((day) => `${day}T12:00:00.000Z`));
});

describe('sending', () => {
  let app: TestStore;
  afterEach(() => app.stop());
  // Asks the API and not the store, so the tests see what was really recorded. Used cards are
  // included because a given card is no longer available.
  const allCards = () => getGiftCardsPaginated({ showUsed: true, showAvailable: true });
  const given = async () => (await allCards()).filter((card) => card.share_email === EMAIL);
  const SHARING = /PUT .*giftcards\/share/;

  // Opens the checkout with a paid-for gift in view. The review screen isn't rendered here, so the
  // checkout request it would cause is dispatched by hand. The parameter delays the new card, and
  // 7500 cents come back from the API as '75.00'.
  async function openPresent(giftCardAfterMs: number) {
    const started = await startAtStore('Juniper Skin', { giftCardAfterMs });
    app = started.app;
    const { merchant_uuid } = started.merchant;
    app.store.dispatch(getMerchantAvailableGiftCardsRequest(merchant_uuid));
    app.store.dispatch(
      createGCCheckoutRequest({
        amount: 7500,
        currency_code: 'USD',
        requires_billing_info: false,
        customer: {},
        gift_card_specific_data: { gift_card_merchant_uuid: merchant_uuid },
      }),
    );
    const { navigation, unmount } = renderWithWrappers(<PresentCheckout />, app, {
      params: { formValues: filled() },
      routes: ['SharingGiftCardStack'],
    });
    const page = await checkoutPageOf(app);
    // The target is a screen nested in a stack, so its name is found in the params of the current
    // route and not in the route's own name.
    const leadsTo = (name: string) =>
      waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ screen: name }), patiently);
    return { navigation, unmount, page, leadsTo };
  }

  test('a present is the card that was just paid for, however slow it is and whatever else the buyer has', async () => {
    const { page, leadsTo } = await openPresent(1000);
    // React Navigation sets this prop on a screen whose removal is prevented, so it shows whether
    // the hold is on: off before payment starts, on from the first word of a purchase in progress.
    const holdsSwipe = () => screen.UNSAFE_queryAllByProps({ preventNativeDismiss: true }).length > 0;
    expect(holdsSwipe()).toBe(false);
    page.say('checkout_purchase_in_progress');
    expect(holdsSwipe()).toBe(true);
    await page.pay();
    expect(holdsSwipe()).toBe(true);
    // The store must hold other cards of this merchant by now; otherwise picking the wrong card
    // couldn't happen and the test would prove little.
    expect(app.store.getState().giftCard.merchantGiftCards).not.toEqual([]);
    screen.getByText(/the gift card ready for Noor/);
    await leadsTo('SharedGiftCardSuccess');
    await waitFor(
      async () => expect(await given()).toMatchObject([{ amount: '75.00', available: false }]),
      patiently,
    );
  });

  test('a present that wasn’t sent is sent again without another payment', async () => {
    const { navigation, page, leadsTo } = await openPresent(0);
    // Counted before paying, so that exactly one more card at the end shows that the second
    // attempt bought nothing.
    const before = (await allCards()).length;
    const mend = loseRequests(SHARING, 400);
    await page.pay();
    await leadsTo('SharedGiftCardFailure');
    mend();
    await waitFor(() => navigation.goBack());
    fireEvent.press(await screen.findByText('Send again'));
    await leadsTo('SharedGiftCardSuccess');
    expect(await given()).toMatchObject([{ amount: '75.00' }]);
    expect(await allCards()).toHaveLength(before + 1);
  });

  // The pattern /never/ is there to match no request, so the first case runs undisturbed through
  // the same steps as the second, where the sharing request is answered with 400.
  test.each([
    ['is sent', /never/, 'Your gift is on its way', false],
    ['stays with the buyer', SHARING, 'We couldn’t send your gift card', true],
  ])(
    'a present whose buyer is led elsewhere %s, and they hear of it there',
    async (_, lost, title, isKept) => {
      // The card takes a second to come, which leaves time to unmount the screen first. Whatever
      // follows must be done without it.
      const { unmount, page } = await openPresent(1000);
      const told = jest.spyOn(AlertHelper, 'show').mockImplementation(() => undefined);
      const mend = loseRequests(lost, 400);
      await page.pay();
      unmount();
      await waitFor(
        () => expect(told.mock.calls).toEqual([[expect.any(String), title, expect.stringContaining('Noor')]]),
        patiently,
      );
      mend();
      told.mockRestore();
      expect(await given()).toHaveLength(isKept ? 0 : 1);
    },
  );

  test('a present whose card doesn’t come gives no other card away', async () => {
    const { page } = await openPresent(0);
    // Only the request for the single card is lost. The payment succeeds, but the card stays
    // unknown, so there is nothing to send again and no other card may take its place.
    const mend = loseRequests(/GET .*giftcards\/card\//);
    await page.pay();
    await screen.findByText('Paid, but not sent yet', {}, patiently);
    mend();
    expect(screen.queryByText('Send again')).toBeNull();
    expect(await given()).toEqual([]);
  });

  test('a second press on the review, before the checkout covers it, asks for nothing', async () => {
    const started = await startAtStore('Juniper Skin');
    app = started.app;
    const dispatched = jest.spyOn(app.store, 'dispatch');
    renderWithWrappers(<ConfirmSendNewGiftCard />, app, {
      params: { merchant: started.merchant, formValue: { ...filled(), customAmount: 5000 } },
      routes: ['ReviewPurchaseGiftCardWebView'],
    });
    // The handler is taken once and called twice, so the second call uses the same closure as the
    // first, as a quick double press would.
    const { onPress } = screen.UNSAFE_getByType(PageButton).props;
    act(() => onPress());
    act(() => onPress());
    const { type } = createGCCheckoutRequest;
    // Other actions pass through the same spy, so the calls are narrowed to checkout requests by
    // their type.
    expect(dispatched.mock.calls.filter(([action]) => action.type === type)).toHaveLength(1);
  });

  // A 400 is a clear refusal, while undefined stands for a request that gets no answer, which
  // leaves the result unsure.
  test.each([
    [400, 'We couldn’t send your gift card'],
    [undefined, 'We’re not sure yet if your gift card was sent'],
  ])('a card whose sending is answered %s: “%s”, also to who has left', async (status, title) => {
    ({ app } = await startAtStore('Juniper Skin'));
    const told = jest.spyOn(AlertHelper, 'show').mockImplementation(() => undefined);
    const [{ uuid }] = await allCards();
    const mend = loseRequests(SHARING, status);
    const present = { recipientName: 'Noor', recipientEmail: EMAIL, shareMessage: '', sendDate: '' };
    // Dispatched with no screen rendered, which is the situation of a shopper who has left, so the
    // news has to come as an alert.
    app.store.dispatch(shareGCRequest({ ...present, giftCardId: uuid }));
    await waitFor(() => expect(told.mock.calls).toEqual([['error', title, expect.any(String)]]), patiently);
    mend();
    told.mockRestore();
    // The failure screen is rendered only now and must show the same title, which it can know only
    // from what the store kept.
    renderWithWrappers(<SharedGiftCardFailure />, app);
    expect(screen.getByText(title)).toBeVisible();
  });

  // Both days are sent as noon in UTC. With the local day fixed at 2031-03-05, the next day in UTC
  // must not be called today.
  test.each([
    ['today', mockToday, /to Noor today\.$/],
    ['tomorrow, on an American evening', '2031-03-06', /to Noor on the day you chose\.$/],
  ])('who has left hears that a card is sent %s', async (_, day, text) => {
    ({ app } = await startAtStore('Juniper Skin'));
    const told = jest.spyOn(AlertHelper, 'show').mockImplementation(() => undefined);
    const [{ uuid }] = await allCards();
    const present = { recipientName: 'Noor', recipientEmail: EMAIL, shareMessage: '' };
    app.store.dispatch(shareGCRequest({ ...present, sendDate: sendTimeOf(shownDay(day)), giftCardId: uuid }));
    await waitFor(() => expect(told).toHaveBeenCalledTimes(1), patiently);
    expect(told.mock.lastCall?.[2]).toMatch(text);
    told.mockRestore();
    // The same comparison that words the success screen must agree with the alert's text.
    expect(isTodayHere(sendTimeOf(shownDay(day)))).toBe(day === mockToday);
  });

  test('an own card: a failure keeps what was typed, and two presses end in one success', async () => {
    ({ app } = await startAtStore('Juniper Skin'));
    const [{ uuid }] = await allCards();
    const { navigation } = renderWithWrappers(<SendPurchasedGiftCard />, app, {
      params: { giftCardId: uuid },
      routes: ['SharingGiftCardStack', 'SharedGiftCardSuccess'],
    });
    const route = () => navigation.getCurrentRoute()?.name;
    // The leading blanks and, below, the capitals in the email are there to be tidied: the API
    // must end up with 'Noor', and the two addresses must match.
    fireEvent.changeText(await screen.findByLabelText(/^Their name/, {}, patiently), '  Noor');
    fireEvent.changeText(screen.getByLabelText(/^Their email/), 'Noor@Example.com');
    fireEvent.changeText(screen.getByLabelText(/^Confirm their email/), EMAIL);
    const button = () => screen.getByRole('button', { name: 'Send as a gift' });

    const mend = loseRequests(SHARING, 400);
    fireEvent.press(button());
    await waitFor(() => expect(route()).toBe('SharingGiftCardStack'), patiently);
    mend();
    await waitFor(() => navigation.goBack());
    // The button is looked up again after coming back, and pressing it without typing anything
    // shows that the form kept its values.
    const again = await waitFor(button);
    fireEvent.press(again);
    // The second press comes before the first is answered. One given card at the end, and the
    // success screen in front, show that it did no harm.
    fireEvent.press(again);
    await waitFor(() => expect(route()).toBe('SharedGiftCardSuccess'), patiently);
    expect(await given()).toMatchObject([{ uuid, share_name: 'Noor' }]);
  });
});
