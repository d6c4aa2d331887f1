// What the app costs beside a bare React Native page, measured in one run on one machine: the ratios are the figures.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { build, preview } from 'vite';
import { modulesAtStart } from './bench/startup.mjs';
import { weightsOf } from './bench/weights.mjs';
import { bundle } from './bundle.mjs';
import { ensureBrowser, root } from './machine.mjs';

const executablePath = ensureBrowser();
const output = await mkdtemp(path.join(tmpdir(), 'bench-'));
const bareEntry = 'tools/bench/bare.tsx';

const modulesRun = async (entry) => (await modulesAtStart(entry)).length;
const bytecode = (entry, name) => bundle('android', { entry, output: path.join(output, name) });

/** The preview, with the bare page and the clock beside the app. */
const servePreview = async () => {
  const outDir = path.join(output, 'preview');
  const withBench = {
    name: 'bench',
    // The import is added to the module's code as it passes through this build, so the source on
    // disk stays as it is and an ordinary build carries no clock.
    transform: (code, id) =>
      id.endsWith('/shell/openPhone.tsx') ? `import '${root}/tools/bench/inPage.ts';\n${code}` : undefined,
  };
  await build({ logLevel: 'warn', build: { outDir }, plugins: [withBench] });
  // Port 0 lets the system choose a free port; measureInBrowser reads the chosen one back from the
  // server's address. The folder must be the one just built into.
  return preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0, host: '127.0.0.1' } });
};

/**
 * The names run from 配件1 to 配件100, so the first is also the beginning of 配件10 and 配件100. That is
 * why the field's pattern below is anchored at both ends.
 */
const parts = Array.from({ length: 100 }, (_, index) => ({ partsName: `配件${index + 1}` }));
const longList = {
  name: 'ConfirmParts',
  properties: {
    protocolUri: 'zededezo://route/rn/ConfirmParts',
    query: { query: JSON.stringify({ carBrandId: 'VW', carBrandName: '大众', parts }) },
  },
  text: '配件1',
  // A row's title becomes a field when it is pressed.
  field: 'text=/^配件1$/',
};
/**
 * The same shape as longList, so that open and type treat both pages alike.
 */
const barePage = { name: 'Bare', properties: {}, text: 'Bare', field: 'input' };

const measureInBrowser = async () => {
  const server = await servePreview();
  const browser = await chromium.launch({ executablePath });
  try {
    const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
    await page.goto(`http://127.0.0.1:${server.httpServer.address().port}/phone.html`);
    // The inner function runs in the browser and can't see this file's variables, so the values
    // are passed as an argument.
    const open = ({ name, properties, text }) =>
      page.evaluate((asked) => window.bench.open(...asked), [name, properties, text]);
    const type = async ({ name, properties, field }) => {
      // `void` drops what mount returns, so evaluate doesn't wait on it; the click on the next
      // line waits for the field to appear.
      await page.evaluate((asked) => void window.bench.mount(...asked), [name, properties]);
      await page.locator(field).last().click();
      return page.evaluate(() => window.bench.type());
    };
    // The awaits run one after another, so the two pages don't compete for the processor. Each
    // pair is app first, then bare, the order in which the printing loop takes it apart.
    return {
      opening: [await open(longList), await open(barePage)],
      typing: [await type(longList), await type(barePage)],
    };
  } finally {
    await browser.close();
    await new Promise((resolve) => server.httpServer.close(resolve));
  }
};

/**
 * App first and bare second here as well; the weights below rely on it when they take bundles[0].
 */
const modules = [await modulesRun('index.js'), await modulesRun(bareEntry)];
const bundles = [await bytecode('index.js', 'app'), await bytecode(bareEntry, 'bare')];
const kilobytes = bundles.map(({ bytes }) => bytes / 1024);
const heaviest = (await weightsOf(bundles[0].file)).slice(0, 12);
const { opening, typing } = await measureInBrowser();
// The bundles and the preview were given places under this folder, so it goes after the weights
// are read and the browser is done.
await rm(output, { recursive: true, force: true });

/**
 * The last number of each row is how many digits to print after the point.
 */
const figures = [
  ['modules run before the first screen', modules, 0],
  ['bytecode, KB', kilobytes, 0],
  ['opening a page of 100 rows, ms', opening, 1],
  ['a key press in a list of 100 rows, ms', typing, 2],
];
console.log(`${''.padEnd(40)}${'app'.padStart(9)}${'bare'.padStart(9)}${'ratio'.padStart(9)}`);
for (const [name, [app, bare], digits] of figures) {
  // The ratio comes from the unrounded values: 12.34 and 4.56 print as 12.3 and 4.6 with one
  // digit, yet the ratio is 2.71, not the 2.67 that the printed figures would give.
  const cells = [app.toFixed(digits), bare.toFixed(digits), (app / bare).toFixed(2)];
  console.log(name.padEnd(40) + cells.map((cell) => cell.padStart(9)).join(''));
}

console.log('\nheaviest in the app, KB of code');
for (const [name, weight] of heaviest) console.log(name.padEnd(40) + weight.toFixed(0).padStart(9));
