/*
 * Serves the community profile of the shopper that member finds and changes the two names in it.
 * Both PUT routes share one function, which checks the length, then the form, then whether the
 * name is free, and answers with the whole changed profile.
 */
import { Hono } from 'hono';

import { member, readBody, Refusal, send, textOf, type Call, type ServerEnv } from '../http';

export const communityRoutes = new Hono<ServerEnv>();

async function changeName(
  c: Call,
  field: 'username' | 'display_name',
  least: number,
  most: number,
  form: RegExp,
) {
  const shopper = member(c);
  const name = textOf((await readBody(c))[field]);
  if (name.length < least) throw new Refusal(400, { error: `${field}_too_short` });
  if (name.length > most) throw new Refusal(400, { error: `${field}_too_long` });
  if (!form.test(name))
    throw new Refusal(400, {
      error: field === 'username' ? 'username_invalid_characters' : 'display_name_invalid',
    });
  // Case is ignored and the shopper is left out of the search, so turning one's own "ava" into
  // "Ava" passes. The result matters for usernames alone; display names may repeat.
  const isTaken = [...c.get('state').shoppers.values()].some(
    (other) => other !== shopper && other.community.username.toLowerCase() === name.toLowerCase(),
  );
  if (field === 'username' && isTaken) throw new Refusal(400, { error: 'username_taken' });
  shopper.community[field] = name;
  return send(c, shopper.community);
}
communityRoutes.get('/community/v1/profile', (c) => send(c, member(c).community));
communityRoutes.put('/community/v1/username', (c) => changeName(c, 'username', 3, 30, /^\w+$/));
communityRoutes.put('/community/v1/display-name', (c) =>
  changeName(c, 'display_name', 2, 40, /^[\p{L}\p{N} .'’-]+$/u),
);
