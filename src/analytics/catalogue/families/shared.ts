import { BRAZE_CUSTOM_EVENTS } from '../../events/brazeEvents';
import { type Amount, type Id, type Text, engagementEvent, event, inTurn } from '../event';
import { ON_DEMAND_EVENTS } from '../events';

/** Where an event happened: the tab, the journey, the screen, and what was touched or shown there. */
export type Placement = [tab?: Text, flow?: Text, screen?: Text, item?: Text];

export const placement = (tab?: Text, flow?: Text, screen?: Text, item?: Text) => ({
  tab,
  flow,
  screen,
  item,
});

/** The same in the words of other collectors. */
export const pagePlacement = (tab?: Text, flow?: Text, page?: Text, item?: Text) => ({
  current_tab: tab,
  flow,
  current_page: page,
  item,
});

export const ofUuid = (uuid?: Id) => ({ uuid });
export const ofFrom = (from?: Text) => ({ from });
export const ofStep = (step?: Text) => ({ step });

/** The page on which shoppers enter their order's total belongs to two families. */
export const enterOrderTotalScreen = () => ({
  Shown: inTurn<Placement>(
    event(ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_SCREEN_SHOWN, placement),
    engagementEvent(BRAZE_CUSTOM_EVENTS.PURCHASE_REQUEST_STARTED),
  ),
  Closed: event(ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_SCREEN_CLOSED, placement),
  Continue: event(ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_SCREEN_CONTINUE, placement),
  LearnMorePressed: event(ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_LEARN_MORE_PRESSED, placement),
  Back: event(ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_SCREEN_BACK, placement),
  Amount: event(
    ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_SCREEN_AMOUNT,
    (tab?: Text, flow?: Text, screen?: Text, item?: Text, term?: Amount) => ({
      tab,
      flow,
      screen,
      item,
      term,
    }),
  ),
});

/** The analytics partner refuses longer texts. */
export const cut = (text?: Text) => text?.slice(0, 100);
