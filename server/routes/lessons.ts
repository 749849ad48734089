import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const lessonRoutes = new Hono<ServerEnv>();
