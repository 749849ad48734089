/*
 * Drives the add-card screen from typing to the saved card, against a test store started anew for
 * each test. Three records are compared: the alerts shown, the bodies of the card requests, and
 * what the service holds afterwards. Broken connections are simulated in two ways, losing the
 * answer after the service has acted or losing the request itself, because the form must treat
 * them differently. Before typing, tests wait until the screen's own loads are done.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { AlertHelper, type AlertContent } from '@/core/utils/alertHelper';
import { postResidencyAddress } from '@/features/shopper/address/model/addressApi';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { getProfile, receiveProfile } from '@/features/shopper/profile/model/profileActions';
import { getRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import type { AddCardParams } from '../model/routeTypes';
import { isAddingPaymentMethod, resetIsAddingPaymentMethod } from '../model/paymentMethodManagementSlice';
import { getPaymentMethods, getUserBillingAddress } from '../model/paymentMethodsApi';
import { AddCardContainer } from './AddCardContainer';
import { AddingCardFromVCLoadingView } from './AddingCardFromVCLoadingView';

let app: TestStore;
let alerts: AlertContent[];
/**
 * Takes the alert host away again, so alerts of a later test don't land in this test's list.
 */
let removeHost: () => void;
/** Bodies of the cards that were sent. */
let sent: Record<string, string>[];
let watchCalls: number;

beforeEach(async () => {
  app = await startTestStore();
  alerts = [];
  sent = [];
  removeHost = AlertHelper.setHost((alert) => alerts.push(alert));
  watchCalls = httpClient.interceptors.request.use((config) => {
    // Request interceptors run before axios serialises the body, so the data is still an object
    // and its fields can be compared directly.
    if (config.url?.startsWith('/v1/card/') && config.method === 'post') sent.push(config.data);
    return config;
  });
});

afterEach(async () => {
  httpClient.interceptors.request.eject(watchCalls);
  removeHost();
  await app.stop();
});

const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const save = () => fireEvent.press(screen.getByTestId('saveCard'));
const waitOptions = { timeout: 4000 };
/** A first card changes what the shop shows. */
const waitForShop = () =>
  act(() =>
    waitForState(app, (state) => state.paymentMethodManagementSlice.isAddingPaymentMethod === 'done'),
  );

/**
 * The address that open posts; a later test step expects it to turn up as the default billing
 * address.
 */
const home = {
  street: '1 Test Lane',
  city: 'Denver',
  state: 'CO',
  postal_code: '80202',
  country_code: 'US',
} as AddressRecord;

/** Dan has no card yet, and no address but his home. */
async function open(params: AddCardParams) {
  // The order matters: the address belongs to the signed-in shopper and must exist before the
  // screen mounts and asks for it.
  await app.signIn(phones.dan);
  await postResidencyAddress(home);
  app.store.dispatch(getRemoteConfigRequest());
  await waitForState(app, (state) => !!state.storeDirectory.remoteConfig);
  renderWithWrappers(<AddCardContainer />, app, { params });
  // Waits for the screen's loads to reach the store: methods, token, home address and profile.
  // Typing sooner would race with them.
  await act(() =>
    waitForState(
      app,
      ({ paymentMethodManagement: methods, profileManagement: { profile, homeAddress } }) =>
        methods.paymentMethodsStatus === 'done' &&
        !!methods.accountCreationToken &&
        !!homeAddress &&
        !!profile,
    ),
  );
}

/**
 * Types the number with hyphens and the date without a slash, so the tests also cover the
 * clean-up: 0999 is sent as month 09 and year 99.
 */
function fillIn(cvc = '123') {
  type('cardNumber', '4242-4242-4242-4242');
  type('expiry', '0999');
  type('cvc', cvc);
}

test('two presses add one card, and its number is nowhere in the state', async () => {
  const onSuccess = jest.fn();
  await open({ onSuccess });
  fillIn();
  save();
  // The second press comes before anything is awaited, while the first card is still being sent.
  save();
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), waitOptions);
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({
    pan: '4242424242424242',
    month: '09',
    year: '99',
    name_on_card: 'Dan Fox',
  });
  expect(alerts[0].kind).toBe('success');
  await act(() => waitForState(app, (state) => state.paymentMethodManagement.cards.length === 1));
  // Dan had just a home address, so the card was saved with that one as its billing address.
  expect(await getUserBillingAddress()).toMatchObject([{ street: home.street, is_default: true }]);
  const state = JSON.stringify(app.store.getState());
  // Finds eight digits in a row, also when a space or hyphen splits them, such as 4242 4242. The
  // last four alone may be in the state and don't match.
  expect(state).not.toMatch(/4242[ -]?4242/);
  // The field is emptied after the interactions have ended, later than onSuccess, so this has to
  // wait.
  await waitFor(() => expect(screen.getByTestId('cardNumber').props.value).toBe(''), waitOptions);
  await waitForShop();
});

test('a refused card can be sent again, with all that was typed', async () => {
  const onSuccess = jest.fn();
  await open({ onSuccess });
  // In the test store the security code decides the answer: 999 is declined, 998 fails in another
  // way, and 123 goes through.
  fillIn('999');
  save();
  await waitFor(() => expect(alerts).toHaveLength(1), waitOptions);
  expect(alerts[0]).toMatchObject({ kind: 'error', message: expect.stringContaining('declined') });
  type('cvc', '998');
  save();
  await waitFor(() => expect(alerts).toHaveLength(2), waitOptions);
  // The service's bare error code must not reach the shopper.
  expect(alerts[1].message).not.toContain('card_network_unavailable');
  type('cvc', '123');
  save();
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), waitOptions);
  // Just the security code was typed again between the attempts, so three equal numbers prove that
  // a refusal leaves the form filled.
  expect(sent.map(({ pan }) => pan)).toEqual(Array(3).fill('4242424242424242'));
  await waitForShop();
});

test('a card whose answer was lost counts as added when it is found among the saved ones', async () => {
  const onSuccess = jest.fn();
  await open({ onSuccess });
  // The list of methods still answers, so the form can look for the card there and find it.
  loseAnswers(/^POST \/v1\/card/);
  fillIn();
  save();
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), waitOptions);
  // The lost answer must not show up as an error before the success.
  expect(alerts.map(({ kind }) => kind)).toEqual(['success']);
  await waitForShop();
});

test('a card that could not be looked for is not sent a second time once it is found', async () => {
  const onSuccess = jest.fn();
  await open({ onSuccess });
  // With the list of methods lost too, the form can't tell whether the card was saved and has to
  // report an error.
  const mend = loseAnswers(/^POST \/v1\/card|payment-methods/);
  fillIn();
  save();
  await waitFor(() => expect(alerts).toMatchObject([{ kind: 'error' }]), waitOptions);
  mend();
  save();
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), waitOptions);
  // The second press found the card from the first attempt, so it sent no further one.
  expect(sent).toHaveLength(1);
  expect((await getPaymentMethods()).cards).toHaveLength(1);
  await waitForShop();
});

test('an older card with the same last digits is not taken for the one that got lost', async () => {
  await open({});
  fillIn();
  save();
  await waitFor(() => expect(alerts).toHaveLength(1), waitOptions);
  await waitForShop();
  // The first form must go before the second is mounted; each has a fresh entry, and the fields
  // are found by the same test ids.
  screen.unmount();

  const onSuccess = jest.fn();
  renderWithWrappers(<AddCardContainer />, app, { params: { onSuccess } });
  // The saved card has to be in the store before typing, since telling old from new depends on
  // knowing what was there already.
  await act(() =>
    waitForState(
      app,
      ({ paymentMethodManagement: { cards, paymentMethodsStatus } }) =>
        paymentMethodsStatus === 'done' && cards.length === 1,
    ),
  );
  // Here the request itself is lost, so the service never saves the card, and success would be
  // wrong.
  const mend = loseRequests(/^POST \/v1\/card/);
  fillIn();
  // Replaces the number alone. It ends in 4242 like the saved card, so a comparison by last digits
  // would take the old card for the new one.
  type('cardNumber', '4000 0000 0002 4242');
  save();
  // The connection is mended even if the wait fails. The first of the two alerts is the success of
  // the earlier card.
  await waitFor(() => expect(alerts).toHaveLength(2), waitOptions).finally(mend);
  expect(alerts[1].kind).toBe('error');
  expect(onSuccess).not.toHaveBeenCalled();
});

test('what is wrong is said before anything is sent', async () => {
  await open({});
  // There is no month 13, and the message must come while typing, before any press.
  type('expiry', '1320');
  expect(screen.getByText('Enter the date as MM/YY')).toBeTruthy();
  // The last digit is 1 instead of 2, which brings the Luhn sum from 80 down to 79, no longer a
  // multiple of ten.
  type('cardNumber', '4242424242424241');
  expect(screen.getByText(/doesn’t look right/)).toBeTruthy();
  save();
  expect(screen.getByText('Enter the security code')).toBeTruthy();
  expect(sent).toHaveLength(0);
});

test.each([
  [undefined, 'Dan Fox'],
  ['D. Fox', 'D. Fox'],
])(
  'a profile that comes late finds the name %s, leaves %s, and touches nothing else',
  async (typed, name) => {
    await open({});
    // Takes the loaded profile out again, to act out one that arrives after typing has begun. The
    // void keeps the result of dispatch from being returned to act.
    act(() => void app.store.dispatch(receiveProfile(null)));
    fillIn();
    if (typed) type('nameOnCard', typed);
    app.store.dispatch(getProfile());
    await act(() => waitForState(app, (state) => !!state.profileManagement.profile));
    // An untouched name is filled from the profile as Dan Fox, while a typed D. Fox stays.
    expect(screen.getByTestId('nameOnCard').props.value).toBe(name);
    // The number was typed with hyphens and is shown in groups of four, and the late profile left
    // it as it was.
    expect(screen.getByTestId('cardNumber').props.value).toBe('4242 4242 4242 4242');
  },
);

test('without parameters there is a header and no form', async () => {
  await app.signIn(phones.dan);
  renderWithWrappers(<AddCardContainer />, app);
  expect(screen.getByText('Add a card')).toBeTruthy();
  expect(screen.queryByTestId('cardNumber')).toBeNull();
});

test('who added a card that changes nothing isn’t kept waiting', async () => {
  app.store.dispatch(isAddingPaymentMethod('loading'));
  const { navigation } = renderWithWrappers(<AddingCardFromVCLoadingView />, app, { routes: ['CardTab'] });
  // Puts the tested screen on top of CardTab, so that going back has somewhere to lead.
  act(() => navigation.resetRoot({ index: 1, routes: [{ name: 'CardTab' }, { name: 'Tested' }] }));
  act(() => void app.store.dispatch(resetIsAddingPaymentMethod()));
  // The wait ends after four seconds, well before the view's own limit of fifteen, so passing
  // shows that the reset status sent the shopper back and not the timer.
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('CardTab'), waitOptions);
});
