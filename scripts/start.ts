import { ensureWebBuild } from './webBuild';

/** `npm start`: the app in the browser and its local back end, on one address. */
async function main(): Promise<void> {
  await ensureWebBuild();
  await import('../server/index');
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
