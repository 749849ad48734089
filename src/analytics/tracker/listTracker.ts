/*
 * Turns a list's viewability callbacks into impressions and its presses into click events. An item
 * that comes into view is kept in a map with its start time and place, and a pending start goes to
 * the aggregator; when it leaves view, the entry is removed and an end with the duration is sent.
 * A press looks in the same map for the item's place on the screen. The hook keeps one
 * ListTracking per component, so its handlers keep their identity while options are read anew for
 * each event.
 */
import { useState } from 'react';
import { complain, harmless } from '../events/complain';
import { generateUuid } from './trackerIds';
import { listTrackerStub } from './trackerStubs';
import type { Identifier, ListTracker, ListTrackerOptions, TrackerContext, ViewToken } from './trackerTypes';
import type { EventData, TrackerEvent } from './types';
import { useLatest } from './useLatest';

type Latest<T> = { readonly current: { context: TrackerContext; options: ListTrackerOptions<T> } };
/**
 * Both indexes count from 0 and become 1-based only when reported. startTime is in milliseconds.
 */
type Seen<T> = { item: T; originalIndex: number; visibleIndex: number; startTime: number };

/** Positions are told from 1 on. */
const place = (index: number) => (index < 0 ? 1 : index + 1);

function identify(item: unknown): { id: Identifier; name: string } {
  // A string or number id is taken as it is, 0 included; anything else gets a generated id, new at
  // each call.
  const id = (item as { id?: unknown })?.id;
  const hasId = typeof id === 'string' || typeof id === 'number';
  return { id: hasId ? id : generateUuid('item'), name: 'list_item' };
}

/** Follows a scrolling list: which items were seen for how long, and which were pressed. */
class ListTracking<T> {
  private readonly groupId = generateUuid('group');
  private readonly tracked = new Map<string, Seen<T>>();

  constructor(private readonly latest: Latest<T>) {}

  onViewableItemsChanged: ListTracker<T>['onViewableItemsChanged'] = ({ changed, viewableItems }) => {
    // Positions are gathered first, because a token carries its index in the list but not its
    // place among the visible items. Each token has its own try, so one unreadable item does not
    // stop the rest.
    const visible = new Map<string, number>();
    viewableItems.forEach((token, position) => {
      try {
        if (token.item) visible.set(this.keyOf(token), position);
      } catch (error) {
        complain('Error calculating visible index', error);
      }
    });
    for (const token of changed) {
      try {
        if (token.item) this.follow(token, visible);
      } catch (error) {
        complain('Error processing viewability change', error);
      }
    }
  };

  getItemProps: ListTracker<T>['getItemProps'] = (item, index) => ({
    onItemPress: harmless(() => {
      const { id, name } = this.identifierOf(item);
      const { context, options } = this.latest.current;
      // Finds the entry when the list's key is the same text as the id. -1 means no entry:
      // visible_index is then told as 1, and position uses the list index.
      const visibleIndex = this.tracked.get(String(id))?.visibleIndex ?? -1;
      const data = {
        original_index: place(index),
        visible_index: place(visibleIndex),
        position: this.positionOf(item, visibleIndex >= 0 ? visibleIndex : index),
      };
      const eventName = options.clickEventName || `${options.event_name}_click`;
      context.aggregateEvent(this.eventOf(eventName, item, id, name, data), { immediate: true });
    }),
  });

  private follow(token: ViewToken<T>, visible: Map<string, number>) {
    const key = this.keyOf(token);
    const seen = this.tracked.get(key);
    if (!token.isViewable) {
      if (seen) this.end(key, seen);
      return;
    }
    const visibleIndex = visible.get(key) ?? 0;
    // Still on show, so only the place is renewed; keeping the start time lets the duration cover
    // the whole stay.
    if (seen) {
      seen.visibleIndex = visibleIndex;
      return;
    }
    const started = {
      item: token.item,
      originalIndex: token.index ?? 0,
      visibleIndex,
      startTime: Date.now(),
    };
    this.tracked.set(key, started);
    const { context, options } = this.latest.current;
    const { id, name } = this.identifierOf(token.item);
    const data = { impression_state: 'start', ...this.placeOf(started), duration_in_seconds: 0 } as const;
    // Pending, with the data that lets the aggregator end the impression itself if the screen is
    // left while the item is still visible.
    context.aggregateEvent(this.eventOf(options.event_name, token.item, id, name, data), {
      isPendingImpression: true,
      impressionData: {
        startTime: started.startTime,
        identifierId: id,
        identifierName: name,
        eventNameBase: options.event_name,
        groupUuid: this.groupId,
      },
    });
  }

  private end(key: string, seen: Seen<T>) {
    // Deleted before the event is built, so that the item's next appearance starts afresh even if
    // building throws.
    this.tracked.delete(key);
    const { context, options } = this.latest.current;
    const { id, name } = this.identifierOf(seen.item);
    const data = {
      impression_state: 'end',
      ...this.placeOf(seen),
      duration_in_seconds: (Date.now() - seen.startTime) / 1000,
      ended_by: 'visibility_change',
    } as const;
    context.aggregateEvent(this.eventOf(options.event_name, seen.item, id, name, data));
  }

  private placeOf({ item, originalIndex, visibleIndex }: Seen<T>) {
    return {
      original_index: place(originalIndex),
      visible_index: place(visibleIndex),
      position: this.positionOf(item, visibleIndex),
    };
  }

  /**
   * The index handed on counts from 0: by default, { index: 1 } goes with a visible_index of 2.
   */
  private positionOf(item: T, visibleIndex: number) {
    const { getItemPosition = (_item: T, index: number) => ({ index }) } = this.latest.current.options;
    return getItemPosition(item, visibleIndex);
  }

  private identifierOf(item: T) {
    return (this.latest.current.options.getIdentifier ?? identify)(item);
  }

  /**
   * The list's own key comes first; the id serves only where the key is null or undefined.
   */
  private keyOf({ key, item }: ViewToken<T>) {
    return String(key ?? this.identifierOf(item).id);
  }

  /**
   * getEventFields can replace the base fields and the id, and getEventData can replace single
   * details, but event_data as a whole is set last.
   */
  private eventOf(eventName: string, item: T, id: Identifier, name: string, data: EventData) {
    const { context, options } = this.latest.current;
    return {
      ...context.createBaseEvent(eventName, this.groupId, name),
      identifier_id: id,
      ...options.getEventFields?.(item),
      event_data: { ...data, ...options.getEventData?.(item) },
    } as TrackerEvent;
  }
}

export function createListTracker(
  context?: Partial<TrackerContext>,
): <T>(options: ListTrackerOptions<T>) => ListTracker<T> {
  if (!context?.createBaseEvent || !context.aggregateEvent) {
    complain('createListTracker: Invalid context provided, returning stub implementation');
    return () => listTrackerStub;
  }
  return function useListTracker<T>(options: ListTrackerOptions<T>): ListTracker<T> {
    const latest = useLatest({ context: context as TrackerContext, options });
    const [tracking] = useState(() => new ListTracking<T>(latest));
    // Checked after the hooks above, so their number stays the same if event_name is present in
    // one render and absent in another.
    if (!options?.event_name) {
      complain('useListTracker: Invalid options provided, returning stub implementation');
      return listTrackerStub;
    }
    // Because of ||, a threshold or time of 0 also gives the default of 50 percent or 300
    // milliseconds.
    return {
      viewabilityConfig: {
        itemVisiblePercentThreshold: options.visibilityThreshold || 50,
        minimumViewTime: options.minimumViewTime || 300,
      },
      onViewableItemsChanged: tracking.onViewableItemsChanged,
      getItemProps: tracking.getItemProps,
    };
  };
}
