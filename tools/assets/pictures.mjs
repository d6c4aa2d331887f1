/*
 * Reads the drawings and renders them to image files at two scales. readGroups flattens the
 * exports of the drawing modules into groups; writePictures makes a job for each picture and
 * scale, and the picture's format picks the encoder, all of which draw through render. The output
 * folder is made to match the jobs: after the new files are written, the others in it are removed.
 */
import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';
import { gradientDefs } from '../../src/assets/drawings/inks.mjs';

// A drawing's unit is half a point on the phone.
const SCALES = { '@2x': 1, '@3x': 1.5 };
// A GIF has no half-transparent pixels: those of an edge take the colour of the page under the picture.
const PAGE = [0xf2, 0xf3, 0xf5];

/**
 * Width and height grow with the scale while the viewBox stays in drawing units, so shapes are
 * drawn sharp at the final size instead of being enlarged: 40 by 20 at 1.5 gives 60 by 30 pixels.
 */
const render = ({ width, height, body }, scale) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">` +
        `<defs>${gradientDefs}</defs>${body}</svg>`,
    ),
  );

const frame = async (drawing, scale) => {
  // ensureAlpha guarantees four bytes a pixel, which the loop's step and the `channels: 4` below
  // rely on.
  const { data, info } = await render(drawing, scale).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  for (let i = 0; i < data.length; i += 4) {
    const opacity = data[i + 3] / 255;
    PAGE.forEach((page, channel) => {
      // A black pixel of alpha 128 gets a red of 242 × 127 / 255, rounded to 121.
      data[i + channel] = Math.round(data[i + channel] * opacity + page * (1 - opacity));
    });
    // Nearly clear pixels drop out altogether: alpha 25 becomes 0, alpha 26 becomes 255.
    data[i + 3] = opacity > 0.1 ? 255 : 0;
  }
  return sharp(data, { raw: { width: info.width, height: info.height, channels: 4 } })
    .png()
    .toBuffer();
};

const encoders = {
  // Without loss: flat colours gain little from it, and gradients would get stripes.
  webp: (drawing, scale) => render(drawing, scale).webp({ lossless: true, effort: 6 }).toBuffer(),
  png: (drawing, scale) => render(drawing, scale).png({ compressionLevel: 9 }).toBuffer(),
  // Promise.all keeps the frames in their order whichever is done first. Each frame gets the same
  // delay, and a loop of 0 repeats for ever.
  gif: async ({ frames, frameTime }, scale) =>
    sharp(await Promise.all(frames.map((drawing) => frame(drawing, scale))), { join: { animated: true } })
      .gif({ delay: frames.map(() => frameTime), loop: 0, colours: 64, dither: 0, effort: 8 })
      .toBuffer(),
};

/** Without a Chinese font every character comes out as the same empty box. */
const checkLettering = async () => {
  const [one, other] = await Promise.all(
    ['一', '验'].map((letter) =>
      render({ width: 40, height: 40, body: `<text y="30" font-size="30">${letter}</text>` }, 1)
        .raw()
        .toBuffer(),
    ),
  );
  if (one.equals(other))
    throw new Error('The pictures hold Chinese lettering: install a Chinese font (Noto Sans CJK SC).');
};

export const readGroups = async (folder) => {
  // readdir promises no order; sorting keeps the groups, and the tables made from them, in the
  // same order on each machine.
  const files = (await readdir(folder)).sort();
  const groups = await Promise.all(
    files.map(async (file) =>
      Object.entries(await import(path.join(folder, file))).map(([name, pictures]) => ({
        name,
        directory: path.basename(file, '.mjs'),
        pictures: Object.entries(pictures).map(([key, drawing]) => ({
          key,
          format: drawing.format ?? 'webp',
          drawing,
        })),
      })),
    ),
  );
  return groups.flat();
};

export const writePictures = async (groups, folder) => {
  await checkLettering();
  const jobs = groups.flatMap(({ directory, pictures }) =>
    pictures.flatMap(({ key, format, drawing }) =>
      Object.entries(SCALES).map(([suffix, scale]) => ({
        file: path.join(directory, `${key}${suffix}.${format}`),
        // Kept as a function so that nothing is rendered until the check of names has passed.
        make: () => encoders[format](drawing, scale),
      })),
    ),
  );
  // Android names a resource by its path in lower case.
  const names = new Set(jobs.map(({ file }) => file.toLowerCase()));
  // Exact repeats are caught too: two exports of one file share a directory, so the same key and
  // format in both would write to one path.
  if (names.size < jobs.length) throw new Error('Two pictures differ only in the case of their names.');

  await Promise.all(groups.map(({ directory }) => mkdir(path.join(folder, directory), { recursive: true })));
  const sizes = await Promise.all(
    jobs.map(async ({ file, make }) => {
      const bytes = await make();
      await writeFile(path.join(folder, file), bytes);
      return bytes.length;
    }),
  );

  // Removal comes after all the writes, so a drawing that fails to render stops the run before any
  // old file is deleted. A file put into this folder by hand is deleted as well.
  const wanted = new Set(jobs.map(({ file }) => file));
  const present = await readdir(folder, { recursive: true, withFileTypes: true });
  const stale = present
    .filter((entry) => entry.isFile())
    .map((entry) => path.relative(folder, path.join(entry.parentPath, entry.name)))
    .filter((file) => !wanted.has(file));
  await Promise.all(stale.map((file) => rm(path.join(folder, file))));
  return sizes.reduce((sum, size) => sum + size, 0);
};
