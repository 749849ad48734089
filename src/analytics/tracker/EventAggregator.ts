/*
 * Collects a screen's events and sends them in batches, sorted by time. aggregateEvent queues an
 * event and also notes a started impression in pending; a full queue, onInterval or onScreenExit
 * then leads to closeAndFlush, which writes an end for whatever is pending and calls flush. Start
 * events wait in the queue too but are filtered out before sending. A batch whose sending throws
 * can go back into the queue for a later flush.
 */
import { complain } from '../events/complain';
import type { EventData, TrackerEvent } from './types';

export const ImpressionEndReason = {
  BATCH_PROCESSING: 'batch_processing',
  TIME_INTERVAL: 'time_interval',
  SCREEN_EXIT: 'screen_exit',
} as const;
type EndReason = (typeof ImpressionEndReason)[keyof typeof ImpressionEndReason];

interface ImpressionData {
  startTime: number;
  identifierId?: string | number | null;
  identifierName?: string;
  eventNameBase: string;
  groupUuid: string;
}

interface AggregateOptions {
  /** Clicks and custom events don't wait. */
  immediate?: boolean;
  isPendingImpression?: boolean;
  impressionData?: ImpressionData;
}

export type AggregateEvent = (event: TrackerEvent, options?: AggregateOptions) => void;

/**
 * With id 7, 'card' becomes 'card_7'; without an id the name alone is the key. An end finds its
 * start only if both give the same key.
 */
const keyOf = (name: string, id?: string | number | null) => (id ? `${name}_${id}` : name);

/** Attempts before events that can't be sent are given up. */
const ATTEMPTS = 3;

/**
 * Works on copies, because a batch that fails is queued again and its events still need
 * impression_state to be told apart.
 */
function recordOf({ event_data, ...event }: TrackerEvent): TrackerEvent {
  const { impression_state: _state, ...details }: EventData = event_data;
  const record: TrackerEvent = { ...event, event_data: details };
  for (const key of ['identifier_name', 'parent_trace_uuid', 'location'] as const) {
    if (!record[key]) delete record[key];
  }
  if (record.identifier_id === '' || record.identifier_id === null) delete record.identifier_id;
  return record;
}

/**
 * The queue between a screen's trackers and the service. An impression leaves it once, as its end, with how
 * long it lasted; those that still run are closed before each flush.
 */
export class EventAggregator {
  private queue: TrackerEvent[] = [];
  private pending = new Map<string, { startTime: number; start: TrackerEvent }>();
  private isFlushing = false;
  private failures = 0;

  constructor(
    private readonly send: (events: TrackerEvent | TrackerEvent[]) => void,
    private readonly batchSize = 50,
  ) {}

  readonly aggregateEvent: AggregateEvent = (
    event,
    { immediate, isPendingImpression, impressionData } = {},
  ) => {
    if (immediate) return this.send(event);

    if (isPendingImpression && impressionData) {
      const { eventNameBase, identifierId, startTime } = impressionData;
      this.pending.set(keyOf(eventNameBase, identifierId), { startTime, start: event });
    }
    if (event.event_data?.impression_state === 'end') {
      this.pending.delete(keyOf(event.event_name, event.identifier_id));
    }
    this.queue.push(event);
    if (this.queue.length >= this.batchSize) this.closeAndFlush(ImpressionEndReason.BATCH_PROCESSING);
  };

  onInterval() {
    if (this.queue.length) this.closeAndFlush(ImpressionEndReason.TIME_INTERVAL);
  }

  onScreenExit() {
    if (this.queue.length || this.pending.size) this.closeAndFlush(ImpressionEndReason.SCREEN_EXIT);
  }

  private closeAndFlush(reason: EndReason) {
    const now = Date.now();
    // An impression begun at 10000 and closed at 12500 gets a duration of 2.5 seconds.
    for (const { startTime, start } of this.pending.values()) {
      const event_data: EventData = {
        ...start.event_data,
        impression_state: 'end',
        duration_in_seconds: (now - startTime) / 1000,
        ended_by: reason,
      };
      this.queue.push({ ...start, timestamp: new Date(now).toISOString(), event_data });
    }
    // The ends are queued by now; left in place, these impressions would be ended again at the
    // next flush.
    this.pending.clear();
    this.flush();
  }

  private flush() {
    // If send adds events while a flush runs, they stay queued for a later one instead of starting
    // a second inside it.
    if (this.isFlushing || !this.queue.length) return;
    this.isFlushing = true;
    const taken = this.queue;
    this.queue = [];
    try {
      taken.sort((a, b) => (a.timestamp < b.timestamp ? -1 : a.timestamp > b.timestamp ? 1 : 0));
      const records = taken.filter((event) => event.event_data?.impression_state !== 'start').map(recordOf);
      if (records.length) this.send(records);
      this.failures = 0;
    } catch (error) {
      complain('Error processing events', error);
      this.failures += 1;
      // Only what is thrown before send returns counts as a failure. The first two in a row put
      // the batch back; the third drops it and starts the count anew.
      if (this.failures < ATTEMPTS) this.queue.push(...taken);
      else this.failures = 0;
    } finally {
      this.isFlushing = false;
    }
  }
}
