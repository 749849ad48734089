/*
 * Drives the profile screen on a test store with a signed-in shopper and checks how the community
 * names are loaded, confirmed, refused and sent again. Faults on the line are set by helpers that
 * return their own undo, which is kept in mend so that afterEach clears it even when a test stops
 * halfway. The table at the end checks the mapping of error codes without a screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerWith, loseBodies, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { ProfileViewContainer } from '../profile/ProfileViewContainer';
import { mapErrorCodeToI18nKey } from '../model/community/communityErrors';

let app: TestStore;
/**
 * Does nothing at first, so afterEach can call it after tests that break nothing. It may also run
 * twice, once in the test and once after it.
 */
let mend = () => {};
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(async () => {
  mend();
  await app.stop();
});

const update = () => fireEvent.press(screen.getByText('Update'));
const type = async (text: string) => fireEvent.changeText(await screen.findByTestId('communityName'), text);
const held = () => app.store.getState().socializationSlice;

test('a username is confirmed first, and a refusal stands at its field', async () => {
  renderWithWrappers(<ProfileViewContainer />, app);
  fireEvent.press(await screen.findByText('@avareed'));
  await type('bencole');
  update();
  // The first press asks for confirmation, the second sends.
  update();
  await screen.findByText('Someone else has this username.');

  await type(' @ava_r ');
  update();
  expect(screen.getByText('Change your username to @ava_r?')).toBeTruthy();
  // Asking for confirmation must not have started a request.
  expect(held().updating).toBe(false);
  update();
  await screen.findByText('Your username is now @ava_r.');
  expect(held().userProfile?.username).toBe('ava_r');
});

test('a display name that was lost on the way can be sent again', async () => {
  renderWithWrappers(<ProfileViewContainer />, app);
  fireEvent.press(await screen.findByText('Display name'));
  await type('Ava R');
  mend = loseRequests(/display-name/);
  update();
  await screen.findByText('That didn’t work. Check your connection and try again.');
  mend();
  // The same text goes out again without typing, because it still differs from the name the sheet
  // opened with.
  update();
  await screen.findByText('Your display name is now Ava R.');
});

test('names that were never chosen are empty, and can be chosen', async () => {
  mend = answerWith(/GET .*community/, { username: null, avatar_url: null });
  renderWithWrappers(<ProfileViewContainer />, app);
  const username = await screen.findByText('Username');
  expect(screen.queryByText(/^@/)).toBeNull();
  // mend holds one undo at a time, so the first fault is cleared before the next takes its place.
  mend();
  mend = loseBodies(/username/);
  fireEvent.press(username);
  await type('ava_r');
  update();
  update();
  await screen.findByText('Your username is now @ava_r.');
  // Names that came as null, or not at all, are held as empty strings.
  expect(held().userProfile).toEqual({ username: 'ava_r', display_name: '', avatar_url: '' });
});

test('without the community, the rest of the profile stands', async () => {
  mend = loseRequests(/community/, 500);
  renderWithWrappers(<ProfileViewContainer />, app);
  await screen.findByText('ava.reed@example.com');
  // Without this wait the next check could pass merely because nothing had loaded yet.
  await waitFor(() => expect(held().error).not.toBeNull());
  expect(screen.queryByText('Username')).toBeNull();
});

// 'constructor' is a key that plain objects inherit, so a lookup that isn't limited to own keys
// would take it for a known code.
test.each([
  ['db_error', 'databaseError'],
  ['constructor', 'genericError'],
  [undefined, 'genericError'],
])('the code %s is told as %s', (code, name) => {
  expect(mapErrorCodeToI18nKey(code)).toBe(`socializationFeatures.errors.${name}`);
});
