/*
 * Tests the page for a new PIN inside a real stack navigator, against a test store that is started
 * before each test and stopped after it. One test follows a PIN from the fourth digit to the
 * alert, the route and a login; the other checks that the layout yields to the keyboard.
 */
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { post } from '@/core/http/client';
import { AlertHelper } from '@/core/utils/alertHelper';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { CreatePINView } from './CreatePINView';

const Stack = createNativeStackNavigator();
const Menu = () => null;

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

// Each row holds the token, the kind of alert, the route at the end and the PIN that signs in
// afterwards. An accepted token makes 9753 valid and returns to Menu; a refused one stays on
// ResetPIN and leaves 2580 in force.
it.each([
  ['demo-pin-reset', 'success', 'Menu', '9753'],
  ['used-up', 'error', 'ResetPIN', '2580'],
])(
  'with the token "%s" the fourth digit ends in %s on %s, and %s signs in',
  async (token, kind, route, pin) => {
    const show = jest.spyOn(AlertHelper, 'show');
    const { navigation } = renderWithWrappers(
      <Stack.Navigator>
        <Stack.Screen name="Menu" component={Menu} />
        <Stack.Screen name="ResetPIN" component={CreatePINView} />
      </Stack.Navigator>,
      app,
    );
    // Menu is the first screen, so pushing on top of it gives goBack somewhere to land.
    act(() => navigation.dispatch(StackActions.push('ResetPIN', { token })));
    // Fills in all four digits at once and presses no button: completing the code must be enough
    // to send it.
    fireEvent.changeText(screen.getByTestId('newPin'), '9753');
    await waitFor(() => expect(show).toHaveBeenLastCalledWith(kind, expect.anything(), expect.anything()));
    expect(navigation.getCurrentRoute()).toMatchObject({ name: route });
    // Asks the backend itself, since an alert alone wouldn't prove which PIN is in force.
    const { status } = await post('/v4/users/login', { phone: phones.ava, pin });
    expect(status).toBe(200);
  },
);

it('makes room for the keyboard', async () => {
  renderWithWrappers(
    <Stack.Navigator>
      <Stack.Screen name="ResetPIN" component={CreatePINView} />
    </Stack.Navigator>,
    app,
  );
  // Collects paddingBottom from each ancestor of the field, so the test doesn't depend on which of
  // them makes the room.
  const roomsBelowField = () => {
    const rooms = [];
    for (let view = screen.getByTestId('newPin').parent; view; view = view.parent)
      rooms.push(StyleSheet.flatten(view.props.style)?.paddingBottom);
    return rooms;
  };
  // Without this check, a padding of 300 that was there from the start would let the test pass.
  expect(roomsBelowField()).not.toContain(300);
  act(() => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { height: 300 } }));
  await waitFor(() => expect(roomsBelowField()).toContain(300));
});
