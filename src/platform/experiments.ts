import { record } from './standIn';

/** "" when no experiment runs: the caller then keeps to its default. */
export async function getVariationName(testKey: string): Promise<string> {
  record('experiments', 'getVariationName', { testKey });
  return '';
}

export function trackConversion(goal: string): void {
  record('experiments', 'trackConversion', { goal });
}

export function setCustomVariable(name: string, value: 'true' | 'false'): void {
  record('experiments', 'setCustomVariable', { name, value });
}
