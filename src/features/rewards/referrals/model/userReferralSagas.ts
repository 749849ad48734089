/*
 * Connects each referral request to its call and to the actions for its outcome; both versions
 * share one failure action, while successes stay apart.
 */
import { watchRequest, type Watcher } from '@/core/store/watchRequest';
import * as actions from './userReferralActions';
import * as api from './userReferralApi';

export const userReferralSagas: Watcher[] = [
  watchRequest(
    actions.getUserReferralLinkRequest,
    api.getUserReferraLink,
    actions.getUserReferralLinkSuccess,
    actions.getUserReferralLinkFailure,
  ),
  watchRequest(
    actions.getUserReferralLinkRequestV2,
    api.getUserReferraLinkV2,
    actions.getUserReferralLinkSuccessV2,
    actions.getUserReferralLinkFailure,
  ),
];
