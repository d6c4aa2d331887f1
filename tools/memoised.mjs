// Finds components and hooks that the compiler leaves as they are: it says nothing when it does, and each of them
// would draw again at every change.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import babel from '@babel/core';
import { root } from './machine.mjs';

const sources = execFileSync('git', ['ls-files', '-co', '--exclude-standard', 'src'], { cwd: root, encoding: 'utf8' })
  .split('\n')
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file) && existsSync(path.join(root, file)));

const complaints = new Set();
for (const file of sources) {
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
