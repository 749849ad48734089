/*
 * Presses the switch by its button role and reads its state from what it tells screen readers, so
 * colours and layout can change without breaking these tests.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ToggleSwitch } from './ToggleSwitch';

const isOn = () => screen.getByRole('button').props.accessibilityState.checked;

it('flips and reports at a press', () => {
  const onValueChange = jest.fn();
  render(<ToggleSwitch onValueChange={onValueChange} />);
  fireEvent.press(screen.getByRole('button'));
  expect(isOn()).toBe(true);
  expect(onValueChange.mock.calls).toEqual([[true]]);
});

it('leaves the flipping to a caller with an own press, and follows the value', () => {
  const onValueChange = jest.fn();
  const onPress = jest.fn();
  const props = { onPress, onValueChange };
  render(<ToggleSwitch {...props} value={false} />);
  fireEvent.press(screen.getByRole('button'));
  // Still off after one press: the caller's `onPress` replaces the built-in handler, so nothing
  // flips and nothing is reported.
  expect([isOn(), onPress.mock.calls.length, onValueChange.mock.calls.length]).toEqual([false, 1, 0]);
  screen.rerender(<ToggleSwitch {...props} value />);
  expect(isOn()).toBe(true);
});

it('ignores presses while disabled', () => {
  // Starts on, so a press that got through would show as off.
  render(<ToggleSwitch initialValue disabled />);
  fireEvent.press(screen.getByRole('button'));
  expect(isOn()).toBe(true);
});
