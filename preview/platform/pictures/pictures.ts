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

/** What the app shows from the picture store. */
export const pictureRoutes: Routes = {
  'GET /pictures/brand_logo/:file': ({ params: { file = '' } }) => {
    const { name, colour } = sampleBrands[file.replace('.png', '')] ?? { name: '车', colour: '#8a919c' };
    return mark(name, colour);
  },
};
