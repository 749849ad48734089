/*
 * Builds the events raised around the in-app browser: cart tracking, page scraping, relayed
 * tracker events, and autofill of contact details, coupons and cards. Many of them need two
 * shapes, flat text fields for the service and a structured or differently named record for the
 * analytics partner, so a second mapper is given under analytics. The relayed tracker events go
 * further and run two actions from one call, one of them posting straight to the product event
 * client.
 */
import type { TrackerEvent } from '../../tracker/types';
import { sendableFields, toJson, toText } from '../../events/fields';
import { getMobileProductEvent } from '../../events/productEvents';
import { type Amount, type Text, event, inTurn, none } from '../event';
import {
  AUTOFILL_CARD_DETAIL_EVENTS,
  AUTOFILL_EVENTS,
  CART_TRACKING_EVENTS,
  COUPON_EVENTS,
  EVENT_TRACKER_EVENTS,
  WEB_VIEW_SCRAPER_EVENTS,
} from '../events';

/** A whole record: as it is for the analytics partner, as one text for the service. */
const ofRecord = (name: string) =>
  event(name, (record?: object) => ({ event_data: toJson(record) }), {
    tag: false,
    // Spreading gives a shallow copy, and a missing record becomes an empty object instead of
    // failing.
    analytics: (record) => ({ ...record }),
  });

export const cartTrackingFamily = () => ({
  LogCartTrackingEvent: ofRecord(CART_TRACKING_EVENTS.CART_TRACKING_EVENT),
});

export const webViewScraperFamily = () => ({
  LogWebViewScraperEvent: ofRecord(WEB_VIEW_SCRAPER_EVENTS.WEB_VIEW_SCRAPER_EVENT),
  LogWebViewScraperError: ofRecord(WEB_VIEW_SCRAPER_EVENTS.WEB_VIEW_SCRAPER_ERROR),
});

/**
 * Prepares one tracker event for posting. A missing, null or empty identifier_id becomes 0, and
 * event_data is serialised before sendableFields sees the record. The name is added after that
 * spread so that event_name decides it, whatever the spread contains.
 */
const trackedEvent = (tracked: TrackerEvent) => ({
  ...sendableFields({
    ...tracked,
    identifier_id: tracked.identifier_id || 0,
    event_data: toJson(tracked.event_data),
  }),
  name: tracked.event_name,
});

/**
 * One call feeds two actions with the same argument. The first is limited to analytics and wraps
 * the input, single or list, under data; the second posts the converted events itself.
 */
export const eventTrackerFamily = () => ({
  LogEventTrackerEvent: inTurn<[tracked?: TrackerEvent | TrackerEvent[]]>(
    event(EVENT_TRACKER_EVENTS.EVENT_TRACKER_EVENT, (tracked) => ({ data: tracked }), {
      only: 'analytics',
      tag: false,
    }),
    (tracked) => {
      // The array test must come first, since a list is also truthy and would otherwise be posted
      // as a single event. A list goes out in one batch call, even when empty, while a missing
      // event posts nothing. If there is no client, the optional call skips the conversion too.
      if (Array.isArray(tracked)) getMobileProductEvent()?.postMobileEvents(tracked.map(trackedEvent));
      else if (tracked) getMobileProductEvent()?.postEvent(trackedEvent(tracked));
    },
  ),
});

/**
 * One coupon and what it saved. Lists of these are serialised for the service but handed to the
 * analytics mapping as arrays.
 */
export interface TriedCoupon {
  code: string;
  savings: number;
}

export const autoFillWebViewFamily = () => {
  const U = AUTOFILL_EVENTS;
  const C = COUPON_EVENTS;
  const D = AUTOFILL_CARD_DETAIL_EVENTS;
  // Shared by the whole CardDetail group, so each of its events carries the same single category
  // field, undefined when the caller omits it.
  const card = (name: string) => event(name, (category?: 'SUC' | 'MUC') => ({ category }), { tag: false });

  // Coupon results borrow general fields in the base mapping: category holds the total, term the
  // number tried, checkoutAmount the saving, rating the successful list and state the full list.
  // For (12, 5, 3) these are toText(12), toText(5) and toText(3) in that order. A configuration
  // error without a truthy detail reports 'unknown'.
  return {
    UserDetail: {
      EnterContactInfoPillSeen: event(U.ENTER_CONTACT_INFO_PILL_SEEN),
      EnterContactInfoPillClicked: event(U.ENTER_CONTACT_INFO_PILL_CLICKED),
      EnterEmailPillClicked: event(U.ENTER_EMAIL_PILL_CLICKED),
      EnterEmailPillSeen: event(U.ENTER_EMAIL_PILL_SEEN),
      EnterPhoneNumberPillSeen: event(U.ENTER_PHONE_NUMBER_PILL_SEEN),
      EnterPhoneNumberPillClicked: event(U.ENTER_PHONE_NUMBER_PILL_CLICKED),
      ErrorInInjectedScript: event(U.ERROR_IN_INJECTED_SCRIPT, (reason?: Text) => ({ reason })),
    },
    Coupons: {
      CouponAutofillFoundDiscount: event(
        C.COUPON_AUTOFILL_FOUND_DISCOUNT,
        (
          total?: Amount,
          tried?: Amount,
          saving?: Amount,
          bestCode?: Text,
          successful?: TriedCoupon[],
          all?: TriedCoupon[],
        ) => ({
          checkoutAmount: toText(saving),
          item: bestCode,
          term: toText(tried),
          category: toText(total),
          rating: toJson(successful),
          state: toJson(all),
        }),
        {
          tag: false,
          // The same arguments under descriptive names and without conversion. The parameter order
          // must match the first mapper, because values are matched by position.
          analytics: (total, tried, saving, bestCode, successful, all) => ({
            total_coupons: total,
            tried_coupons: tried,
            savings_amount: saving,
            best_coupon_code: bestCode,
            successful_coupons: successful,
            all_tried_coupons: all,
          }),
        },
      ),
      CouponAutofillNoDiscount: event(
        C.COUPON_AUTOFILL_NO_DISCOUNT,
        (total?: Amount, tried?: Amount, all?: TriedCoupon[]) => ({
          category: toText(total),
          term: toText(tried),
          state: toJson(all),
        }),
        {
          tag: false,
          // No saving is passed in this case, so the list of tried coupons is the third argument
          // here, not the sixth as above.
          analytics: (total, tried, all) => ({
            total_coupons: total,
            tried_coupons: tried,
            all_tried_coupons: all,
          }),
        },
      ),
      CouponAutofillConfigErr: event(
        C.COUPON_AUTOFILL_CONFIG_ERR,
        (detail?: unknown) => ({ failure_reason: detail ? toJson(detail) : 'unknown' }),
        { tag: false, analytics: none },
      ),
      CouponAutofillCancelled: event(
        C.COUPON_AUTOFILL_CANCELLED,
        (total?: Amount, position?: Amount) => ({ category: toText(total), term: toText(position) }),
        { tag: false, analytics: (total, position) => ({ total_coupons: total, tried_coupons: position }) },
      ),
      TriggeredCouponAutofill: event(C.COUPON_AUTOFILL_TRIGGERED),
      CouponNotificationShown: event(C.COUPON_NOTIFICATION_SHOWN),
      CouponNotificationDismissed: event(C.COUPON_NOTIFICATION_DISMISSED),
    },
    CardDetail: {
      AutofillModalSeen: card(D.AUTOFILL_MODAL_SEEN),
      AutofillModalClosed: card(D.AUTOFILL_MODAL_CLOSED),
      AutofillModalBtnClicked: card(D.AUTOFILL_MODAL_BTN_CLICKED),
      AutofillBottomSheetButtonSeen: card(D.AUTOFILL_BOTTOMSHEET_BTN_SEEN),
      AutofillBottomSheetButtonClicked: card(D.AUTOFILL_BOTTOMSHEET_BTN_CLICKED),
      AutofillCardNumberPillSeen: card(D.AUTOFILL_CARD_NUMBER_PILL_SEEN),
      AutofillCardNumberPillClicked: card(D.AUTOFILL_CARD_NUMBER_PILL_CLICKED),
      AutofillCVVNumberPillSeen: card(D.AUTOFILL_CVV_NUMBER_PILL_SEEN),
      AutofillCVVNumberPillClicked: card(D.AUTOFILL_CVV_NUMBER_PILL_CLICKED),
      AutofillNamePillSeen: card(D.AUTOFILL_NAME_PILL_SEEN),
      AutofillNamePillClicked: card(D.AUTOFILL_NAME_PILL_CLICKED),
      AutofillExpiryPillSeen: card(D.AUTOFILL_EXPIRY_DATE_PILL_SEEN),
      AutofillExpiryPillClicked: card(D.AUTOFILL_EXPIRY_DATE_PILL_CLICKED),
      OnStoreAddCardIframe: card(D.ON_STORE_ADD_CARD_IFRAME),
    },
  };
};
