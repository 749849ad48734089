/*
 * Drives the amount screens and their hooks against a started test store, from a press or a
 * dispatched action to the state, the route and the text that come of it. Each test signs in
 * first, directly or through showPanel, because signIn fills the shared `app` that the other
 * helpers read. Tests about approved amounts then call loadAmounts, since signing in doesn't wait
 * for those. To see a failure, a test breaks the matching requests and later calls the returned
 * function to mend them. What outlives a test, such as spies, cached queries and the running app,
 * is cleared after each one.
 */
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/store/queryClient';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import { vorplaCardDetailsRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  createOnDemandPRCheckoutRequest,
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
  deletePurchaseRequestRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { isPayInOneVCPaymentPlan } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { clearMerchantSpendingPowerLimit } from '@/features/paying/spendingPower/model/spendingPowerSlice';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { stores } from '../../../../server/data/stores';
import { PreAuthVirtualCardSpendingContent } from './amountEntry/PreAuthVirtualCardSpendingContent';
import { useMerchantLimit } from './model/useMerchantLimit';
import { useNewCard } from './model/useNewCard';
import { useOpenCheckout } from './model/useOpenCheckout';
import { CancelAmountModalView } from './approvedAmounts/CancelAmountModalView';
import { AffiliateMerchantPaymentModal } from './amountEntry/AffiliateMerchantPaymentModal';
import { PaymentPlanChoice } from './paymentPlans/PaymentPlanChoice';
import { VCPaymentPlansScreen } from './paymentPlans/VCPaymentPlansScreen';

/**
 * signIn replaces it for each test. The helpers look it up when they are called, so they can be
 * defined here but not used before a sign-in.
 */
let app: TestStore;
/**
 * The library gives up after one second by default, which can be too short for answers that pass
 * through several requests.
 */
const patiently = { timeout: 10_000 };
const cardState = () => app.store.getState().inStoreSlice;
/**
 * getByText throws if the text is missing or stands there twice, so a press also checks that there
 * is exactly one such element at this moment.
 */
const press = (text: string | RegExp) => fireEvent.press(screen.getByText(text));
/**
 * For text that comes only after an answer. The promise is rejected if nothing turns up in ten
 * seconds, so awaiting it is a check in itself.
 */
const see = (text: string | RegExp) => screen.findByText(text, {}, patiently);
const type = (text: string) => fireEvent.changeText(screen.getByTestId('currency-input'), text);

/**
 * Comes back only when the profile, the cohorts and the remote config are all in the state, so a
 * screen that is drawn afterwards doesn't start half informed.
 */
async function signIn(phone: string) {
  app = await startTestStore();
  await app.signIn(phone);
  app.store.dispatch(loadInitialDataRequest());
  await waitForState(
    app,
    (state) =>
      !!selectProfile(state) &&
      state.storeDirectorySlice.fetchedUserCohortsOnce &&
      !!state.storeDirectory.remoteConfig,
  );
}

/**
 * The two requests are answered independently, so both results are waited for. The count is exact:
 * this works only for a shopper with two approved amounts, and for another one the wait would
 * fail.
 */
async function loadAmounts() {
  app.store.dispatch(getPurchaseRequestsRequest());
  app.store.dispatch(vorplaCardDetailsRequest());
  await waitForState(
    app,
    (state) => state.inStoreSlice.purchaseRequests.length === 2 && selectCards(state).length > 0,
  );
}

// The query client is one object for the whole file. Without the clearing, a limit that was
// fetched in one test would be there at once in the next.
afterEach(async () => {
  jest.restoreAllMocks();
  queryClient.clear();
  await app.stop();
});

describe('asking for an amount', () => {
  test('a store’s minimum holds for that store alone', async () => {
    await signIn(phones.ava);
    const onContinue = jest.fn();
    // Draws the entry, with or without a store, and types $25.00, which lies under the $35.00 that
    // the first store asks for.
    const ask = async (merchantUUID?: string) => {
      renderWithWrappers(
        <PreAuthVirtualCardSpendingContent
          openedFrom="VcScreen"
          associatedMerchantUUID={merchantUUID}
          onContinue={onContinue}
        />,
        app,
      );
      // A minimum that is still being fetched couldn't refuse anything, and the test would pass or
      // fail by chance.
      await waitFor(() => expect(queryClient.isFetching()).toBe(0), patiently);
      // An idle query client doesn't mean that its last result has been drawn. The short pause
      // inside act lets that happen before anything is typed.
      await act(() => new Promise((drawn) => setTimeout(drawn, 20)));
      type('$25');
    };

    await ask(stores[0].merchant_uuid);
    // Typing too little is no error yet; the message comes with the press on Continue.
    expect(screen.queryByText(/or more/)).toBeNull();
    press('Continue');
    await see('Enter $35.00 or more.');
    expect(onContinue).not.toHaveBeenCalled();
    // Otherwise two entries would be drawn for the second half, and looking up one input or one
    // button would throw.
    screen.unmount();

    await ask();
    press('Continue');
    // The same $25.00 passes without a store, and is handed on in cents.
    expect(onContinue).toHaveBeenCalledWith(2500);
  });

  // Stands for any screen that would open a single-use checkout. It draws nothing, so several can
  // be placed beside the content under test.
  function Watcher() {
    useOpenCheckout('singleUse', { from: 'VcScreen', native: {}, web: {} });
    return null;
  }

  test('a checkout that comes after the shopper has left doesn’t open', async () => {
    await signIn(phones.ben);
    const onOpen = jest.spyOn(GAEventCatalog.VCOnDemand.VCScreen, 'OpenCheckout');
    // The real function is set when Host is drawn, so it has an effect only after the rendering
    // below.
    let leave = () => {};
    function Host() {
      const [isAsking, setAsking] = useState(true);
      leave = () => setAsking(false);
      // Leaving puts a Watcher in place of the entry. So somebody is there to open a late
      // checkout, and the silence at the end means something.
      return isAsking ? (
        <PreAuthVirtualCardSpendingContent
          openedFrom="VcScreen"
          usageType="any"
          presetAmount={6000}
          onContinue={jest.fn()}
        />
      ) : (
        <Watcher />
      );
    }
    renderWithWrappers(<Host />, app);
    press('Continue');
    // The shopper has to leave while the request is running; earlier there would be nothing to
    // drop, and later the checkout would already be there.
    await waitFor(() => expect(cardState().onDemandV2PRCheckoutUrlStatus).toBe('inProgress'));
    act(() => leave());
    // The status is back at the start as soon as the entry is gone, without waiting for the
    // answer.
    expect(cardState().onDemandV2PRCheckoutUrlStatus).toBe('initial');
    // By then the checkout would have come, too.
    app.store.dispatch(getOnDemandPurchaseRequestsRequest());
    await waitForState(app, (state) => state.inStoreSlice.singleUseCards.length > 0);
    // Leaves time for an answer that is slower than the list, and act lets the effects that it
    // causes run before the check.
    await act(() => new Promise((answered) => setTimeout(answered, 200)));
    expect(onOpen).not.toHaveBeenCalled();
  });

  test('a failed request can be sent again, and opens one checkout, once, however many watch for it', async () => {
    await signIn(phones.ben);
    const onOpen = jest.spyOn(GAEventCatalog.VCOnDemand.VCScreen, 'OpenCheckout');
    const dispatch = jest.spyOn(app.store, 'dispatch');
    const { navigation } = renderWithWrappers(
      <>
        <PreAuthVirtualCardSpendingContent
          openedFrom="VcScreen"
          usageType="any"
          presetAmount={6000}
          onContinue={jest.fn()}
        />
        <Watcher />
        <Watcher />
      </>,
      app,
      { routes: ['PurchaseRequestCheckoutView', 'PurchaseRequestCheckoutWebView'] },
    );
    // Requests that match the pattern fail from here until mend is called, so the first press ends
    // in the error message.
    const mend = loseRequests(/create-pr/, 500);
    press('Continue');
    await see(/We couldn’t start your request/);
    mend();

    // Forgets the failed attempt, so the count below covers the second one alone.
    dispatch.mockClear();
    const button = screen.getByText('Continue');
    // Inside one act nothing is drawn between the two presses. The second meets the same button as
    // the first, so a button that is disabled by the next drawing wouldn't be enough to stop it.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await waitFor(
      () => expect(navigation.getCurrentRoute()?.name).toMatch(/^PurchaseRequestCheckout/),
      patiently,
    );
    // Each call is a list of arguments, hence flat(). Comparing the whole filtered list checks the
    // number of requests and their content together.
    expect(dispatch.mock.calls.flat().filter(createOnDemandPRCheckoutRequest.match)).toEqual([
      createOnDemandPRCheckoutRequest({ amountInCents: 6000, currencyCode: 'USD', usage_type: 'any' }),
    ]);

    // Going back gives the watchers the focus again, which is one half of their condition. The
    // other half is gone, because the checkout was marked as seen when it was opened.
    act(() => navigation.goBack());
    expect(navigation.getCurrentRoute()?.name).toBe('Tested');
    expect(onOpen).toHaveBeenCalledTimes(1);
  });
});

test('what can be spent at a store is known again once the screen above is gone', async () => {
  await signIn(phones.ava);
  // Turns the hook's answer into a word that the test can wait for.
  function Limit() {
    return <Text>{useMerchantLimit(stores[0].merchant_uuid) ? 'known' : 'unknown'}</Text>;
  }
  const { navigation } = renderWithWrappers(<Limit />, app, { routes: ['Above'] });
  await see('known');
  // A pushed screen leaves the one below mounted. Asking only on mounting would therefore not
  // bring the limit back later.
  act(() => navigation.dispatch(StackActions.push('Above')));
  // That one had asked for its own store, and has tidied up.
  act(() => void app.store.dispatch(clearMerchantSpendingPowerLimit()));
  act(() => navigation.goBack());
  await see('known');
});

test('the question whether to cancel waits for its own answer, not for the last one', async () => {
  await signIn(phones.ava);
  await loadAmounts();
  const [first, second] = cardState().purchaseRequests;
  // This success stays behind in the state before the question is drawn. A view that looked only
  // at the status would take it for its own answer and close at once.
  app.store.dispatch(deletePurchaseRequestRequest(first.uuid));
  await waitForState(app, (state) => state.inStoreSlice.purchaseRequests.length === 1);

  const onCloseModal = jest.fn();
  renderWithWrappers(
    <CancelAmountModalView
      followsRequest
      openedFrom="VcScreen"
      amountInCents={100}
      onCloseModal={onCloseModal}
      onCancelThisAmountPress={() => app.store.dispatch(deletePurchaseRequestRequest(second.uuid))}
    />,
    app,
  );
  const mend = loseRequests(/purchase-request\//, 500);
  press('Yes, cancel it');
  await see(/We couldn’t confirm that this amount is canceled/);
  // After a failure the question stays open, so the same button can be pressed again.
  expect(onCloseModal).not.toHaveBeenCalled();
  mend();
  press('Yes, cancel it');
  await waitFor(() => expect(onCloseModal).toHaveBeenCalledTimes(1), patiently);
});

test('an amount that was cancelled without an answer is offered no longer', async () => {
  await signIn(phones.ava);
  await loadAmounts();
  const [{ uuid }] = cardState().purchaseRequests;
  // Here the request arrives and is carried out, and only the answer is lost. With loseRequests
  // the amount would still exist on the server.
  const mend = loseAnswers(/purchase-request/);
  app.store.dispatch(deletePurchaseRequestRequest(uuid));
  await waitForState(app, (state) => state.inStoreSlice.deletePurchaseRequestStatus === 'failure');
  // The app can't know yet that the cancellation worked, so both amounts are still listed.
  expect(cardState().purchaseRequests).toHaveLength(2);
  mend();
  // The test sends nothing more itself; the shorter list has to come from the app's own asking
  // after the failure.
  await waitForState(app, (state) => state.inStoreSlice.purchaseRequests.length === 1);
});

test('a new card is forgotten once it was cancelled, but not while it is on its way', async () => {
  await signIn(phones.ben);
  // Set anew at each drawing, so the calls below use the functions of the latest one.
  let newCard!: ReturnType<typeof useNewCard>;
  function Host() {
    newCard = useNewCard();
    return <Text>{newCard.card ? 'listed' : newCard.isCreated ? 'on its way' : 'none'}</Text>;
  }
  renderWithWrappers(<Host />, app);
  // No card has the token "coming", so it stands for a card that the server hasn't listed yet.
  act(() => newCard.onCreated('coming'));
  await see('on its way');
  // The list that onCreated asked for is now there, without the token. That alone must not make
  // the hook forget the card.
  await waitForState(app, (state) => state.inStoreSlice.singleUseCards.length > 0);
  const [{ virtual_card: card, purchase_request: amount }] = cardState().singleUseCards;
  act(() => newCard.onCreated(card.issuer_card_token));
  await see('listed');
  // Goes from a listed token to one that was never listed. The hook remembers which token it saw
  // in the list, not merely that it saw one, so this card still counts as on its way.
  act(() => newCard.onCreated('coming'));
  await see('on its way');
  act(() => newCard.onCreated(card.issuer_card_token));
  await see('listed');
  // Now the token that was seen in the list leaves it, which is the one case in which the hook
  // drops it.
  act(() => void app.store.dispatch(deletePurchaseRequestRequest(amount.uuid)));
  await see('none');
});

describe('the card’s plan', () => {
  // Reads the state that a screen reader is told, so a switch that only looked right wouldn't
  // pass.
  const isOn = (name: string) => screen.getByLabelText(name).props.accessibilityState.checked;

  test('the switches go back when the change is refused, and stay when it is stored', async () => {
    await signIn(phones.ben);
    renderWithWrappers(<VCPaymentPlansScreen />, app);
    await see('Pay in full');
    const mend = loseRequests(/set-card-preference/, 500);
    fireEvent.press(screen.getByLabelText('Pay in full'));
    // The switches turn before the answer is there. This is checked without waiting, and the
    // refusal then has to undo it.
    expect([isOn('Pay in 4'), isOn('Pay in full')]).toEqual([false, true]);
    await see(/We couldn’t change your plan/);
    expect([isOn('Pay in 4'), isOn('Pay in full')]).toEqual([true, false]);
    mend();

    // Pay in 4 is on at this point, so the press turns it off. The two switches are opposites, and
    // paying in full becomes the plan.
    fireEvent.press(screen.getByLabelText('Pay in 4'));
    await waitFor(() => expect(isPayInOneVCPaymentPlan(cardState().vcPaymentPlans)).toBe(true), patiently);
    expect([isOn('Pay in 4'), isOn('Pay in full')]).toEqual([false, true]);
  });

  test('paying in full is sent only after the shopper agreed', async () => {
    await signIn(phones.ava);
    const onClose = jest.fn();
    renderWithWrappers(
      <PaymentPlanChoice
        isVisible
        openedFrom="VcScreen"
        programToken={ProgramToken.Visa}
        onClose={onClose}
      />,
      app,
    );
    fireEvent.press(await see('Pay in full'));
    press('Confirm');
    const agree = await see('I agree');
    // Confirm has only brought up the terms; the status shows that no request has been started.
    expect(cardState().setPaymentPlanStatus).toBe('initial');
    fireEvent.press(agree);
    // Waits for the stored plan itself, and only then checks that the choice was closed once.
    await waitFor(() => expect(isPayInOneVCPaymentPlan(cardState().vcPaymentPlans)).toBe(true), patiently);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('I agree')).toBeNull();
  });

  test('approved amounts keep the card on instalments', async () => {
    await signIn(phones.ava);
    await loadAmounts();
    renderWithWrappers(
      <PaymentPlanChoice
        isVisible
        openedFrom="VcScreen"
        programToken={ProgramToken.Visa}
        onClose={jest.fn()}
      />,
      app,
    );
    // The hint is found as part of the option that it explains. Pressing it must not select paying
    // in full, so Confirm stays disabled.
    fireEvent.press(await see('Use or cancel your approved amounts to switch.'));
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  });
});

describe('the panel on a store’s page', () => {
  // Draws the panel as Ava sees it with her card and two amounts. The changes are spread last, so
  // they win over the usual props, and the spies are returned for the test to look at.
  async function showPanel(changes: Partial<ComponentProps<typeof AffiliateMerchantPaymentModal>> = {}) {
    await signIn(phones.ava);
    await loadAmounts();
    const calls = {
      onClose: jest.fn(),
      onContinueCheckout: jest.fn(),
      didSetPresetViewFromParent: jest.fn(),
      onAddCardToSeeVirtualCard: jest.fn(),
      onPayButtonPressed: jest.fn(),
      onCopyCardNumber: jest.fn(),
      onCopySecurityCode: jest.fn(),
      onCopyValidThru: jest.fn(),
    };
    renderWithWrappers(
      <AffiliateMerchantPaymentModal
        {...calls}
        shouldShowCard
        vorplaCards={selectCards(app.store.getState())}
        programToken={ProgramToken.Visa}
        virtualCardToken="card"
        {...changes}
      />,
      app,
    );
    return calls;
  }

  test('leads from the card to a plan, a cancellation and a new amount', async () => {
    const calls = await showPanel();
    await see('4000 0012 3456 2048');
    press('Copy card number');
    expect(calls.onCopyCardNumber).toHaveBeenCalledTimes(1);

    // $210.50 is 21,050 cents, and a quarter of it is 5,262.5. Three instalments are rounded down
    // to $52.62, together $157.86, and the last takes the remaining $52.64.
    press('$210.50');
    expect(screen.getAllByText('Up to $52.62')).toHaveLength(3);
    expect(screen.getByText('Up to $52.64')).toBeVisible();
    press('Continue');

    // Each amount has its own cancel button, told apart by the sum in its label.
    fireEvent.press(screen.getByLabelText('Cancel $150.00'));
    press('Yes, cancel it');
    await see('Your approved amount');
    expect(screen.queryByText('$150.00')).toBeNull();

    press('Request a new amount');
    type('$120');
    // Looking at the explanation and coming back must not lose the $120 that was typed before.
    press('How does it work?');
    press('Got it');
    press('Continue');
    expect(calls.onContinueCheckout).toHaveBeenCalledWith(12000);
  });

  test('starts at the cart’s total when the browser asks for the amount', async () => {
    const calls = await showPanel({
      presetViewFromParent: 'pre_auth_spending_virtualCard',
      webViewFetchedAmount: 8499,
    });
    // Nothing is typed here: the 8499 cents that are handed in have to be in the input already.
    fireEvent.press(await see('Continue'));
    expect(calls.onContinueCheckout).toHaveBeenCalledWith(8499);
    expect(calls.didSetPresetViewFromParent).toHaveBeenCalledTimes(1);
  });

  test('neither shows nor copies a locked card’s number', async () => {
    const calls = await showPanel({ isVirtualCardLocked: true });
    // The button is still there for a locked card, but pressing it has no effect.
    fireEvent.press(await see('Copy card number'));
    expect(calls.onCopyCardNumber).not.toHaveBeenCalled();
    expect(screen.queryByText('4000 0012 3456 2048')).toBeNull();
  });

  // Because of `as const` the last column keeps its literal names, so `calls[call]` is known to be
  // one of the spies.
  test.each([
    [{ shouldShowCard: false }, 'Add a card', 'onAddCardToSeeVirtualCard'],
    [{ isUserActionRequired: true }, 'See my orders', 'onPayButtonPressed'],
  ] as const)('with %j offers "%s" in place of the card', async (changes, button, call) => {
    const calls = await showPanel(changes);
    fireEvent.press(await see(button));
    expect(calls[call]).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('4000 0012 3456 2048')).toBeNull();
  });
});
