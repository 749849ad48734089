/*
 * Builds the loggers for the card and gift card sheets shown over a store's page, along with the
 * button that starts paying there. Nearly all of them take tab, flow, screen, item and store id in
 * that order, and differ in how much of this reaches the main payload. Sheet loggers use one
 * builder throughout, while multi-use loggers keep a shorter main payload and give the full one to
 * the analytics option.
 */
import { type Id, type Text, event } from '../event';
import { Events, ON_DEMAND_EVENTS } from '../events';
import { placement } from './shared';

/** The card sheets over a store's page in the browser. */
export const onDemandWebViewGroup = () => {
  const O = ON_DEMAND_EVENTS;
  // Adds the store to the shared placement. store_id is written after the spread, so it would win
  // over a key of the same name, and it is present as undefined when no store id is given.
  const atStore = (tab?: Text, flow?: Text, screen?: Text, item?: Text, storeId?: Id) => ({
    ...placement(tab, flow, screen, item),
    store_id: storeId,
  });
  // With no options passed, atStore is the sole payload builder for these loggers.
  const sheet = (name: string) => event(name, atStore);
  // Flow and screen are accepted but left out of the main payload; the underscores mark them as
  // unused there. The analytics builder still gets them through atStore, so callers must pass all
  // five arguments in the usual order. With store id 42 in fifth place, both payloads carry
  // store_id: 42.
  const multiUse = (name: string) =>
    event(
      name,
      (tab?: Text, _flow?: Text, _screen?: Text, item?: Text, storeId?: Id) => ({
        tab,
        item,
        store_id: storeId,
      }),
      { analytics: atStore },
    );

  // PayWithVorplaPressed breaks the common order: website is fifth and the store id sixth, and it
  // hands the id to atStore in fifth place. ViewMultiUseCardsPress sits among the gift card
  // loggers but uses multiUse, so its main payload lacks the flow and screen its neighbours go
  // through placement with.
  return {
    PayWithVorplaPressed: event(
      Events.PAY_WITH_VORPLA_PRESSED,
      (tab?: Text, flow?: Text, screen?: Text, item?: Text, website?: Text, storeId?: Id) => ({
        ...atStore(tab, flow, screen, item, storeId),
        website,
      }),
    ),
    SingleUseCardDetailBottomSheet: {
      BottomSheetShown: sheet(O.SINGLE_USE_CARD_DETAIL_BOTTOMSHEET_SHOWN),
      BottomSheetClosed: sheet(O.SINGLE_USE_CARD_DETAIL_BOTTOMSHEET_CLOSED),
      CopyCardNumberPress: sheet(O.SUC_BOTTOMSHEET_COPY_CARD_NUMBER_PRESS),
      CopyCardExpiryPress: sheet(O.SUC_BOTTOMSHEET_COPY_CARD_EXPIRY_PRESS),
      CopyCardCvvPress: sheet(O.SUC_BOTTOMSHEET_COPY_CARD_CVV_PRESS),
      HelpIconPress: sheet(O.SUC_DETAIL_BOTTOMSHEET_HELP_ICON_PRESS),
      ManageCardPress: sheet(O.SUC_DETAIL_BOTTOMSHEET_MANAGE_CARD_PRESS),
    },
    SingleUseCardsBottomSheet: {
      BottomSheetShown: sheet(O.SUC_BOTTOMSHEET_SHOWN),
      BottomSheetClose: sheet(O.SUC_BOTTOMSHEET_CLOSED),
      UseNowPress: sheet(O.SUC_BOTTOMSHEET_USE_NOW_PRESS),
      CancelPress: sheet(O.SUC_BOTTOMSHEET_CANCEL_PRESS),
      CreateNewCardPress: sheet(O.SUC_BOTTOMSHEET_CREATE_NEW_CARD_PRESS),
    },
    MultiUseCardsBottomSheet: {
      BottomSheetShown: multiUse(O.MUC_BOTTOMSHEET_SHOWN),
      BottomSheetClose: multiUse(O.MUC_BOTTOMSHEET_CLOSED),
      CopyCardNumberPress: multiUse(O.MUC_BOTTOMSHEET_COPY_CARD_NUMBER_PRESS),
      CopyCardExpiryPress: multiUse(O.MUC_BOTTOMSHEET_COPY_CARD_EXPIRY_PRESS),
      CopyCardCvvPress: multiUse(O.MUC_BOTTOMSHEET_COPY_CARD_CVV_PRESS),
      HelpIconPress: multiUse(O.MUC_DETAIL_BOTTOMSHEET_HELP_ICON_PRESS),
      ManageCardPress: multiUse(O.MUC_DETAIL_BOTTOMSHEET_MANAGE_CARD_PRESS),
      CancelPrPress: multiUse(O.MUC_BOTTOMSHEET_CANCEL_PR_PRESS),
    },
    GCDetailBottomSheet: {
      BottomSheetShown: sheet(O.GC_DETAIL_BOTTOMSHEET_SHOWN),
      BottomSheetClose: sheet(O.GC_DETAIL_BOTTOMSHEET_CLOSE),
      CopyCardNumberPress: sheet(O.GC_BOTTOMSHEET_COPY_CARD_NUMBER_PRESS),
      CopyCardPinPress: sheet(O.GC_BOTTOMSHEET_COPY_CARD_PIN_PRESS),
      ViewGCPress: sheet(O.GC_DETAIL_BOTTOMSHEET_VIEW_GC_PRESS),
    },
    GiftCardsBottomSheet: {
      BottomSheetShown: sheet(O.GC_BOTTOMSHEET_SHOWN),
      BottomSheetClose: sheet(O.GC_BOTTOMSHEET_CLOSE),
      UseNowPress: sheet(O.GC_BOTTOMSHEET_USE_NOW_PRESS),
      StartNewOrderPress: sheet(O.GC_BOTTOMSHEET_START_NEW_ORDER_PRESS),
      ViewGiftCardsPress: sheet(O.GC_BOTTOMSHEET_VIEW_GC_PRESS),
      ViewSingleUseCardsPress: sheet(O.GC_BOTTOMSHEET_VIEW_SUC_PRESS),
      ViewMultiUseCardsPress: multiUse(O.GC_BOTTOMSHEET_VIEW_MUC_PRESS),
    },
  };
};
