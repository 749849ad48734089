/*
 * Checks the PIN page from typing to signing in, against a test store started for each case and
 * stopped after it. Both cases type 9753; the token decides whether that PIN or 2580 signs in
 * afterwards.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { post } from '@/core/http/client';
import { AlertHelper } from '@/core/utils/alertHelper';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { CreatePINView } from './CreatePINView';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

it.each([
  ['demo-pin-reset', 'success', '9753'],
  ['used-up', 'error', '2580'],
])('with the token "%s" the fourth digit ends in %s, and %s signs in', async (token, kind, pin) => {
  const show = jest.spyOn(AlertHelper, 'show');
  renderWithWrappers(<CreatePINView />, app, { params: { token } });
  fireEvent.changeText(screen.getByTestId('newPin'), '9753');
  // The login has to wait for the alert, or it could overtake the PIN request.
  await waitFor(() => expect(show).toHaveBeenLastCalledWith(kind, expect.anything(), expect.anything()));
  const { status } = await post('/v4/users/login', { phone: phones.ava, pin });
  expect(status).toBe(200);
});
