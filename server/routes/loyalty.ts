import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const loyaltyRoutes = new Hono<ServerEnv>();
