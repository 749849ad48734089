/*
 * Drives `Select` and `Collapse` by presses and checks both what is on screen and what callers are
 * told. Fake timers run throughout, so animation time passes only when a test advances the clock.
 * The open state is tested both ways: kept by the component itself, and owned by a small host that
 * feeds it back as a prop.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { Collapse } from './Collapse';
import { Select } from './Select';

/**
 * Each value is one more than its index, so a callback that swapped the two would be noticed:
 * 'Three' has value 3 and index 2.
 */
const items = ['One', 'Two', 'Three'].map((label, index) => ({ label, value: index + 1 }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('a drop-down field', () => {
  it('opens under the field, takes one item and says so', () => {
    // The overlay opens only from inside the callback of `measureInWindow`, so the mock has to
    // call back. With these numbers the list starts at 100 + 56 = 156.
    jest
      .spyOn(View.prototype, 'measureInWindow')
      .mockImplementation((callback) => callback(16, 100, 358, 56));
    // Both callbacks write to one array, which puts the order between them under test as well.
    const calls: unknown[] = [];
    render(
      <Select
        isOverlay
        items={items}
        label="Amount"
        required
        onValueChange={(...picked) => calls.push(picked)}
        onVisibilityChange={(isOpen) => calls.push(isOpen)}
      />,
    );
    expect(screen.queryByText('Three')).toBeNull();

    fireEvent.press(screen.getByText('Amount*'));
    fireEvent.press(screen.getByText('Three'));

    expect(calls).toEqual([true, [3, 2], false]);
    expect(screen.getByText('Three')).toBeVisible();
    // 'One' stood only in the list, so its absence shows that the list has closed, while 'Three'
    // has moved into the field.
    expect(screen.queryByText('One')).toBeNull();
  });

  it('shows the label of its first value, and the error in place of nothing', () => {
    render(<Select items={items} initialValue={2} label="Amount" errorMessage="Pick another" />);
    expect(screen.getByText('Two')).toBeVisible();
    expect(screen.getByText('Pick another')).toBeVisible();
    expect(screen.getByRole('button')).toHaveAccessibleName('Amount, Two, Pick another');
  });

  it('takes no presses while disabled', () => {
    const onPress = jest.fn();
    render(<Select items={items} label="Amount" onPress={onPress} disabled />);
    fireEvent.press(screen.getByText('Amount'));
    expect(onPress).not.toHaveBeenCalled();
  });

  it('closes the other of two lists that take turns', () => {
    function Pair() {
      // One string names the open list, so no two can be open at once; an empty one matches
      // neither label.
      const [open, setOpen] = useState('');
      return ['First', 'Second'].map((label) => (
        <Select
          key={label}
          isExtended
          items={[{ label: `${label} item`, value: 1 }]}
          label={label}
          isVisible={open === label}
          onVisibilityChange={(isOpen) => setOpen(isOpen ? label : '')}
        />
      ));
    }
    render(<Pair />);
    const openLists = () =>
      screen.getAllByRole('button').map((header) => header.props.accessibilityState?.expanded);
    fireEvent.press(screen.getByText('First'));
    expect(openLists()).toEqual([true, false]);
    // 'Second' reports true and the host stores its name. 'First' then gets `isVisible` false and
    // folds without reporting, which would otherwise clear the name again.
    fireEvent.press(screen.getByText('Second'));
    expect(openLists()).toEqual([false, true]);
  });
});

describe('a section that opens', () => {
  it('hides its body until it is open, and tells when the way is done', () => {
    const onAnimationEnd = jest.fn();
    const header = { headerTitle: 'More', headerTitleOpen: 'Less' };
    render(
      <Collapse collapseHeaderProps={header} content={<Text>Body</Text>} onAnimationEnd={onAnimationEnd} />,
    );
    expect(screen.queryByText('Body')).toBeNull();

    fireEvent.press(screen.getByText('More'));
    expect(screen.getByText('Body')).toBeOnTheScreen();
    act(() => jest.advanceTimersByTime(400));
    expect(onAnimationEnd).toHaveBeenCalledTimes(1);

    fireEvent.press(screen.getByText('Less'));
    act(() => jest.advanceTimersByTime(400));
    expect(screen.queryByText('Body')).toBeNull();
  });

  it('moves once for each press when the caller drives it', () => {
    const states: boolean[] = [];
    function Driven() {
      const [isCollapsed, setIsCollapsed] = useState(true);
      return (
        <Collapse
          isCollapsed={isCollapsed}
          disableToggle
          onPress={() => {
            // Records the value each press asks for: the first starts from true and asks for
            // false, the second the reverse. A press handled twice would leave extra entries.
            states.push(!isCollapsed);
            setIsCollapsed(!isCollapsed);
          }}
          collapseHeaderProps={{ headerTitle: 'More' }}
          content="Body"
        />
      );
    }
    render(<Driven />);
    fireEvent.press(screen.getByText('More'));
    expect(screen.getByText('Body')).toBeOnTheScreen();
    fireEvent.press(screen.getByText('More'));
    expect(states).toEqual([false, true]);
  });
});
