/*
 * Walks through the older sign-up as a shopper would, on the real stack with a test store. Each
 * test starts with a new store, the country US and a freshly drawn stack.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUsername } from '@/core/storage/appStorage';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';
import { AuthStack } from './AuthStack';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.chooseCountry('US');
  renderWithWrappers(<AuthStack />, app);
});
afterEach(() => app.stop());

const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);

/**
 * Fills in the whole form and submits it, so the tests differ by phone number alone.
 */
function signUpWith(phone: string) {
  type('phone', phone);
  type('pinInput', '2580');
  type('firstName', 'Nora');
  type('lastName', 'Quinn');
  type('dob', '05/21/1990');
  type('email', 'nora@example.com');
  fireEvent.press(screen.getByTestId('tos'));
  fireEvent.press(screen.getByTestId('signUp'));
}

it('a new shopper gets in by one form, a code and an address', async () => {
  signUpWith('2065550177');
  // A wrong code comes first, to show that the shopper stays on the step and can try again.
  fireEvent.changeText(await screen.findByTestId('otp'), '111111');
  expect(await screen.findByText('That code isn’t right. Please try again.')).toBeTruthy();
  // The username is kept before the code is accepted, with the country's prefix: 2065550177
  // becomes +12065550177.
  expect(await getUsername()).toBe('+12065550177');

  type('otp', '123456');
  await screen.findByTestId('fullName');
  type('fullName', 'Nora Quinn');
  type('phone', '2065550177');
  type('street', '1 Pike Street');
  type('city', 'Seattle');
  type('postalCode', '98101');
  fireEvent.press(screen.getByTestId('saveAddress'));
  // The state was left out on purpose, so the first save must ask for it.
  expect(screen.getByLabelText(/Please choose your state or province/)).toBeTruthy();
  fireEvent.press(screen.getByTestId('state'));
  fireEvent.press(await screen.findByText('Alaska'));
  // Checked before the second save, to prove that the refused one signed nobody in.
  expect(app.store.getState().splash.isLoggedIn).toBe(false);
  fireEvent.press(screen.getByTestId('saveAddress'));
  await waitFor(() => expect(app.store.getState().splash.isLoggedIn).toBe(true));
});

it('a number that has an account is told to sign in', async () => {
  signUpWith('4155550132');
  expect(await screen.findByText(/the phone number that ends in 32/)).toBeTruthy();
});
