import { Hono } from 'hono';

import { isCard } from '../data/wallet';
import { member, readBody, Refusal, send, textOf, type ServerEnv } from '../http';
import { newToken } from '../ids';
import type { Shopper } from '../state';

/** Showing who one is: by an ID and the camera, or by signing in to a bank. */
export const identityRoutes = new Hono<ServerEnv>();

const path = '/v5/shopper/auth/plaid-identity';

/** Sessions and tokens of the made-up partner that end so stand for somebody else's face or account. */
function settle(shopper: Shopper, proof: string): boolean {
  const isVerified = !proof.endsWith('-refused');
  // The first refusal leaves one more try.
  const refused = shopper.identityCheck === 'required' ? 'pending' : 'failed';
  shopper.identityCheck = isVerified ? 'verified' : refused;
  return isVerified;
}

identityRoutes.get(`${path}/status`, (c) => send(c, [{ status: member(c).identityCheck }]));

identityRoutes.post(`${path}/consent`, async (c) => {
  const { identityCheck } = member(c);
  const { service } = await readBody(c);
  if (service !== 'plaid-id-verification') throw new Refusal(400, { service: ['unknown'] });
  return send(
    c,
    identityCheck === 'verified' ? { service } : { plaid_link_token: `link-local-${newToken()}`, service },
  );
});

identityRoutes.post(`${path}/verification`, async (c) => {
  const shopper = member(c);
  const session = textOf((await readBody(c)).link_session_id);
  if (!session) throw new Refusal(400, { link_session_id: ['required'] });
  return send(c, { verified: settle(shopper, session) });
});

identityRoutes.post(`${path}/verify`, async (c) => {
  const shopper = member(c);
  const { plaid } = await readBody(c);
  const token = textOf((plaid as { public_token?: unknown } | undefined)?.public_token);
  if (!token) throw new Refusal(400, { public_token: ['required'] });
  const verified = settle(shopper, token);
  const accounts = shopper.wallet.accounts.filter((account) => !isCard(account));
  return send(c, { verified, accounts: verified ? accounts : [] });
});
