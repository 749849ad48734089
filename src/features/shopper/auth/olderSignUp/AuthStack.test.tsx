/*
 * Walks through the older sign-up as a shopper would, from the one form over the code to the
 * address, on a fresh test store for each test. What counts as success is the logged-in flag in
 * the store; two shorter tests cover a refused number and an empty form.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUsername } from '@/core/storage/appStorage';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';
import { AuthStack } from './AuthStack';
import * as api from '../model/olderSignUpApi';

let app: TestStore;
beforeEach(async () => {
  // The country has to be set before the render, since the form reads it to check and complete the
  // phone number.
  app = await startTestStore();
  await app.chooseCountry('US');
  renderWithWrappers(<AuthStack />, app);
});
afterEach(() => app.stop());

const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);

/**
 * Fills in every field that the form requires, so that a test differs only by its number.
 */
function signUpWith(phone: string) {
  type('phone', phone);
  type('pinInput', '2580');
  type('firstName', 'Nora');
  type('lastName', 'Ñúñez');
  type('dob', '05/21/1990');
  type('email', 'nora@example.com');
  fireEvent.press(screen.getByTestId('tos'));
  fireEvent.press(screen.getByTestId('signUp'));
}

it('a new shopper gets in by one form, a code and an address', async () => {
  const sent = jest.spyOn(api, 'signupBilling');
  signUpWith('2065550177');
  // No button is pressed for the code: the sixth digit submits it.
  fireEvent.changeText(await screen.findByTestId('otp'), '111111');
  expect(await screen.findByText('That code isn’t right. Please try again.')).toBeTruthy();
  // The form stored the number with the dial code of the US, so 2065550177 became +12065550177.
  expect(await getUsername()).toBe('+12065550177');

  type('otp', '123456');
  await screen.findByTestId('fullName');
  type('fullName', 'Nora Quinn');
  type('phone', '2065550177');
  type('street', '1 Pike Street');
  type('number', '12B');
  type('city', 'Seattle');
  type('postalCode', '98101');
  fireEvent.press(screen.getByTestId('saveAddress'));
  // Everything but the state is filled in, so the form stops here without a request.
  expect(screen.getByLabelText(/state is required/)).toBeTruthy();
  fireEvent.press(screen.getByTestId('state'));
  fireEvent.press(await screen.findByText('Alaska'));
  expect(app.store.getState().splash.isLoggedIn).toBe(false);
  fireEvent.press(screen.getByTestId('saveAddress'));
  await waitFor(() => expect(app.store.getState().splash.isLoggedIn).toBe(true));
  // The spy lets the real call through. It shows that the picked "Alaska" goes out as its code.
  expect(sent).toHaveBeenCalledWith(expect.objectContaining({ number: '12B', state: 'AK' }));
});

it('a number that has an account is told to sign in', async () => {
  // The refusal quotes the last two digits, here 32.
  signUpWith('4155550132');
  expect(await screen.findByText(/the phone number that ends in 32/)).toBeTruthy();
});

it('an empty form names each field that it needs', () => {
  fireEvent.press(screen.getByTestId('signUp'));
  for (const label of ['Mobile number', 'First name', 'Last name', 'Email address', 'PIN', 'Date of birth'])
    expect(screen.getByText(`${label} is required`, { includeHiddenElements: true })).toBeTruthy();
});
