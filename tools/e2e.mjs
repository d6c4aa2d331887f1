// The walkthroughs in a real browser: `node tools/e2e.mjs [part of a test's name]`.
import { mkdir, readdir } from 'node:fs/promises';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { build, preview, runnerImport } from 'vite';
import { ensureBrowser, root } from './machine.mjs';

const only = process.argv[2];
const pictures = path.join(root, 'test-results');
const executablePath = ensureBrowser();
/**
 * The process number in the name keeps runs that go on at the same time from overwriting each
 * other's build.
 */
const output = path.join(root, 'dist', `preview-${process.pid}`);

await mkdir(pictures, { recursive: true });
await build({ logLevel: 'warn', build: { outDir: output } });
/**
 * Port 0 lets the system pick a free one, so the address can be read only once the server listens.
 */
const server = await preview({ logLevel: 'warn', build: { outDir: output }, preview: { port: 0, host: '127.0.0.1' } });
const address = `http://127.0.0.1:${server.httpServer.address().port}`;
const browser = await chromium.launch({
  executablePath,
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
});

const files = (await readdir(path.join(root, 'e2e'))).filter((file) => file.endsWith('.e2e.ts'));
/**
 * One import for each walkthrough, then the runner: the imports are evaluated before runTests can
 * be called. With the root below set to e2e, '/test.ts' means e2e/test.ts.
 */
const entry = `${files.map((file) => `import '/${file}';`).join('\n')}\nexport { runTests } from '/test.ts';`;
const { module } = await runnerImport('virtual:walkthroughs', {
  root: path.join(root, 'e2e'),
  configFile: false,
  resolve: { tsconfigPaths: true },
  plugins: [
    {
      name: 'walkthroughs',
      // Answers only for the made-up module; null leaves every other id to Vite.
      resolveId: (id) => (id === 'virtual:walkthroughs' ? id : null),
      load: (id) => (id === 'virtual:walkthroughs' ? entry : null),
    },
  ],
});

const outcomes = await module.runTests(browser, address, pictures, only);
for (const { name, failure, milliseconds } of outcomes) {
  console.log(`${failure ? '✗' : '✓'} ${name} (${milliseconds} ms)`);
  if (failure) console.log(failure.stack ?? failure);
}
const failed = outcomes.filter(({ failure }) => failure).length;
console.log(`browser: ${outcomes.length - failed} passed, ${failed} failed`);

await browser.close();
// The folder goes only after the server that reads from it has closed.
await new Promise((resolve) => server.httpServer.close(resolve));
await import('node:fs/promises').then(({ rm }) => rm(output, { recursive: true, force: true }));
// No outcomes count as a failure too, so a mistyped name doesn't pass for a good run.
process.exit(failed > 0 || outcomes.length === 0 ? 1 : 0);
