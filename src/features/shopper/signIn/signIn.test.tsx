/*
 * Walks through sign-in as full pages, from the phone form in AuthV5Stack, on a test store with a
 * mocked network. Each test begins at a newly drawn phone form with the country US. The store's
 * log lines are gathered in calls, so a test can check how many requests went to a path.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setDefaultCountry, setUsername } from '@/core/storage/appStorage';
import { AuthV5Stack } from '@/features/shopper/auth/AuthV5Stack';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';

jest.mock('@/platform/appCheck', () => ({ requestAppCheckToken: async () => 'attested' }));
jest.mock('@/platform/network');

let app: TestStore;
let calls: string[];
/**
 * Matches part of a line, so a longer path that contains this one is counted too.
 */
const callsTo = (path: string) => calls.filter((line) => line.includes(path)).length;

beforeEach(async () => {
  calls = [];
  // Written before the store starts, so that each test's store finds the same values in storage.
  await Promise.all([setDefaultCountry('US'), setUsername('')]);
  app = await startTestStore({ log: (line) => calls.push(line) });
  await app.chooseCountry('US');
  renderWithWrappers(<AuthV5Stack initialPage="VerifyPhone" />, app);
  await screen.findByTestId('phoneInput');
});
afterEach(() => app.stop());

const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);
const press = (text: string) => fireEvent.press(screen.getByRole('button', { name: text }));
const typeCode = async (code: string) => fireEvent.changeText(await screen.findByLabelText(/^Code/), code);

function sendPhone(phone: string) {
  type('phoneInput', phone);
  fireEvent.press(screen.getByTestId('verifyPhoneSubmit'));
}

it('signs a known shopper in: codes and PINs go out with their last digit', async () => {
  sendPhone('+1 (415) 555-0132');
  // The country code is dropped and the rest is formatted anew.
  expect(screen.getByTestId('phoneInput').props.value).toBe('(415) 555-0132');

  // Six digits are sent at once, and this code is refused. The two digits typed next are too few
  // to send, but they clear the message.
  await typeCode('111111');
  await screen.findByText('That code isn’t right. Please try again.');
  await typeCode('12');
  expect(screen.queryByText('That code isn’t right. Please try again.')).toBeNull();
  // A whole message can be pasted: its digits 123 and 456 are joined to 123456, the code that is
  // accepted.
  await typeCode('Your code is 123 456');

  fireEvent.changeText(await screen.findByTestId('pinInput'), '1111');
  await screen.findByText('That PIN isn’t right. Please try again.');
  type('pinInput', '2580');
  await waitFor(() => expect(app.store.getState().splash.isLoggedIn).toBe(true));
});

it.each([
  ['', 'Mobile number is required'],
  ['415555', 'Phone number is invalid'],
  ['2125550190', /internet phone number/],
  ['2125550191', /help page/],
  ['2125550192', 'Too many attempts. Try again in a bit.'],
])('says why it refuses "%s", until the shopper types', async (phone, message) => {
  sendPhone(phone);
  await screen.findByText(message);
  // A refusal has to end the sending state, so that the shopper can try again.
  expect(app.store.getState().verifyPhoneSlice.isSubmitting).toBe(false);
  type('phoneInput', '4');
  expect(screen.queryByText(message)).toBeNull();
});

it('goes on by itself when the phone’s attestation was refused once', async () => {
  // The form is sent once here, so reaching the code page means that the second try was made
  // without a press.
  sendPhone('2125550193');
  await screen.findByText('Check your texts');
});

it('offers a Canadian number its own country', async () => {
  sendPhone('4165550145');
  await screen.findByText('Incorrect country US selected.');
  // 416 is a Canadian area code and the country is US; the form notices this before it sends a
  // request.
  expect(callsTo('/auth/phone')).toBe(0);
  press('Continue with a Canadian number');
  await screen.findByText('Check your texts');
  expect(app.store.getState().appState.userCountry).toBe('CA');
});

it('sends a form once, however often it is pressed', async () => {
  type('phoneInput', '4155550132');
  const button = screen.getByTestId('verifyPhoneSubmit');
  // One act around both presses keeps React from rendering between them, so a button that is
  // disabled only by the next render wouldn't stop the second.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await screen.findByText('Check your texts');
  expect(callsTo('/auth/phone')).toBe(1);
});
