// Proves that everything works: lint, types, tests, both app bundles with every page, the walkthroughs in a browser.
import { ensureBrowser, ensureModules } from './machine.mjs';
import { countTests, runStep, tool } from './steps.mjs';

ensureModules();
/**
 * A missing browser does not stop the run: its message is kept and counted as a failed step after
 * the others have finished.
 */
let browserIsMissing = '';
try {
  ensureBrowser();
} catch (error) {
  browserIsMissing = error.message;
}

const node = process.execPath;
/**
 * These steps run side by side. runStep resolves on failure too, so one failed step does not cut
 * the rest short.
 */
const results = await Promise.all([
  runStep('lint', tool('biome'), ['ci']),
  runStep('types', tool('tsc')),
  runStep('colours', node, ['tools/colours.mjs']),
  runStep('guide for hosts', node, ['tools/hostGuide.mjs']),
  runStep('memoised components', node, ['tools/memoised.mjs']),
  runStep('unit and component tests', tool('jest'), ['--ci']),
  runStep('app bundles', node, ['tools/bundle.mjs']),
]);
// Starts once the first batch, app bundles included, has ended, whether or not it passed.
results.push(
  ...(await Promise.all([
    runStep('start-up', node, ['tools/bench/start.test.mjs']),
    runStep('pages on an Android phone', node, ['tools/phone/pages.test.mjs', 'android']),
    runStep('pages on an iPhone', node, ['tools/phone/pages.test.mjs', 'ios']),
  ])),
);
if (browserIsMissing) {
  console.log(`✗ browser tests: ${browserIsMissing}`);
  // The empty output adds no tests to the counts, but the entry makes the run fail.
  results.push({ name: 'browser tests', isOk: false, output: '' });
} else {
  results.push(await runStep('browser tests', node, ['tools/e2e.mjs']));
}

const failedSteps = results.filter(({ isOk }) => !isOk);
/**
 * A line such as "Tests: 2 failed, 40 passed" gives 40 and 2; output without such a line gives
 * zeros.
 */
const counts = results.map(({ output }) => countTests(output));
const passed = counts.reduce((sum, count) => sum + count.passed, 0);
const failed = counts.reduce((sum, count) => sum + count.failed, 0);
console.log(
  failedSteps.length > 0 ? `\nFailed: ${failedSteps.map(({ name }) => name).join(', ')}` : '\nEverything works.',
);
console.log(`${passed} passed, ${failed} failed`);
// The steps decide, not the counts: a lint error exits with 1 even at "0 failed".
process.exit(failedSteps.length > 0 ? 1 : 0);
