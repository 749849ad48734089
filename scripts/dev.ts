import { start } from './run';

/** `npm run dev`: the back end beside the bundler, which reloads the app on each change and passes calls on. */
const processes = [
  start('npx', ['tsx', 'watch', 'server/index.ts']),
  start('npx', ['expo', 'start', '--web']),
];

for (const child of processes) {
  child.on('exit', () => {
    processes.forEach((other) => other.kill());
    process.exit();
  });
}
