/*
 * Collects the events and sessions that the app reports in `collected` of the shared state, where
 * `/partners/events` reads them back. The remaining routes check their input at most and confirm
 * without keeping anything.
 */
import { Hono } from 'hono';

import { done, readBody, readJson, Refusal, textOf, type ServerEnv } from '../http';

export const analyticsRoutes = new Hono<ServerEnv>();

/**
 * Limit for each of the two lists, with the oldest entries dropped first: 990 kept events and 20
 * new ones make 1010, so the first ten go.
 */
const KEPT = 1000;

analyticsRoutes.post('/event-service/v1/event', async (c) => {
  const events = await readJson(c);
  // A single event without a name refuses the whole batch, so no part of it is stored. An empty
  // list is accepted.
  if (!Array.isArray(events) || events.some((event) => !textOf(event?.name)))
    throw new Refusal(400, { error: 'a_list_of_named_events_is_expected' });
  const { collected } = c.get('state');
  collected.events = [...collected.events, ...events].slice(-KEPT);
  return done(c);
});

analyticsRoutes.post('/event-service/v1/session', async (c) => {
  const session = await readBody(c);
  if (!textOf(session.short_term_id) || !textOf(session.long_term_id))
    throw new Refusal(400, { error: 'session_ids_required' });
  const { collected } = c.get('state');
  collected.sessions = [...collected.sessions, session].slice(-KEPT);
  return done(c);
});

/** For developers and journeys: what has arrived. */
analyticsRoutes.get('/partners/events', (c) => c.json(c.get('state').collected));

analyticsRoutes.post('/v1/customer/customer-dashboard/notifications/push/token', async (c) => {
  if (!textOf((await readBody(c)).token)) throw new Refusal(400, { token: ['required'] });
  return done(c);
});

analyticsRoutes.post('/v5/shopper/auth/oscilar', async (c) => {
  const { transaction_id, event } = await readBody(c);
  if (!textOf(transaction_id) || !['login', 'signup'].includes(textOf(event)))
    throw new Refusal(400, { error: 'transaction_and_event_required' });
  return done(c);
});

analyticsRoutes.post('/v3/tracking/impact/on-demand-click/:clickId', (c) => done(c));
