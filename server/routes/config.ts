/*
 * Answers the app's questions about its settings: feature flags, remote config, dashboard data,
 * forced updates and cohorts. The two flag routes build on one merged set, which depends on the
 * caller and on the options in the server's state. A caller without a shopper gets flags and empty
 * cohort lists, not a refusal.
 */
import { Hono } from 'hono';

import { adminConfig } from '../data/adminConfig';
import { flags, flagsByPhone } from '../data/flags';
import { readBody, Refusal, send, textOf, type Call, type ServerEnv } from '../http';

export const configRoutes = new Hono<ServerEnv>();

const directory = '/store-directory/v1';

/**
 * Later spreads win: the options in the state override the flags for a phone, which override the
 * common ones.
 */
const flagsFor = (c: Call) => ({
  ...flags,
  ...flagsByPhone[c.get('caller').shopper?.phone ?? ''],
  ...c.get('state').options.flags,
});

configRoutes.post(`${directory}/feature-flags`, async (c) => {
  const { feature_flags } = await readBody(c);
  if (!Array.isArray(feature_flags)) throw new Refusal(400, { feature_flags: ['required'] });
  const names = feature_flags.map((flag) => textOf(flag?.name)).filter(Boolean);
  // Names that were asked for start as false, and real flags then overwrite them. The answer also
  // holds flags nobody asked for.
  const unknown = Object.fromEntries(names.map((name) => [name, false]));
  return send(c, { feature_flag_list: { ...unknown, ...flagsFor(c) } });
});

configRoutes.get(`${directory}/remote-config`, (c) => send(c, flagsFor(c)));

configRoutes.post(`${directory}/admin-dash-config`, async (c) => {
  await readBody(c);
  return send(c, { data: adminConfig });
});

configRoutes.post(`${directory}/force-update`, async (c) => {
  const { version, user_mobile_os } = await readBody(c);
  if (!textOf(version) || !['ios', 'android'].includes(textOf(user_mobile_os)))
    throw new Refusal(400, { error: 'version_and_system_required' });
  return send(c, { status: version === '0.0.0' ? 'update_required' : 'allowed' });
});

configRoutes.get(`${directory}/cohorts`, (c) => send(c, [...(c.get('caller').shopper?.cohorts ?? [])]));

configRoutes.get(`${directory}/cohort-tags`, (c) => send(c, c.get('caller').shopper?.cohortTags ?? []));
