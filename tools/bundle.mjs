// Makes what a host ships: dist/<platform>/ with the bytecode, its source map and the pictures.
import { execFile } from 'node:child_process';
import { mkdir, rm, stat } from 'node:fs/promises';
import { createRequire } from 'node:module';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { promisify } from 'node:util';
import metro from 'metro';

const root = path.dirname(import.meta.dirname);
// React Native's own versions of its tools.
const require = createRequire(createRequire(import.meta.url).resolve('react-native/package.json'));
const run = promisify(execFile);

const names = { android: 'index.android.bundle', ios: 'main.jsbundle' };

const compilers = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const hermesc = () =>
  path.join(path.dirname(require.resolve('hermes-compiler/package.json')), 'hermesc', compilers[process.platform]);

/** The only bytecode that an engine of this React Native runs. */
export const bytecodeVersion = async () => {
  const { stdout } = await run(hermesc(), ['-version']);
  return /bytecode version: (\d+)/.exec(stdout)[1];
};

/** Turns a script bundle into bytecode in its place; the source map leads from the bytecode to the sources. */
const compile = async (bundle) => {
  const script = `${bundle}.js`;
  const map = `${bundle}.map`;
  await run(hermesc(), ['-w', '-O', '-emit-binary', '-output-source-map', '-out', bundle, script], {
    maxBuffer: 64 * 1024 * 1024,
  });
  const compose = require.resolve('./scripts/compose-source-maps.js');
  await run(process.execPath, [compose, `${script}.map`, map, '-o', map]);
  await Promise.all([rm(script), rm(`${script}.map`)]);
};

const loadConfig = () => metro.loadConfig({ cwd: root, config: path.join(root, 'metro.config.cjs') });
const shipped = { dev: false, minify: true };

/** The script that a bundle is compiled from, its source map, and the file of each module by the module's number. */
export const scriptOf = async (platform, entry = 'index.js') => {
  const config = await loadConfig();
  const files = [];
  const createModuleIdFactory = () => (file) => {
    const known = files.indexOf(file);
    return known < 0 ? files.push(file) - 1 : known;
  };
  const { code, map } = await metro.runBuild(
    {
      ...config,
      reporter: { update: () => undefined },
      serializer: { ...config.serializer, createModuleIdFactory },
    },
    { ...shipped, entry, platform },
  );
  return { code, map, files: files.map((file) => path.relative(root, file)) };
};

export const bundle = async (platform, { entry = 'index.js', output = path.join(root, 'dist', platform) } = {}) => {
  const { unstable_buildBundleWithConfig: build } = require('@react-native/community-cli-plugin');
  const config = await loadConfig();
  const file = path.join(output, names[platform]);
  await rm(output, { recursive: true, force: true });
  await mkdir(output, { recursive: true });
  await build(
    {
      entryFile: entry,
      platform,
      ...shipped,
      bundleOutput: `${file}.js`,
      bundleEncoding: 'utf8',
      sourcemapOutput: `${file}.js.map`,
      assetsDest: output,
      resetCache: false,
    },
    config,
  );
  await compile(file);
  return { file, bytes: (await stat(file)).size };
};

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  for (const platform of Object.keys(names)) {
    const { file, bytes } = await bundle(platform);
    console.log(`${path.relative(root, file)}: ${Math.round(bytes / 1024)} KB of bytecode`);
  }
}
