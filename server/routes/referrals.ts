import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const referralRoutes = new Hono<ServerEnv>();
