/*
 * Checks the buttons as a user or a screen reader meets them: which states take a press, what name
 * is announced, and what is shown while loading. Colours are tested on buttonLook directly,
 * without rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { BaseButton } from './BaseButton';
import { buttonLook } from './buttonTypes';
import { VorplaButtonsV2 } from './VorplaButtonsV2';

describe('VorplaButtonsV2', () => {
  // Each row gives a name, the extra props and the number of handler calls expected after one
  // press. Three different props must block the press, and the enabled row proves that the press
  // would otherwise arrive.
  it.each([
    ['enabled', {}, 1],
    ['disabled', { disabled: true }, 0],
    ['loading', { isLoading: true }, 0],
    ['ignoring touches', { ignoreTouchEvents: true }, 0],
  ])('takes presses when %s: %o', (_name, props, presses) => {
    const onPress = jest.fn();
    render(<VorplaButtonsV2 title="Pay now" onPress={onPress} {...props} />);
    fireEvent.press(screen.getByRole('button', { name: 'Pay now' }));
    expect(onPress).toHaveBeenCalledTimes(presses);
  });

  // While loading the title isn't rendered, so the name can only come from the accessibility
  // label; finding the button by name and not finding the text checks both sides.
  it('keeps its name, but shows dots in place of the title while it loads', () => {
    render(<VorplaButtonsV2 title="Pay now" isLoading />);
    expect(screen.getByRole('button', { name: 'Pay now', busy: true })).toBeOnTheScreen();
    expect(screen.queryByText('Pay now')).toBeNull();
    expect(screen.getByTestId('loading-dots')).toBeOnTheScreen();
  });

  it.each([
    ['contained_darkPurple', false, { fill: '#382757', border: '#382757', content: '#FFFFFF' }],
    ['contained_white', false, { fill: '#FFFFFF', border: '#FFFFFF', content: '#382757' }],
    ['contained_red', true, { fill: '#E8E8E8', content: '#5E5E5E' }],
    ['outlined_darkPurple', false, { fill: 'card', border: '#382757', content: '#382757' }],
    ['outlined_darkPurple', true, { border: '#E8E8E8', content: '#5E5E5E' }],
    ['flat_violet', false, { content: '#8333D4' }],
    ['unknown', false, {}],
    ['unknown', true, { content: '#5E5E5E' }],
  ])('looks right as %s (disabled: %s)', (type, disabled, look) => {
    // toEqual ignores keys whose value is undefined, so {} means that no colour is set, not that
    // the keys are absent. The third argument is the card colour: 'card' turns up as fill for the
    // enabled outlined type only, and the disabled one has no fill.
    expect(buttonLook(type as Parameters<typeof buttonLook>[0], disabled, 'card')).toEqual(look);
  });
});

// The first two labels come from the icon table of BaseButton by way of the translations; the
// third shows that an explicit label beats the table for the same glyph.
it('names the usual icon buttons for screen readers', () => {
  render(
    <>
      <BaseButton type="icon" icon="close" />
      <BaseButton type="icon" icon="arrow-back" />
      <BaseButton type="icon" icon="close" accessibilityLabel="Dismiss offer" />
    </>,
  );
  expect(screen.getAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual([
    'Close',
    'Back',
    'Dismiss offer',
  ]);
});
