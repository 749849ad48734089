/*
 * Joins page, shopper and trace data into one context and builds the four tracker hooks on it. The
 * factories run again at each render, yet the trackers last, because React keeps hook state by the
 * order of calls in the component. While tracking is on, the events of all four go into the
 * screen's single aggregator.
 */
import { useState } from 'react';
import { useEventTrackerHookV2 } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { createClickTracker, createCustomEventTracker } from './clickTracker';
import { createImpressionTracker } from './impressionTracker';
import { createListTracker } from './listTracker';
import { useTraceID } from './traceContext';
import { generateUuid, getTimestamp } from './trackerIds';
import type { TrackerContext } from './trackerTypes';
import { useEventAggregator } from './useEventAggregator';

interface Options {
  currentPage: string;
  userId?: string;
  traceId?: string;
  /** Only an explicit false switches this screen's tracking off. */
  enabled?: boolean;
}

/** Trackers of one screen: what its shopper saw and touched there. */
export function useEventTracker({ currentPage, userId, traceId, enabled }: Options) {
  // The flag hook stands left of && so that it runs in every render.
  const isOn = useEventTrackerHookV2() && enabled !== false;
  const profileId = useAppSelector(selectShopperId);
  const [pageUuid] = useState(() => generateUuid('page'));
  const trace = useTraceID();
  const aggregateEvent = useEventAggregator();

  // Read while rendering, so a renewed trace id reaches the events after the next render. A
  // traceId passed in takes precedence.
  const screenTraceId = traceId || trace.getTraceId();
  const parentTraceId = trace.getParentTraceId();

  // While tracking is off both functions are still there but do nothing. The factories therefore
  // return their real hooks, and the hook order survives a switch of the flag.
  const context: TrackerContext = {
    aggregateEvent: isOn ? aggregateEvent : () => {},
    createBaseEvent: (eventName, groupId, identifierName) =>
      isOn
        ? {
            current_page: currentPage,
            page_uuid: pageUuid,
            event_name: eventName,
            user_uuid: userId || (profileId ? String(profileId) : 'unknown'),
            timestamp: getTimestamp(),
            group_event_uuid: groupId,
            trace_uuid: screenTraceId,
            ...(parentTraceId ? { parent_trace_uuid: parentTraceId } : {}),
            ...(identifierName?.trim() ? { identifier_name: identifierName } : {}),
          }
        : {},
  };

  return {
    useListTracker: createListTracker(context),
    useImpressionTracker: createImpressionTracker(context),
    useClickTracker: createClickTracker(context),
    useCustomEventTracker: createCustomEventTracker(context),
    getTraceId: () => screenTraceId,
    getParentTraceId: () => parentTraceId,
  };
}
