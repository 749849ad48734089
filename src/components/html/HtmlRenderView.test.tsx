/*
 * Renders HtmlRenderView with a link, a script, a click handler and a `javascript:` address in one
 * text, then with an empty text, and checks what is drawn and which presses arrive.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { HtmlRenderView } from './HtmlRenderView';

it('draws words and links, and nothing that could run', async () => {
  const onPress = jest.fn();
  render(
    <HtmlRenderView
      content={
        '<p onclick="steal()">Read <a href="https://shop.example/terms">the terms</a>' +
        '<script>steal()</script> or <a href="javascript:steal()">this</a></p>'
      }
      renderersProps={{ a: { onPress } }}
    />,
  );
  fireEvent.press(await screen.findByText('the terms'));
  fireEvent.press(screen.getByText(/this/));
  // The view calls `onPress` with undefined and the address, hence the second argument. One entry
  // after two presses proves that the `javascript:` link stayed dead.
  expect(onPress.mock.calls.map(([, address]) => address)).toEqual(['https://shop.example/terms']);
  expect(screen.queryByText(/steal/)).toBeNull();
});

it('draws nothing for an empty text', () => {
  render(<HtmlRenderView content="" />);
  expect(screen.toJSON()).toBeNull();
});
