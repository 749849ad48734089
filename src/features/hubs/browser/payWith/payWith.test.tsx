/*
 * Presses the browser's pay button, panels and autofill bar as a shopper would, and reads the
 * outcome from the screen, the app's state, the navigation and the scripts sent to the page. Each
 * test calls `start`, which puts a running app in the shared `app`, and then `openAt`, which draws
 * the parts over a made-up visit. That order matters, since `openAt` renders with `app`. No page
 * runs here: scripts only gather in `scripts`, which is emptied before every test, while the app
 * is stopped after it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setString } from '@/platform/clipboard';
import { queryClient } from '@/core/store/queryClient';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectAvailableGiftCardsForMerchant } from '@/features/paying/giftCards/model/giftCardSelectors';
import { vorplaCardDetailsSuccess } from '@/features/paying/virtualCards/model/inStoreActions';
import { createPurchaseRequestCheckout } from '@/features/paying/virtualCards/model/virtualCardApi';
import { setCheckout } from '@/features/paying/checkout/model/checkoutActions';
import { getPurchaseRequestsSuccess } from '@/features/paying/virtualCards/model/inStoreSlice';
import { selectCards, selectHasCardFailed } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isVCDeclined } from '@/features/paying/cardTab/model/cardDecisionRules';
import type { WebCheckoutParams } from '@/features/paying/checkout/routes';
import { getGuestTokenFromBackend } from '@/features/shopper/splash/model/splashSlice';
import { getMerchant } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import {
  getUnderwritingSuccess,
  loadInitialDataRequest,
} from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getRemoteConfigV2Request } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { convertStoreToGiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
import { NavigationService } from '@/navigation/routes/service';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { stores } from '../../../../../server/data/stores';
import { AutofillBar } from '../autofill/AutofillBar';
import { type BrowserVisit, VisitProvider } from '../visitContext';
import {
  setShowCreatePurchaseRequestWebViewModal,
  setShowVCPurchaseAmountApprovedWebViewModal,
  showSliceUpModal,
} from '../model/webBrowserSlice';
import { PayWithButton } from './PayWithButton';
import { PayWithPanels } from './PayWithPanels';
import { PayWithProvider } from './PayWithProvider';

jest.mock('@/platform/clipboard', () => ({ setString: jest.fn(() => Promise.resolve()) }));

/**
 * The library's finders give up after one second by default, which is short for screens that first
 * wait for several requests.
 */
const patiently = { timeout: 10_000 };
/**
 * Doubles as an assertion: it rejects when the text never comes, and also when more than one
 * element matches it.
 */
const see = (text: string | RegExp) => screen.findByText(text, {}, patiently);
const press = async (text: string | RegExp) => fireEvent.press(await see(text));
/**
 * Finds by role and accessible name, so a pattern such as /^PIN/ can match how a button's name
 * begins, whatever follows.
 */
const pressNamed = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }, patiently));

let app: TestStore;
/**
 * Both ways of injecting push here, so a test can tell what was sent but not to which frame.
 */
const scripts: string[] = [];

/**
 * Signs the shopper in, or takes a guest token when there is no phone, before asking for the data.
 * It returns only when the data that decides a press has come, so that tests don't race it.
 */
async function start(phone: string | undefined, options: Parameters<typeof startTestStore>[0] = {}) {
  app = await startTestStore(options);
  if (phone) await app.signIn(phone);
  else app.store.dispatch(getGuestTokenFromBackend());
  app.store.dispatch(loadInitialDataRequest());
  app.store.dispatch(
    getRemoteConfigV2Request({ featureFlags: [{ type: 'general', name: 'mobile_4501_gc_mu_c_v2' }] }),
  );
  // A profile is waited for only with a phone, as a guest has none to sign in with. The flag is
  // looked up with `in`, by its key and not its value, so an answer of false also ends the wait.
  await waitForState(
    app,
    ({ storeDirectory, storeDirectorySlice: state, ...root }) =>
      (!phone || !!selectProfile({ ...root, storeDirectory, storeDirectorySlice: state })) &&
      state.fetchedUserCohortsOnce &&
      !!storeDirectory.remoteConfig &&
      'mobile_4501_gc_mu_c_v2' in (state.remoteConfigsV2 ?? {}),
  );
}

/** The store's page with its foot. Its form is known, unless `change` says otherwise. */
async function openAt(
  name: string,
  change: Partial<BrowserVisit> = {},
  sellsGiftCards = false,
  isCardFormInFrame = false,
) {
  // The name must be one of the server's stores: an unknown one throws here, before anything is
  // drawn. The merchant itself comes through the API, in the shape that the app receives.
  const merchant = await getMerchant(stores.find((store) => store.name === name)!.merchant_uuid);
  const url = `${merchant.website}/checkout`;
  // `change` is spread last and so wins over these defaults, even with null: `{ cardAutofill: null
  // }` makes a page whose form isn't known. Changing `merchant` alone leaves `merchantUuid` and
  // `url` as they were looked up.
  const visit: BrowserVisit = {
    params: {
      displayCardButton: true,
      giftCardMerchant: sellsGiftCards ? convertStoreToGiftCardMerchant(merchant) : undefined,
    },
    merchant,
    merchantUuid: merchant.merchant_uuid,
    url,
    isPageComplete: true,
    page: {
      url: () => url,
      inject: (script) => scripts.push(script),
      injectInTopFrame: (script) => scripts.push(script),
      reload: jest.fn(),
    },
    cardAutofill: { cardNumberFieldSelector: '#number' },
    contactAutofill: null,
    fieldKind: null,
    cartCents: 0,
    resetCartCents: jest.fn(),
    ...change,
  };
  // The button, the panels and the bar must share one provider, because a press on the first opens
  // the second. The two checkout routes are registered so that tests can see the navigation arrive
  // there.
  const drawn = renderWithWrappers(
    <VisitProvider value={visit}>
      <PayWithProvider>
        <PayWithButton />
        <PayWithPanels />
        <AutofillBar isCardFormInFrame={isCardFormInFrame} />
      </PayWithProvider>
    </VisitProvider>,
    app,
    { routes: ['PurchaseRequestCheckoutWebView', 'PurchaseRequestCheckoutView'] },
  );
  // Code that navigates through the service, and not through a hook, then moves this test's
  // navigator as well.
  NavigationService.setTopLevelNavigator(drawn.navigation);
  return drawn;
}

beforeEach(() => {
  scripts.length = 0;
  // Forgets the calls but keeps the implementations, so the clipboard still answers with a
  // promise.
  jest.clearAllMocks();
});
afterEach(async () => {
  // The query client is one object for the whole module: answers cached by one test would
  // otherwise be found by the next.
  queryClient.clear();
  await app.stop();
});

test('a guest is asked to sign in, and no press is counted', async () => {
  const counted = jest.spyOn(GAEventCatalog.OnDemand.WebView, 'PayWithVorplaPressed');
  await start(undefined);
  await openAt('Saltmarsh Surf');
  await press('Pay with Vorpla');
  expect(await screen.findByTestId('modal-host', {}, patiently)).toBeTruthy();
  // Checked only after the sheet has come. Any earlier, it would hold simply because the press
  // hadn't been answered.
  expect(counted).not.toHaveBeenCalled();
});

/**
 * Counts only scripts that carry the value, so that other scripts sent to the page don't disturb
 * the number.
 */
const filledWith = (value: string) => scripts.filter((script) => script.includes(value)).length;

test('a single-use card is shown, copied as it is stored, and filled in once', async () => {
  await start(phones.ben);
  await openAt('Saltmarsh Surf');
  // With the cards already in the state, the press is answered from them: `payPress` shows
  // existing single-use cards before it asks for an amount.
  await act(() => waitForState(app, (state) => state.inStoreSlice.singleUseCards.length > 0));
  await press('Pay with Vorpla');
  await pressNamed(/^Card number 4000 0012 3456 5520/);
  // The screen groups the digits in fours, but the clipboard must get them without spaces.
  expect(setString).toHaveBeenLastCalledWith('4000001234565520');
  await press('Autofill');
  // The label changes after the first press. Pressing it again must not send the number a second
  // time, hence the count of 1.
  await press('Autofilled');
  await waitFor(() => expect(filledWith('4000001234565520')).toBe(1), patiently);
});

test('a press that comes before the shopper’s cards waits for them', async () => {
  await start(phones.ben);
  await openAt('Saltmarsh Surf');
  await press('Pay with Vorpla');
  await see('4000 0012 3456 5520');
  // The amount field is what an empty list of cards would lead to, so its absence shows that "not
  // loaded yet" wasn't taken for "none".
  expect(screen.queryByTestId('currency-input')).toBeNull();
});

test('no card is offered to a page whose form isn’t known', async () => {
  await start(phones.ben);
  await openAt('Saltmarsh Surf', { cardAutofill: null });
  await act(() => waitForState(app, (state) => state.inStoreSlice.singleUseCards.length > 0));
  await press('Pay with Vorpla');
  // The card has to be on screen first; otherwise the missing "Autofill" would prove nothing.
  await see('4000 0012 3456 5520');
  expect(screen.queryByText('Autofill')).toBeNull();
});

test('a new card is asked for, and shown once its checkout has made it; given up, the amount stands', async () => {
  await start(phones.ben);
  const { navigation } = await openAt('Saltmarsh Surf');
  await act(() => waitForState(app, (state) => state.inStoreSlice.singleUseCards.length > 0));
  const checkout = async () => {
    await press('Continue');
    await waitFor(
      () => expect(navigation.getCurrentRoute()?.name).toBe('PurchaseRequestCheckoutWebView'),
      patiently,
    );
    // The route's params carry the callbacks. Calling them plays the part of the checkout, which
    // is never gone through here.
    return navigation.getCurrentRoute()!.params as WebCheckoutParams;
  };
  await press('Pay with Vorpla');
  await press('New card');
  fireEvent.changeText(await screen.findByTestId('currency-input', {}, patiently), '$60');
  const first = await checkout();
  // The field takes dollars and the checkout gets cents: $60 becomes 6000.
  expect(first).toMatchObject({ isOverrideOnDemandV2CheckoutUrl: true, purchaseRequestAmount: 6000 });
  act(() => {
    navigation.goBack();
    first.onFailure?.();
  });
  expect((await screen.findByTestId('currency-input', {}, patiently)).props.value).toBe('$60');

  // Nothing is typed again, so this checkout can only start if the amount outlived the failure.
  const second = await checkout();
  act(() => second.onSingleUseCardCreated?.('new-card'));
  // Unlike the failure above, the test doesn't go back itself: the handler of the callback has to
  // leave the checkout.
  expect(navigation.getCurrentRoute()?.name).toBe('Tested');
  await see('Single-use cards');
  expect(screen.queryByTestId('currency-input')).toBeNull();
});

test('an approved amount leads to the lasting card, which gives nothing away while it is locked', async () => {
  await start(phones.ava);
  const { navigation } = await openAt('Wren & Willow');
  await act(() => waitForState(app, (state) => !!selectCards(state)?.length));
  await press('Pay with Vorpla');
  await press('Request a new amount');
  fireEvent.changeText(await screen.findByTestId('currency-input', {}, patiently), '$80');
  await press('Continue');
  // Matches a part of the name, so either of the two registered checkout routes will do.
  const isOpen = () => expect(navigation.getCurrentRoute()?.name).toMatch('PurchaseRequestCheckout');
  await waitFor(isOpen, patiently);
  const { onSuccess } = navigation.getCurrentRoute()!.params as WebCheckoutParams;
  act(() => onSuccess?.());
  await pressNamed(/^Card number 4000 0012 3456 2048/);

  // Replaces the loaded card with a copy that differs only in its state, as though a fresh answer
  // had locked it while it was on show.
  const [{ virtual_card: card }] = selectCards(app.store.getState())!;
  act(() => {
    app.store.dispatch(vorplaCardDetailsSuccess([{ virtual_card: { ...card, state: 'SUSPENDED' } }]));
  });
  await see(/This card is locked/);
  expect(screen.queryByText(/2048/)).toBeNull();
  expect(screen.queryByText('Autofill')).toBeNull();
});

test.each([
  [
    'a purchase that a new member goes on to',
    setShowCreatePurchaseRequestWebViewModal,
    /^How much will you spend/,
  ],
  [
    'the amount that was approved over another screen',
    setShowVCPurchaseAmountApprovedWebViewModal,
    /approved/,
  ],
  ['the panel that a card was added from', showSliceUpModal, 'Split any purchase'],
])('the browser shows %s, once', async (_what, ask, text) => {
  await start(phones.ava);
  // Left by the same screen when it was opened from elsewhere.
  app.store.dispatch(ask());
  await openAt('Wren & Willow');
  // A request raised before the browser opened must not open a panel in it; only the one
  // dispatched below, with the page open, may.
  expect(screen.queryByTestId('modal-host')).toBeNull();

  act(() => void app.store.dispatch(ask()));
  await see(text);
  // The store id is set aside because it isn't a request. The three values left must all be
  // lowered again once the panel is shown, and another field in this slice would have to be
  // accounted for here.
  const { topBrandStoreId, ...asked } = app.store.getState().webBrowserSlice;
  expect(Object.values(asked)).toEqual([false, false, false]);
});

test('an amount that was approved on the way is told as it is, over the card that pays it', async () => {
  await start(phones.ava);
  await openAt('Wren & Willow');
  await act(() => waitForState(app, (state) => !!selectCards(state).length));
  // 8017 cents is $80.17. An amount with odd cents would give away any rounding on the way to the
  // notice.
  const checkout = await createPurchaseRequestCheckout(8017, 'USD');
  act(() => {
    // The checkout goes in before the notice is asked for, so its amount is there when the notice
    // is drawn.
    app.store.dispatch(setCheckout(checkout));
    app.store.dispatch(setShowVCPurchaseAmountApprovedWebViewModal());
  });
  await see('You’re approved for $80.17');
  await see('4000 0012 3456 2048');
});

test('a card that couldn’t be loaded isn’t said to be missing, and pays once it has come', async () => {
  await start(phones.ava);
  // Has to come before the page opens, so that the cards asked for there fail. The requests go on
  // failing until `mend` is called.
  const mend = loseRequests(/virtualcard\/cards/, 500);
  await openAt('Wren & Willow');
  await act(() => waitForState(app, selectHasCardFailed));
  await press('Pay with Vorpla');
  await waitFor(
    () => expect(app.store.getState().snackBarSlice.toastMessage).toMatch(/load your cards/),
    patiently,
  );
  // In `payPress` a lasting card that is absent after a failure gives 'notLoaded', and 'noCard'
  // only when the loading didn't fail.
  expect(screen.queryByText('You need a Vorpla card to pay here')).toBeNull();
  mend();
  await press('Pay with Vorpla');
  await see('Fill in at checkout');
});

test('whoever was refused and no longer is can pay at the next store', async () => {
  await start(phones.ben);
  const refusal = {
    decisioning_status: { disqualified_reasons: { is_denied: true, decline_reason_code: 'voip' } },
  };
  // The refusal is put into the app's state alone. The wait below ends once a newer answer has
  // replaced it.
  app.store.dispatch(getUnderwritingSuccess(refusal as Underwriting));
  await openAt('Saltmarsh Surf');
  await act(() => waitForState(app, (state) => !isVCDeclined(selectUnderwriting(state))));
  await press('Pay with Vorpla');
  await see('4000 0012 3456 5520');
});

test('who may join the plan of a store is invited to, in place of paying there', async () => {
  await start(phones.ava, { flags: { prodmarket_644_p_to_sp: false } });
  const [store] = stores;
  // The store's own data is kept and only the plan's marks are added, so the shopper meets a store
  // reserved for members.
  const merchant = { ...store, is_premium: true, is_premium_preview: true };
  await openAt(store.name, { merchant });
  await act(() => waitForState(app, (state) => !!selectCards(state)?.length));
  await press('Pay with Vorpla');
  await see('Unlock Premium');
});

test('a gift card of the store is copied from over its page, number and PIN', async () => {
  await start(phones.ava);
  await openAt('Brightside Coffee', {}, true);
  await act(() => waitForState(app, (state) => selectAvailableGiftCardsForMerchant(state).length > 0));
  const [card, ...others] = selectAvailableGiftCardsForMerchant(app.store.getState());
  await press('Pay with Vorpla');
  await pressNamed('View Gift cards');
  // With several cards there is a list to choose from first, and its first entry is taken to be
  // the selector's first card. A single card needs no such step.
  if (others.length) fireEvent.press((await screen.findAllByRole('button', { name: /^Use / }))[0]);
  await pressNamed(/^Card number/);
  expect(setString).toHaveBeenLastCalledWith(card.card_number);
  await pressNamed(/^PIN/);
  expect(setString).toHaveBeenLastCalledWith(card.card_pin);
});

test('a lasting card without an approved amount is shown, not filled in, and leads to the amount', async () => {
  await start(phones.ava);
  await openAt('Brightside Coffee', {}, true);
  await act(() => waitForState(app, (state) => selectAvailableGiftCardsForMerchant(state).length > 0));
  await press('Pay with Vorpla');
  await pressNamed('View Vorpla card');
  await see('Autofill');
  expect(screen.queryByText('Request an amount')).toBeNull();

  // An empty list that did load means that no amount is approved, so `useCanLastingCardPay` stops
  // the filling in. A list that failed to load wouldn't.
  act(() => void app.store.dispatch(getPurchaseRequestsSuccess([])));
  expect(screen.queryByText('Autofill')).toBeNull();
  await see('4000 0012 3456 2048');
  await press('Request an amount');
  await screen.findByTestId('currency-input', {}, patiently);
});

test('once the last approved amount is cancelled, the pay panel no longer fills the card in', async () => {
  await start(phones.ava);
  await openAt('Wren & Willow');
  await act(() => waitForState(app, (state) => !!selectCards(state)?.length));
  await press('Pay with Vorpla');
  await see('Fill in at checkout');
  act(() => void app.store.dispatch(getPurchaseRequestsSuccess([])));
  expect(screen.queryByText('Fill in at checkout')).toBeNull();
  await see('Request a new amount');
});

describe('the toolbar of a focused field', () => {
  // `as const` keeps each kind as its literal type, which the visit requires. The expiry is
  // matched by a pattern that leaves the year open.
  test.each([
    ['ALL_DETAILS', 'Fill in my contact details'],
    ['PHONE_EMAIL', 'ben.cole@example.com'],
    ['CARD_NUMBER', '4000001234565520'],
    ['NAME', 'Ben Cole'],
    ['EXPIRY', /^EXP 09\/\d\d$/],
    ['CVV', '123'],
  ] as const)('%s is offered as %s, and filled in by a press', async (fieldKind, text) => {
    await start(phones.ben);
    await openAt('Saltmarsh Surf', { fieldKind });
    await press(text);
    // Counts every script, not just those with the value, so merely opening the page must send
    // none.
    await waitFor(() => expect(scripts).toHaveLength(1), patiently);
  });
});

describe('a card form that opens in a frame', () => {
  test('is filled in one press', async () => {
    await start(phones.ben);
    // The last argument tells the bar that the form is in a frame. Its button reads "AutoFill",
    // and text is matched by case, so the panels' "Autofill" can't be pressed by mistake.
    await openAt('Saltmarsh Surf', {}, false, true);
    await press('AutoFill');
    await waitFor(() => expect(filledWith('4000001234565520')).toBe(1), patiently);
  });

  test('is left alone when there is no card for it', async () => {
    await start(phones.ava);
    await openAt('Wren & Willow', {}, false, true);
    // Waits for the cards to load, so that the button isn't missing merely because they are late.
    await act(() => waitForState(app, (state) => !!selectCards(state)?.length));
    expect(screen.queryByText('AutoFill')).toBeNull();
  });
});
