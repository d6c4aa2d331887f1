import { spawn } from 'node:child_process';
import { root } from './machine.mjs';

/** Runs one check; what it prints is kept for the case that it fails. */
export const runStep = (name, command, args = []) =>
  new Promise((resolve) => {
    const begun = Date.now();
    let output = '';
    const child = spawn(command, args, { cwd: root, env: { ...process.env, FORCE_COLOR: '0' } });
    const keep = (piece) => {
      output += piece;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    const finish = (isOk) => {
      const seconds = ((Date.now() - begun) / 1000).toFixed(1);
      console.log(`${isOk ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (!isOk) console.log(output);
      resolve({ name, isOk, output });
    };
    child.on('error', (error) => {
      output += error.message;
      finish(false);
    });
    child.on('close', (code) => finish(code === 0));
  });

export const tool = (name) => `node_modules/.bin/${name}`;

/** The numbers of passed and failed tests in what a runner printed. */
export const countTests = (output) => {
  const count = (word) =>
    [...output.matchAll(new RegExp(`^(?:Tests:|browser:|start:|phone:).*?(\\d+) ${word}`, 'gm'))].reduce(
      (sum, [, number]) => sum + Number(number),
      0,
    );
  return { passed: count('passed'), failed: count('failed') };
};
