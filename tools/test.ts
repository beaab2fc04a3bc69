// Everything that must hold before a change lands. Independent checks run side by side.
import { spawn } from 'node:child_process';
import { readFile, rm } from 'node:fs/promises';
import { hasBrowser, installBrowser } from './browser/chromium';

/**
 * Counts are added up across steps; an output, where present, is printed above the step's own
 * line.
 */
interface Result {
  passed: number;
  failed: number;
  skipped: number;
  /** Says what to mend. */
  output?: string;
}

const passed: Result = { passed: 1, failed: 0, skipped: 0 };

/**
 * A failing command still resolves, with its exit code, so callers must look at the code. Waiting
 * for 'close' instead of 'exit' means both streams have ended and the output is whole. A process
 * killed by a signal has a null code, which counts as 1.
 */
function run(command: string): Promise<{ code: number; output: string }> {
  const child = spawn(`npx ${command}`, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  child.stdout.on('data', (text) => (output += text));
  child.stderr.on('data', (text) => (output += text));
  return new Promise((done) => child.on('close', (code) => done({ code: code ?? 1, output })));
}

/** Passes or fails as a whole. */
async function check(command: string): Promise<Result> {
  const { code, output } = await run(command);
  return code === 0 ? passed : { passed: 0, failed: 1, skipped: 0, output };
}

async function tests(config: string): Promise<Result> {
  const report = `.cache/${config}.json`;
  // Without this, a run that dies before writing its report would be credited with the counts of
  // the previous one.
  await rm(report, { force: true });
  const { code, output } = await run(
    `vitest run -c ${config} --reporter=default --reporter=json --outputFile=${report}`,
  );
  // A report that can't be read becomes an empty object, so every count falls back to 0.
  const counts = await readFile(report, 'utf8').then(JSON.parse, () => ({}));
  const { numPassedTests = 0, numFailedTests = 0, numPendingTests = 0, numTodoTests = 0 } = counts;
  // A file that can't even be read has no failed tests, and yet it failed.
  const failed = code === 0 ? numFailedTests : Math.max(1, numFailedTests);
  return {
    passed: numPassedTests,
    failed,
    skipped: numPendingTests + numTodoTests,
    output: failed ? output : undefined,
  };
}

async function browserTests(): Promise<Result> {
  // An installation that succeeds is followed by a second look for the browser; one that fails
  // counts as having none.
  const there = (await hasBrowser()) || (await installBrowser().then(hasBrowser, () => false));
  if (there) return tests('vitest.browser.config.ts');
  const output = 'Browser tests need Chromium, Chrome or Edge. Install one, or name its program in CHROMIUM.';
  // In CI a missing browser fails the run; elsewhere it is one skipped test. The hint is printed
  // either way.
  return process.env.CI ? { passed: 0, failed: 1, skipped: 0, output } : { passed: 0, failed: 0, skipped: 1, output };
}

/**
 * Building this object already starts every step, so they run at the same time. The loop below
 * only collects them, in the order written here, whichever finishes first.
 */
const steps: Record<string, Promise<Result>> = {
  types: check('tsc'),
  lint: check('biome check --error-on-warnings'),
  'unit tests': tests('vitest.config.ts'),
  'browser tests': browserTests(),
};

const started = performance.now();
const sum = { passed: 0, failed: 0, skipped: 0 };
for (const [name, step] of Object.entries(steps)) {
  const { passed, failed, skipped, output } = await step;
  sum.passed += passed;
  sum.failed += failed;
  sum.skipped += skipped;
  if (output) console.log(`\n${output.trim()}\n`);
  console.log(`${name}: ${passed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
}
// Since the steps overlap, this is roughly the time of the slowest, not their sum.
console.log(`${Math.round((performance.now() - started) / 1000)} s`);
console.log(`${sum.passed} passed, ${sum.failed} failed${sum.skipped ? `, ${sum.skipped} skipped` : ''}`);
// Not process.exit: it would cut off what is still on its way out.
process.exitCode = sum.failed === 0 ? 0 : 1;
