import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const supportRoutes = new Hono<ServerEnv>();
