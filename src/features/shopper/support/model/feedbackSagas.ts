/*
 * Ties the feedback request to its API call and reports the outcome to the store as success or
 * failure, without any details.
 */
import { watchRequest } from '@/core/store/watchRequest';
import { submitFeedback } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import {
  submitFeedbackFailure,
  submitFeedbackRequest,
  submitFeedbackSuccess,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';

export const feedbackSagas = [
  watchRequest(
    submitFeedbackRequest,
    submitFeedback,
    () => submitFeedbackSuccess(),
    () => submitFeedbackFailure(),
  ),
];
