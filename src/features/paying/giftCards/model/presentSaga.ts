import { put, select, take } from 'typed-redux-saga';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { AlertHelper, type AlertContent } from '@/core/utils/alertHelper';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getActiveRouteName, getCurrentState } from '@/navigation/routes/service';
import * as actions from './giftCardActions';

/** The screen on which a present is paid. */
const PRESENT_PAGE = 'ReviewPurchaseGiftCardWebView';
/** They say themselves how their sending ended. */
const PAGES = [PRESENT_PAGE, 'SendPurchasedGiftCard'];

export function tellWhoLeft(kind: AlertContent['kind'], title: TextKey, text: string): void {
  const isThere = PAGES.includes(getActiveRouteName(getCurrentState()));
  if (!isThere) AlertHelper.show(kind, i18n.t(title), text);
}

/** Answers the card of that token, unless it takes too long, or another purchase's card is awaited in its place. */
function* untilCardComes(token: string) {
  while (true) {
    const news = yield* take([
      actions.addGiftCardSuccess.type,
      actions.addGiftCardFailure.type,
      actions.getGiftCardTokenSuccess.type,
    ]);
    if (actions.addGiftCardSuccess.match(news)) return news.giftCard;
    if (actions.addGiftCardFailure.match(news) && news.outcome === 'onItsWay') return undefined;
    if (actions.getGiftCardTokenSuccess.match(news) && news.giftCardToken !== token) return undefined;
  }
}

function* untilShared(giftCardId: string) {
  while (true) {
    const news = yield* take([actions.shareGCSuccess.type, actions.shareGCFailure.type]);
    if (actions.shareGCSuccess.match(news) && news.payload.giftCardId === giftCardId) return true;
    if (actions.shareGCFailure.match(news) && news.giftCardId === giftCardId) return false;
  }
}

/** Sends what was paid as a present: the shopper may be led elsewhere before its card has come, and hears of it there. */
export function* sendPresentSaga({
  giftCardToken,
  iteration,
}: ReturnType<typeof actions.getGiftCardTokenSuccess>) {
  const { present } = yield* select((state: RootState) => state.giftCard);
  if (!present || iteration > 0) return;
  const card = yield* untilCardComes(giftCardToken);
  if (!card) {
    const named = { name: present.recipientName };
    tellWhoLeft('error', 'sharingGC.notSentYet', i18n.t('sharingGC.sendWhenItComes', named));
    return;
  }

  yield* put(actions.shareGCRequest({ ...present, giftCardId: card.uuid }));
  const wasSent = yield* untilShared(card.uuid);
  yield* put(actions.resetShareGCStatus(card.uuid));

  const about = {
    merchantName: card.merchant_doing_business_as,
    giftCardId: card.uuid,
    current_page: PRESENT_PAGE,
  };
  if (wasSent) {
    tell(() => GAEventCatalog.GiftCards.ShareGiftCardSuccess(about));
    yield* put(actions.updateGiftCardRequest(true, card.uuid));
  } else {
    tell(() => GAEventCatalog.GiftCards.ShareGiftCardFailure(about));
  }
  yield* put(actions.presentEnded(card.uuid, wasSent));
}
