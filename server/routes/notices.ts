import { Hono } from 'hono';

import type { ServerEnv } from '../http';

export const noticeRoutes = new Hono<ServerEnv>();
