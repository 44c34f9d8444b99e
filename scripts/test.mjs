import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { environment, installBrowser, installPackages, root } from './install.mjs';

const packages = installPackages();
const browser = installBrowser(packages);
await packages;

const report = (name) => `${root}test-results/${name}.json`;
rmSync(`${root}test-results`, { recursive: true, force: true });
mkdirSync(`${root}test-results`);

const env = {
  ...environment,
  CI: 'true',
  NO_COLOR: '1',
  PLAYWRIGHT_JSON_OUTPUT_NAME: report('journeys'),
};

/** Runs one step and shows its output when it is over, so that steps side by side stay readable. */
function run(title, command, args, priority = constants.priority.PRIORITY_NORMAL) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env, stdio: ['ignore', 'pipe', 'pipe'] });
    setPriority(child.pid, priority);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`\n${code ? '✗' : '✓'} ${title} (${seconds} s)\n${code ? output : output.trimEnd().split('\n').slice(-12).join('\n')}`);
      resolve(code === 0);
    });
  });
}

const read = (name) => {
  try {
    return JSON.parse(readFileSync(report(name), 'utf8'));
  } catch {
    return undefined;
  }
};

/** A step is one test; the unit tests and the journeys count one by one. */
const results = [];
const step = async (work) => results.push((await work) ? [1, 0] : [0, 1]);

async function runUnitTests() {
  const passed = await run('Unit tests', 'node_modules/.bin/jest', ['--ci', '--json', `--outputFile=${report('unit')}`, '--silent']);
  const unit = read('unit');
  results.push(unit ? [unit.numPassedTests, unit.numFailedTests + unit.numRuntimeErrorTestSuites] : [0, 1]);
  if (!passed && unit?.success !== false) results.push([0, 1]);
}

await Promise.all([step(run('Bundle for browsers', 'node', ['scripts/web.mjs'])), runUnitTests(), browser]);

/** Runs steps beside the journeys, with low priority: journeys often wait, as people do, and leave processors free. */
const beside = async (...steps) => {
  for (const [title, command, ...args] of steps)
    await step(run(title, `node_modules/.bin/${command}`, args, constants.priority.PRIORITY_LOW));
};
const bundle = (platform) => [`Bundle for ${platform}`, 'expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`];
const [journeysPassed] = await Promise.all([
  run('Journeys', 'node_modules/.bin/playwright', ['test']),
  beside(bundle('android'), bundle('ios')),
  beside(['Lint', 'eslint', '.'], ['Types', 'tsc', '--noEmit'], ['Formatting', 'prettier', '--check', '.']),
]);
const journeys = read('journeys');
results.push(journeys ? [journeys.stats.expected + journeys.stats.flaky, journeys.stats.unexpected] : [0, 1]);
if (!journeysPassed && !journeys?.stats.unexpected) results.push([0, 1]);

const secondTries = (suite) => [
  ...(suite.specs ?? [])
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, title }) => `${file}: ${title}`),
  ...(suite.suites ?? []).flatMap(secondTries),
];
const unsteady = journeys ? secondTries(journeys) : [];
if (unsteady.length) console.log(`\nPassed at the second try only, to be mended:\n  ${unsteady.join('\n  ')}`);

const [passed, failed] = [0, 1].map((column) => results.reduce((sum, result) => sum + result[column], 0));
console.log(`\nTests: ${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
