import { post } from '@/core/http/client';
import { stepOf } from '../authApi';

type LoginBody = { phone: string; pin: string; recaptcha_token: string };

/** Phone and PIN in one request, beside the step-by-step sign-in. */
export const login = (credentials: LoginBody) =>
  stepOf(post('/v4/users/login', { ...credentials, remember_me: true }));

/** `token` comes with the link that lets a shopper choose a new PIN; it stands in for the session's own. */
export const createPIN = (values: { new_pin: string; token: string }, token: string) =>
  post('/v3/users/pin-reset/new-pin', values, { headers: { Authorization: `Bearer ${token}` } });

export type HelpRequest = {
  first_name: string;
  last_name: string;
  phone: string;
  email: string;
  issue_description: string;
};
export const reportLockedAccount = (request: HelpRequest) =>
  post('/v2/shopper/report-locked-account', request);
