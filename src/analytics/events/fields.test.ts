/*
 * Checks that sendableFields hides two sign-in values in a link but leaves the path segment
 * client-token and the redirect address alone.
 */
import { sendableFields } from './fields';

test('events don’t carry what signs a shopper in', () => {
  const page = 'https://pay.example/v4/users/client-token';
  const back = 'redirect_uri=https://x.example/?checkout=1';
  expect(sendableFields({ link: `${page}?authorization_code=a1&code_verifier=b2&${back}` })).toEqual({
    link: `${page}?authorization_code=hidden&code_verifier=hidden&${back}`,
  });
});
