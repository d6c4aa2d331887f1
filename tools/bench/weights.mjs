import { readFile } from 'node:fs/promises';
import { decode } from '@jridgewell/sourcemap-codec';

/** The package that a source belongs to; the app's own by its room. */
const ownerOf = (source) => {
  const [, inPackage] = source.split(/.*node_modules\//);
  if (inPackage) return inPackage.split('/', inPackage.startsWith('@') ? 2 : 1).join('/');
  return /src\/[^/]+/.exec(source)?.[0] ?? 'other';
};

/** How many KB of a bundle's bytecode each package brings, the heaviest first. */
export const weightsOf = async (bundle) => {
  const { sources, mappings } = JSON.parse(await readFile(`${bundle}.map`, 'utf8'));
  const weights = new Map();
  for (const line of decode(mappings)) {
    line.forEach(([start, source], index) => {
      const end = line[index + 1]?.[0];
      if (source === undefined || end === undefined) return;
      const owner = ownerOf(sources[source] ?? '');
      weights.set(owner, (weights.get(owner) ?? 0) + (end - start) / 1024);
    });
  }
  return [...weights].sort(([, one], [, other]) => other - one);
};
