import { del, get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { IdentityBody, JoinVorplaUpBody, VorplaUpMembershipHistory, VorplaUpStatus } from './types';

/** The credit-building programme. SSNs and dates of birth travel in these bodies only. */

const PATH = '/v1/shopper/vorpla-up';

export const getVorplaUpStatus = async () => (await get<VorplaUpStatus>(PATH)).data;

/**
 * Joins, without a body as the shopper stands. A 204 brings no record: load the status again. 422 says that the shopper
 * may not join.
 */
export const applyVorplaUp = (body?: JoinVorplaUpBody) =>
  post<VorplaUpStatus>(PATH, body, accept(http.StatusOK, http.StatusNoContent));

export const cancelVorplaUp = async () => (await del<VorplaUpStatus>(PATH)).data;

export const verifyIdentity = (body: IdentityBody) =>
  post(`${PATH}/verify`, body, accept(http.StatusOK, http.StatusNoContent));

/** For members from before SSNs were asked for. */
export const verifyLegacySSN = (body: JoinVorplaUpBody) =>
  post<VorplaUpStatus>(`${PATH}/verify-ssn`, body, accept(http.StatusOK, http.StatusNoContent));

export const verifyVorplaUpSSN = (body: IdentityBody & { ssn: string }) =>
  post(
    '/v2/shopper/vorpla-up/verify-ssn',
    { ...body, ssn: body.ssn.replaceAll('-', '') },
    accept(http.StatusOK, http.StatusAccepted),
  );

export const joinVorplaUp = () => post(PATH);

export const vorplaUpMembershipDetail = async () =>
  (await get<VorplaUpMembershipHistory>('/v2/shopper/vorpla-up/history')).data;

/** The SSN of the account, whatever the programme. */
export const postSSNDetails = (body: { ssn: string }) =>
  post('/v5/shopper/auth/ssn', body, accept(http.StatusOK, http.StatusAccepted));
