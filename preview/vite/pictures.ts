import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Plugin } from 'vite';

const pictureImport = /^import (\w+) from '(#\/assets\/[^']+)\.(webp|png|gif)';$/gm;
const SCALE = 3;

/** The size that a picture is drawn at, read from its file: that of its pixels by its scale. */
const sizeOf = (file: string) => {
  const bytes = readFileSync(file);
  const format = path.extname(file);
  if (format === '.png') return [bytes.readUInt32BE(16), bytes.readUInt32BE(20)];
  if (format === '.gif') return [bytes.readUInt16LE(6), bytes.readUInt16LE(8)];
  const kind = bytes.toString('latin1', 12, 16);
  if (kind === 'VP8X') return [bytes.readUIntLE(24, 3) + 1, bytes.readUIntLE(27, 3) + 1];
  if (kind === 'VP8L') {
    const bits = bytes.readUInt32LE(21);
    return [(bits & 0x3fff) + 1, ((bits >> 14) & 0x3fff) + 1];
  }
  return [bytes.readUInt16LE(26) & 0x3fff, bytes.readUInt16LE(28) & 0x3fff];
};

/**
 * The phone's bundler picks a picture's scale by itself and knows its size; this does the same for the browser,
 * without a request for each import.
 */
export const pictures = (source: string): Plugin => ({
  name: 'pictures',
  enforce: 'pre',
  transform(code, id) {
    if (!id.startsWith(source) || !code.includes('#/assets/')) return null;
    return code.replace(pictureImport, (line, name: string, place: string, format: string) => {
      const file = path.join(source, `${place.slice(2)}@${SCALE}x.${format}`);
      if (!existsSync(file)) return line;
      const [width = 0, height = 0] = sizeOf(file).map((pixels) => pixels / SCALE);
      return `const ${name} = { uri: new URL(${JSON.stringify(`./${path.relative(path.dirname(id), file)}`)}, import.meta.url).href, width: ${width}, height: ${height} };`;
    });
  },
});
