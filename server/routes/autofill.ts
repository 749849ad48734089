import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const autofillRoutes = new Hono<ServerEnv>();
