/*
 * Drives the SSN form, its result dialog and the ID check as a shopper would, against a test store
 * that is started and signed in anew for each test. The bank link and the camera permission are
 * mocked, so a test decides how a session ends and whether the camera is granted. Broken or
 * altered answers come from helpers that return a function to undo them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openLink } from '@/platform/bankLink';
import { requestPermission } from '@/platform/permissions';
import { httpClient } from '@/core/http/client';
import { answerWith, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { PlaidIdentityVerificationBottomSheet } from './identityCheck/PlaidIdentityVerificationBottomSheet';
import { VerificationSSNResponseModal } from './ssn/ssnDialogs';
import { VerifySSN } from './ssn/VerifySSN';

// The rest of the module stays real; only the two calls that would start a session are replaced.
jest.mock('@/platform/bankLink', () => ({
  ...jest.requireActual('@/platform/bankLink'),
  createLink: jest.fn(),
  openLink: jest.fn(),
}));
jest.mock('@/platform/permissions', () => ({
  ...jest.requireActual('@/platform/permissions'),
  requestPermission: jest.fn(),
}));
// Has to exceed the waits of 10 seconds below, several of which can add up within one test.
jest.setTimeout(40_000);

const soon = { timeout: 10_000 };
let app: TestStore;
beforeEach(async () => {
  // Clears the recorded calls but not the implementations, so "not called" counts from the start
  // of each test, while each test that needs a mocked answer sets its own.
  jest.clearAllMocks();
  app = await startTestStore();
  await app.signIn(phones.dan);
});
afterEach(() => app.stop());

test('only a full SSN that was typed twice is sent, and two presses use one attempt', async () => {
  const sent: unknown[] = [];
  // Notes the body of each SSN request on its way out and passes the request on unchanged.
  const id = httpClient.interceptors.request.use((config) => {
    if (config.url?.endsWith('/v2/shopper/vorpla-up/verify-ssn')) sent.push(config.data);
    return config;
  });
  renderWithWrappers(<VerifySSN />, app, { params: { isVorplaUp: true } });
  const person = { first_name: 'Dan', last_name: 'Fox', dob: '09/09/1999' };
  // Fills in the whole form and submits it from the last field. The second number equals the first
  // unless a test gives another.
  const send = (ssn: string, confirm_ssn = ssn) => {
    for (const [name, text] of Object.entries({ ...person, ssn, confirm_ssn }))
      fireEvent.changeText(screen.getByTestId(name), text);
    fireEvent(screen.getByTestId('confirm_ssn'), 'submitEditing');
  };
  // Eight digits, one too few.
  send('21909000');
  expect(screen.getByText('Check the 9 digits of your SSN')).toBeTruthy();
  // Both have nine digits but differ in the last one, so the length check passes and the
  // comparison fails.
  send('219090002', '219090003');
  expect(screen.getByText('The two numbers don’t match')).toBeTruthy();
  fireEvent.changeText(screen.getByTestId('first_name'), '123');
  fireEvent(screen.getByTestId('confirm_ssn'), 'submitEditing');
  expect(screen.getByText('Enter your legal first name')).toBeTruthy();
  // The first drawing is slow: let connections that went idle meanwhile close.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 100)));
  // Spaces and dashes don't count: this typing equals 219090002. The second send follows at once,
  // while the first is still under way, and must not use another attempt.
  send(' 219-09-0002', '219090002');
  send('219090002');
  await screen.findByText(/no attempts left. Contact support/, {}, soon);
  httpClient.interceptors.request.eject(id);
  // A single entry proves that the second press and the three refused forms sent nothing. The
  // repeated number isn't part of the body.
  expect(sent).toEqual([{ ...person, ssn: '219090002' }]);
  // The number must not stay anywhere in the store, whatever the outcome.
  expect(JSON.stringify(app.store.getState())).not.toContain('219090002');
});

test('a number that was verified after its page was left needn’t be typed again', async () => {
  await app.signIn(phones.ava);
  const { unmount } = renderWithWrappers(<VerifySSN />, app, { params: { isVorplaUp: true } });
  const typed = { first_name: 'Ava', last_name: 'Reed', dob: '09/09/1999', ssn: '219099999' };
  for (const [name, text] of Object.entries({ ...typed, confirm_ssn: typed.ssn }))
    fireEvent.changeText(screen.getByTestId(name), text);
  fireEvent(screen.getByTestId('confirm_ssn'), 'submitEditing');
  // Leaves right after submitting, so the answer arrives with no page mounted and has to reach the
  // store all the same.
  unmount();
  await waitForState(app, (state) => state.vorplaUpSlice.isSsnVerified);
});

// The limits are ranked: a life limit leads to support even where the daily limit is reached too,
// and a daily limit takes away the retry.
test.each([
  [{ need_to_verify: false }, 'Close', 'close'],
  [{ need_to_verify: true }, 'Try again', 'retry'],
  [{ need_to_verify: true, failed_daily_limit: true }, 'Close', 'close'],
  [{ need_to_verify: true, failed_daily_limit: true, failed_life_limit: true }, 'Contact support', 'support'],
])('the result %j offers "%s"', (status, title, action) => {
  const done: string[] = [];
  renderWithWrappers(
    <VerificationSSNResponseModal
      verificationStatus={status}
      onPositiveAction={() => done.push('retry')}
      onNegativeAction={() => done.push('close')}
      onSupportAction={() => done.push('support')}
    />,
    app,
  );
  fireEvent.press(screen.getByText(title));
  expect(done).toEqual([action]);
});

describe('the check of an ID', () => {
  // Mounts the sheet with a settled answer about the camera and returns a list that fills with the
  // callbacks as they are called.
  function open(camera: 'granted' | 'blocked') {
    jest.mocked(requestPermission).mockResolvedValue(camera);
    const told: string[] = [];
    renderWithWrappers(
      <PlaidIdentityVerificationBottomSheet
        onClose={() => told.push('nothing to show')}
        onSuccess={() => told.push('success')}
        onFailure={() => told.push('failure')}
      />,
      app,
    );
    return told;
  }
  // The async act lets the work that the press starts settle before the test goes on.
  async function goOn() {
    const button = await screen.findByText('Continue', {}, soon);
    await act(async () => fireEvent.press(button));
  }
  const consented = () =>
    waitForState(app, (state) => state.plaidIdentitySlice.isFetchingPlaidVerificationConsent === 'done');

  test.each([
    ['session', 'success'],
    ['session-refused', 'failure'],
  ])('asks again for a consent that failed, and "%s" ends in %s', async (linkSessionId, outcome) => {
    // The partner's session succeeds at once in both cases. Only its id differs, and the back
    // end's verdict on that id decides the outcome.
    jest
      .mocked(openLink)
      .mockImplementation(({ onSuccess }) =>
        onSuccess({ publicToken: '', metadata: { linkSessionId, accounts: [] } }),
      );
    const mend = loseRequests(/consent/);
    const told = open('granted');
    await screen.findByText(/didn’t go through/, {}, soon);
    mend();
    // The first press has no token yet and only repeats the consent; the second one opens the
    // session.
    await goOn();
    await consented();
    expect(openLink).not.toHaveBeenCalled();
    await goOn();
    await waitFor(() => expect(told).toEqual([outcome]), soon);
  });

  test('ends by itself where the service knows by now who the shopper is', async () => {
    // The consent is answered without a token and the status says verified, which together leave
    // nothing to prove.
    const mends = [answerWith(/consent/, { service: 'id' }), answerWith(/status/, [{ status: 'verified' }])];
    const told = open('granted');
    await waitFor(() => expect(told).toEqual(['nothing to show']), soon);
    expect(screen.queryByText(/didn’t go through/)).toBeNull();
    mends.forEach((mend) => mend());
  });

  test('opens nothing without the camera', async () => {
    open('blocked');
    // Without the token of a finished consent the press would never get as far as the camera.
    await consented();
    await goOn();
    await screen.findByText('Open iOS settings', {}, soon);
    expect(openLink).not.toHaveBeenCalled();
  });
});
