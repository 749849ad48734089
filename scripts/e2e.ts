import { run } from './run';
import { ensureWebBuild } from './webBuild';

/** `npm run e2e`: journeys through the browser build, against the local back end. */
async function main(): Promise<void> {
  await ensureWebBuild();
  await run('npx', ['playwright', 'test', ...process.argv.slice(2)]);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
