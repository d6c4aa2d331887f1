// Holds HOST.md to the code: its tables name what the code asks of a host, no more and no less.
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { runnerImport } from 'vite';
import { bytecodeVersion } from './bundle.mjs';
import { root } from './machine.mjs';
import { sourcesIn } from './sources.mjs';

const read = (file) => readFileSync(path.join(root, file), 'utf8');
const { dependencies } = JSON.parse(read('package.json'));
const sources = sourcesIn('src').map((file) => [file, read(file)]);

const load = async (file) =>
  (await runnerImport(file, { root, configFile: false, resolve: { tsconfigPaths: true } })).module;

const eventNames = {};
for (const table of ['LifecycleEventName', 'RNToRNEvent', 'ZuEventName']) {
  Object.assign(eventNames, await load(`/src/core/events/${table}.ts`));
}

/** The fields of a type; one that is named by a constant, as `[ZuEventName.GO_TOP]`, by its value. */
const fieldsOf = (file, type) => {
  const [, fields] = new RegExp(`type ${type} = {\n(.*?)\n}`, 's').exec(read(file));
  return [...fields.matchAll(/^ {2}(?:\[(\w+)\.(\w+)\]|'(.+?)'|(\w+)): /gm)].map(
    ([, table, member, quoted, plain]) => eventNames[table]?.[member] ?? quoted ?? plain,
  );
};

/** What the app's code names in such a place; what nothing calls yet asks for nothing. */
const namedIn = (place) =>
  sources
    .filter(([file]) => !file.startsWith('src/uncalled/'))
    .flatMap(([, source]) => [...source.matchAll(place)].map(([, name]) => name));

const asked = {
  Versions: [dependencies['react-native'], await bytecodeVersion()],
  'Native packages': Object.keys(dependencies).filter((name) => name.startsWith('react-native-')),
  Modules: fieldsOf('src/core/host/modules.ts', 'HostModules'),
  Views: namedIn(/\bhasView\('(\w+)'\)/g),
  Settings: namedIn(/\bEnvConfig\.(\w+)/g),
  'Events that the host posts': fieldsOf('src/core/events/hostEvents.ts', 'HostEvents'),
  'Events for the host’s pages': fieldsOf('src/core/events/SharedEmitter.ts', 'SharedEvents'),
  'Pages of the host': fieldsOf('src/core/navigation/hostPages.ts', 'HostPages'),
  'What both leave in the host’s store': namedIn(/\bStorageKeyName\.(\w+)/g),
};

const guide = read('HOST.md');
const complaints = Object.entries(asked).flatMap(([heading, names]) => {
  const [, section = ''] = guide.split(`\n## ${heading}\n`);
  const told = [...section.split('\n## ')[0].matchAll(/^\| `(.+?)` /gm)].map(([, name]) => name);
  return [
    ...[...new Set(names)].filter((name) => !told.includes(name)).map((name) => `${heading}: ${name} is missing`),
    ...told.filter((name) => !names.includes(name)).map((name) => `${heading}: the code has no ${name}`),
  ];
});
// Whatever else it names, such as what an event carries, stands somewhere in the code.
const code = sources.map(([, source]) => source).join('\n');
const words = new Set([...guide.matchAll(/`(\w+)`/g)].map(([, word]) => word));
for (const word of words) {
  if (!/^\d/.test(word) && !new RegExp(`\\b${word}\\b`).test(code)) complaints.push(`The code has no ${word}`);
}
// A page that no other one leads to is the host's to open.
const { RouteNames, ExtraRouteNames } = await load('/src/core/navigation/routeNames.ts');
const ledTo = namedIn(/(?<!(?:backToRouter|getLastestStackIndex)\((?:Extra)?)RouteNames\.(\w+)/g);
for (const name of Object.keys({ ...RouteNames, ...ExtraRouteNames })) {
  if (!ledTo.includes(name) && !words.has(name)) complaints.push(`Nobody opens ${name}`);
}

console.log(complaints.map((complaint) => `HOST.md, ${complaint}`).join('\n'));
process.exit(complaints.length > 0 ? 1 : 0);
