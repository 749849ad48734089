import { Platform } from 'react-native';
import { isDemo, record, showDemoSheet } from './standIn';

export type GoogleConfig = { issuer: string; clientId: string; redirectUrl: string; scopes: string[] };

const toBase64Url = (text: string) => btoa(text).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

/** Unsigned, and therefore worth nothing to a back end that checks it. */
function makeDemoIdToken(email: string): string {
  const parts = [
    { alg: 'none', typ: 'JWT' },
    { sub: email, email, email_verified: true },
  ];
  return `${parts.map((part) => toBase64Url(JSON.stringify(part))).join('.')}.`;
}

async function authorizeDemo(): Promise<{ idToken: string; refreshToken?: string }> {
  if (!isDemo()) throw new Error('Google sign-in has no client id');
  const demoAccounts = [
    { name: 'Ava Reed', email: 'ava.reed@example.com' },
    { name: 'Noah Lind', email: 'noah.lind@example.com' },
  ];
  const email = await showDemoSheet({
    title: 'Choose a Google account',
    choices: demoAccounts.map((account) => ({
      label: `${account.name} (${account.email})`,
      answer: account.email,
    })),
  });
  if (!email) throw new Error('Google sign-in was cancelled');
  return { idToken: makeDemoIdToken(email), refreshToken: 'demo-refresh-token' };
}

/** Google's own page in the system's browser. Fails when the shopper leaves it, or Google refuses. */
export async function authorize(config: GoogleConfig): Promise<{ idToken: string; refreshToken?: string }> {
  record('googleSignIn', 'authorize');
  if (!config.clientId) return authorizeDemo();
  const session = await import('expo-auth-session');
  const discovery = await session.resolveDiscoveryAsync(config.issuer);
  const { clientId, redirectUrl: redirectUri, scopes } = config;
  const request = new session.AuthRequest({ clientId, redirectUri, scopes, usePKCE: true });
  const answer = await request.promptAsync(discovery);
  if (answer.type !== 'success') throw new Error(`Google sign-in ended with "${answer.type}"`);
  const tokens = await session.exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: answer.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    discovery,
  );
  if (!tokens.idToken) throw new Error('Google sign-in answered no ID token');
  return { idToken: tokens.idToken, refreshToken: tokens.refreshToken };
}

export async function revoke(config: object, token: { tokenToRevoke: string }): Promise<void> {
  record('googleSignIn', 'revoke');
  const { issuer, clientId } = config as Partial<GoogleConfig>;
  if (!issuer || !clientId) {
    if (!isDemo()) throw new Error('Google sign-in has no client id');
    return;
  }
  const session = await import('expo-auth-session');
  const discovery = await session.resolveDiscoveryAsync(issuer);
  await session.revokeAsync({ clientId, token: token.tokenToRevoke }, discovery);
}

/** Whether this page is the one to which Google's window comes back with its answer. Browsers only. */
export const isGoogleAnswer = () =>
  Platform.OS === 'web' && !!window.opener && /[?&]state=/.test(window.location.search);

/** Hands the answer to the window that waits for it, which then closes this one. False: nobody waits. */
export async function finishGoogleSignIn(): Promise<boolean> {
  const { maybeCompleteAuthSession } = await import('expo-web-browser');
  return maybeCompleteAuthSession().type === 'success';
}
