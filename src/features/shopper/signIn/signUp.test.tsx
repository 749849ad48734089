/*
 * Walks through the sign-up screens as a shopper would, with a test store behind them and the
 * network module mocked. The helpers at the top move from step to step, and each waits for what
 * the next step needs, so the tests can then query the screen directly. Two tests go through the
 * number and the code with reachForm and sendForm, one stops at the form to look at its prefill,
 * and the last draws the form page alone. Results are read from the screen, from the store and
 * from the mocked alert.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setDefaultCountry, setUsername } from '@/core/storage/appStorage';
import { AuthV5Stack } from '@/features/shopper/auth/AuthV5Stack';
import { setUserPrefill } from '@/features/shopper/auth/model/steps/signupSlice';
import { showAlert } from '@/platform/dialogs';
import { answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';
import { SignupPage } from './signup/SignupPage';

// Only showAlert is replaced and the rest of the module stays real, so a test can read the title
// of an alert from the mock's last call.
jest.mock('@/platform/dialogs', () => ({
  ...jest.requireActual('@/platform/dialogs'),
  showAlert: jest.fn(),
}));
jest.mock('@/platform/network');

let app: TestStore;
// The country and the username are written anew before each store starts, so nothing stored by an
// earlier test reaches the next one.
beforeEach(async () => {
  await Promise.all([setDefaultCountry('US'), setUsername('')]);
  app = await startTestStore();
  await app.chooseCountry('US');
});
afterEach(() => app.stop());

const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const typeCode = async (code: string) => fireEvent.changeText(await screen.findByLabelText(/^Code/), code);

/**
 * Returns only when the first name field is there. Callers can therefore use getBy queries at
 * once.
 */
async function reachForm(phone: string) {
  renderWithWrappers(<AuthV5Stack initialPage="VerifyPhone" />, app);
  fireEvent.changeText(await screen.findByTestId('phoneInput'), phone);
  fireEvent.press(screen.getByTestId('verifyPhoneSubmit'));
  await typeCode('123456');
  await screen.findByTestId('firstName');
}

/**
 * The date of birth is not typed: the calendar opens on the day thirty years ago, and Confirm
 * takes that day as it is.
 */
async function sendForm(email: string) {
  type('firstName', 'Jo');
  type('lastName', 'Smith');
  type('email', email);
  fireEvent.press(screen.getByTestId('dob'));
  fireEvent.press(await screen.findByText('Confirm'));
  fireEvent.press(screen.getByTestId('tos'));
  fireEvent.press(screen.getByTestId('signupButtonTitle'));
}

/**
 * The city is filled in some time after the suggestion is pressed. Without this wait, the next
 * press could send an address that is still incomplete.
 */
async function fillInAddress(typed: string, description: string) {
  type('street', typed);
  fireEvent.press(await screen.findByText(description));
  await waitFor(() => expect(screen.getByTestId('city').props.value).not.toBe(''));
}

it('takes a new shopper from the number into the app', async () => {
  await reachForm('9085550177');
  fireEvent.press(screen.getByTestId('signupButtonTitle'));
  for (const missing of ['first name', 'last name', 'date of birth', 'email']) {
    screen.getByText(`Please enter your ${missing}`, { includeHiddenElements: true });
  }
  // The first address is refused, but the form keeps its other values, so changing the email alone
  // is enough to send it again.
  await sendForm('taken@example.com');
  await screen.findByText('This email address belongs to another account.');
  type('email', 'jo@example.com');
  fireEvent.press(screen.getByTestId('signupButtonTitle'));

  await screen.findByText('jo@example.com');
  await typeCode('123456');
  fireEvent.changeText(await screen.findByTestId('pinInput'), '1234');
  screen.getByText('For added security, we do not allow that PIN.');
  type('pinInput', '2581');

  await screen.findByText('Add your billing address');
  type('fullName', 'Jo Smith');
  await fillInAddress('12 main', '12 Main Street, Denver, CO, US');
  press('Add address');
  await screen.findByText('Where do you live?');
  // Takes the last city field drawn, to show that Denver was carried over from the billing address
  // without being typed again.
  expect(screen.getAllByTestId('city').at(-1)!.props.value).toBe('Denver');
  press('Continue');
  await waitFor(() => expect(app.store.getState().splash.isLoggedIn).toBe(true));
}, 40_000);

it('tells a shopper of an account that they have forgotten, and what to do', async () => {
  await reachForm('2125550197');
  await sendForm('jo@example.com');
  await screen.findByText('You may have an existing account.');
  screen.getByText(/Jo Smith with a phone number ending in “32”/);
  press('Update my phone number');
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe('Change your phone number?');
  // The form must be free to be sent again after this answer, or the shopper would be stuck on it.
  expect(app.store.getState().signupSlice.isSubmitting).toBe(false);
});

it('asks for what the service knows only as null', async () => {
  // Null is not the same as a field left out: a destructuring default stands in for undefined
  // only.
  const user_prefill = { first_name: 'Pat', last_name: null, dob: null, email: null };
  const mend = answerWith(/auth\/otp/, { flow: 'signup', go_to: 'signup_form', user_prefill });
  await reachForm('9085550177');
  mend();
  expect(screen.getByTestId('firstName').props.value).toBe('Pat');
  fireEvent.press(screen.getByTestId('signupButtonTitle'));
  for (const missing of ['last name', 'date of birth', 'email']) {
    screen.getByText(`Please enter your ${missing}`, { includeHiddenElements: true });
  }
});

it('fills in what is known of the shopper, and leaves the rest as it was', async () => {
  renderWithWrappers(<SignupPage />, app);
  // Ticked before the prefill arrives, to prove that filling in the known fields does not take the
  // consent back.
  fireEvent.press(screen.getByTestId('tos'));
  const person = { first_name: 'Ava', last_name: 'Reed', dob: '02/29/2000', email: 'ava@example.com' };
  act(() => void app.store.dispatch(setUserPrefill(person)));
  expect(screen.getByTestId('firstName').props.value).toBe('Ava');
  expect(screen.getByTestId('email').props.value).toBe('ava@example.com');
  expect(screen.getByTestId('tos').props.accessibilityState.checked).toBe(true);
});
