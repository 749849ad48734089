/*
 * Makes one set of trace ids, shares it through context and, while the feature flag is on, lets it
 * follow the navigation state.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useEventTrackerHookV2 } from '@/core/flags/featureFlags';
import type { NavigationStateLike } from '@/navigation/routes/service';
import { complain } from '../events/complain';
import { TraceContext } from './traceContext';
import { DEFAULT_ROOT_PAGES, createTraceIds } from './traceIds';

type Props = { children: ReactNode; rootPages?: string[] };

/** Gives the screens below one trace id per way through the app. Belongs right inside the navigation container. */
export function TraceIDProvider({ children, rootPages = DEFAULT_ROOT_PAGES }: Props) {
  const navigation = useNavigation();
  const isOn = useEventTrackerHookV2();
  // createTraceIds is passed, not called, so React runs it for the first render only and the
  // context value stays the same object.
  const [traceIds] = useState(createTraceIds);

  useEffect(() => {
    if (!isOn) return;
    // addListener returns its unsubscribe function, which the effect hands back as its cleanup. A
    // rootPages array made anew on each render would resubscribe every time.
    return navigation.addListener('state' as never, (event: { data?: { state?: NavigationStateLike } }) => {
      try {
        traceIds.followNavigation(event.data?.state, rootPages);
      } catch (error) {
        complain('Error handling navigation state change', error);
      }
    });
  }, [isOn, navigation, rootPages, traceIds]);

  return <TraceContext value={traceIds}>{children}</TraceContext>;
}
