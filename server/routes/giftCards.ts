import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const giftCardRoutes = new Hono<ServerEnv>();
