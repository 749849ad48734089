/*
 * Hands one event or a whole batch unchanged to the catalogue's event tracker.
 */
import { GAEventCatalog } from '../catalogue/GAEventCatalog';
import type { TrackerEvent } from './types';

export function sendTrackingEvent(event: TrackerEvent | TrackerEvent[]) {
  GAEventCatalog.EventTracker.LogEventTrackerEvent(event);
}
