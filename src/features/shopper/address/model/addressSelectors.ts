/*
 * Hands out the uuids, possibly several, whose removal hasn't ended.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectAddressBeingDeleted = (state: RootState) => state.addressManagementSlice.beingDeleted;
