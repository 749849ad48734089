import type { PurchaseRequest, VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';

/** What the shopper can pay with already. It lies over the foot of the page, which stays usable. */
export type CardSheet = 'giftCards' | 'singleUseCards' | 'lastingCard';

/** What covers the page. */
export type Panel =
  | { name: 'pay'; asksForAmount?: boolean }
  | {
      name:
        | 'buyGiftCard'
        | 'noCard'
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
  /** The gift cards' sheet opens at this kind of card. */
  startsWith?: CardSheet;
  /** A single-use card that has just been made. The list may not have it yet. */
  newCard?: string;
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
  | (Required<Pick<OpenPanels, 'sheet'>> & Pick<OpenPanels, 'startsWith' | 'newCard'>)
  | { close: 'panel' | 'sheet' | 'all' };

export function panelReducer(open: OpenPanels, change: PanelChange): OpenPanels {
  const { panel, sheetKey } = open;
  const keys = { sheetKey, panelKey: open.panelKey };
  const panelKey = open.panelKey + 1;
  if ('show' in change) return { ...open, panel: change.show, panelKey };
  if ('start' in change) return { ...keys, panel: change.start, panelKey };
  if ('sheet' in change) return { ...keys, ...change, sheetKey: sheetKey + 1 };
  if (change.close === 'panel') return { ...open, panel: undefined };
  return change.close === 'sheet' ? { ...keys, panel } : keys;
}
