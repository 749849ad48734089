/*
 * Loads the sections of a slug and stores them under it; an error is reported and ends in the
 * failure action, so it doesn't reach the watcher and later requests are still served.
 */
import { call, put } from 'typed-redux-saga';
import { takeEveryRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { getCMSContent, getCMSContentFailure, getCMSContentSuccess } from './cmsContentActions';
import * as api from './cmsContentApi';

function* getCMSContentSaga({ slug, locale }: ReturnType<typeof getCMSContent>) {
  try {
    yield* put(getCMSContentSuccess(yield* call(api.getCMSContent, slug, locale), slug));
  } catch (error) {
    reportUnexpected(error);
    yield* put(getCMSContentFailure());
  }
}

export const cmsContentSagas = [takeEveryRequest(getCMSContent, getCMSContentSaga)];
