/*
 * Checks when `useEndOfStart` ends the start for somebody signed in: at 200 ms with no telling
 * screen mounted, at 1500 ms with one whose content stays `false`. Time is moved to one
 * millisecond before the limit and then onto it, so that an end that comes too early fails as well
 * as one that comes too late.
 */
import { act } from '@testing-library/react-native';
import { selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore } from '@/testing/testStore';
import { useEndOfStart } from './useStartUpConditions';

function TellingScreen() {
  useFirstContent(false);
  return null;
}

function App({ isTelling }: { isTelling: boolean }) {
  useEndOfStart(true, true);
  return isTelling ? <TellingScreen /> : null;
}

test.each([
  ['a screen that tells of its content is waited for, not for ever', true, 1500],
  ['a screen that doesn’t tell gets its data at once', false, 200],
])('%s', async (_case, isTelling, endsAfter) => {
  const app = await startTestStore();
  // Before the render, so that both timeouts of the hook are set on the fake clock.
  jest.useFakeTimers();
  renderWithWrappers(<App isTelling={isTelling} />, app);
  const hasEnded = () => selectIsFirstContentPainted(app.store.getState());
  act(() => void jest.advanceTimersByTime(endsAfter - 1));
  expect(hasEnded()).toBe(false);
  act(() => void jest.advanceTimersByTime(1));
  expect(hasEnded()).toBe(true);
  jest.useRealTimers();
  await app.stop();
});
