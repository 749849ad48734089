import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const spendRoutes = new Hono<ServerEnv>();
