/*
 * Takes a shopper in collections through the locked app: contacting the agency, sending a help
 * request, and the ways in which that request can be held back. `beforeEach` signs in and waits
 * for a profile that has collections before it renders, because the buttons differ for other
 * locked accounts. Alerts are gathered in `alerts` instead of being shown, and the tests that send
 * use `fillIn` and then `send`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { canOpenURL, openURL } from '@/platform/linking';
import { httpClient } from '@/core/http/client';
import { AlertHelper, type AlertContent } from '@/core/utils/alertHelper';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { AccountLockedNavStack } from './AccountLockedNavStack';

jest.mock('@/platform/linking', () => ({
  canOpenURL: jest.fn(async () => true),
  openURL: jest.fn(async () => undefined),
}));

let app: TestStore;
const alerts: AlertContent[] = [];
/**
 * Kept so that `afterEach` can put it back after a test has replaced it; the client is shared by
 * all tests here.
 */
const { adapter } = httpClient.defaults;
beforeEach(async () => {
  // Emptied in place, since the array is a constant that the tests read directly.
  alerts.length = 0;
  AlertHelper.setHost((alert) => alerts.push(alert));
  app = await startTestStore();
  await app.chooseCountry('US');
  await app.signIn(phones.eve);
  app.store.dispatch(getProfile());
  // Without this wait the view could render as a fraud lock, which has no 'help-request-button'.
  await waitForState(app, (state) => !!state.profileManagement.profile?.has_collections);
  renderWithWrappers(<AccountLockedNavStack />, app);
});
afterEach(async () => {
  httpClient.defaults.adapter = adapter;
  await app.stop();
});

async function fillIn(phone: string) {
  fireEvent.press(screen.getByTestId('help-request-button'));
  // The first field is awaited because the form opens on another screen; the rest are there along
  // with it.
  fireEvent.changeText(await screen.findByTestId('phone'), phone);
  fireEvent.changeText(screen.getByTestId('firstName'), 'Eve');
  fireEvent.changeText(screen.getByTestId('lastName'), 'Turner');
  fireEvent.changeText(screen.getByTestId('email'), 'eve@example.com');
  fireEvent.changeText(screen.getByTestId('issue-description'), 'I paid this already.');
}
const send = () => fireEvent.press(screen.getByTestId('send-help-request-button'));

it('names the agency, and writes to it', async () => {
  expect(screen.getByText('(800) 555-0114')).toBeTruthy();
  fireEvent.press(screen.getByTestId('contact-shopper-support-button'));
  await waitFor(() => expect(openURL).toHaveBeenCalledWith('mailto:support@collections-us.example'));
  expect(canOpenURL).toHaveBeenCalled();
});

it('sends a help request, and comes back', async () => {
  await fillIn('3125550154');
  send();
  await waitFor(() => expect(alerts).toMatchObject([{ kind: 'success' }]));
  // The form leaves the screen after success, and the locked page is in front again.
  await waitFor(() => expect(screen.queryByTestId('issue-description')).not.toBeOnTheScreen());
  expect(screen.getByTestId('account-locked-label')).toBeTruthy();
});

it('keeps the entries when the request wasn’t accepted, even by an answer that looks fine', async () => {
  await fillIn('3125550154');
  // Answers with 200 where the form accepts nothing but 204, so a reply that looks successful
  // still counts as a refusal.
  httpClient.defaults.adapter = async (config) => ({
    status: 200,
    data: {},
    statusText: '',
    headers: {},
    config,
  });
  send();
  expect(await screen.findByText('We couldn’t send your request. Please try again.')).toBeTruthy();
  expect(alerts).toEqual([]);
  expect(screen.getByTestId('firstName').props.value).toBe('Eve');
});

it('says what is missing, and follows the area code into the other country', async () => {
  fireEvent.press(screen.getByTestId('help-request-button'));
  await screen.findByTestId('phone');
  // Sent empty: the messages come from validation, before any request.
  send();
  expect(screen.getByText('Mobile number is required')).toBeTruthy();
  expect(screen.getByText('First name* is required')).toBeTruthy();

  // 416 is an area code of Toronto, so typing the number moves the country from US to CA, and the
  // picker opens with Canada checked.
  fireEvent.changeText(screen.getByTestId('phone'), '4165550145');
  fireEvent.press(screen.getByLabelText('Country selector, +1'));
  expect(await screen.findByRole('radio', { name: 'Canada', checked: true })).toBeTruthy();
  // Choosing the United States by hand now contradicts the number, which is checked again on
  // sending.
  fireEvent.press(screen.getByRole('radio', { name: 'United States' }));
  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(screen.queryByRole('radio')).not.toBeOnTheScreen());
  send();
  expect(screen.getByText(/isn’t from the country you chose \(US\)/)).toBeTruthy();
});
