import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const streakRoutes = new Hono<ServerEnv>();
