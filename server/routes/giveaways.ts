import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const giveawayRoutes = new Hono<ServerEnv>();
