// Starting the app runs no screen's module, nor any piece that only screens use.
import { modulesAtStart } from './startup.mjs';

const late = /^src\/(features|ui|theme|services|store)\//;
const early = (await modulesAtStart('index.js')).filter((file) => late.test(file));
console.log(
  early.length > 0
    ? `These modules run before a page is opened:\n${early.join('\n')}\nstart: 1 failed`
    : 'start: 1 passed',
);
process.exit(early.length > 0 ? 1 : 0);
