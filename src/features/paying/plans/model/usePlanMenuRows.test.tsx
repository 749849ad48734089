/*
 * Checks where the account tab's rows lead: it renders the hook over a store with the given
 * cohorts and fee plan flag, presses every row, and compares the screens navigated to. The cases
 * cover joining with the flag on and off, no row at all, and a member's own page.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { rootReducer } from '@/core/store/rootReducer';
import { usePlanMenuRows } from './usePlanMenuRows';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outside variables only if their
 * names begin with `mock`.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

test.each<[string[], boolean, string[]]>([
  [['vorpla_lumivo_fee_preview'], true, ['PremiumAndLumivoOnboardingPageV2']],
  [['vorpla_lumivo_fee_preview', 'vorpla_premium_preview'], true, ['PremiumAndLumivoOnboardingPageV2']],
  [['vorpla_lumivo_fee_preview', 'vorpla_premium_preview'], false, ['VorplaPremiumOnboardingModalV2']],
  [['vorpla_lumivo_fee_preview'], false, []],
  [['vorpla_lumivo_member'], true, ['VorplaLumivoAccountPage']],
])('the account tab of %j, with the fee plan on: %s, leads to %j', (userCohorts, isFeePlanOn, screens) => {
  const start = rootReducer(undefined, { type: 'start' });
  const remoteConfigsV2 = { mobile_5697_asf: isFeePlanOn };
  const directory = { ...start.storeDirectorySlice, userCohorts, remoteConfigsV2 };
  // The reducer ignores actions and returns the same state, so nothing can change a case's cohorts
  // midway.
  const store = configureStore({ reducer: () => ({ ...start, storeDirectorySlice: directory }) });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  // The cases share one mock; without this, earlier calls would be counted again.
  mockNavigate.mockClear();
  renderHook(usePlanMenuRows, { wrapper }).result.current.forEach(({ onPress }) => onPress());
  expect(mockNavigate.mock.calls.map(([, params]) => params.screen)).toEqual(screens);
});
