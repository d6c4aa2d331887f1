// Makes the pictures, the icon font and their typed tables from the drawings.
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { codePoints, glyphNames } from '../../src/assets/drawings/glyphs.mjs';
import { icons } from '../../src/assets/drawings/icons.mjs';
import { makeFont } from './font.mjs';
import { selectPictures } from './live.mjs';
import { iconModule, pictureModule } from './modules.mjs';
import { readGroups, writePictures } from './pictures.mjs';

const source = path.join(import.meta.dirname, '../../src');
const assets = path.join(source, 'assets');

const groups = await readGroups(path.join(assets, 'drawings/groups'));
/**
 * The images folder belongs to this step: writePictures also deletes any file there that no group
 * accounts for. The number it returns adds up both sizes of each picture.
 */
const bytes = await writePictures(groups, path.join(assets, 'images'));
const font = makeFont('anticon', icons, codePoints);
// writeFile doesn't create a folder, so this comes first; with `recursive` an existing folder is
// no error.
await mkdir(path.join(assets, 'fonts'), { recursive: true });
await writeFile(path.join(assets, 'fonts/anticon.ttf'), font);
// Whether live code names a picture's key decides which of the two tables it goes to. The search
// behind selectPictures skips both tables, or a picture's own entry would count as a use.
await writeFile(path.join(source, 'theme/pictures.ts'), pictureModule(selectPictures(groups, { isLive: true })));
await writeFile(
  path.join(source, 'uncalled/theme/pictures.ts'),
  pictureModule(selectPictures(groups, { isLive: false })),
);
await writeFile(path.join(source, 'theme/icons.ts'), iconModule(glyphNames));

const kilobytes = (size) => `${Math.round(size / 1024)} KB`;
const count = groups.reduce((sum, { pictures }) => sum + pictures.length, 0);
console.log(
  `${count} pictures in two sizes, ${kilobytes(bytes)}; ${Object.keys(codePoints).length} glyphs, ${kilobytes(font.length)}`,
);
