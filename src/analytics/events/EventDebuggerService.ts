import type { Fields } from './fields';

export interface CollectedEvents {
  id: number;
  /** One event, or the events that were posted together. */
  event: Fields | Fields[];
}

const NEWEST = 200;

let isEnabled = false;
let nextId = 1;
let entries: CollectedEvents[] = [];
const listeners = new Set<() => void>();

function change(newEntries: CollectedEvents[]) {
  entries = newEntries;
  listeners.forEach((listener) => listener());
}

function collect(event: Fields | Fields[]) {
  if (isEnabled) change([{ id: nextId++, event }, ...entries].slice(0, NEWEST));
}

/** Keeps the newest posted events for the inspector, while a developer watches them. */
export const EventDebuggerService = {
  setEnabled: (enabled: boolean) => {
    isEnabled = enabled;
  },
  addEvent: (event: Fields) => collect(event),
  addEventBatch: (events: Fields[]) => collect(events),
  clear: () => change([]),
  getEntries: () => entries,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
