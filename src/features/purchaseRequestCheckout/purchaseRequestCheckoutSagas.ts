import { takeLatestRequest } from '@/core/store/watchRequest';
import { reloadForMember } from '@/features/vorplaPremium/joining/joinSagas';
import { markPlanAsJoined } from './checkoutActions';

export const purchaseRequestCheckoutSagas = [takeLatestRequest(markPlanAsJoined, reloadForMember)];
