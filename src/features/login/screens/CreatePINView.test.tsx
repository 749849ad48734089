import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { theme } from '@/components/styles/theme';
import { post } from '@/core/http/client';
import { AlertHelper } from '@/core/utils/alertHelper';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { CreatePINView } from './CreatePINView';

const Stack = createNativeStackNavigator();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

it.each([
  ['demo-pin-reset', 'success', '9753'],
  ['used-up', 'error', '2580'],
])('with the token "%s" the fourth digit ends in %s, and %s signs in', async (token, kind, pin) => {
  const show = jest.spyOn(AlertHelper, 'show');
  render(
    <Provider store={app.store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer theme={theme}>
          <Stack.Navigator>
            <Stack.Screen name="ResetPIN" component={CreatePINView} initialParams={{ token }} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  fireEvent.changeText(screen.getByTestId('newPin'), '9753');
  await waitFor(() => expect(show).toHaveBeenLastCalledWith(kind, expect.anything(), expect.anything()));
  const { status } = await post('/v4/users/login', { phone: phones.ava, pin });
  expect(status).toBe(200);
});
