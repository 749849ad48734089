import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const communityRoutes = new Hono<ServerEnv>();
