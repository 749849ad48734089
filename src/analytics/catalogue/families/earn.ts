/*
 * Builds the events of the earning screens in two families: one of independent taps and views, and
 * one that follows a single offer through four ordered funnel steps. The first relies on small
 * factories, each standing for one argument list, so choosing a factory fixes both what a screen
 * must pass and which fields result. Structured values are turned into text with toJson under
 * event_data.
 */
import { EVENT_STATUS } from '../../events/constants';
import { type Fields, toJson } from '../../events/fields';
import { FUNNEL_STEP } from '../../funnels/MobileFunnelClient';
import { type Amount, type Funnel, type Id, type Text, bare, event, funnelStep } from '../event';
import { EARN_TAB_EVENTS, UPSIDE_OFFER_EVENTS_STEPS } from '../events';

export const earnTabFamily = () => {
  const T = EARN_TAB_EVENTS;
  const item = (name: string) => event(name, (item?: Text) => ({ item }), { tag: false });
  const inFlow = (name: string) =>
    event(name, (item?: Text, flow?: Text) => ({ item, flow }), { tag: false });
  // The number goes out as int_value, in the same way as in UpsideOfferSeen, which adds a
  // location.
  const counted = (name: string) =>
    event(name, (item?: Text, value?: Amount) => ({ item, int_value: value }), { tag: false });
  // Four positional texts of the same type, so their order matters: item, flow, uuid, status.
  const offer = (name: string) =>
    event(name, (item?: Text, flow?: Text, uuid?: Text, status?: Text) => ({ item, flow, uuid, status }), {
      tag: false,
    });
  // Shares its first three arguments with offer, but the fourth is a code sent as error_code
  // instead of a status.
  const failure = (name: string) =>
    event(
      name,
      (item?: Text, flow?: Text, uuid?: Text, code?: Id) => ({ item, flow, uuid, error_code: code }),
      {
        tag: false,
      },
    );
  // The link has no field of its own in the base mapping, so it is wrapped in an object and
  // serialised into event_data.
  const terms = (name: string) =>
    event(name, (item?: Text, link?: Text) => ({ item, event_data: toJson({ link }) }), {
      tag: false,
      // Here the link stays a plain field next to item, with no serialising.
      analytics: (item, link) => ({ item, link }),
    });

  return {
    EarnTabPressed: event(
      T.EARN_TAB_PRESSED,
      (item?: Text, page?: Text, tab?: Text) => ({ item, current_page: page, current_tab: tab }),
      { tag: false },
    ),
    UpsideOfferSeen: event(
      T.UPSIDE_OFFER_SEEN,
      (item?: Text, value?: Amount, location?: Text) => ({ item, int_value: value, location }),
      { tag: false },
    ),
    UpsideMapAddressSearchPressed: inFlow(T.UPSIDE_MAP_ADDRESS_SEARCH_PRESSED),
    EarningsOverviewCardButtonPressed: item(T.EARNINGS_OVERVIEW_CARD_BUTTON_PRESSED),
    ViewAllWaysToEarnButtonClicked: bare(T.VIEW_ALL_WAYS_TO_EARN_BUTTON_CLICKED),
    UpsideCategoryPillPressed: inFlow(T.UPSIDE_CATEGORY_PILL_PRESSED),
    UpsideLocationPermissionsModalSeen: item(T.UPSIDE_LOCATION_PERMISSIONS_MODAL_SEEN),
    UpsideLocationPermissionsGranted: inFlow(T.UPSIDE_LOCATION_PERMISSIONS_GRANTED),
    UpsideLocationPermissionsDenied: item(T.UPSIDE_LOCATION_PERMISSIONS_DENIED),
    UpsideAddressOfferSearched: event(
      T.UPSIDE_ADDRESS_OFFER_SEARCHED,
      (item?: Text, term?: Text) => ({ item, term }),
      { tag: false },
    ),
    UpsideOfferDetailsSeen: offer(T.UPSIDE_OFFER_DETAILS_SEEN),
    UpsideOfferDetailsClosed: offer(T.UPSIDE_OFFER_DETAILS_CLOSED),
    UpsideErrorModalSeen: failure(T.UPSIDE_ERROR_MODAL_SEEN),
    EarnOnboardingModalSeen: counted(T.EARN_ONBOARDING_MODAL_SEEN),
    EarnOnboardingModalClosed: counted(T.EARN_ONBOARDING_MODAL_CLOSED),
    AvailableSpendPillPressed: item(T.AVAILABLE_SPEND_PILL_PRESSED),
    AdjoeTermsSeen: terms(T.ADJOE_TERMS_SEEN),
    AdjoeTermsAccepted: terms(T.ADJOE_TERMS_ACCEPTED),
    UpsideReceiptScanningErrorModalSeen: failure(T.UPSIDE_RECEIPT_SCANNING_ERROR_MODAL_SEEN),
    EarnProductCardPressed: item(T.EARN_PRODUCT_CARD_PRESSED),
    EarnShortcutPressed: item(T.EARN_SHORTCUT_PRESSED),
  };
};

/**
 * The numbered path of one offer: pressed, details seen, claimed, paid. The details view also has
 * an entry in the family above under another event constant, and that one is not a funnel step.
 */
export const upsideOfferFamily = () => {
  const S = UPSIDE_OFFER_EVENTS_STEPS;
  // Status is fixed to SUCCESS, so these entries record progress only. event_data is written after
  // the spread so that the serialised text replaces the caller's object: { item: 'x', event_data:
  // { a: 1 } } keeps item and sends toJson({ a: 1 }). The key is present even without a payload.
  const step = (curStep: string, stepLevel: FUNNEL_STEP) =>
    funnelStep(curStep, (funnel?: Funnel, payload?: Fields) => ({
      funnel,
      status: EVENT_STATUS.SUCCESS,
      stepLevel,
      extraPayload: { ...payload, event_data: toJson(payload?.event_data) },
    }));
  return {
    UpsideOfferPressed: step(S.UPSIDE_OFFER_PRESSED, FUNNEL_STEP.ZERO),
    UpsideOfferDetailsSeen: step(S.UPSIDE_OFFER_DETAILS_SEEN, FUNNEL_STEP.ONE),
    UpsideOfferClaimed: step(S.UPSIDE_OFFER_CLAIMED, FUNNEL_STEP.TWO),
    UpsideOfferIvePaidPressed: step(S.UPSIDE_OFFER_IVE_PAID_PRESSED, FUNNEL_STEP.THREE),
  };
};
