/*
 * Runs the project's checks as shell commands and adds up their results. Each job starts a
 * command, waits for its end, takes its count from a JSON report or else from the exit code, and
 * adds it to a shared total. A failed command never rejects, so the jobs after it still run and
 * the last line covers them all. That total also decides the exit code.
 */
import { spawn } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { toolEnvironment } from './run';

/** Runs everything that has to hold, side by side where it can, and ends with one line that counts it all. */

type Count = { passed: number; failed: number };
/**
 * A new folder for each run, so that a report left by an earlier run can't be counted.
 */
const reports = mkdtempSync(join(tmpdir(), 'ci-'));
const total: Count = { passed: 0, failed: 0 };

/**
 * Resolves on failure too, with `isGood` false; a command ended by a signal has the code null and
 * so isn't good either.
 */
function execute(
  command: string,
  environment: Record<string, string>,
): Promise<{ isGood: boolean; output: string }> {
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, env: { ...toolEnvironment, CI: '1', ...environment } });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    // `close` comes after both streams have ended, whereas `exit` could cut the output short.
    child.on('close', (code) => resolve({ isGood: code === 0, output }));
  });
}

/** One job counts as one result, unless its report counts its own tests. */
async function job(
  name: string,
  command: string,
  environment: Record<string, string> = {},
  count?: () => Count | undefined,
): Promise<void> {
  const startedAt = Date.now();
  const { isGood, output } = await execute(command, environment);
  // The report is read only now that the command has ended. Without one, the exit code makes it a
  // single pass or failure.
  const counted = count?.() ?? { passed: isGood ? 1 : 0, failed: isGood ? 0 : 1 };
  // A runner can fail with all its tests passed, or before it ran any.
  if (!isGood && !counted.failed) counted.failed = 1;
  // A clean exit with a report of no passed tests proves nothing, so 0 passed and 0 failed becomes
  // 1 failed.
  if (isGood && count && !counted.passed) counted.failed = 1;
  total.passed += counted.passed;
  total.failed += counted.failed;
  const seconds = Math.round((Date.now() - startedAt) / 1000);
  console.log(
    `${isGood ? 'good' : 'FAILED'}: ${name} (${seconds} s, ${counted.passed} passed, ${counted.failed} failed)`,
  );
  // The end of the output, where runners usually sum up what failed.
  if (!isGood) console.log(output.slice(-20_000));
}

function read<T>(file: string): T | undefined {
  return existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as T) : undefined;
}

const testReport = join(reports, 'tests.json');
const journeyReport = join(reports, 'journeys.json');

/**
 * A suite that crashed while loading has no failed tests of its own, so it is added: 1 failed test
 * and 1 crashed suite make 2.
 */
function countTests(): Count | undefined {
  const report = read<{ numPassedTests: number; numFailedTests: number; numRuntimeErrorTestSuites: number }>(
    testReport,
  );
  return (
    report && {
      passed: report.numPassedTests,
      failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
    }
  );
}

/**
 * A flaky journey passed on a retry and counts as passed: 10 expected and 1 flaky give 11.
 */
function countJourneys(): Count | undefined {
  const report = read<{ stats: { expected: number; flaky: number; unexpected: number } }>(journeyReport);
  return report && { passed: report.stats.expected + report.stats.flaky, failed: report.stats.unexpected };
}

async function main(): Promise<void> {
  // Three chains side by side, each in its own order. Inside the second, the bundles and types
  // wait for the browser build.
  await Promise.all([
    job('tests', `npm test -- --maxWorkers=4 --json --outputFile=${testReport}`, {}, countTests),
    (async () => {
      await job('browser build', 'npm run build:web');
      await Promise.all([
        job('production bundles for Android, iOS and the browser', 'npm run check:production bundles'),
        job('types', 'npm run check:types'),
      ]);
    })(),
    (async () => {
      await job('lint', 'npm run check:lint');
      await job('import rules', 'npm run check:imports');
      await job('texts', 'npm run check:texts');
      await job('production configuration', 'npm run check:production config');
    })(),
  ]);
  // Journeys watch the clock, so nothing runs beside them.
  await job('journeys', 'npm run e2e', { E2E_REPORT: journeyReport }, countJourneys);
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed ? 1 : 0);
}

main();
