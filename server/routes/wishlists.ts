import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const wishlistRoutes = new Hono<ServerEnv>();
