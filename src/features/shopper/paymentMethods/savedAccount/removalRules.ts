/** What a shopper has to go through before a saved method can go: open orders must stay payable. */
type RemovalStep =
  /** A plain confirmation. */
  | 'confirm'
  /** The orders that it pays will be paid by the default. */
  | 'updateOrders'
  /** Another default comes first. */
  | 'chooseDefault'
  /** Another method has to be added first. */
  | 'refuse';

export type RemovalFacts = {
  hasOutstandingPayments: boolean;
  isFirstDefault: boolean;
  isScheduledDefault: boolean;
  /** An instalment that is still to be paid is set to be paid with it. */
  paysOpenInstalments: boolean;
  /** No other card could take its place. */
  isOnlyCard: boolean;
  numberOfMethods: number;
};

export function bankRemoval(facts: RemovalFacts): RemovalStep {
  if (facts.isScheduledDefault && facts.numberOfMethods !== 1) return 'chooseDefault';
  if (!facts.hasOutstandingPayments) return 'confirm';
  if (facts.isScheduledDefault) return 'refuse';
  return facts.paysOpenInstalments ? 'updateOrders' : 'confirm';
}

export function cardRemoval(facts: RemovalFacts): RemovalStep {
  const isDefault = facts.isFirstDefault || facts.isScheduledDefault;
  if (facts.isOnlyCard) return facts.hasOutstandingPayments ? 'refuse' : 'confirm';
  if (isDefault) return 'chooseDefault';
  return facts.hasOutstandingPayments && facts.paysOpenInstalments ? 'updateOrders' : 'confirm';
}
