/*
 * Tests what happens after a shopper presses the bank-link area: adding the account, the question
 * about the default, the debit agreement, a missing token and the identity check. The app's store
 * is real and its requests get test answers, while the partner's module and the alerts are mocks.
 * Most tests go through link(), which presses the view and then finishes the partner's part by
 * hand. Results are read from the host's callbacks, the alerts and the store.
 */
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createLink, openLink } from '@/platform/bankLink';
import { showAlert } from '@/platform/dialogs';
import { shopperLeft } from '@/core/store/shopperLeft';
import { getRemoteConfigSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  selectIdentityBankLink,
  selectIsIdentityVerified,
} from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { answerWith, loseRequests } from '@/testing/brokenLine';
import { NavigationService } from '@/navigation/routes/service';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { getPaymentMethodsRequest, resetPaymentMethodManagementState } from '../model/paymentMethodActions';
import type { ManualAccountAdditionForm, PaymentMethodAccount } from '../model/types';
import { RequirePadContainer } from '../padAgreement/RequirePadContainer';
import { HowLinkBankAccount } from '../scheduledSetup/HowLinkBankAccount';
import { PlaidView } from './PlaidView';

// The partner's screens never open. openLink keeps its argument, and finishLink later calls the
// onSuccess inside it.
jest.mock('@/platform/bankLink', () => ({
  createLink: jest.fn(),
  openLink: jest.fn(),
  // Subscribing has to return a function, because the caller may use it to unsubscribe.
  onLinkEvent: () => () => undefined,
}));
jest.mock('@/platform/dialogs', () => ({
  ...jest.requireActual('@/platform/dialogs'),
  showAlert: jest.fn(),
}));

let app: TestStore;
const soon = { timeout: 4000 };
/**
 * Reads the state anew on each call, so that waitFor sees later changes.
 */
const methods = () => app.store.getState().paymentMethodManagement;

beforeEach(async () => {
  jest.clearAllMocks();
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getRemoteConfigSuccess({ require_down_payment_method: true }));
  app.store.dispatch(getPaymentMethodsRequest());
  // The methods must be loaded first: whether the shopper is asked about the default depends on
  // it, as the test with the reset state shows.
  await waitFor(() => expect(methods().paymentMethodsStatus).toBe('done'), soon);
});
// The shopper is signed out before the store stops, so that nothing of theirs runs on into the
// next test.
afterEach(() => {
  app.store.dispatch(shopperLeft());
  return app.stop();
});

/** Presses the view, and lets the partner's screens end with an account. */
function link(
  publicToken: string,
  current?: PaymentMethodAccount,
  onPlaidVerified?: ComponentProps<typeof PlaidView>['onPlaidVerified'],
) {
  const onSuccess = jest.fn();
  renderWithWrappers(
    <PlaidView
      token="link-token"
      onSuccess={onSuccess}
      schedDefaultPaymentMethod={current}
      onPlaidVerified={onPlaidVerified}
    >
      <Text>Link a bank</Text>
    </PlaidView>,
    app,
  );
  // Two presses in a row must open the partner's screens once, so every test that uses link() also
  // covers the double press.
  fireEvent.press(screen.getByText('Link a bank'));
  fireEvent.press(screen.getByText('Link a bank'));
  expect(openLink).toHaveBeenCalledTimes(1);
  finishLink(publicToken);
  return onSuccess;
}

/**
 * Can be called again without another press, since it takes the callback of the latest openLink
 * call.
 */
function finishLink(publicToken: string) {
  const { onSuccess: finish } = jest.mocked(openLink).mock.lastCall![0];
  act(() => finish({ publicToken, metadata: { linkSessionId: 's', accounts: [{ id: 'harbor-7001' }] } }));
}

test('who has no default pays with the new account at once', async () => {
  const onSuccess = link('public');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), soon);
  expect(onSuccess.mock.lastCall![0].account_short_id).toBe('7001');
  await waitFor(() => expect(methods().default_payment_method?.account_short_id).toBe('7001'), soon);
  // Exactly one alert, the notice that the account was added: with no default to replace, there is
  // nothing to ask.
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(['Account •••• 7001 added']);
});

test('who may have one that couldn’t be loaded is asked, too', async () => {
  // Emptying the state makes "no default" uncertain. Though `current` is undefined as in the test
  // before, the alert now has two buttons, a question and not a notice.
  app.store.dispatch(resetPaymentMethodManagementState());
  link('public');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1), soon);
  expect(jest.mocked(showAlert).mock.lastCall![2]).toHaveLength(2);
});

test('who has one keeps it unless they agree', async () => {
  const current = methods().default_payment_method;
  const onSuccess = link('public', current);
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1), soon);
  const [, , buttons, options] = jest.mocked(showAlert).mock.lastCall!;
  // The alert can't be dismissed by a tap outside, so the shopper has to pick one of the buttons
  // and the host gets its answer.
  expect(options).toEqual({ cancelable: false });
  // The first button keeps the present default. The host still gets the new account, while the
  // default token stays as it was.
  act(() => buttons![0].onPress!());
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(methods().default_payment_method?.token).toBe(current?.token);
});

test('the debit agreement changes no default either, and the host gets the account', async () => {
  const onSuccess = jest.fn();
  const { navigation } = renderWithWrappers(
    <PlaidView
      token="link-token"
      manualLoginForm={{ require_pad: true, country_code: 'US' } as ManualAccountAdditionForm}
      setNoDefaultScheduledPaymentAccount
      onSuccess={onSuccess}
    >
      <Text>Link a bank</Text>
    </PlaidView>,
    app,
    { routes: ['PadAgreement'] },
  );
  // The agreement is opened through the navigation service, which needs this test's navigator. It
  // is taken out again at the end because the service is shared between tests.
  NavigationService.setTopLevelNavigator(navigation);
  fireEvent.press(screen.getByText('Link a bank'));
  finishLink('public');
  const agreement = navigation.getCurrentRoute();
  expect(agreement?.name).toBe('PadAgreement');
  // The agreement is rendered separately with the params its route was given, so this also checks
  // that they carry all it needs to finish the link.
  renderWithWrappers(<RequirePadContainer />, app, { params: agreement?.params });
  fireEvent.press(await screen.findByTestId('agree', {}, soon));
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), soon);
  expect(onSuccess.mock.lastCall![0].account_short_id).toBe('7001');
  // Neither the question about the default nor the notice appears when the host wants no default
  // set.
  expect(showAlert).not.toHaveBeenCalled();
  NavigationService.setTopLevelNavigator(null);
});

test('an agreement that brings no account doesn’t keep the shopper waiting', async () => {
  // The posting succeeds with an empty list, so no account ever arrives. The alert shows that the
  // wait comes to an end.
  const mend = answerWith(/POST .*bank-provider.item/, { account: [] });
  const params = { accountIDs: ['harbor-7001'], publicToken: 'public' };
  renderWithWrappers(<RequirePadContainer />, app, { params });
  fireEvent.press(await screen.findByTestId('agree', {}, soon));
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1), soon);
  expect(jest.mocked(showAlert).mock.lastCall![1]).toMatch(/couldn’t/);
  mend();
});

describe('without a token', () => {
  // Makes the mock refuse a missing token, so that a press without one takes the failing path. It
  // runs after the outer beforeEach.
  beforeEach(() =>
    jest.mocked(createLink).mockImplementation(({ token }) => {
      if (!token) throw new Error('no token');
    }),
  );
  // clearAllMocks forgets calls but keeps implementations, so without this reset the throwing one
  // would reach the later tests.
  afterEach(() => jest.mocked(createLink).mockReset());

  test('a press says that the bank can’t be linked, and the next one links it', async () => {
    // Only the first request for the configuration has to fail, which leaves the page without a
    // token. The line is mended before the press, so that a new request can succeed.
    const mend = loseRequests(/bank-provider.config/, 500);
    renderWithWrappers(<HowLinkBankAccount />, app);
    fireEvent.press(screen.getAllByRole('radio')[0]);
    expect(screen.queryByText('Continue')).toBeNull();
    const button = await screen.findByText('Continue', {}, soon);
    mend();
    fireEvent.press(button);
    // The first press only brings the alert; the second opens the link once the token is in the
    // store.
    expect(showAlert).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(methods().bankProviderConfig?.token).toBeTruthy(), soon);
    fireEvent.press(screen.getByText('Continue'));
    expect(openLink).toHaveBeenCalledTimes(1);
  });

  test('the identity check asks for one of its own', async () => {
    renderWithWrappers(
      <PlaidView token="" onSuccess={jest.fn()} onPlaidVerified={jest.fn()}>
        <Text>Link a bank</Text>
      </PlaidView>,
      app,
    );
    fireEvent.press(screen.getByText('Link a bank'));
    await waitFor(() => expect(selectIdentityBankLink(app.store.getState())?.token).toBeTruthy(), soon);
    // The identity check keeps its token in a place of its own, and the configuration for adding
    // accounts stays empty.
    expect(methods().bankProviderConfig).toBeNull();
  });
});

test('a bank that isn’t supported is named as the reason', async () => {
  const onSuccess = link('public-refused');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1), soon);
  // The text is matched because a refused bank needs a reason of its own, unlike a link that
  // merely failed.
  expect(jest.mocked(showAlert).mock.lastCall![1]).toMatch(/don’t support this bank/);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a proof of who one is that can’t be checked is told, and can be tried again', async () => {
  const mend = loseRequests(/plaid-identity\/verify/, 500);
  const onPlaidVerified = jest.fn();
  link('public', undefined, onPlaidVerified);
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1), soon);
  expect(jest.mocked(showAlert).mock.lastCall![1]).toMatch(/check didn’t go through/);
  mend();
  // The same partner callback runs a second time, so the failed check must not have left the view
  // blocked. The verdict arrives just once, from the second attempt.
  finishLink('public');
  await waitFor(() => expect(onPlaidVerified).toHaveBeenCalledTimes(1), soon);
});

test('the verdict on it reaches the app though the view is gone', async () => {
  link('public', undefined, jest.fn());
  // Unmounted while the check is still under way. The verdict must reach the store without the
  // view, so it can't hang on the component's own state.
  screen.unmount();
  await waitFor(() => expect(selectIsIdentityVerified(app.store.getState())).toBe(true), soon);
});
