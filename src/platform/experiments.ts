import { isDemo, record } from './standIn';

/**
 * "" when no experiment runs: the caller then keeps to its default. The demo takes part in those that the global
 * `EXPERIMENTS` names, as `{ premium_lumivo_join: 'Control' }`.
 */
export async function getVariationName(testKey: string): Promise<string> {
  record('experiments', 'getVariationName', { testKey });
  const chosen = (globalThis as { EXPERIMENTS?: Record<string, string> }).EXPERIMENTS;
  return (isDemo() && chosen?.[testKey]) || '';
}

export function trackConversion(goal: string): void {
  record('experiments', 'trackConversion', { goal });
}

export function setCustomVariable(name: string, value: 'true' | 'false'): void {
  record('experiments', 'setCustomVariable', { name, value });
}
