// Everything that has to hold before a change lands: `npm test`. The last line counts the tests of all runners.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';

import { requireChromium } from './chromium';

const results = 'test-results';
const failures: string[] = [];

function step(title: string, command: string, args: string[]) {
  console.log(`\n— ${title}`);
  // A command that cannot be started, or that a signal ends, has the status null, so the
  // comparison with 0 counts it as failed too.
  const { status } = spawnSync(command, args, { stdio: ['ignore', 'inherit', 'inherit'] });
  if (status !== 0) failures.push(title);
}

function read(file: string) {
  try {
    return JSON.parse(readFileSync(`${results}/${file}`, 'utf8'));
  } catch {
    return undefined;
  }
}

// Results of an earlier run must go first: a runner that breaks off before it writes would
// otherwise have its old numbers read as new ones.
rmSync(results, { recursive: true, force: true });
mkdirSync(results);

step('Types', 'npm', ['run', '--silent', 'types']);
step('Lint', 'npm', ['run', '--silent', 'lint']);
step('Unit and component tests', 'npx', ['jest', '--json', `--outputFile=${results}/unit.json`]);
if (requireChromium()) step('Journeys', 'npx', ['playwright', 'test']);
else failures.push('Journeys');

const unit = read('unit.json');
const journeys = read('journeys.json')?.stats;
if (!unit) failures.push('Unit and component tests left no result');
if (!journeys) failures.push('Journeys left no result');

/**
 * A flaky journey failed first and passed on a retry, so it counts as passed: 40 unit tests, 10
 * expected and 1 flaky give 51.
 */
const passed = (unit?.numPassedTests ?? 0) + (journeys?.expected ?? 0) + (journeys?.flaky ?? 0);
/**
 * A test file that cannot run at all has no failed tests of its own, so it is added as one
 * failure.
 */
const failed =
  (unit?.numFailedTests ?? 0) +
  (unit?.numRuntimeErrorTestSuites ?? 0) +
  (journeys?.unexpected ?? 0);

if (failures.length > 0) console.log(`\nFailed: ${[...new Set(failures)].join(', ')}`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failures.length > 0 || failed > 0 ? 1 : 0;
