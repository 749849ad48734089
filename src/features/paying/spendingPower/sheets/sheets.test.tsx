/*
 * Renders the sheets about spending power on one shared test store and checks their words, links,
 * callbacks and logged events. `open` shows the V1 note of a store, with `left` to build its limit
 * and `links` to read back what can be pressed in the text. The tests after that cover a store's
 * display name, the other store sheet and the sum in the counter offer.
 */
import type { ComponentProps } from 'react';
import { fireEvent, screen } from '@testing-library/react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { getPurchaseRequestsSuccess } from '@/features/paying/virtualCards/model/inStoreSlice';
import type { PurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';
import { CounterOfferBottomSheet } from '../counterOffer/CounterOfferBottomSheet';
import { type NamedStore, storeDisplayName } from '../model/merchantPowerHelpers';
import { MerchantSpendingPowerModal } from './MerchantSpendingPowerModal';
import { MerchantSpendingPowerModalV1 } from '@/features/paying/amounts/storeIntros/MerchantSpendingPowerModalV1';

type Props = Partial<ComponentProps<typeof MerchantSpendingPowerModalV1>>;

let app: TestStore;
beforeAll(async () => {
  app = await startTestStore();
  // Stays in the store for all the tests below. Only `uuid` is filled in, hence the cast.
  app.store.dispatch(getPurchaseRequestsSuccess([{ uuid: 'one' } as PurchaseRequest]));
});
afterAll(() => app.stop());
// Takes the spies off `GAEventCatalog`, so calls counted in one row aren't counted again in the
// next.
afterEach(() => jest.restoreAllMocks());

const store = { name: 'Tansy' };
/**
 * Out of 10000 cents, so 7000 means 70 %. The default code is the empty one, an approval.
 */
const left = (cents: number, declineCode = '') => ({
  merchantLimit: {
    merchant_spending_power: 10000,
    available_merchant_spending_power: cents,
    decline_code: declineCode,
  },
});
/**
 * The `query` form gives an empty list where there is no link; `getAllByRole` would throw.
 */
const links = () => screen.queryAllByRole('link').map(({ props }) => props.children);

function open(props: Props) {
  const calls = { onClose: jest.fn(), onMakeAPaymentPress: jest.fn() };
  // `props` is spread last, so a row can replace the limit or a callback. A replaced callback no
  // longer reports to the returned mocks.
  renderWithWrappers(<MerchantSpendingPowerModalV1 store={store} {...left(0)} {...calls} {...props} />, app);
  return calls;
}

/**
 * With nothing left, this handler turns 'no spending power here' into 'Free up' and adds a link to
 * the approved amount. With 3000 left it adds nothing.
 */
const opensAmount = { onActivePurchaseRequestPress: () => {} };
/**
 * 8000 cents are left, yet the row expects the text of a decline, because a missing code is no
 * approval.
 */
const noCode = { merchantLimit: { ...left(8000).merchantLimit, decline_code: undefined } };

// The link to pay is absent at 70 % and there at 30 %; the rows don't pin down where between them
// it appears. In the card's row 8000 cents are left, so it is the flag and not the amount that
// brings up 'Free up'.
test.each<[string, Props, RegExp, string[]]>([
  ['all is left', left(10000), /at Tansy: \$100\.00/, []],
  ['70 % are left', left(7000), /at Tansy: \$70\.00/, []],
  ['30 % are left', { ...left(3000), ...opensAmount }, /at Tansy: \$30\.00/, ['Make a payment']],
  ['nothing is left', left(0), /no spending power here/, ['making a payment']],
  ['declined', left(8000, 'risk'), /no spending power here/, ['making a payment']],
  ['no decline code came', noCode, /no spending power here/, ['making a payment']],
  ['an amount holds it', { ...left(0), ...opensAmount }, /Free up/, ['approved amount', 'making a payment']],
  [
    'a card holds it',
    { ...left(8000), ...opensAmount, shouldShowOnDemandMessage: true },
    /Free up/,
    ['single-use card', 'making a payment'],
  ],
])('a store’s note when %s', (_, props, text, expected) => {
  open(props);
  expect(screen.getByText(text)).toBeTruthy();
  expect(links()).toEqual(expected);
});

test.each([true, false])('its swipe and payment are logged only with the card’s message (%s)', (isSo) => {
  const closed = jest.spyOn(GAEventCatalog.OnDemand, 'MerchantIncreaseSpendingPowerModalClose');
  const paid = jest.spyOn(GAEventCatalog.OnDemand, 'MerchantIncreaseSpendingPowerModalMakePaymentPressed');
  const declined = jest.spyOn(GAEventCatalog.SpendingPower, 'DeclinedMerchantSpendingPower');
  const calls = open({ ...left(0, 'risk'), shouldShowOnDemandMessage: isSo });
  fireEvent.press(screen.getByLabelText('Close'));
  fireEvent(screen.UNSAFE_getByType(SliceUpModal), 'swipeDown');
  fireEvent.press(screen.getByText('making a payment'));
  // The close button and the swipe each call `onClose`, but only one of these two closings is
  // logged, and only with the card's message.
  expect(calls.onClose).toHaveBeenCalledTimes(2);
  expect(calls.onMakeAPaymentPress).toHaveBeenCalledTimes(1);
  expect([closed.mock.calls.length, paid.mock.calls.length]).toEqual(isSo ? [1, 1] : [0, 0]);
  // The decline is logged with or without that message.
  expect(declined).toHaveBeenCalledWith('Tansy', 'risk');
});

// An empty ad name counts as none, so the next source is tried: the v2 term, then the ad's name,
// then the store's own.
test.each([
  [{ ad_marketplace_tile_v2: { term: 'Term' }, ad_marketplace_tile: { name: 'Ad' } }, 'Term'],
  [{ ad_marketplace_tile_v2: { term: '' }, ad_marketplace_tile: { name: 'Ad' } }, 'Ad'],
  [{ ad_marketplace_tile: { name: '' } }, 'Tansy'],
])('a store with %j is called %s', (ads, name) => {
  expect(storeDisplayName({ ...store, ...ads } as NamedStore)).toBe(name);
});

// No record at all and an amount 500 cents below zero both read as $0.00.
test.each([null, left(-500).merchantLimit])(
  'a store’s sheet shows no less than nothing for %j',
  async (limit) => {
    renderWithWrappers(
      <MerchantSpendingPowerModal store={store} merchantLimit={limit} onClose={jest.fn()} />,
      app,
    );
    expect(await screen.findByText('You can spend about $0.00 at Tansy')).toBeTruthy();
  },
);

test('the counter offer adds up its payments, a missing one as nothing', async () => {
  // 4000 + 0 + 2501 makes 6501, the order of $65.01, which is also the 5000 of spending power plus
  // the increase of 1501.
  const plans = [{ payment_amount_in_cents: 4000 }, {}, { payment_amount_in_cents: 2501 }];
  renderWithWrappers(
    <CounterOfferBottomSheet
      increasedSpendingPowerInCents={1501}
      currentSpendingPower={5000}
      paymentPlans={plans}
      onClose={jest.fn()}
    />,
    app,
  );
  expect(await screen.findByText(/with \$50\.00 of spending power, .* \$65\.01 order/)).toBeTruthy();
  // A payment without an amount keeps its step and its place in the schedule, so the third one is
  // still due after 4 weeks.
  const [today, second, third] = screen.getAllByTestId('counter-offer-step');
  expect(today).toHaveTextContent('$40.00Today');
  expect(second).toHaveTextContent('$0.002 weeks');
  expect(third).toHaveTextContent('$25.014 weeks');
});
