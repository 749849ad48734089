import { useNavigation, useNavigationState } from '@react-navigation/native';
import { useRouteParams } from '@/navigation/routes/hooks';
import { getActiveRouteName, type NavigationStateLike } from '@/navigation/routes/service';

/** Back to where the shopper was; in the shop the tour of the app follows, unless its opener says otherwise. */
export function useLeavePermissionPrompt(): () => void {
  const navigation = useNavigation();
  const { disableAppTour } = useRouteParams<'NotificationPermission'>();
  // What lies below is the tab bar: it is the screen in its open tab that counts.
  const below = useNavigationState(({ routes, index }) =>
    index > 0 ? getActiveRouteName({ routes, index: index - 1 } as NavigationStateLike) : undefined,
  );
  return () => {
    navigation.goBack();
    if (!disableAppTour && below === 'StoreDirectory') {
      navigation.navigate('StoreDirectory', { showAppTour: true, scrollUp: false });
    }
  };
}
