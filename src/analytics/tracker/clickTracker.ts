/*
 * Reports presses and custom events at once instead of leaving them for a batch. Each factory
 * checks the context and gives back a hook; the hook keeps one tracker for the component's life,
 * and its methods read the newest context and options through useLatest. So a tracker can be a
 * stable effect dependency and still send current fields.
 */
import { useState } from 'react';
import { complain, harmless } from '../events/complain';
import { clickTrackerStub, customEventTrackerStub } from './trackerStubs';
import { generateUuid } from './trackerIds';
import type {
  ClickTracker,
  ClickTrackerOptions,
  CustomEventTracker,
  TrackerContext,
  TrackerOptions,
} from './trackerTypes';
import type { TrackerEvent } from './types';
import { useLatest } from './useLatest';

const isValid = (context?: Partial<TrackerContext>): context is TrackerContext =>
  Boolean(context?.createBaseEvent && context.aggregateEvent);

export function createClickTracker(
  context?: Partial<TrackerContext>,
): (options: ClickTrackerOptions) => ClickTracker {
  // The stub hook calls no React hooks, so a context must stay valid or invalid from render to
  // render, or the component's hook order would change.
  if (!isValid(context)) {
    complain('createClickTracker: Invalid context provided, returning stub implementation');
    return () => clickTrackerStub;
  }
  return function useClickTracker(options) {
    const latest = useLatest({ context, options });
    const [tracker] = useState((): ClickTracker => {
      const groupId = generateUuid('group');
      return {
        trackClick: harmless((id, name, fields = {}, data = {}) => {
          const { context, options } = latest.current;
          // Later spreads win: the caller's fields override getEventFields, which overrides the id
          // and the base fields. event_data comes last, so neither can replace it.
          const event = {
            ...context.createBaseEvent(options.clickEventName || options.event_name, groupId, name),
            identifier_id: id,
            ...options.getEventFields?.(),
            ...fields,
            event_data: data,
          };
          context.aggregateEvent(event as TrackerEvent, { immediate: true });
        }),
      };
    });
    if (options?.event_name) return tracker;
    complain('useClickTracker: Invalid options provided, returning stub implementation');
    return clickTrackerStub;
  };
}

export function createCustomEventTracker(
  context?: Partial<TrackerContext>,
): (options?: TrackerOptions) => CustomEventTracker {
  if (!isValid(context)) {
    complain('createCustomEventTracker: Invalid context provided, returning stub implementation');
    return () => customEventTrackerStub;
  }
  // Here event_name is only a check that lets the tracker through; trackEvent sends the eventName
  // it is given.
  return function useCustomEventTracker(options = { event_name: 'custom_event' }) {
    const latest = useLatest({ context, options });
    const [tracker] = useState((): CustomEventTracker => {
      const groupId = generateUuid('group');
      return {
        trackEvent: harmless((eventName, id, name, fields = {}, data = {}) => {
          const { context, options } = latest.current;
          // The id comes last and only if there is one: 0 still overrides an identifier_id from
          // the fields, while null or undefined leaves that one in place.
          const event = {
            ...context.createBaseEvent(eventName, groupId, name),
            ...options.getEventFields?.(),
            ...fields,
            event_data: data,
            ...(id === undefined || id === null ? {} : { identifier_id: id }),
          };
          context.aggregateEvent(event as TrackerEvent, { immediate: true });
        }),
      };
    });
    if (options?.event_name) return tracker;
    complain('useCustomEventTracker: Invalid options provided, returning stub implementation');
    return customEventTrackerStub;
  };
}
