/*
 * Checks where the newer prompt leads and what it stores, with a device registration that always
 * fails. Each case opens a screen, puts the prompt over it, presses the button and expects to be
 * back on that screen. The route's parameters then show whether the app tour was requested.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getNotificationModalShown, setNotificationModalShown } from '@/core/storage/appStorage';
import { createStore } from '@/core/store/store';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { NotificationPermissionModalV2 } from './NotificationPermissionModalV2';
import { registerDevice } from './model/pushDevice';

// Automatic mocks: no real registration or permission sync runs, and the sync simply returns
// undefined.
jest.mock('./model/pushDevice');
jest.mock('./model/pushPermission');

const Root = createNativeStackNavigator();
const Tab = createNativeStackNavigator();
const Empty = () => null;

/** As in the app, the screen below the prompt lies within a navigator of its own. */
function Tabs() {
  return (
    <Tab.Navigator>
      <Tab.Screen name="StoreDirectory" component={Empty} />
      <Tab.Screen name="Orders" component={Empty} />
    </Tab.Navigator>
  );
}

// Only the store directory without `disableAppTour` leads to the tour; the other rows each change
// one of those two conditions.
test.each([
  ['StoreDirectory', undefined, true],
  ['StoreDirectory', { disableAppTour: true }, false],
  ['Orders', undefined, false],
] as const)(
  'over %s, with %j, it closes also when the phone fails; the tour follows: %s',
  async (below, params, hasTour) => {
    // Starts from `no`, so the `yes` expected below can only come from this run.
    await setNotificationModalShown('no');
    jest.mocked(registerDevice).mockRejectedValue(new Error('No token'));
    const { navigation } = renderWithWrappers(
      <Root.Navigator>
        <Root.Screen name="Protected" component={Tabs} />
        <Root.Screen name="NotificationPermission" component={NotificationPermissionModalV2} />
      </Root.Navigator>,
      { store: createStore() },
    );
    act(() => navigation.navigate(below));
    act(() => navigation.navigate('NotificationPermission', params));
    // Checked before the button is pressed: showing the prompt is enough to set the flag.
    expect(await getNotificationModalShown()).toBe('yes');

    fireEvent.press(screen.getByText('Continue'));
    // The press starts asynchronous work, so the return to the screen has to be waited for.
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(below));
    expect(navigation.getCurrentRoute()?.params).toEqual(
      hasTour ? { showAppTour: true, scrollUp: false } : undefined,
    );
  },
);
