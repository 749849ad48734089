/*
 * Runs the joining screens against a test store and a recorded line, from the typed value to the
 * route reached. Before each test an interceptor starts to collect the posts for Vorpla Up and a
 * host collects the alerts. Tests sign in through open, act on the screen, then compare the route,
 * the posts and the alerts. Answers or whole requests can be lost on purpose, to show that a join
 * is neither repeated nor wrongly reported.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { AlertHelper } from '@/core/utils/alertHelper';
import { getbillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { getRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { applyVorplaUp } from '../model/vorplaUpApi';
import { joinVorplaUpRequest, ssnVerified } from '../model/vorplaUpSlice';
import { VorplaUpIntroSecondVersion } from '../intro/VorplaUpIntroSecondVersion';
import { ConfirmUpgradeView } from './ConfirmUpgradeView';
import { SelectAddress } from './SelectAddress';
import { UploadSSNView } from './UploadSSNView';

jest.setTimeout(60_000);

const soon = { timeout: 15_000 };
const routes = ['WelcomeToVorplaUp', 'StoreDirectory', 'AddressForm', 'UploadSSN'];
/**
 * Ends at vorpla-up, so the request to verify-ssn doesn't match. Nor does a get, which leaves the
 * look-up after a lost join working.
 */
const JOIN = /post .*vorpla-up$/i;
let app: TestStore;
let sent: { url?: string; body: unknown }[];
let alerts: string[];
/**
 * Tests add their own steps, so a broken line is mended even when an expectation fails halfway.
 */
let undo: (() => void)[];

beforeEach(async () => {
  app = await startTestStore();
  sent = [];
  alerts = [];
  const id = httpClient.interceptors.request.use((config) => {
    // Noted before the client turns the body into text, which is why the tests can compare plain
    // objects. Reads of the status aren't counted.
    if (config.method === 'post' && config.url?.includes('vorpla-up'))
      sent.push({ url: config.url, body: config.data });
    return config;
  });
  undo = [
    () => httpClient.interceptors.request.eject(id),
    AlertHelper.setHost(({ message }) => alerts.push(message)),
  ];
});
afterEach(() => {
  undo.forEach((step) => step());
  return app.stop();
});

async function open(element: React.ReactElement, phone: string) {
  await app.signIn(phone);
  const { navigation } = renderWithWrappers(element, app, { routes });
  // The first drawing is slow: let connections that went idle meanwhile close.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 100)));
  // Handed back to the test, to wait for the route by name once it has acted.
  return (name: string) => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(name), soon);
}
async function openSsnForm(phone: string) {
  const arrivesAt = await open(<UploadSSNView />, phone);
  // The record decides which request the form sends and is what useJoin compares with after a lost
  // answer. Typing before it has come could test the wrong path.
  await waitForState(app, ({ vorplaUp }) => !!vorplaUp.vorplaUp && !vorplaUp.isFetching);
  return arrivesAt;
}
function sendSsn(ssn: string) {
  fireEvent.changeText(screen.getByTestId('social_security'), ssn);
  fireEvent(screen.getByTestId('social_security'), 'submitEditing');
}

// Ava applies for membership, while Ben is verified as a member who joined without a number.
test.each([
  [phones.ava, '/v1/shopper/vorpla-up'],
  [phones.ben, '/v1/shopper/vorpla-up/verify-ssn'],
])('%s sends a full number to %s, once, and it is gone afterwards', async (phone, url) => {
  const arrivesAt = await openSsnForm(phone);
  sendSsn('219-09-999');
  expect(screen.getByText(/Enter all 9 digits/)).toBeTruthy();
  sendSsn('219-09-9999');
  // Sent again at once, while the first is still running; the single entry in sent shows that it
  // was dropped.
  sendSsn('219-09-9999');
  await arrivesAt('WelcomeToVorplaUp');
  expect(sent).toEqual([{ url, body: { ssn: '219099999', address_id: null, middle_name: '' } }]);
  // Hidden elements are included because a screen lower in the stack would still be mounted with
  // the number in it.
  expect(screen.queryByTestId('social_security', { includeHiddenElements: true })).toBeNull();
  expect(JSON.stringify(app.store.getState())).not.toMatch(/219-?09-?9999/);
});

// Both joins reach the server and only the answers are lost. The look-up finds a changed standing:
// the first number is through, while the second needs more verification and leads to the store
// directory.
test.each([
  ['219099999', 'WelcomeToVorplaUp'],
  ['219090001', 'StoreDirectory'],
])('when the answer to %s is lost, the outcome is looked up', async (ssn, end) => {
  const arrivesAt = await openSsnForm(phones.ava);
  undo.push(loseAnswers(JOIN));
  sendSsn(ssn);
  await arrivesAt(end);
  expect(sent).toHaveLength(1);
});

// Ava's request never arrives, so the look-up finds nothing changed and the outcome is told as
// unsure. Dan's does arrive and is refused. Neither may empty the field.
test.each([
  [phones.ava, /not sure yet if your details reached us. Check your connection/],
  [phones.dan, /isn’t available for your account/],
])('%s doesn’t get in, is told why, and keeps what was typed', async (phone, text) => {
  await openSsnForm(phone);
  if (phone === phones.ava) undo.push(loseRequests(JOIN));
  sendSsn('219099999');
  await waitFor(() => expect(alerts).toEqual([expect.stringMatching(text)]), soon);
  expect(screen.getByDisplayValue('219099999')).toBeTruthy();
});

// This join goes through the store's own action, not through useJoin, and has to cope with a lost
// answer as well.
test('a join without a number whose answer is lost still counts', async () => {
  await app.signIn(phones.ava);
  undo.push(loseAnswers(JOIN));
  app.store.dispatch(joinVorplaUpRequest());
  await waitForState(app, (state) => state.vorplaUpSlice.joinVorplaUpStatus !== 'inProgress');
  expect(app.store.getState().vorplaUpSlice.joinVorplaUpStatus).toBe('done');
});

test('who has verified a number needn’t do so again, and hears that the programme isn’t open to them', async () => {
  app.store.dispatch(ssnVerified());
  await open(<VorplaUpIntroSecondVersion />, phones.ava);
  // Here the join fails with a 422, which has a message of its own.
  undo.push(loseRequests(JOIN, 422));
  fireEvent.press(await screen.findByRole('checkbox', {}, soon));
  fireEvent.press(screen.getByText('Join Vorpla Up'));
  await screen.findByText(/isn’t available for your account/, {}, soon);
});

test('the address that was chosen is sent, also after the list has come again', async () => {
  const arrivesAt = await open(<SelectAddress />, phones.ava);
  // The default address stands in the row at first, and pressing it opens the list.
  fireEvent.press(await screen.findByText('482 Larkspur Avenue', {}, soon));
  fireEvent.press(await screen.findByText('19 Foundry Square', {}, soon));
  fireEvent.press(screen.getByText('OK'));
  const held = app.store.getState().paymentMethodManagement.billingAddresses;
  // Waits until the store holds another list object than before. The choice has to survive that,
  // which it does because it is kept as an id.
  await act(async () => {
    app.store.dispatch(getbillingAddresses());
    await waitForState(app, (state) => state.paymentMethodManagement.billingAddresses !== held);
  });
  // An attempt by number made straight through the API, which comes back with need_to_verify. The
  // address sent after it must still get in.
  const refused = { address_id: null, ssn: '219090000', middle_name: '' };
  expect((await applyVorplaUp(refused))?.verification_status?.need_to_verify).toBe(true);
  fireEvent.press(await screen.findByText('Join Vorpla Up', {}, soon));
  await arrivesAt('WelcomeToVorplaUp');
  const address_id = held.find(({ street }) => street === '19 Foundry Square')?.id;
  expect(sent.map(({ body }) => body)).toEqual([refused, { address_id, ssn: '', middle_name: '' }]);
});

test('only a shopper who has no address is sent to the form for one', async () => {
  // A failed load also leaves no addresses, yet it has to show the retry and not the form. Only
  // after the line is mended does the empty list lead there.
  const mend = loseRequests(/billing-address/);
  const arrivesAt = await open(<SelectAddress />, phones.dan);
  await screen.findByText(/couldn’t load your addresses/, {}, soon);
  mend();
  fireEvent.press(screen.getByText('Try again'));
  await arrivesAt('AddressForm');
});

test('a Canadian’s name is sent without accents, and the middle name waits for the join', async () => {
  const arrivesAt = await open(<ConfirmUpgradeView />, phones.chloe);
  // The middle name field hangs on a flag as well as on the country, so the config is asked for
  // and the field awaited.
  act(() => void app.store.dispatch(getRemoteConfigRequest()));
  fireEvent.changeText(await screen.findByTestId('middle_name', {}, soon), 'Anne');
  fireEvent(screen.getByTestId('dob'), 'submitEditing');
  await arrivesAt('UploadSSN');
  expect(sent.map(({ body }) => body)).toEqual([
    { first_name: 'Chloe', last_name: 'Roy', dob: '07/23/1994' },
  ]);
  // Missing from the request above and kept here, where useJoin picks it up.
  expect(app.store.getState().vorplaUpSlice.middleNameCA).toBe('Anne');
});
