import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const planRoutes = new Hono<ServerEnv>();
