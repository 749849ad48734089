/*
 * Ties three request actions of the community profile to the API calls that serve them, and each
 * outcome to the success or failure action of the same slice. Errors go through getErrorMessage
 * first, because the failure reducers store a plain string. The two updates unwrap their payload,
 * since the API functions take the bare name.
 */
import { watchRequest } from '@/core/store/watchRequest';
import * as api from './communityApi';
import { getErrorMessage } from './communityErrors';
import { socializationActions as actions } from './socializationSlice';

export const socializationSagas = [
  watchRequest(
    actions.fetchSocialProfileRequest,
    api.getSocializationUserProfile,
    actions.fetchSocialProfileSuccess,
    (error: unknown) => actions.fetchSocialProfileFailure(getErrorMessage(error)),
  ),
  watchRequest(
    actions.updateSocialUsernameRequest,
    ({ username }) => api.putSocializationUsername(username),
    actions.updateSocialUsernameSuccess,
    (error: unknown) => actions.updateSocialUsernameFailure(getErrorMessage(error)),
  ),
  watchRequest(
    actions.updateSocialDisplayNameRequest,
    ({ displayName }) => api.putSocializationDisplayName(displayName),
    actions.updateSocialDisplayNameSuccess,
    (error: unknown) => actions.updateSocialDisplayNameFailure(getErrorMessage(error)),
  ),
];
