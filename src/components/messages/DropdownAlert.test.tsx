/*
 * Checks `DropdownAlert` through `AlertHelper`, as the app would use it: how long an alert stays,
 * how the next one replaces it, and which lines it shows. Time is moved by hand on fake timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHelper } from '@/core/utils/alertHelper';
import { DropdownAlert } from './DropdownAlert';

// Must come before the render, so that the alert's timeout is made on the fake clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const show = (title: string) => act(() => AlertHelper.show('error', title, 'Try later'));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('an alert shown before the app is drawn isn’t lost, and goes by itself', () => {
  AlertHelper.show('success', 'Saved', 'Your address is up to date');
  render(<DropdownAlert />);
  expect(screen.getByText('Your address is up to date')).toBeTruthy();
  pass(5000);
  expect(screen.queryByText('Saved')).toBeNull();
});

// At the press 8000 ms have passed since "First" but 4000 since "Second", so a timer left from
// "First" would have closed it.
test('the next alert gets its full time, and a press closes it', () => {
  render(<DropdownAlert />);
  show('First');
  pass(4000);
  show('Second');
  expect(screen.queryByText('First')).toBeNull();
  pass(4000);
  fireEvent.press(screen.getByText('Second'));
  expect(screen.queryByText('Second')).toBeNull();
});

test.each([
  ['Error', 'Try later', ['Try later']],
  ['Error', '', ['Error']],
  ['Not saved', 'Not saved', ['Not saved']],
  ['Not saved', 'Try later', ['Not saved', 'Try later']],
])('of "%s" and "%s" it says what there is to know, once', (title, message, lines) => {
  render(<DropdownAlert />);
  act(() => AlertHelper.show('error', title, message));
  // The pattern matches all three texts, so a line too many or a wrong order fails as well.
  expect(screen.getAllByText(/^(Error|Not saved|Try later)$/).map(({ props }) => props.children)).toEqual(
    lines,
  );
});
