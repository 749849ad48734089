import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const earnRoutes = new Hono<ServerEnv>();
