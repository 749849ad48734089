/*
 * Runs credit building against a test store with real sagas and reducers: joining, refusal, the
 * SSN check and the identity check. Most tests sign in a shopper whose situation suits the case,
 * dispatch actions and wait for the state to settle. Each starts with a new store, but the HTTP
 * client is shared and has to be tidied up between them.
 */
import { httpClient } from '@/core/http/client';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import * as plaid from './model/plaidIdentitySlice';
import { initialState, vorplaUpPageReducer } from './model/vorplaUpReducer';
import * as actions from './model/vorplaUpActions';
import * as api from './model/vorplaUpApi';
import * as selectors from './model/vorplaUpSelectors';
import * as slice from './model/vorplaUpSlice';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(async () => {
  // The client outlives the store, so an interceptor that throws would make the requests of later
  // tests fail too.
  httpClient.interceptors.request.clear();
  await app.stop();
});

/**
 * Reads `app` when called and not when defined, because each test gets another store.
 */
const state = () => app.store.getState();
const dispatch: TestStore['store']['dispatch'] = (action) => app.store.dispatch(action);
/**
 * Undefined while no record is held, which keeps it apart from level 0.
 */
const level = () => selectors.selectVorplaUp(state())?.vorpla_up_status?.level;

test('the shopper joins, sees a higher limit and leaves again', async () => {
  await app.signIn(phones.ava);
  // Throws on purpose: applying has to finish even if the screen that waited for it breaks.
  const callback = jest.fn(() => {
    throw new Error('the screen has gone');
  });
  dispatch(actions.applyVorplaUpRequest(callback));
  // Sent twice, like a double tap. The callback is expected to have run once.
  dispatch(actions.applyVorplaUpRequest(callback));
  // The reducer sets the flag during the dispatch, so this can't be met before the request has
  // begun.
  await waitForState(app, (now) => !now.vorplaUp.isSubmitting);
  expect([level(), callback.mock.calls.length]).toEqual([1, 1]);

  dispatch(slice.vorplaUpMembershipDetailRequest());
  await waitForState(app, (now) => now.vorplaUpSlice.vorplaUpMembershipLoadingStatus === 'done');
  expect(state().vorplaUpSlice.vorplaUpMembershipDetail?.payment_history).toEqual([]);

  dispatch(actions.cancelVorplaUpRequest());
  await waitForState(app, (now) => !now.vorplaUp.isCancelling);
  // After leaving there is still a record, with its level at 0.
  expect(level()).toBe(0);
});

test('whom the programme is not offered to is refused, and the old record stays', async () => {
  await app.signIn(phones.chloe);
  dispatch(actions.getVorplaUpStatusRequest());
  await waitForState(app, (now) => now.vorplaUp.fetchingStatus === 'done');
  // Kept by reference, so that `toBe` below proves the very same object survived both the refused
  // joining and the failed load.
  const held = selectors.selectVorplaUp(state());
  dispatch(slice.joinVorplaUpRequest());
  await waitForState(app, (now) => now.vorplaUpSlice.joinVorplaUpStatus === 'error');
  // Throwing here makes each later request fail before it is sent, as if there were no connection.
  httpClient.interceptors.request.use(() => {
    throw new Error('no line');
  });
  // The status was 'done' until now and turns to 'inProgress' at once, so waiting for 'error' sees
  // this load's own outcome.
  dispatch(actions.getVorplaUpStatusRequest());
  await waitForState(app, (now) => now.vorplaUp.fetchingStatus === 'error');
  expect(selectors.selectVorplaUp(state())).toBe(held);
});

test.each([
  ['123-45-6789', 200],
  ['123-45-0000', 400],
])('SSN %s is answered with %i', async (ssn, status) => {
  await app.signIn(phones.ava);
  // Calls the API directly, so the dashes aren't stripped as the form would do. A refusal is
  // turned into its response, which lets one expectation cover both statuses.
  const answer = await api
    .verifyVorplaUpSSN({ first_name: 'Ava', last_name: 'Reed', dob: '01/02/1990', ssn })
    .catch((error) => error.response);
  expect(answer.status).toBe(status);
});

test('an answer without a body leaves no record', () => {
  // Starts from an empty record and not from null, so the null at the end can only come from the
  // action.
  const state = vorplaUpPageReducer({ ...initialState, vorplaUp: {} }, actions.applyVorplaUpSuccess());
  expect(state.vorplaUp).toBeNull();
});

test('a shopper who must show an ID does so once', async () => {
  await app.signIn(phones.dan);
  // Looks at the first entry of the list only; without a list it goes on waiting.
  const isStatus = (status: string) =>
    waitForState(app, (now) => now.plaidIdentitySlice.plaidIdentityStatus?.[0].status === status);
  // Built once and dispatched twice: the first answer brings a link token, the second comes
  // without one.
  const consent = plaid.getPlaidVerificationConsentRequest({
    is_user_consented: false,
    service: 'plaid-id-verification',
  });
  const isAnswered = () =>
    waitForState(app, (now) => now.plaidIdentitySlice.isFetchingPlaidVerificationConsent === 'done');

  dispatch(plaid.getPlaidIdentityStatusRequest());
  await isStatus('required');
  dispatch(consent);
  await isAnswered();
  expect(state().plaidIdentitySlice.plaidVerificationData?.plaid_link_token).toBeTruthy();

  // Sends one session and returns its verdict.
  const verify = async (session: string) => {
    // Clears the verdict of the previous session. Otherwise the second wait would be met at once
    // by the answer to 'session-refused'.
    dispatch(plaid.resetPlaidIdentityVerificationVerifyData());
    dispatch(plaid.plaidIdentityVerificationVerifyRequest(session));
    await waitForState(app, (now) => !!now.plaidIdentitySlice.plaidIdentityVerificationVerifyData);
    return state().plaidIdentitySlice.plaidIdentityVerificationVerifyData?.verified;
  };
  // The refused session comes first, which shows that a refusal doesn't bar a later success.
  expect(await verify('session-refused')).toBe(false);
  expect(await verify('session')).toBe(true);

  // Without a token there is nothing left to do, and the status is loaded again.
  dispatch(consent);
  await isAnswered();
  // No status request is dispatched here, so 'verified' has to come from the reload that follows
  // the second answer.
  await isStatus('verified');
  expect(state().plaidIdentitySlice.plaidVerificationData?.plaid_link_token).toBeUndefined();
});
