import { sampleBrands } from '../identification/sampleCars';
import type { Routes } from '../routing';

const draw = (drawing: string) =>
  new Blob([`<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">${drawing}</svg>`], {
    type: 'image/svg+xml',
  });

/** Stands for a brand's logo: its first character on a disc of its colour. */
const mark = (name: string, colour: string) =>
  draw(
    `<circle cx="48" cy="48" r="44" fill="${colour}"/><circle cx="48" cy="48" r="38" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="2"/>` +
      `<text x="48" y="63" font-family="sans-serif" font-size="42" font-weight="600" text-anchor="middle" fill="#fff">${name[0]}</text>`,
  );

/** Stands for a photo: what it is of, on the grey of a workshop's floor. */
const photo = (caption: string) =>
  draw(
    `<rect width="96" height="96" fill="#565d63"/><circle cx="48" cy="38" r="22" fill="#9aa3ad"/><circle cx="48" cy="38" r="8" fill="#565d63"/>` +
      `<text x="48" y="84" font-family="sans-serif" font-size="12" text-anchor="middle" fill="#fff">${caption}</text>`,
  );

/** The address of a photo that somebody has sent to the platform. */
export const photoOf = (caption: string) => `/platform/pictures/photos/${encodeURIComponent(caption)}.png`;

/** What the app shows from the picture store. */
export const pictureRoutes: Routes = {
  'GET /pictures/photos/:file': ({ params: { file = '' } }) => photo(file.replace('.png', '')),
  'GET /pictures/brand_logo/:file': ({ params: { file = '' } }) => {
    const { name, colour } = sampleBrands[file.replace('.png', '')] ?? { name: '车', colour: '#8a919c' };
    return mark(name, colour);
  },
};
