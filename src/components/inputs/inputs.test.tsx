/*
 * Renders the input components with the native testing library and drives them through presses and
 * text changes, as a form would. The check box cases record calls to `onChange` in order, so they
 * cover both the report made on mounting and the reports made by presses. Their expected values
 * follow from how `useCheckBox` picks between its held state and the form's `value`. The last
 * cases cover a radio box, a masked text field and an error text that appears after a delay.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { CheckBoxWithInput } from './CheckBoxWithInput';
import { RadioBox } from './RadioBox';
import { TextInput } from './TextInput';

/**
 * A function, so each call searches the current tree. `getByRole` throws when several match, so
 * the case with two boxes uses `getAllByRole`.
 */
const box = () => screen.getByRole('checkbox');

describe('CheckBoxWithInput', () => {
  it('reports its first value once, then every press', () => {
    const onChange = jest.fn();
    render(<CheckBoxWithInput contentText="Remember me" checkBoxProps={{ initialValue: true, onChange }} />);
    // The first report comes from an effect on mounting, before any press.
    expect(onChange.mock.calls).toEqual([[true]]);
    fireEvent.press(screen.getByText('Remember me'));
    expect(onChange.mock.calls).toEqual([[true], [false]]);
    expect(box()).not.toBeChecked();
  });

  // The form's `value` has to win over the held state. After the first press both are false; Reset
  // makes only the form's true, without a report. The next press must therefore report false
  // again, where the held state alone would give true.
  it('follows the form’s value, and never wipes it', () => {
    const values: boolean[] = [];
    function Form() {
      const [value, setValue] = useState(true);
      const onChange = (next: boolean) => {
        values.push(next);
        setValue(next);
      };
      return (
        <>
          <CheckBoxWithInput contentText="Autopay" checkBoxProps={{ value, onChange }} />
          <Text onPress={() => setValue(true)}>Reset</Text>
        </>
      );
    }
    render(<Form />);
    expect(box()).toBeChecked();
    fireEvent.press(box());
    expect(box()).not.toBeChecked();
    fireEvent.press(screen.getByText('Reset'));
    fireEvent.press(box());
    expect(values).toEqual([true, false, false]);
  });

  // `value` is fixed at false here, so the press may report true but the box must stay unchecked.
  it('leaves the change to the form when told to', () => {
    const onChange = jest.fn();
    render(
      <CheckBoxWithInput
        contentText="Autopay"
        checkBoxProps={{ value: false, onChange, immediateUpdateOnValueChange: true }}
      />,
    );
    fireEvent.press(box());
    // Mounting has already reported false, hence the check of the last call alone.
    expect(onChange).toHaveBeenLastCalledWith(true);
    expect(box()).not.toBeChecked();
  });

  // The held state has to flip even with `immediateUpdateOnValueChange`, as an indeterminate box
  // ignores `value`. Otherwise both presses would report true.
  it('reports on and off by turns while it is indeterminate', () => {
    const onChange = jest.fn();
    render(
      <CheckBoxWithInput
        contentText="All"
        isIndeterminate
        immediateUpdateOnValueChange
        onChange={onChange}
      />,
    );
    fireEvent.press(box());
    fireEvent.press(box());
    expect(onChange.mock.calls).toEqual([[false], [true], [false]]);
  });

  it('ignores presses anywhere on a disabled row, but takes them on one with an error', () => {
    const onDisabled = jest.fn();
    const onWrong = jest.fn();
    render(
      <View>
        <CheckBoxWithInput
          disabled
          contentElement={<Text>Locked</Text>}
          checkBoxProps={{ onChange: onDisabled }}
        />
        <CheckBoxWithInput error errorMessage="Please agree." contentText="Agree" onChange={onWrong} />
      </View>,
    );
    fireEvent.press(screen.getByText('Locked'));
    screen.getAllByRole('checkbox').forEach((control) => fireEvent.press(control));
    // The single false is the report on mounting; neither the press on the text nor the one on the
    // box adds to it.
    expect(onDisabled.mock.calls).toEqual([[false]]);
    expect(onWrong.mock.calls).toEqual([[false], [true]]);
    expect(screen.getByText('Please agree.')).toBeOnTheScreen();
  });
});

it('RadioBox is one control for a screen reader, and a press chooses it once', () => {
  const onPress = jest.fn();
  render(<RadioBox title="Pay in 4" subtitle="0% interest" isSelected onPress={onPress} />);
  // `getByRole` fails on a second match, so this line also proves that title and subtitle form one
  // radio control.
  fireEvent.press(screen.getByRole('radio', { checked: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

describe('TextInput', () => {
  it('gives the form the masked text', () => {
    const onChangeText = jest.fn();
    render(
      <TextInput
        label="Phone"
        maskType="custom"
        maskOptions={{ mask: '(999) 999-9999' }}
        onChangeText={onChangeText}
      />,
    );
    // The event carries bare digits, as typed; the form and the display must both get the masked
    // text.
    fireEvent.changeText(screen.getByLabelText('Phone'), '4155550123');
    expect(onChangeText).toHaveBeenCalledWith('(415) 555-0123');
    expect(screen.getByLabelText('Phone')).toHaveDisplayValue('(415) 555-0123');
  });

  it('shows the error behind its icon after the keyboard has gone', () => {
    jest.useFakeTimers();
    render(<TextInput label="Date of birth" error errorTooltipText="You have to be 18 or older." />);
    fireEvent.press(screen.getByRole('button', { name: 'Error' }));
    // The error text must not be there right after the press. Fake timers make the wait exact, and
    // `act` lets React render what the timer changes.
    expect(screen.queryByText('You have to be 18 or older.')).toBeNull();
    act(() => jest.advanceTimersByTime(250));
    expect(screen.getByText('You have to be 18 or older.')).toBeOnTheScreen();
    jest.useRealTimers();
  });
});
