/*
 * Draws nothing; it listens to the navigation container and passes the current route's key and
 * title to the page.
 */
import { use, useEffect } from 'react';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { followScreens } from '@/platform/page';

/** Keeps the browser's title and the keyboard's focus with the screen in front. */
export function PageOfScreen() {
  const navigation = use(NavigationContainerRefContext);
  useEffect(() => {
    if (!navigation) return undefined;
    const page = followScreens();
    const show = () => {
      // Before the container is ready there is no route to ask for, and the page is left as it is.
      const route = navigation.isReady() ? navigation.getCurrentRoute() : undefined;
      const options: { title?: string } | undefined = route && navigation.getCurrentOptions();
      if (route) page.show({ key: route.key, title: options?.title });
    };
    // Covers a container that was ready before the listeners were added.
    show();
    // Options have their own event, as a title can change without a change of route.
    const ends = [navigation.addListener('state', show), navigation.addListener('options', show), page.stop];
    return () => ends.forEach((end) => end());
  }, [navigation]);
  return null;
}
