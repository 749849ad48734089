/*
 * Wraps the requests of the identity check, by bank link and by ID and camera, and names for each
 * the shape its answer should have. The sagas call these functions and put the results into the
 * slice.
 */
import { answerOf, list, optional, record } from '@/core/http/answer';
import { get, post } from '@/core/http/client';
import type {
  PlaidConsentAnswer,
  PlaidConsentBody,
  PlaidIdentityStatus,
  PlaidIdentityVerifyAnswer,
  PlaidIdentityVerifyBody,
} from './types';

const PATH = '/v5/shopper/auth/plaid-identity';

export const getPlaidIdentityStatus = () => answerOf(get(`${PATH}/status`), list<PlaidIdentityStatus>);

export const postPlaidIdentityVerify = (body: PlaidIdentityVerifyBody) =>
  answerOf(post(`${PATH}/verify`, body), record<PlaidIdentityVerifyAnswer>({ accounts: list }));

/**
 * The answer is optional here, so callers have to cope with getting none.
 */
export const postPlaidVerificationConsent = (body: PlaidConsentBody) =>
  answerOf(post(`${PATH}/consent`, body), optional(record<PlaidConsentAnswer>()));

export const postPlaidIdentityVerificationVerify = (sessionId: string) =>
  answerOf(post(`${PATH}/verification`, { link_session_id: sessionId }), record<{ verified?: boolean }>());
