// Finds components and hooks that the compiler leaves as they are: it says nothing when it does, and each of them
// would draw again at every change.
import { readFileSync } from 'node:fs';
import path from 'node:path';
import babel from '@babel/core';
import { root } from './machine.mjs';
import { sourcesIn } from './sources.mjs';

const complaints = new Set();
for (const file of sourcesIn('src')) {
  const logEvent = (_name, { kind, fnLoc, detail, reason }) => {
    if (kind !== 'CompileSuccess') complaints.add(`${file}:${fnLoc?.start.line}: ${detail?.reason ?? reason ?? kind}`);
  };
  babel.transformSync(readFileSync(path.join(root, file), 'utf8'), {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [['babel-plugin-react-compiler', { panicThreshold: 'none', logger: { logEvent } }]],
  });
}
console.log([...complaints].join('\n'));
process.exit(complaints.size > 0 ? 1 : 0);
