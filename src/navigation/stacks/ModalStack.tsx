import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { BiometricsVerificationView } from '@/features/auth/biometrics/BiometricsVerificationView';
import { ProtectedStack, type ProtectedStackProps } from './ProtectedStack';

const Stack = createNativeStackNavigator();

/** Everything a signed-in shopper can open: the tabs, and beside them the flows that any tab opens. */
export function ModalStack(props: ProtectedStackProps) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={openScreenRouter}>
      <Stack.Screen name="Protected">{() => <ProtectedStack {...props} />}</Stack.Screen>
      <Stack.Screen
        name="BiometricVerificationView"
        component={BiometricsVerificationView}
        options={{ animation: 'none', gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
