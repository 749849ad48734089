import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import {
  getSeenMerchantSpendingPowerTooltip,
  setSeenMerchantSpendingPowerTooltip,
} from '@/core/storage/appStorage';
import { getUnderwritingSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getCohortGroupsSuccess } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';
import { Footer3DotsModal } from './Footer3DotsModal';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

const limit = { merchant_spending_power: 10000, available_merchant_spending_power: 5000, decline_code: '' };
const onFavorite = jest.fn();
type Given = Partial<ComponentProps<typeof Footer3DotsModal>>;

async function open(given: Given = {}) {
  renderWithWrappers(
    <Footer3DotsModal
      isVisible
      isFavorite={false}
      hasActiveOffer={false}
      merchantLimit={limit}
      isMerchantSpendingPowerFeatureEnable
      shouldShowCreditLimit={false}
      showPaymentPlans={false}
      marginBottom={64}
      onClose={jest.fn()}
      onShowMerchantSpendingPower={jest.fn()}
      onShowActiveOffer={jest.fn()}
      onShowPaymentPlans={jest.fn()}
      onFavorite={onFavorite}
      {...given}
    />,
    app,
  );
  await screen.findByTestId('modal-host');
}
const rows = ['Spending power', 'View deals', 'Payment plans', 'Save to favorites'];
const shown = () => rows.filter((row) => screen.queryByText(row));

test.each<[string, Given, string[]]>([
  ['a store with a limit', {}, ['Spending power', 'Save to favorites']],
  ['all there is', { hasActiveOffer: true, showPaymentPlans: true }, rows],
  ['a store without a limit', { merchantLimit: null }, ['Save to favorites']],
  ['one limit for all stores', { merchantLimit: null, shouldShowCreditLimit: true }, ['Spending power']],
  ['a shop without the feature', { isMerchantSpendingPowerFeatureEnable: false }, ['Save to favorites']],
])('the menu of %s', async (_, given, expected) => {
  await open(given);
  expect(shown()).toEqual(expected);
});

test('who was turned down sees no spending power', async () => {
  const disqualified_reasons = { is_denied: true, decline_reason_code: 'age' };
  app.store.dispatch(
    getUnderwritingSuccess({ decisioning_status: { is_eligible: false, disqualified_reasons } }),
  );
  await open();
  expect(shown()).toEqual(['Save to favorites']);
});

test('the heart and its row each turn it once', async () => {
  await open({ isFavorite: true });
  fireEvent.press(screen.getByLabelText('Save to Favorite'));
  expect(onFavorite).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Save to favorites'));
  expect(onFavorite).toHaveBeenCalledTimes(2);
});

describe('the word on spending power', () => {
  const explained = 'See what you can spend at this store';
  beforeEach(() => setSeenMerchantSpendingPowerTooltip('no'));
  const join = () => act(() => void app.store.dispatch(getCohortGroupsSuccess(['tooltip_test'])));

  test('comes once', async () => {
    join();
    await open();
    await waitFor(async () => expect(await getSeenMerchantSpendingPowerTooltip()).toBe('yes'));
  });

  test.each<[string, Given, boolean]>([
    ['who isn’t to see it', {}, false],
    ['a store that declines', { merchantLimit: { ...limit, decline_code: 'late' } }, true],
  ])('stays away for %s', async (_, given, isTester) => {
    if (isTester) join();
    await open(given);
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(screen.queryByText(explained)).toBeNull();
    expect(await getSeenMerchantSpendingPowerTooltip()).toBe('no');
  });
});
