/*
 * Exercises the chat's start and login, the help centre with its web fallback, article links and
 * the help screen, using a test store with a signed-in shopper. Platform calls are replaced by
 * spies, so the tests read results from the spies' calls and from the store. The setup signs in
 * before it installs the spies, and the teardown restores them before it stops the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { helpCenter, messaging } from '@/platform/support';
import { forgetServerData } from '@/core/store/queryClient';
import * as outside from '@/core/utils/openUrl';
import { firstContentPainted } from '@/core/store/splashReducer';
import { setFAQLinkUrl } from '@/navigation/routes/deepLinkSlice';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { GetHelpScreen } from './help/GetHelpScreen';
import { showArticleInHelpCenterZendesk } from './model/helpCenter';
import { initializeZendesk, performZendeskLogin } from './model/supportChat';
import { useSupportServices } from './model/useSupportServices';

let app: TestStore;
let openUrl: jest.SpyInstance;
let login: jest.SpyInstance;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  // The spy replaces the export on the module object, so code elsewhere that imports `openUrl`
  // reaches the spy as well.
  openUrl = jest.spyOn(outside, 'openUrl').mockResolvedValue();
  login = jest.spyOn(messaging, 'login').mockResolvedValue();
});
afterEach(async () => {
  jest.restoreAllMocks();
  await app.stop();
});

/**
 * Reads the state anew at every call, so a test can ask before and after a dispatch.
 */
const isChatReady = () => app.store.getState().storeDirectorySlice.isZendeskInitilized;

/**
 * A hook needs a component to run in; this one gives its effects a host and draws nothing.
 */
function Services() {
  useSupportServices();
  return null;
}

it('signs the shopper in to the chat once the start is over', async () => {
  jest.spyOn(messaging, 'initialize').mockResolvedValue();
  renderWithWrappers(<Services />, app);
  expect(isChatReady()).toBe(false);
  // `void` hides the result of the dispatch from `act`, which would treat a returned promise as
  // asynchronous work.
  act(() => void app.store.dispatch(firstContentPainted()));
  // The login comes after a promise and a store update, hence the wait. The hook logs in only when
  // the chat is ready, so the flag can be checked right afterwards without waiting again.
  await waitFor(() => expect(login).toHaveBeenCalledWith(expect.any(String)));
  expect(isChatReady()).toBe(true);
});

it('leaves the chat not ready when it fails to start', async () => {
  jest.spyOn(messaging, 'initialize').mockRejectedValue(new Error('No chat'));
  await initializeZendesk(app.store.dispatch);
  expect(isChatReady()).toBe(false);
});

it('signs nobody in without a token, nor with one that comes after the sign-out', async () => {
  // In the first half the token request is answered with 500. `mend` must run before the second
  // half, which needs a token to arrive.
  const mend = loseRequests(/JWTKey/, 500);
  await performZendeskLogin();
  mend();
  // The order is the point: the login is under way, then the server data is forgotten, and only
  // then is the login awaited. Awaiting it earlier would test an ordinary login.
  const late = performZendeskLogin();
  forgetServerData();
  await late;
  expect(login).not.toHaveBeenCalled();
});

// The second value is the whole list of expected calls, each a list of arguments: `[]` means that
// nothing was opened, and the nested form means one call with one argument.
it.each([
  [true, []],
  [false, [[expect.stringMatching(/\/pages\/help\/en-us$/)]]],
])('opens the help pages only where the help centre wasn’t shown (%s)', (isShown, opened) => {
  // The mock calls `done` at once, so the calls of `openUrl` can be compared without waiting.
  const show = jest
    .spyOn(helpCenter, 'showArticleInHelpCenter')
    .mockImplementation((_, done) => done(isShown));
  showArticleInHelpCenterZendesk({ first_name: 'Ava', last_name: 'Reed', email: 'ava@example.com' }, '7');
  expect(show.mock.calls[0][0]).toEqual({
    name: 'Ava Reed',
    email: 'ava@example.com',
    locale: 'en-us',
    articleID: '7',
  });
  expect(openUrl.mock.calls).toEqual(opened);
});

// The second link fails the scheme test of the hook, so it is opened 0 times, yet the store must
// have dropped it like the first.
it.each([
  ['https://help.example.com/late', 1],
  ['javascript:alert(1)', 0],
])('opens the article %s of a push message %i times', (link, times) => {
  renderWithWrappers(<Services />, app);
  act(() => void app.store.dispatch(setFAQLinkUrl(link)));
  expect(openUrl).toHaveBeenCalledTimes(times);
  expect(app.store.getState().deepLinkSlice.faqLinkUrl).toBeUndefined();
});

it('opens the questions also when the profile couldn’t be loaded', () => {
  const show = jest.spyOn(helpCenter, 'showHelpCenter').mockImplementation((_, done) => done(true));
  // Pins the precondition: with a profile already in the store, the test would prove nothing about
  // a missing one.
  expect(app.store.getState().profileManagement.profile).toBeFalsy();
  renderWithWrappers(<GetHelpScreen />, app);
  fireEvent.press(screen.getByText('Questions and answers'));
  expect(show).toHaveBeenCalledTimes(1);
});

it('opens the page for written requests in the shopper’s language', async () => {
  renderWithWrappers(<GetHelpScreen />, app);
  fireEvent.press(screen.getByText('Submit a request'));
  // The page is opened asynchronously here, so the check is repeated until it holds. The `$` makes
  // the locale the last part of the address.
  await waitFor(() =>
    expect(openUrl).toHaveBeenCalledWith(expect.stringMatching(/\/pages\/support\/en-us$/)),
  );
});
