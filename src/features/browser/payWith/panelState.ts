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
  /** Counts the openings: whatever is opened again begins anew. */
  sheetKey: number;
  panelKey: number;
};

export const nothingOpen: OpenPanels = { sheetKey: 0, panelKey: 0 };

export type PanelChange =
  /** Over the sheet, if there is one. */
  | { show: Panel }
  /** These two take the place of all that is open. */
  | { start: Panel }
  | { sheet: CardSheet; startsWithLastingCard?: boolean }
  | { close: 'panel' | 'sheet' | 'all' };

export function panelReducer(open: OpenPanels, change: PanelChange): OpenPanels {
  const { sheet, startsWithLastingCard, panel, ...keys } = open;
  const panelKey = keys.panelKey + 1;
  if ('show' in change) return { ...open, panel: change.show, panelKey };
  if ('start' in change) return { ...keys, panel: change.start, panelKey };
  if ('sheet' in change) return { ...keys, ...change, sheetKey: keys.sheetKey + 1 };
  if (change.close === 'panel') return { ...open, panel: undefined };
  return change.close === 'sheet' ? { ...keys, panel } : keys;
}
