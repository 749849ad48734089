/*
 * Runs the bank-link sheet against a test store with a signed-in shopper, while the partner's
 * screens and the alerts are mocked. Each linking test presses the button and then plays the
 * partner by calling the onSuccess that was given to openLink. What follows is checked through the
 * host's callbacks or the alert. The last test covers how the sheet gives way to another screen.
 */
import type { ComponentProps } from 'react';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createLink, openLink } from '@/platform/bankLink';
import { showAlert } from '@/platform/dialogs';
import { shopperLeft } from '@/core/store/shopperLeft';
import { answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { PlaidInterstitialBottomSheet } from './PlaidInterstitialBottomSheet';

// openLink does nothing but record its argument, which is how the tests get hold of onSuccess.
jest.mock('@/platform/bankLink', () => ({
  createLink: jest.fn(),
  openLink: jest.fn(),
  onLinkEvent: () => () => undefined,
}));

jest.mock('@/platform/dialogs', () => ({
  ...jest.requireActual('@/platform/dialogs'),
  showAlert: jest.fn(),
}));

// The last test can wait three times for up to 10 seconds, far beyond Jest's default limit of 5
// seconds.
jest.setTimeout(30_000);

let app: TestStore;
const soon = { timeout: 10_000 };
const onPlaidSuccess = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => {
  app.store.dispatch(shopperLeft());
  return app.stop();
});

const show = (props: Partial<ComponentProps<typeof PlaidInterstitialBottomSheet>>) =>
  renderWithWrappers(
    <PlaidInterstitialBottomSheet
      title="Link your bank"
      primaryButtonTitle="Go on"
      onPlaidSuccess={onPlaidSuccess}
      onClose={jest.fn()}
      {...props}
    />,
    app,
    { routes: ['PadAgreement'] },
  );

/**
 * Needs a sheet that is already rendered. The id ends in 7001, which comes back as the account's
 * short id.
 */
async function link(publicToken: string) {
  fireEvent.press(await screen.findByText('Go on'));
  const { onSuccess } = jest.mocked(openLink).mock.lastCall![0];
  act(() => onSuccess({ publicToken, metadata: { linkSessionId: 's', accounts: [{ id: 'harbor-7001' }] } }));
}

test('the bank is linked with the host’s token, and the host gets the account', async () => {
  show({ bankProviderConfig: { token: 'of-the-host' }, setNoDefaultScheduledPaymentAccount: true });
  await link('public');
  expect(createLink).toHaveBeenCalledWith(expect.objectContaining({ token: 'of-the-host' }));
  await waitFor(() => expect(onPlaidSuccess).toHaveBeenCalledTimes(1), soon);
  expect(onPlaidSuccess.mock.lastCall[0].account_short_id).toBe('7001');
});

test('a bank link that brings no account says so', async () => {
  // The request succeeds but its list is empty, so this covers a missing account rather than a
  // failed call. mend() ends the faked answer.
  const mend = answerWith(/^POST .*provider.item/, { account: [] });
  show({ bankProviderConfig: { token: 'of-the-host' } });
  await link('public');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1), soon);
  mend();
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch(/^We couldn’t add your bank account/);
  expect(onPlaidSuccess).not.toHaveBeenCalled();
});

test.each([
  ['public', true],
  ['public-refused', false],
])('the identity check hands on its verdict and adds no account (%s)', async (token, verified) => {
  // A refusal is a verdict as well: the callback runs once in both cases, with `verified` telling
  // them apart.
  const onPlaidVerified = jest.fn();
  show({ modalVersion: 'v2', showBanner: true, onPlaidVerified });
  expect(await screen.findByText('One more step to shop')).toBeTruthy();
  await link(token);
  await waitFor(() => expect(onPlaidVerified).toHaveBeenCalledTimes(1), soon);
  expect(onPlaidVerified.mock.lastCall[0].verified).toBe(verified);
  expect(onPlaidSuccess).not.toHaveBeenCalled();
});

test('it makes way for the debit agreement, and is back when that is left', async () => {
  const { navigation } = show({});
  // Hidden elements are included, so finding nothing means that the sheet was taken away and not
  // just covered.
  const sheet = () => screen.queryByText('Link your bank', { includeHiddenElements: true });
  await waitFor(() => expect(sheet()).not.toBeNull(), soon);
  act(() => navigation.navigate('PadAgreement' as never));
  await waitFor(() => expect(sheet()).not.toBeOnTheScreen(), soon);
  act(() => navigation.goBack());
  await waitFor(() => expect(sheet()).not.toBeNull(), soon);
});
