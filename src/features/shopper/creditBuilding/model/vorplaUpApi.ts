import { answerOf, inField, list, listOf, optional, record } from '@/core/http/answer';
import { del, get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { IdentityBody, JoinVorplaUpBody, VorplaUpMembershipHistory, VorplaUpStatus } from './types';

/** The credit-building programme. SSNs and dates of birth travel in these bodies only. */

const PATH = '/v1/shopper/vorpla-up';
const ok = accept(http.StatusOK, http.StatusNoContent);

const status = record<VorplaUpStatus>();
/** Some changes are answered without it: then it is loaded anew. */
const newStatus = optional(status);

export const getVorplaUpStatus = () => answerOf(get(PATH), status);

/** Joins. Without a body the back end goes by the data that it already has. 422 says that the shopper may not join. */
export const applyVorplaUp = (body?: JoinVorplaUpBody) => answerOf(post(PATH, body, ok), newStatus);

export const cancelVorplaUp = () => answerOf(del(PATH), newStatus);

export const verifyIdentity = (body: IdentityBody) => post(`${PATH}/verify`, body, ok);

/** For members from before SSNs were asked for. */
export const verifyLegacySSN = (body: JoinVorplaUpBody) =>
  answerOf(post(`${PATH}/verify-ssn`, body, ok), newStatus);

export const verifyVorplaUpSSN = (body: IdentityBody & { ssn: string }) =>
  post(
    '/v2/shopper/vorpla-up/verify-ssn',
    { ...body, ssn: body.ssn.replaceAll('-', '') },
    accept(http.StatusOK, http.StatusAccepted),
  );

export const joinVorplaUp = () => post(PATH);

type Year = VorplaUpMembershipHistory['payment_history'][number];

/** Nothing may be answered while nothing has been reported. */
export const vorplaUpMembershipDetail = async (): Promise<VorplaUpMembershipHistory> => ({
  payment_history: await answerOf(
    get('/v2/shopper/vorpla-up/history'),
    inField('payment_history', listOf(record<Year>({ months: list }))),
  ),
});

/** The SSN of the account, whatever the programme. */
export const postSSNDetails = (body: { ssn: string }) =>
  post('/v5/shopper/auth/ssn', body, accept(http.StatusOK, http.StatusAccepted));
