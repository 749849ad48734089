/*
 * Describes what passes between screens, tracker hooks and the aggregator. A TrackerContext
 * supplies the base fields and the way into the queue, the options name the events and add fields
 * to them, and the tracker interfaces are what components call.
 */
import type { Fields } from '../events/fields';
import type { AggregateEvent } from './EventAggregator';
import type { EventData, TrackerEvent } from './types';

export type Identifier = string | number | null;

/** What trackers need of the screen they report on. */
export interface TrackerContext {
  /**
   * Partial, because useEventTracker returns an empty object here while tracking is off.
   */
  createBaseEvent: (eventName: string, groupId: string, identifierName?: string) => Partial<TrackerEvent>;
  aggregateEvent: AggregateEvent;
}

export interface ClickTracker {
  trackClick: (id?: Identifier, name?: string, fields?: Fields, data?: EventData) => void;
}

export interface CustomEventTracker {
  trackEvent: (eventName: string, id?: Identifier, name?: string, fields?: Fields, data?: EventData) => void;
}

export interface ImpressionTracker {
  trackImpression: (id?: Identifier, name?: string, data?: EventData) => void;
  trackImpressionEnd: (id?: Identifier, name?: string, data?: EventData) => void;
}

/** An entry of a list's viewability callback. */
export interface ViewToken<T> {
  item: T;
  index?: number | null;
  key?: string;
  isViewable?: boolean;
}

export interface ListTracker<T> {
  viewabilityConfig: { itemVisiblePercentThreshold: number; minimumViewTime: number };
  /**
   * changed holds the tokens that came or went, viewableItems those now on show, in the order that
   * gives their visible index.
   */
  onViewableItemsChanged: (info: { changed: ViewToken<T>[]; viewableItems: ViewToken<T>[] }) => void;
  getItemProps: (item: T, index: number) => { onItemPress: () => void };
}

export interface TrackerOptions {
  event_name: string;
  /**
   * Called anew for each event, so it can return values that change over time.
   */
  getEventFields?: () => Fields;
}

export interface ClickTrackerOptions extends TrackerOptions {
  clickEventName?: string;
}

export interface ListTrackerOptions<T> {
  event_name: string;
  clickEventName?: string;
  /**
   * visibleIndex counts from 0; for a press on an item that is not being tracked it is the index
   * in the list.
   */
  getItemPosition?: (item: T, visibleIndex: number) => unknown;
  getIdentifier?: (item: T) => { id: Identifier; name: string };
  getEventData?: (item: T) => EventData;
  getEventFields?: (item: T) => Fields;
  /**
   * Percentage of an item that must show before it counts as seen.
   */
  visibilityThreshold?: number;
  /**
   * In milliseconds.
   */
  minimumViewTime?: number;
}
