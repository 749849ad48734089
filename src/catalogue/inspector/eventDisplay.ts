import type { Fields } from '@/analytics/events/fields';

export const nameOf = (event: Fields | undefined) => (event?.name ? String(event.name) : 'Unknown Event');

/** What a row says of events that were posted together. */
export function getBatchDisplayInfo(batch: Fields[] | null | undefined) {
  const locations = (batch ?? []).map(({ location }) => location).filter(Boolean);
  return {
    primaryType: batch?.length ? nameOf(batch[0]) : '',
    additionalCount: batch?.length ? batch.length - 1 : 0,
    primaryLocation: String(locations[0] ?? ''),
    locationAdditionalCount: locations.length ? new Set(locations).size - 1 : 0,
  };
}

/** Impressions, presses and the rest are told apart at a glance. */
export function colourOf(name: string) {
  if (name.includes('impression')) return '#1a9e4b';
  if (name.includes('click') || name.includes('pressed')) return '#2f6fde';
  return '#8a8a8a';
}

export function timeOf(timestamp: unknown) {
  const date = new Date(timestamp as string | number | Date);
  return Number.isNaN(date.getTime()) ? 'Invalid timestamp' : date.toLocaleTimeString();
}

export function jsonOf(event: unknown) {
  try {
    return JSON.stringify(event, null, 2);
  } catch {
    return 'Error formatting JSON'; // Shown in the event's place.
  }
}
