import { spendingPowerFeature, type SpendingPowerInput } from './spendingPowerRules';

/** `cards` is passed along by callers and decides nothing. */
export const useShowSpendingPowerFeature = (input: SpendingPowerInput & { cards?: readonly unknown[] }) =>
  spendingPowerFeature(input);
