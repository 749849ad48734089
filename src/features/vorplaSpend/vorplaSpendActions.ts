import { defineAction } from '@/core/utils/defineAction';

export const GET_VORPLA_SPENDS_EARNING_REQUEST = 'VORPLA_SPEND/GET_VORPLA_SPENDS_EARNING_REQUEST';

/** The spends that the shopper can use now. */
export const getVorplaSpendsEarningRequest = defineAction(GET_VORPLA_SPENDS_EARNING_REQUEST);
