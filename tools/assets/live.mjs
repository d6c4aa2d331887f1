import { readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../machine.mjs';
import { sourcesIn } from '../sources.mjs';

const code = sourcesIn('src')
  .filter((file) => file !== 'src/theme/pictures.ts' && !file.startsWith('src/uncalled/'))
  .map((file) => readFileSync(path.join(root, file), 'utf8'));

/** The words among which the group's keys stand: of the files that name it, or of all once one reads `Group[key]`. */
const wordsFor = (group) => {
  const takesKeys = code.some((text) => text.includes(`${group}[`));
  const files = takesKeys ? code : code.filter((text) => text.includes(group));
  return new Set(files.flatMap((text) => text.match(/\w+/g)));
};

/** The groups with only those pictures that live code draws, or with only those that it doesn't. */
export const selectPictures = (groups, { isLive }) =>
  groups
    .map((group) => {
      const words = wordsFor(group.name);
      return { ...group, pictures: group.pictures.filter(({ key }) => words.has(key) === isLive) };
    })
    .filter(({ pictures }) => pictures.length > 0);
