/*
 * Runs the checklist on a test store with the phone's side replaced: the Android version, the
 * answer about pushes and the way to the settings. By default the phone runs API level 34 and
 * hasn't been asked about pushes, which leaves the notification step open. The tests change these
 * answers before rendering or before a press, as the code asks the phone anew each time.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getApiLevel } from '@/platform/device';
import { getPushAuthorization } from '@/platform/notifications';
import { openAppSettings } from '@/platform/permissions';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { CompleteShopperProfile } from './CompleteShopperProfile';

jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  phonePlatform: 'android',
  getApiLevel: jest.fn(),
}));
jest.mock('@/platform/notifications', () => ({ getPushAuthorization: jest.fn() }));
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => 'blocked',
  openAppSettings: jest.fn(),
}));

let app: TestStore;
beforeEach(async () => {
  // Clears the counted calls, so that openAppSettings starts from zero in each row of the table
  // below.
  jest.clearAllMocks();
  jest.mocked(getApiLevel).mockReturnValue(34);
  jest.mocked(getPushAuthorization).mockResolvedValue('notDetermined');
  app = await startTestStore();
});
afterEach(() => app.stop());

const show = () =>
  renderWithWrappers(<CompleteShopperProfile />, app, { routes: ['NotificationPermission'] });

test('a bank account waits for the first card', async () => {
  await app.signIn(phones.dan);
  show();
  // Two of the seven steps are completed for everybody. Card, bank account and notifications are
  // open here, so the fourth is either the identity or the email.
  await screen.findByText('4 steps to go');
  expect(screen.getByText('Add a card first.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /bank account/ })).toBeNull();
});

test.each([/GET .*payment/i, /GET .*shopper\/profile/])('%s that fails leaves no step open', async (call) => {
  await app.signIn(phones.ava);
  const mend = loseRequests(call);
  show();
  // The line is mended whether or not the button turns up, and before it is pressed.
  const retry = await screen.findByText('Try again').finally(mend);
  fireEvent.press(retry);
  await screen.findByText('1 step to go');
});

// On level 34 a denied permission opens the settings and the permission screen. On level 30 there
// is no such screen to open, so the route stays where it was.
test.each([
  ['notDetermined', 34, 0, 'NotificationPermission'],
  ['denied', 34, 1, 'NotificationPermission'],
  ['denied', 30, 1, 'Tested'],
] as const)(
  'pushes that are %s on Android %i stay an open step',
  async (status, level, settingsOpened, route) => {
    jest.mocked(getApiLevel).mockReturnValue(level);
    jest.mocked(getPushAuthorization).mockResolvedValue(status);
    await app.signIn(phones.ava);
    const { navigation } = show();
    await screen.findByText('1 step to go');
    // Awaiting act lets the probe's promises settle before the calls and the route are checked.
    await act(async () => fireEvent.press(screen.getByText('Turn on notifications')));
    expect(openAppSettings).toHaveBeenCalledTimes(settingsOpened);
    expect(navigation.getCurrentRoute()).toMatchObject({ name: route });
  },
);

test('the last step is celebrated once', async () => {
  await app.signIn(phones.ava);
  const { unmount } = show();
  await screen.findByText('1 step to go');
  // The press probes the phone again. With this answer the last step is completed without any
  // screen being opened.
  jest.mocked(getPushAuthorization).mockResolvedValue('authorized');
  fireEvent.press(screen.getByText('Turn on notifications'));
  await screen.findByText(/You’re all set/);

  unmount();
  show();
  await waitFor(() => expect(screen.getByText('7 of 7 steps done')).toBeTruthy());
  // Lets pending promises finish, so that a second celebration would have had its chance to
  // appear.
  await act(async () => {});
  expect(screen.queryByText(/You’re all set/)).toBeNull();
});
