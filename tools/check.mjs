// A quick look while working: lint, types, and the tests of what has changed.
import { ensureModules } from './machine.mjs';
import { runStep, tool } from './steps.mjs';

ensureModules();
const results = await Promise.all([
  runStep('lint', tool('biome'), ['check']),
  runStep('types', tool('tsc')),
  runStep('colours', process.execPath, ['tools/colours.mjs']),
  runStep('guide for hosts', process.execPath, ['tools/hostGuide.mjs']),
  runStep('tests of what changed', tool('jest'), ['--onlyChanged', '--passWithNoTests']),
]);
process.exit(results.every(({ isOk }) => isOk) ? 0 : 1);
