/** What is given back at one store. */
export type MerchantPercentageBack = { percentage?: number };

/** Whoever is named joins, or comes back to, the programme. */
export type MemberRequest = { user_uuid: string };
