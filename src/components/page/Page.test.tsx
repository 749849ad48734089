/*
 * Checks which of their states the page and the list show for a given mix of props, that a retry
 * passes nothing on, and how much room the foot leaves at the bottom. The room is read from a
 * small probe inside faked safe area and tab bar contexts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { DeviceEventEmitter, Platform, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ListPage, Page } from './Page';
import { useBottomRoom } from './useBottomRoom';

/**
 * Lists what is found in this fixed order, whatever the order on screen, with the skeleton last.
 * Expected values must follow it.
 */
const shown = () => [
  ...['Content', 'Pay', 'Nothing yet', 'Try again'].filter((text) => screen.queryByText(text)),
  ...(screen.queryByRole('progressbar') ? ['skeleton'] : []),
];
const empty = <Text>Nothing yet</Text>;

// Loading wins over failure, and failure over emptiness. The foot stays with content or an empty
// state, but not with the other two.
it.each([
  [{}, ['Content', 'Pay']],
  [{ empty }, ['Pay', 'Nothing yet']],
  [{ empty, isLoading: true }, ['skeleton']],
  [{ empty, hasFailed: true }, ['Try again']],
  [{ hasFailed: true, isLoading: true }, ['skeleton']],
])('a page shows one state at a time (%#)', (props, expected) => {
  render(
    <Page {...props} onRetry={jest.fn()} foot={<Text>Pay</Text>}>
      <Text>Content</Text>
    </Page>,
  );
  expect(shown()).toEqual(expected);
});

// Rows once loaded stay, and loading or failure is shown along with them.
it.each([
  [{ data: [] }, ['Nothing yet']],
  [{ data: undefined, isLoading: true }, ['skeleton']],
  [{ data: [], hasFailed: true }, ['Try again']],
  [{ data: ['Content'] }, ['Content']],
  [{ data: ['Content'], isLoading: true }, ['Content', 'skeleton']],
  [{ data: ['Content'], hasFailed: true }, ['Content', 'Try again']],
])('a list keeps its rows, and is empty only when it has loaded (%#)', (props, expected) => {
  render(
    <ListPage<string>
      {...props}
      empty={empty}
      onRetry={jest.fn()}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  expect(shown()).toEqual(expected);
});

it('tries again without handing the press to the loader', () => {
  const onRetry = jest.fn();
  render(<Page hasFailed onRetry={onRetry} />);
  fireEvent.press(screen.getByText('Try again'), { nativeEvent: {} });
  // Compares arguments too: a press event passed on would show up here, where a mere count would
  // miss it.
  expect(onRetry.mock.calls).toEqual([[]]);
});

const Room = () => <Text testID="room">{useBottomRoom()}</Text>;

// The tab bar already takes 83 from the bottom, so 300 - 83 = 217 are left to clear.
it.each([
  ['without the tab bar', undefined, 34, 300],
  ['above the tab bar', 83, 0, 217],
])('the foot clears the phone’s bar and the keyboard %s', (_, tabBar, resting, typing) => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 34 }}>
      <BottomTabBarHeightContext value={tabBar}>
        <Room />
      </BottomTabBarHeightContext>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByTestId('room')).toHaveTextContent(String(resting));
  // The Android event is sent without the 34 of the phone's bar, so the hook has to add them to
  // reach the same 300.
  const isIOS = Platform.OS === 'ios';
  act(() => {
    DeviceEventEmitter.emit(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', {
      endCoordinates: { height: isIOS ? 300 : 300 - 34 },
    });
  });
  expect(screen.getByTestId('room')).toHaveTextContent(String(typing));
});
