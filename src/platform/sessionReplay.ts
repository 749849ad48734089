/*
 * Answers for a session recorder that isn't there: most calls are only recorded as partner calls,
 * and the demo gets a made-up replay address.
 */
import { isDemo, record } from './standIn';

/** "" when nothing records. */
export async function getCurrentSessionURL(): Promise<string> {
  return '';
}

export function restartReplay(): void {
  record('sessionReplay', 'restartReplay');
}

/** Fails when there is no recorder. */
export async function onReplayReady(): Promise<{ replayStartUrl: string }> {
  if (!isDemo()) throw new Error('No session recorder');
  return { replayStartUrl: 'https://replay.example.com/sessions/demo' };
}

export function setReplayUserVars(vars: Record<string, string>): void {
  // Only the names are kept, since the values may describe the shopper.
  record('sessionReplay', 'setReplayUserVars', { names: Object.keys(vars) });
}

/** "" forgets the shopper. */
export function identifyReplayUser(id: string, vars: Record<string, string>): void {
  record('sessionReplay', 'identifyReplayUser', { id, names: Object.keys(vars) });
}

/**
 * Here the properties are recorded with their values, unlike the variables above.
 */
export function logReplayEvent(name: string, properties: Record<string, string>): void {
  record('sessionReplay', 'logReplayEvent', { name, properties });
}
