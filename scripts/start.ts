import { run } from './run';
import { ensureWebBuild } from './webBuild';

/** `npm start`: the app in the browser and its local back end, on one address. */
async function main(): Promise<void> {
  await ensureWebBuild();
  await run('npx', ['tsx', 'server/index.ts']);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
