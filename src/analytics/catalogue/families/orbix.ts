/*
 * Builds loggers for the Orbix comparison modal, its join buttons and the membership entry points,
 * all with a bare event name and no payload.
 */
import { event } from '../event';
import { Events } from '../events';

/**
 * Joining has separate names for the button press, the press from membership and the success from
 * the compare modal, so the origin is told by the name and cannot be read from a payload.
 */
export const orbixFamily = () => ({
  OrbixCompareModalShown: event(Events.ORBIX_COMPARE_MODAL_SHOWN),
  OrbixLearnMoreButtonPressed: event(Events.ORBIX_LEARN_MORE_BUTTON_PRESSED),
  OrbixJoinPremiumButtonPressed: event(Events.ORBIX_JOIN_PREMIUM_BUTTON_PRESSED),
  OrbixJoinLumivoButtonPressed: event(Events.ORBIX_JOIN_LUMIVO_BUTTON_PRESSED),
  OrbixCompareModalClosed: event(Events.ORBIX_COMPARE_MODAL_CLOSED),
  OrbixTermsAndConditionsPressed: event(Events.ORBIX_TERMS_AND_CONDITIONS_PRESSED),
  CompareSubscriptionsButtonPressed: event(Events.ORBIX_COMPARE_SUB_BUTTON_PRESSED),
  OrbixJoinPremiumButtonPressedFromMembership: event(Events.JOIN_PREMIUM_BTN_PRESS_FROM_MEMBERSHIP),
  OrbixJoinLumivoButtonPressedFromMembership: event(Events.JOIN_LUMIVO_BTN_PRESS_FROM_MEMBERSHIP),
  ViewAllBenefitsButtonPressed: event(Events.ORBIX_VIEW_ALL_BENEFITS_BTN_PRESS),
  OrbixCompareModalJoinPremiumSuccess: event(Events.ORBIX_COMPARE_MODAL_JOIN_PREMIUM_SUCCESS),
  OrbixCompareModalJoinLumivoSuccess: event(Events.ORBIX_COMPARE_MODAL_JOIN_LUMIVO_SUCCESS),
});
