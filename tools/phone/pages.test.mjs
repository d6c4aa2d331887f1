// Opens every page from the script that ships, without what a phone's engine lacks, and with the preview's host and
// platform behind it: `node tools/phone/pages.test.mjs android|ios`.
import { SourceMap } from 'node:module';
import path from 'node:path';
import { types } from 'node:util';
import { build } from 'vite';
import { scriptOf } from '../bundle.mjs';
import { root } from '../machine.mjs';
import { createPhone } from './createPhone.mjs';

const [platform] = process.argv.slice(2);

const standInScript = async () => {
  const lib = { entry: path.join(import.meta.dirname, 'standIn.ts'), formats: ['iife'], name: 'standIn' };
  const [{ output }] = await build({
    root,
    configFile: false,
    logLevel: 'warn',
    resolve: { tsconfigPaths: true },
    build: { write: false, minify: false, lib },
  });
  return output[0].code;
};

const { code, map } = await scriptOf(platform);
let sources;
/** The places in the app's own files that a stack leads through, the innermost first. */
const placesOf = (stack) => {
  sources ??= new SourceMap(JSON.parse(map));
  return [...stack.matchAll(/app\.js:(\d+):(\d+)/g)]
    .map(([, line, column]) => sources.findEntry(line - 1, column - 1))
    .map(({ originalSource = '', originalLine }) => `${path.relative(root, originalSource)}:${originalLine + 1}`)
    .filter((place) => place.startsWith('src/'));
};
const describe = (fault) => {
  if (!types.isNativeError(fault)) return typeof fault === 'string' ? fault : `thrown: ${JSON.stringify(fault)}`;
  const places = new Set(placesOf(`${fault.stack}${fault.componentStack ?? ''}`));
  return [`${fault.name}: ${fault.message}`, ...[...places].slice(0, 6).map((place) => `    at ${place}`)].join('\n');
};

const faults = new Set();
process.on('unhandledRejection', (reason) => faults.add(reason));

const modules = {};
const views = [];
const phone = createPhone({ modules, views, onError: (error) => faults.add(error) });
// The host's log tells where something failed and not what was said: that is known to whoever reads the stack first.
const errors = [];
phone.run('Error').prepareStackTrace = (error, frames) => {
  errors.push(error);
  return [error, ...frames].join('\n    at ');
};
const whatFailedAt = (text) => errors.findLast(({ stack }) => stack.includes(text.split('\n')[1])) ?? text;

phone.run(await standInScript(), 'standIn.js');
const emit = (event, payload) => phone.callable('RCTDeviceEventEmitter').emit(event, payload);
const standIn = phone.context.standIn.createStandIn(platform, emit);
Object.assign(modules, standIn.modules);
views.push(...standIn.views);
phone.run(code, 'app.js');

/** A page without a text of its own is a page of the web. */
const isDrawn = ({ seen }, { views, texts }) =>
  !texts.includes('点击刷新') &&
  (seen ? texts.some((text) => seen.test(text)) : views.some((name) => name.endsWith('WebView')));

/** Opens a page and closes it again; gives what it had drawn. */
const visit = async (page, rootTag) => {
  phone.context.RN$AppRegistry.runApplication(page.name, { rootTag, fabric: true, initialProps: standIn.open(page) });
  await phone.pass(3000);
  const drawn = phone.look(rootTag);
  phone.context.RN$stopSurface(rootTag);
  standIn.close();
  await phone.pass(1000);
  return drawn;
};

let failed = 0;
for (const [index, page] of standIn.pages.entries()) {
  const drawn = await visit(page, index * 10 + 1).catch((error) => {
    faults.add(error);
    return { views: [], texts: [] };
  });
  for (const text of standIn.faults()) faults.add(whatFailedAt(text));
  if (!isDrawn(page, drawn))
    faults.add(`${page.seen ?? 'Its web page'} is not to be seen, but: ${drawn.texts.join(' ') || 'nothing'}`);
  if (faults.size > 0) {
    failed += 1;
    console.log([`✗ ${page.name}, ${page.title}`, ...[...faults].map(describe)].join('\n'));
  }
  faults.clear();
}
console.log(`phone: ${standIn.pages.length - failed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
