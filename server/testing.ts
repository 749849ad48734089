import type { Server } from 'http';

import { serve } from '@hono/node-server';

import { createApp } from './app';
import { LOOPBACK, type ServerOptions } from './options';

/** Starts a server of its own for a test, with fresh seeds, on a free port. */
export function startTestServer(
  options: Partial<ServerOptions> = {},
): Promise<{ url: string; stop: () => Promise<void> }> {
  return new Promise((resolve) => {
    const server = serve({ fetch: createApp(options).fetch, port: 0, hostname: LOOPBACK }, ({ port }) =>
      resolve({
        url: `http://localhost:${port}`,
        stop: () =>
          new Promise((stopped, failed) => {
            server.close((error) => (error ? failed(error) : stopped()));
            server.closeAllConnections();
          }),
      }),
    ) as Server;
    // A test that blocks the process for seconds would find its idle connections closed, and its next call refused.
    server.keepAliveTimeout = 0;
  });
}
