/*
 * Measures how long a page or a part of it is on show. A start is remembered under its key and
 * passed to the aggregator as pending; the matching end takes it out again and sends the time
 * between them. Unmounting ends what is still running. The hook keeps one instance per component,
 * which reads the newest context and options whenever it reports.
 */
import { useEffect, useState } from 'react';
import { complain, harmless } from '../events/complain';
import { generateUuid } from './trackerIds';
import { impressionTrackerStub } from './trackerStubs';
import type { Identifier, ImpressionTracker, TrackerContext, TrackerOptions } from './trackerTypes';
import type { EventData, TrackerEvent } from './types';
import { useLatest } from './useLatest';

const PAGE = 'page';

type Latest = { readonly current: { context: TrackerContext; options: TrackerOptions } };

/** Follows what a screen shows and hides itself: parts of it, or the page as a whole. */
class ImpressionTracking implements ImpressionTracker {
  private readonly groupId = generateUuid('group');
  /**
   * Impressions that have started and not ended, keyed by the id as text, or by 'page' when no id
   * is given. startTime is in milliseconds.
   */
  private readonly running = new Map<
    string,
    { startTime: number; id?: Identifier; name?: string; data: EventData }
  >();

  constructor(private readonly latest: Latest) {}

  trackImpression = harmless((id?: Identifier, name?: string, data: EventData = {}) => {
    const key = id ? String(id) : PAGE;
    if (this.running.has(key)) return;
    const { context, options } = this.latest.current;
    const startTime = Date.now();
    // Stored before the event is built: if getEventFields throws, the impression still counts as
    // running and a later end can be reported.
    this.running.set(key, { startTime, id, name, data });
    context.aggregateEvent(
      this.eventOf(id, name, { impression_state: 'start', duration_in_seconds: 0, ...data }),
      {
        isPendingImpression: true,
        impressionData: {
          startTime,
          identifierId: id,
          identifierName: name,
          eventNameBase: options.event_name,
          groupUuid: this.groupId,
        },
      },
    );
  });

  trackImpressionEnd = harmless((id?: Identifier, name?: string, data: EventData = {}) => {
    const key = id ? String(id) : PAGE;
    const impression = this.running.get(key);
    if (!impression) return;
    // Removed before sending, so a repeated end finds nothing and returns.
    this.running.delete(key);
    // A start at 1000 and an end at 3500 give (3500 - 1000) / 1000 = 2.5 seconds. The data of the
    // start, then that of the end, are laid over these values and win on equal keys.
    this.latest.current.context.aggregateEvent(
      this.eventOf(id, name ?? impression.name, {
        impression_state: 'end',
        duration_in_seconds: (Date.now() - impression.startTime) / 1000,
        ...impression.data,
        ...data,
      }),
    );
  });

  endAll() {
    // The walk goes over a copy, since trackImpressionEnd deletes from the map meanwhile.
    for (const { id, name, data } of [...this.running.values()]) {
      this.trackImpressionEnd(id, name, { ended_by: 'component_unmounted', ...data });
    }
  }

  private eventOf(id: Identifier | undefined, name: string | undefined, data: EventData) {
    const { context, options } = this.latest.current;
    return {
      ...context.createBaseEvent(options.event_name, this.groupId, name),
      ...options.getEventFields?.(),
      event_data: data,
      ...(id === undefined || id === null ? {} : { identifier_id: id }),
    } as TrackerEvent;
  }
}

export function createImpressionTracker(
  context?: Partial<TrackerContext>,
): (options: TrackerOptions) => ImpressionTracker {
  if (!context?.createBaseEvent || !context.aggregateEvent) {
    complain('createImpressionTracker: Invalid context provided, returning stub implementation');
    return () => impressionTrackerStub;
  }
  return function useImpressionTracker(options) {
    const latest = useLatest({ context: context as TrackerContext, options });
    const [tracker] = useState(() => new ImpressionTracking(latest));
    // The tracker stays the same object, so this cleanup waits for the unmount and does not run
    // between renders.
    useEffect(() => () => tracker.endAll(), [tracker]);
    if (options?.event_name) return tracker;
    complain('useImpressionTracker: Invalid options provided, returning stub implementation');
    return impressionTrackerStub;
  };
}
