// A quick look while working: lint, types, and the tests of what has changed.
import { spawnSync } from 'node:child_process';
import { ensureModules, root } from './machine.mjs';
import { runStep, tool } from './steps.mjs';

ensureModules();
// A commit that nobody else has yet counts as a change, where there is a common branch to tell by.
const shared = 'origin/main';
const isKnown = spawnSync('git', ['rev-parse', '--verify', '--quiet', shared], { cwd: root }).status === 0;
const changed = isKnown ? `--changedSince=${shared}` : '--onlyChanged';

const results = await Promise.all([
  runStep('lint', tool('biome'), ['check']),
  runStep('types', tool('tsc')),
  runStep('colours', process.execPath, ['tools/colours.mjs']),
  runStep('guide for hosts', process.execPath, ['tools/hostGuide.mjs']),
  runStep('tests of what changed', tool('jest'), [changed, '--passWithNoTests']),
]);
process.exit(results.every(({ isOk }) => isOk) ? 0 : 1);
