import { run, toolEnvironment } from './run';

/** `npm run catalogue`: the shared widgets, each in its stories. */
run('npx', ['expo', 'start', '--web'], { env: { ...toolEnvironment, EXPO_PUBLIC_ENTRY: 'catalogue' } }).catch(
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
