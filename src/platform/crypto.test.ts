/*
 * Holds the digest helper to one fixed input and its known result.
 */
import { sha256Base64Url } from './crypto';

test('a digest comes in the alphabet for addresses, without padding', async () => {
  expect(await sha256Base64Url('dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk')).toBe(
    'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
  );
});
