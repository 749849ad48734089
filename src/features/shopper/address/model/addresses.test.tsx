/*
 * Runs the address forms, the removal saga and the region helpers against a test store with a
 * signed-in shopper who has two billing addresses. Tests press and type as a shopper would, then
 * compare three things: the changing requests in `sent`, the addresses in the store through
 * `held`, and what the screen or alert says. Broken lines come in two kinds: a lost request never
 * takes effect, while a lost answer hides a change that did. Each returns a function that mends
 * the line.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'react-redux';
import { httpClient } from '@/core/http/client';
import { queryClient } from '@/core/store/queryClient';
import { AlertHelper } from '@/core/utils/alertHelper';
import { getbillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { answerWith, loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { deleteAddress } from './addressActions';
import { AddressForm } from '../form/AddressForm';
import { AddressFormV3, type AddressFormV3Props } from '../form/AddressFormV3';
import {
  getCountryCode,
  getCountryFullName,
  getStates,
  getStatesAbbr,
  getStatesLabel,
} from './regionHelpers';

let app: TestStore;
/** Requests that change something, in order. */
let sent: string[];

beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getbillingAddresses());
  // Tests read `held()` straight away, so the list must have arrived first.
  await waitForState(app, (state) => state.paymentMethodManagement.billingAddresses.length > 0);
  sent = [];
  // Interceptors stay on the shared client; without clearing, those of earlier tests would record
  // the same request again.
  httpClient.interceptors.request.clear();
  httpClient.interceptors.request.use((config) => {
    // Reads are left out, so looking up whether a change took effect doesn't count as sending it.
    // Signing in came earlier and isn't recorded either.
    if (config.method !== 'get') sent.push(`${config.method} ${config.url}`);
    return config;
  });
});
afterEach(async () => {
  // The client is shared, so cached answers would otherwise reach the next test.
  queryClient.clear();
  await app.stop();
});

const held = () => app.store.getState().paymentMethodManagement.billingAddresses;
const BILLING = '/v3/customer/dashboard/billing-address';

const show = (form: React.ReactElement) =>
  render(
    <Provider store={app.store}>
      <QueryClientProvider client={queryClient}>{form}</QueryClientProvider>
    </Provider>,
  );
const showV3 = (props: AddressFormV3Props) => show(<AddressFormV3 {...props} />);
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const save = () => fireEvent.press(screen.getByTestId('saveAddress'));

const place = {
  street: '7 Wharf Road',
  city: 'Chicago',
  state: 'IL',
  postal_code: '60607',
  country_code: 'US',
};

test('two quick presses add one address, and a failure afterwards does not undo the success', async () => {
  // Stands for trouble after the save: the address exists by then, so no alert may claim
  // otherwise.
  const onSuccess = jest.fn(() => {
    throw new Error('The list could not be loaded again');
  });
  showV3({ ...place, onSuccess });
  save();
  // Pressed again without waiting, while the first request can't have been answered yet.
  save();
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(sent).toEqual([`post ${BILLING}`]);
  expect(onSuccess).toHaveBeenCalledWith(
    expect.arrayContaining([expect.objectContaining({ street: '7 Wharf Road', state: 'IL' })]),
    expect.objectContaining({ street: '7 Wharf Road', uuid: expect.stringMatching(/./) }),
  );
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each(['the form of sheets', 'the older form'])(
  '%s changes the address that it was given',
  async (kind) => {
    // The second address is taken, so a form that simply changed the first would be noticed.
    const [, other] = held();
    const onSuccess = jest.fn();
    if (kind === 'the older form') show(<AddressForm address={other} onSuccess={onSuccess} />);
    else showV3({ ...other, isEdit: true, onSuccess });
    type('city', 'Berkeley');
    save();
    await waitFor(() => expect(onSuccess).toHaveBeenCalled());
    expect(sent).toEqual([`put ${BILLING}/${other.uuid}`]);

    app.store.dispatch(getbillingAddresses());
    await waitForState(app, (state) =>
      state.paymentMethodManagement.billingAddresses.some(({ city }) => city === 'Berkeley'),
    );
    // Still two: the address was changed, not added beside the old one.
    expect(held()).toHaveLength(2);
  },
);

test('a suggested street takes nothing of the address before, also when its place can’t be had', async () => {
  showV3({ ...place, onSuccess: jest.fn() });
  // The test id is `postalCode`, though the field is `postal_code`.
  const rest = () => ['city', 'postalCode'].map((field) => screen.getByTestId(field).props.value);
  const choose = async () => {
    type('street', '12 Foundry');
    fireEvent.press(await screen.findByText(/^12 Foundry Square, Oakland/));
  };
  // Suggestions still arrive; only the request for the parts of the chosen place fails.
  const mend = loseRequests(/maps\/postal_code/);
  await choose();
  // Chicago and 60607 belonged to the street before and must go, even with nothing to replace
  // them.
  expect(rest()).toEqual(['', '']);
  mend();
  await choose();
  await waitFor(() => expect(rest()).toEqual(['Oakland', '94607']));
});

test('what is missing is named at its field before anything is sent, what the back end refuses afterwards', async () => {
  // A single space counts as empty, since the check trims.
  showV3({ ...place, city: ' ', onSuccess: jest.fn() });
  save();
  expect(await screen.findByText('City is required')).toBeOnTheScreen();
  expect(sent).toEqual([]);

  type('city', 'Chicago');
  // A Canadian code in a US address: the form lets it through, as it isn't empty, and the back end
  // refuses it.
  type('postalCode', 'K1P 5M7');
  save();
  await waitFor(() => expect(sent).toEqual([`post ${BILLING}`]));
  await screen.findByRole('alert');
  expect(screen.getByTestId('city').props.value).toBe('Chicago');
});

test('an address whose answer got lost is not added a second time', async () => {
  const onSuccess = jest.fn();
  showV3({ ...place, onSuccess });
  // The back end saves the address, but the form can't know.
  const mend = loseAnswers(/billing-address/);
  save();
  expect(await screen.findByText(/if this address was saved\. Check your connection/)).toBeOnTheScreen();
  mend();
  save();
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  // The second press finds the address already saved and sends no second POST.
  expect(sent).toEqual([`post ${BILLING}`]);
  expect(held().map(({ street }) => street)).toEqual([expect.any(String), expect.any(String), place.street]);
});

test('an address that was lost is sent again when the service has null for "no addresses"', async () => {
  const onSuccess = jest.fn();
  showV3({ ...place, onSuccess });
  const mendLine = loseRequests(/POST .*billing-address/);
  // Null must be read as "not there"; if the lookup failed on it, the address could never be sent
  // again.
  const mendList = answerWith(/GET .*billing-address/, null);
  save();
  await screen.findByText(/if this address was saved/);
  mendLine();
  save();
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  mendList();
  expect(sent).toEqual([`post ${BILLING}`]);
});

test.each([
  ['a home', { isHomeAddress: true }, /residency-address/],
  ['a billing', {}, /billing-address/],
])('%s address is saved, also where the answer says nothing of it', async (_, kind, call) => {
  const onSuccess = jest.fn();
  const before = held();
  const mend = answerWith(call, null);
  showV3({ ...place, ...kind, onSuccess });
  save();
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  mend();
  expect(screen.queryByRole('alert')).toBeNull();
  // An answer without addresses gives the store nothing new, so the list must neither change nor
  // be emptied.
  expect(held()).toEqual(before);
});

test('a removed address is gone; one that cannot be removed stays, and the shopper hears of it', async () => {
  const showError = jest.spyOn(AlertHelper, 'show');
  app.store.dispatch(deleteAddress('../profile'));
  // The uuid is encoded as one path segment: its slash becomes %2F, so the request stays below the
  // billing path.
  await waitFor(() => expect(sent).toEqual([`delete ${BILLING}/..%2Fprofile`]));

  const [kept, removed] = held();
  const mend = loseRequests(/DELETE/, 500);
  app.store.dispatch(deleteAddress(removed.uuid));
  await waitFor(() =>
    expect(showError).toHaveBeenCalledWith('error', 'Error', expect.stringContaining('remove')),
  );
  mend();
  // Neither the unknown uuid nor the failed attempt took anything from the list.
  expect(held()).toHaveLength(2);

  act(() => void app.store.dispatch(deleteAddress(removed.uuid)));
  await waitForState(app, (state) => state.paymentMethodManagement.billingAddresses.length === 1);
  expect(held()[0].uuid).toBe(kept.uuid);
});

test('a removal whose answer got lost counts as one', async () => {
  // Spying again hands back the spy of the test before, whose recorded error would fail the last
  // check.
  const showError = jest.spyOn(AlertHelper, 'show').mockClear();
  const [kept, removed] = held();
  const mend = loseAnswers(/DELETE/);
  act(() => void app.store.dispatch(deleteAddress(removed.uuid)));
  // The saga looks up the list, finds the address gone and counts the removal as done.
  await waitForState(app, (state) => state.paymentMethodManagement.billingAddresses.length === 1);
  mend();
  expect(held()[0].uuid).toBe(kept.uuid);
  expect(showError).not.toHaveBeenCalled();
});

test('countries and states translate between names and codes', () => {
  for (const code of ['US', 'CA', 'PR', 'VI', 'AS', 'GU', 'MP']) {
    expect(getCountryCode(getCountryFullName(code))).toBe(code);
    expect(getStates(getCountryFullName(code))).toEqual(getStates(code));
    for (const { value } of getStates(code)) {
      // Goes there and back for each state: 'IL' gives 'Illinois', which must give 'IL' again.
      expect(getStatesAbbr(code, getStatesLabel(code, value))).toBe(value);
    }
  }
  // Fifty states and the District of Columbia.
  expect(getStates('US')).toHaveLength(51);
  expect(getStates('Canada')).toHaveLength(13);
  // An older name, spelled as it may come from outside, still leads to VI.
  expect(getStates('US Virgins Islands')).toEqual(getStates('VI'));
  // A country that isn't served has the code '', which leaves one empty option rather than no
  // options.
  expect(getStates('DE')).toEqual([{ label: '', value: '' }]);
  // Neither case nor accents matter in the comparison.
  expect(getStatesAbbr('CA', 'québec')).toBe('QC');
});

test('the form of sheets is logged as shown once, however much is typed', () => {
  const shown = jest.spyOn(GAEventCatalog.AddressManagement, 'AddressModalShown');
  show(<AddressFormV3 />);
  // Typing renders the form again, which must not log it again.
  type('city', 'Chicago');
  expect(shown).toHaveBeenCalledTimes(1);
});
