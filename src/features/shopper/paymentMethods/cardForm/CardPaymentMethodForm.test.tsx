/*
 * Runs the card form against a test store with a signed-in shopper and checks both what the caller
 * hears and what is sent. An interceptor on the shared HTTP client notes every request that isn't
 * a get, which lets the tests count saves and look for changes of the default. Each test must wait
 * for the loaded data before it fills in and saves the form.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { getRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { getPaymentMethods } from '../model/paymentMethodsApi';
import { CardPaymentMethodSliceUpModalContent } from './CardPaymentMethodSliceUpModalContent';

let app: TestStore;
/** Cards and defaults that were sent. */
let sent: { url?: string; data: Record<string, string> }[];
/**
 * The interceptor's handle, kept so that it can be removed again. The client outlives a single
 * test, and a leftover interceptor would record later requests twice.
 */
let watchCalls: number;

beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getRemoteConfigRequest());
  await waitForState(app, (state) => !!state.storeDirectory.remoteConfig);
  sent = [];
  // The config is returned unchanged, so requests still go out after being noted.
  watchCalls = httpClient.interceptors.request.use((config) => {
    if (config.method !== 'get') sent.push({ url: config.url, data: config.data });
    return config;
  });
});

afterEach(async () => {
  httpClient.interceptors.request.eject(watchCalls);
  await app.stop();
});

const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
/**
 * Saving depends on data that loads after the first render, so this waits for the payment methods,
 * the creation token and at least one billing address. The wait sits inside act so that the
 * updates it brings are rendered before the next step.
 */
const untilLoaded = () =>
  act(() =>
    waitForState(
      app,
      ({ paymentMethodManagement: methods }) =>
        methods.paymentMethodsStatus === 'done' &&
        !!methods.accountCreationToken &&
        methods.billingAddresses.length > 0,
    ),
  );

test('the holder hears of a saved card once, also when it can’t become the default', async () => {
  const onSuccess = jest.fn();
  const onSettled = jest.fn();
  renderWithWrappers(
    <CardPaymentMethodSliceUpModalContent
      markDefaultFirstPayment
      disableAsDownPayment
      onSuccess={onSuccess}
      defaultDownPaymentOnSuccess={onSettled}
      preFilledValues={{ pan: '5555555555554444', expiry: '12/2030', cvc: '123' }}
    />,
    app,
  );
  await untilLoaded();
  type('nameOnCard', 'Ava Reed');
  fireEvent.press(screen.getByTestId('saveCard'));
  // The second press comes while the first save is still under way, and it must not send the card
  // again.
  fireEvent.press(screen.getByTestId('saveCard'));
  await waitFor(() => expect(onSuccess).toHaveBeenCalled(), { timeout: 4000 });
  const answer = ['mastercard', '4444', expect.objectContaining({ short_id: '4444' }), false];
  expect(onSuccess.mock.calls).toEqual([answer]);
  expect(onSettled.mock.calls).toEqual([answer]);
  expect(sent.filter(({ url }) => url?.startsWith('/v1/card/'))).toHaveLength(1);
  // The form is asked to mark a default while the card is barred from down payments, so no request
  // for a primary card may go out, yet both callbacks still get their answer.
  expect(sent.filter(({ url }) => url?.includes('primary'))).toHaveLength(0);
});

test('a saved card gets a new expiry, under its token and last digits, and pays no more than before', async () => {
  const onSuccess = jest.fn();
  const [saved] = (await getPaymentMethods()).cards;
  // The last digits of an Amex, which has a longer code, can look like a Visa's first ones.
  const card = { ...saved, account_short_id: '4005' };
  renderWithWrappers(
    <CardPaymentMethodSliceUpModalContent
      isEditingCard
      selectedPMAccount={card}
      markDefaultFirstPayment
      markDefaultScheduledPayment
      onSuccess={onSuccess}
    />,
    app,
  );
  await untilLoaded();
  type('nameOnCard', 'Ava Reed');
  // Typed without a slash; the form has to split it into month 11 and year 31, as expected below.
  type('expiry', '1131');
  // Four digits must survive. Were 4005 taken for the start of a card number whose type has a
  // three-digit code, the field would cut this to 123.
  type('cvc', '1234');
  fireEvent.press(screen.getByTestId('saveCard'));
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), { timeout: 4000 });
  expect(sent.find(({ url }) => url?.startsWith('/v1/card/verification/new-expiration'))?.data).toMatchObject(
    {
      pan: '4005',
      month: '11',
      year: '31',
      cvc: '1234',
      account_token: card.token,
    },
  );
  // Both default flags are set above, yet editing a card must leave the defaults alone.
  expect(sent.filter(({ url }) => url?.includes('primary'))).toEqual([]);
});
