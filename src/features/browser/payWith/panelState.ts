import type { PurchaseRequest, VirtualCardPurchaseRequest } from '@/features/inStore/types';

/** What the shopper can pay with already. It lies over the foot of the page, which stays usable. */
export type CardSheet = 'giftCards' | 'singleUseCards' | 'lastingCard';

/** What covers the page. */
export type Panel =
  | { name: 'pay'; asksForAmount?: boolean }
  | {
      name:
        | 'buyGiftCard'
        | 'noCard'
        | 'signIn'
        | 'verifyId'
        | 'payInFourUnavailable'
        | 'notEligible'
        | 'addCard'
        | 'comparePlans'
        | 'amountApproved'
        | 'paymentPlans'
        | 'spendingPower'
        | 'aboutSingleUseCard'
        | 'aboutLastingCard'
        | 'manageLastingCard';
    }
  | { name: 'manageSingleUseCard' | 'cancelSingleUseCard'; card: VirtualCardPurchaseRequest }
  | { name: 'amountPlan' | 'cancelAmount'; amount: PurchaseRequest };

/** One sheet and one panel at most. A closed panel leaves the sheet below it as it was. */
export type OpenPanels = {
  sheet?: CardSheet;
  /** The gift cards' sheet shows the lasting card at once. */
  startsWithLastingCard?: boolean;
  panel?: Panel;
};

export type PanelChange =
  | { show: Panel }
  /** In place of all that is open. */
  | { sheet: CardSheet; startsWithLastingCard?: boolean }
  | { start: Panel }
  | { close: 'panel' | 'sheet' | 'all' };

export function panelReducer(open: OpenPanels, change: PanelChange): OpenPanels {
  if ('show' in change) return { ...open, panel: change.show };
  if ('sheet' in change) return { sheet: change.sheet, startsWithLastingCard: change.startsWithLastingCard };
  if ('start' in change) return { panel: change.start };
  if (change.close === 'panel') return { ...open, panel: undefined };
  return change.close === 'sheet' ? { panel: open.panel } : {};
}
