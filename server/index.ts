import { serve } from '@hono/node-server';

import { createApp } from './app';
import { optionsFromEnvironment } from './options';

const { port, ...options } = optionsFromEnvironment();

serve(
  { fetch: createApp({ ...options, log: (line) => console.log(line) }).fetch, port },
  ({ port: actual }) => console.log(`The local back end listens on http://localhost:${actual}`),
);
