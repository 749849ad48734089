export const GET_VORPLA_SPENDS_EARNING_REQUEST = 'VORPLA_SPEND/GET_VORPLA_SPENDS_EARNING_REQUEST';

/** The spends that the shopper can use now. */
export const getVorplaSpendsEarningRequest = () => ({ type: GET_VORPLA_SPENDS_EARNING_REQUEST }) as const;
