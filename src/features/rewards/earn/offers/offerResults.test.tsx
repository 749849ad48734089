/*
 * Renders the fulfilled sheet with two mock handlers and checks the waiting time and which handler
 * each button calls.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore } from '@/testing/testStore';
import { OfferFulfilledModal } from './OfferFulfilledModal';

test('a fulfilled offer says when the reward comes, and keeps its two ways on apart', async () => {
  const app = await startTestStore();
  const [close, viewPending] = [jest.fn(), jest.fn()];
  renderWithWrappers(
    <OfferFulfilledModal
      isVisible
      store="Tansy"
      spendBackRate="5%"
      onModalClose={close}
      onViewPendingSpendsPressed={viewPending}
    />,
    app,
  );
  expect(await screen.findByText('It usually takes 2-4 days')).toBeTruthy();
  fireEvent.press(screen.getByText('See pending rewards'));
  // The counts are close first, then pending: the pending button must leave close untouched.
  expect([close.mock.calls.length, viewPending.mock.calls.length]).toEqual([0, 1]);
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(screen.getByLabelText('Close'));
  // Done and the sheet's Close button share one handler, hence 2; pending stays at 1.
  expect([close.mock.calls.length, viewPending.mock.calls.length]).toEqual([2, 1]);
  await app.stop();
});
