/*
 * Logs the screens and presses of the app-to-app flow. Members take positional arguments that
 * begin with tab and screen, and the local functions give them the field names that receivers
 * expect. The order-total screen's members come ready-made from a shared table and sit one level
 * deeper.
 */
import { APP_TO_APP_EVENTS } from '../constants';
import { type Id, type Text, event } from '../event';
import { Events } from '../events';
import { enterOrderTotalScreen } from './shared';

export const appToAppFamily = () => {
  const A = APP_TO_APP_EVENTS;
  const ofItem = (tab?: Text, screen?: Text, item?: Text) => ({ tab, screen, item });
  // `kind` and `id` go out as identifier_name and identifier_id. Argument order matters, because
  // most of these are plain texts and the compiler won't notice a swap; the store's name and id
  // also come in a different order from member to member below.
  const ofStoreItem = (tab?: Text, screen?: Text, item?: Text, kind?: Text, id?: Id, storeName?: Text) => ({
    tab,
    screen,
    item,
    identifier_name: kind,
    identifier_id: id,
    store_name: storeName,
  });
  // Called once per build of this table; just these four members are passed on to callers.
  const { Shown, Continue, LearnMorePressed, Back } = enterOrderTotalScreen();

  return {
    AppToAppScreenSeen: event(
      A.APP_TO_APP_SCREEN_SEEN,
      (tab?: Text, screen?: Text, storeName?: Text, storeId?: Id) => ({
        tab,
        screen,
        store_name: storeName,
        store_id: storeId,
      }),
    ),
    RequestAmountPress: event(
      Events.PAY_WITH_VORPLA_PRESSED,
      (tab?: Text, screen?: Text, item?: Text, storeId?: Id) => ({ tab, screen, item, store_id: storeId }),
    ),
    TakeMeToAppPress: event(A.APP_TO_APP_TAKE_ME_TO_APP_PRESS, ofStoreItem),
    AppToAppScreenClose: event(A.APP_TO_APP_SCREEN_CLOSE, (tab?: Text, screen?: Text) => ({ tab, screen })),
    AddCardToAmazonPress: event(A.APP_TO_APP_ADD_CARD_TO_AMAZON_PRESS, ofStoreItem),
    MultiUserCardDetailModalShown: event(
      A.APP_TO_APP_MULTI_USER_CARD_DETAIL_MODAL_SHOWN,
      (tab?: Text, screen?: Text, storeId?: Id, storeName?: Text) => ({
        tab,
        screen,
        store_id: storeId,
        store_name: storeName,
      }),
    ),
    ManageCardDetailsPress: event(A.APP_TO_APP_MANAGE_CARD_DETAILS_PRESS, ofItem),
    HelpIconPress: event(A.APP_TO_APP_HELP_ICON_PRESS, ofItem),
    CancelCardConfirmationModalShown: event(A.CANCEL_CARD_CONFIRM_MODAL_SHOWN, ofItem),
    CancelCardConfirmationModalClosed: event(A.CANCEL_CARD_CONFIRM_MODAL_CLOSED, ofItem),
    CancelCardConfirmPress: event(A.CANCEL_CARD_CONFIRM_PRESSED, ofItem),
    NotAvailableModalShown: event(A.VORPLA_NOT_AVAILABLE_MODAL_SHOWN, ofItem),
    EnterOrderTotalScreen: { Shown, Continue, LearnMorePressed, Back },
  };
};
