// What the tools need of a machine, and how they get it.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

export const root = path.dirname(import.meta.dirname);

const isRoot = process.getuid?.() === 0;

const onPath = (command) =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .map((folder) => path.join(folder, command))
    .find(existsSync);

const findBrowser = () =>
  process.env.CHROMIUM || ['chromium', 'chromium-browser', 'google-chrome', 'chrome'].map(onPath).find(Boolean);

const hasChineseFont = () => {
  const { stdout, error } = spawnSync('fc-list', [':lang=zh-cn'], { encoding: 'utf8' });
  // Systems without fontconfig bring their own fonts.
  return Boolean(error) || stdout.trim() !== '';
};

const installPackages = (names) => {
  if (names.length === 0 || !isRoot || !onPath('apt-get')) return;
  const options = { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
  spawnSync('apt-get', ['update', '-qq'], options);
  spawnSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...names], options);
};

const packagesOf = (lockFile) => {
  const file = path.join(root, lockFile);
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
};

/** Whether each package of the lock file is there in its version; some are only for other systems. */
const hasModules = () => {
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([place, { version, optional }]) => !place || (installed[place] ? installed[place].version === version : optional),
  );
};

/** Installs the packages of the lock file, on a fresh clone and whenever it has changed. */
export const ensureModules = () => {
  if (hasModules()) return;
  console.log('Installing the packages…');
  execFileSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
};

/** The browser for the browser tests, with a font that has Chinese characters. */
export const ensureBrowser = () => {
  installPackages([...(findBrowser() ? [] : ['chromium']), ...(hasChineseFont() ? [] : ['fonts-noto-cjk'])]);
  const browser = findBrowser();
  if (!browser) throw new Error('The browser tests need Chromium: install it, or name its path in CHROMIUM.');
  if (!hasChineseFont()) throw new Error('The browser tests need a Chinese font: install fonts-noto-cjk.');
  return browser;
};
