/*
 * Starts the server with the options from the environment and prints the address it listens on.
 */
import { serve } from '@hono/node-server';

import { createApp } from './app';
import { optionsFromEnvironment } from './options';

const { port, hostname, ...options } = optionsFromEnvironment();

const server = serve(
  { fetch: createApp({ ...options, log: (line) => console.log(line) }).fetch, port, hostname },
  ({ port: actual }) =>
    console.log(
      [
        `Vorpla runs on http://localhost:${actual}`,
        'Sign in with the phone number 415 555 0132, the code 123456 and the PIN 2580.',
      ].join('\n'),
    ),
);

// Reports a server error, such as a taken port, and ends with exit code 1. If 3000 is taken, the
// hint offers 3001.
server.on('error', (error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(
    isTaken ? `Port ${port} is taken. Choose another: PORT=${port + 1} npm start` : error.message,
  );
  process.exit(1);
});
