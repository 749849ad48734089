/*
 * Wraps the identity endpoints under one base path and hands back the `data` of the response, so
 * callers don't deal with the HTTP wrapper. Errors aren't caught here: they reject to the caller.
 */
import { get, post } from '@/core/http/client';
import type {
  PlaidConsentAnswer,
  PlaidConsentBody,
  PlaidIdentityStatus,
  PlaidIdentityVerifyAnswer,
  PlaidIdentityVerifyBody,
} from './types';

const PATH = '/v5/shopper/auth/plaid-identity';

export const getPlaidIdentityStatus = async () => (await get<PlaidIdentityStatus[]>(`${PATH}/status`)).data;

export const postPlaidIdentityVerify = async (body: PlaidIdentityVerifyBody) =>
  (await post<PlaidIdentityVerifyAnswer>(`${PATH}/verify`, body)).data;

export const postPlaidVerificationConsent = async (body: PlaidConsentBody) =>
  (await post<PlaidConsentAnswer>(`${PATH}/consent`, body)).data;

/**
 * Sends the id as `link_session_id`. `verified` is optional, so a reader must allow for its
 * absence.
 */
export const postPlaidIdentityVerificationVerify = async (sessionId: string) =>
  (await post<{ verified?: boolean }>(`${PATH}/verification`, { link_session_id: sessionId })).data;
