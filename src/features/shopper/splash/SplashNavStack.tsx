/*
 * Supplies the splash and the retry screen as ready elements to one stack, without headers or
 * transitions, so switching between them shows no movement.
 */
import { RouteStack } from '@/navigation/routes/RouteStack';
import { AppLoadingView } from './AppLoadingView';
import { PoorInternetConnectionModal } from './PoorInternetConnectionModal';

export function SplashNavStack() {
  return (
    <RouteStack
      name="SplashNav"
      screenOptions={{ headerShown: false, presentation: 'modal', animation: 'none' }}
      given={{ SplashScreen: <AppLoadingView />, PoorConnectionModal: <PoorInternetConnectionModal /> }}
    />
  );
}
