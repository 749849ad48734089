import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, waitForState } from '@/testing/testStore';
import { LoyaltyOnboardingModal } from './LoyaltyOnboardingModal';

test('a link leads former members back in with one press, and members straight to their points', async () => {
  const app = await startTestStore();
  await app.signIn(phones.chloe);
  app.store.dispatch(getProfile());
  const open = () => renderWithWrappers(<LoyaltyOnboardingModal />, app, { routes: ['Rewards'] });
  const first = open();
  await act(() => waitForState(app, (state) => state.menu.loyaltyUser?.active === false));
  fireEvent.press(screen.getByText('Join for free'));
  await waitFor(() => expect(first.navigation.getCurrentRoute()?.name).toBe('Rewards'));
  first.unmount();

  const { navigation } = open();
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Rewards'));
  await app.stop();
});
