import type { Store } from '@reduxjs/toolkit';
import { areUserFlagsAskedFor, GENERAL_FLAGS, USER_FLAGS } from '@/core/flags/fetching';
import type { RootState } from '@/core/store/rootReducer';
import { getRemoteConfigV2Request } from '@/features/stores/storeDirectory/model/storeDirectorySlice';

export const fetchGeneralFlags = () =>
  getRemoteConfigV2Request({ featureFlags: GENERAL_FLAGS.map((name) => ({ type: 'general', name })) });

const fetchUserIDSpecificFlags = (id: string) =>
  getRemoteConfigV2Request({ featureFlags: USER_FLAGS.map((name) => ({ type: 'user_id_base', name, id })) });

/** Not a second time: the id comes from storage at the start, and again with the profile. */
export function askForUserFlags(store: Store<RootState>, id: string): void {
  if (!areUserFlagsAskedFor(store.getState(), id)) store.dispatch(fetchUserIDSpecificFlags(id));
}
