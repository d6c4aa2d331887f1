// Pictures that explain something: where a VIN stands, how to use a page.
import { ink } from './inks.mjs';
import { block, disc, drawing, ellipse, faded, moved, shape, stroke, text, turned } from './pieces.mjs';
import { car, cogWheel, frameOf } from './scenes.mjs';

/**
 * Text is centred on its x unless it gets this option. Calls that also need a weight spread it
 * into a new object, which leaves the shared one as it is.
 */
const left = { anchor: 'start' };
/**
 * Two rings on the same radius, the white one first and twice as wide. At radius 22 white covers
 * 18 to 26 and red 20 to 24, so a white rim of 2 sets the red off from any ground.
 */
const spot = (x, y, r = 22) => [
  disc(x, y, r, 'none', 'stroke="#ffffff" stroke-width="8"'),
  disc(x, y, r, 'none', `stroke="${ink.red}" stroke-width="4"`),
];
/**
 * Suggests a row of characters without writing any. The dashed line runs through the middle of the
 * 16 high bar and stops 8 short of both ends: a width of 116 gives a line of 100.
 */
const code = (x, y, width) => [
  block(x, y, width, 16, 4, '#5a5f75'),
  stroke(`M${x + 8} ${y + 8}h${width - 16}`, '#ffffff', 4, 'stroke-dasharray="1 8"'),
];

/** A detail of a car, cut off at the edges like a photograph. */
const photo = (name, ...parts) => [
  `<clipPath id="${name}">${block(16, 22, 208, 136, 12)}</clipPath>`,
  `<g clip-path="url(#${name})">`,
  block(16, 22, 208, 136, 0, '#e3edf6'),
  ...parts.flat(),
  '</g>',
];

/**
 * The plate and its ring follow the photo and so lie on top of it, outside its clipping. The
 * ring's centre (170, 109) is the middle of the plate, so the two have to move together. The
 * photo's name becomes an id in the drawing, and whereIsTheVin also holds doorPlate, so the two
 * names must differ.
 */
const windscreen = [
  photo(
    'windscreen',
    shape('M24 136C30 88 50 56 68 48c30-11 74-11 104 0 18 8 38 40 44 88z', '#ffb081'),
    shape('M42 126c6-36 22-58 38-64 26-8 54-8 80 0 16 6 32 28 38 64z', '#5a5f75'),
    stroke('M132 126a24 24 0 0 1 48 0', '#8a90a6', 6),
    shape('M104 57L78 126H50c8-34 20-58 34-64q10-4 20-5z', '#ffffff', 'opacity="0.16"'),
    block(14, 92, 22, 18, 8, '#fb7a41'),
    block(204, 92, 22, 18, 8, '#fb7a41'),
    shape('M10 128c30-16 190-16 220 0v40H10z', ink.brandDown),
    stroke('M74 124q46-8 92 0', '#e9592b', 3),
    block(28, 136, 36, 12, 6, '#ffe08a'),
    block(176, 136, 36, 12, 6, '#ffe08a'),
    block(88, 138, 64, 10, 5, '#e9592b'),
  ),
  block(154, 103, 32, 12, 2, ink.white),
  stroke('M159 109h22', '#5a5f75', 4, 'stroke-dasharray="1 6"'),
  spot(170, 109),
];

/**
 * The blue band repeats the card's corner radius of 12 so that it doesn't stick out at the top.
 * The coded bar keeps 8 from the sides of the red row and 5 from its top and bottom.
 */
const licence = [
  block(16, 22, 208, 136, 12, ink.white, 'stroke="#8fb6dd" stroke-width="3"'),
  shape('M16 50V34a12 12 0 0 1 12-12h184a12 12 0 0 1 12 12v16z', '#8fb6dd'),
  text('行驶证', 120, 44, 20, ink.white, { weight: 700, spacing: 6 }),
  stroke('M34 68h60M34 86h84M132 68h70', '#cfe0f0', 7),
  block(30, 102, 132, 26, 6, '#fff1e4', `stroke="${ink.red}" stroke-width="3"`),
  code(38, 107, 116),
  block(174, 84, 36, 44, 4, '#dfeaf5'),
  stroke('M34 143h70', '#cfe0f0', 7),
];

/**
 * The door post is drawn after the seat and the sill so that it covers them, and the plate follows
 * outside the photo. The ring at (162, 96) is centred on the plate, which starts at (154, 84) and
 * measures 16 by 24.
 */
const doorPlate = [
  photo(
    'doorPlate',
    block(0, 138, 240, 30, 0, '#cfdce8'),
    shape('M60 76C76 50 98 38 126 38h114v104H60z', '#ffb081'),
    shape('M92 134V78c10-18 24-28 42-28h18v84z', '#5a5f75'),
    shape('M112 116l8-36q2-8 10-6t7 10l-4 26 14 4v12h-30q-7 0-5-10z', '#8a90a6'),
    shape('M180 50h60v30h-60z', '#e3edf6'),
    stroke('M176 46v92', '#fb7a41', 3),
    block(186, 90, 22, 7, 3.5, '#e9592b'),
    shape('M152 40h20v102h-20z', ink.brandDown),
    shape('M92 78L36 70v72q0 6 6 6l50-12z', '#ffd0ae'),
    shape('M92 78L36 70l16-32q2-4 6-3l34 11z', '#ffffff', 'fill-opacity="0.7" stroke="#ffd0ae" stroke-width="5"'),
    stroke('M48 104l30 2', '#fb7a41', 6),
  ),
  block(154, 84, 16, 24, 2, ink.white),
  stroke('M157.5 90h9M157.5 96h9M157.5 102h5', '#5a5f75', 2.5),
  spot(162, 96),
];

/**
 * One numbered card, 590 by 230, whose contents are placed from its own corner. The art's frame
 * ends at 18 + 224 = 242, which leaves room before the lines at 274. Cards are 254 apart in
 * whereIsTheVin, so the gap is 24. Lines aren't wrapped; each must fit as given.
 */
const place = (y, number, art, title, line, more) =>
  moved(
    28,
    y,
    block(0, 0, 590, 230, 20, '#f7f8fa'),
    moved(18, 26, art),
    disc(290, 74, 17, ink.brand),
    text(number, 290, 82, 22, ink.white, { weight: 700 }),
    text(title, 320, 83, 28, ink.text, { ...left, weight: 700 }),
    text(line, 274, 130, 24, ink.soft, left),
    text(more, 274, 166, 24, ink.soft, left),
  );

/**
 * The sample has 17 characters, as many as the text above it says. It ends at 140 + 92 = 232,
 * before the first card at 258.
 */
const samplePlate = moved(
  28,
  140,
  block(0, 0, 590, 92, 16, '#fff1e4', 'stroke="#ffc7a3" stroke-width="2" stroke-dasharray="8 6"'),
  text('L1234567890ABCDEF', 295, 61, 42, '#e9592b', { weight: 700, spacing: 5 }),
);

/** 646 by 1058: stands on the white card where the recent VINs will be. */
export const whereIsTheVin = drawing(
  646,
  1058,
  text('VIN码在哪里？', 28, 62, 38, ink.text, { ...left, weight: 700 }),
  text('VIN码由17位数字和大写字母组成，每辆车只有一个', 28, 108, 24, ink.grey, left),
  samplePlate,
  place(258, '1', windscreen, '前挡风玻璃', '主驾驶一侧的下角，', '站在车外就能看到'),
  place(512, '2', licence, '行驶证', '正页的“车辆识别代号”', '一栏'),
  place(766, '3', doorPlate, '车门铭牌', '打开主驾驶车门，看门框', '中间的铭牌'),
  text('也可以点输入框右侧的扫码，对准VIN码拍一下', 323, 1042, 24, ink.grey),
);

/**
 * The number sits 8 below the disc's centre because its y marks the line it stands on. Both come
 * as a list, with the disc first so that it doesn't cover the number.
 */
const part = (x, y, number) => [
  disc(x, y, 17, ink.white, `stroke="${ink.orange}" stroke-width="3"`),
  text(number, x, y + 8, 22, '#e9592b', { weight: 700 }),
];

/**
 * The order is ground, shadow, car, dotted lines, numbers: the lines lie over the car, and the
 * discs hide the line ends that reach under them. Taking the car as 168 wide, as photoExample
 * does, the scale of 2.5 gives 420 and leaves 105 on both sides of the 630.
 */
export const partsDiagram = drawing(
  630,
  420,
  block(0, 0, 630, 420, 24, '#fff6f0'),
  ellipse(315, 324, 220, 14, '#ffdcc7'),
  `<g transform="translate(105 142) scale(2.5)">${car(0, 0)}</g>`,
  stroke(
    'M240 190L126 96M318 142V72M480 214l62-98M180 318l-48 46M456 318l52 46',
    '#5a5f75',
    3,
    'stroke-dasharray="2 8"',
  ),
  part(112, 82, '1'),
  part(330, 54, '2'),
  part(548, 100, '3'),
  part(130, 368, '4'),
  part(514, 368, '5'),
);

/**
 * A white speech bubble with its tail at the bottom centre. The body stops 18 above the lower edge
 * and the tail starts 1 higher, so no seam shows between them. Text lines stand 38 apart from y 98
 * and are not wrapped, so the caller has to choose a height that holds them.
 */
const callout = (width, height, title, ...lines) =>
  drawing(
    width,
    height,
    block(0, 0, width, height - 18, 18, ink.white),
    shape(`M${width / 2 - 18} ${height - 19}h36l-15 16q-3 3-6 0z`, ink.white),
    text(title, 32, 54, 30, ink.text, { ...left, weight: 700 }),
    lines.map((line, i) => text(line, 32, 98 + i * 38, 24, ink.soft, left)),
  );

export const tyreSpecGuide = callout(480, 170, '选择轮胎规格', '按胎侧的标注选择');
export const tyreBrandGuide = callout(480, 170, '选择轮胎品牌', '可以同时选择多个品牌');
/**
 * A second line needs 38 more height, hence 208 where the one-line bubbles have 170.
 */
export const tyreContentGuide = callout(480, 208, '查看报价', '报价按价格从低到高排列，', '点一下即可选中');
export const supplementTalk = callout(520, 170, '请补充资料', '照片越清楚，报价越准确');

/** A tyre from the side with its size written on the wall. */
export const tyreSide = (size, marked = true) => {
  // Both centre and half the size; the parts below are fractions of it, so the tyre keeps its
  // proportions at any size.
  const c = size / 2;
  // The five spokes stand 72 degrees apart and meet under the hub, which is therefore drawn after
  // them. The 14 characters of the marking, spaces included, are 9 degrees apart, and 6.5 is the
  // middle of indexes 0 to 13, so they run from -58.5 to 58.5 degrees. A marking of another length
  // needs another middle to stay centred at the top.
  return drawing(
    size,
    size,
    disc(c, c, c - 4, '#3f4458'),
    disc(c, c, c * 0.62, '#e8eaf0'),
    disc(c, c, c * 0.5, '#c3c7d4'),
    Array.from(
      { length: 5 },
      (_, i) =>
        `<g transform="rotate(${i * 72} ${c} ${c})">${shape(`M${c - size * 0.045} ${c}L${c - size * 0.03} ${c * 0.46}h${size * 0.06}L${c + size * 0.045} ${c}z`, '#f5f6f9')}</g>`,
    ),
    disc(c, c, c * 0.14, ink.brand),
    marked
      ? [...'205/55 R16 91V'].map((letter, i) =>
          turned((i - 6.5) * 9, c, c, text(letter, c, c * 0.3, size * 0.085, ink.white, { weight: 700 })),
        )
      : '',
  );
};

/**
 * The letter size follows the width, because 17 characters have to fit a label 0.68 as wide as the
 * picture. The label is 0.24 of the height, so in a picture more than about 4.6 times as wide as
 * high the letter size would exceed the label.
 */
export const scanDemo = (width, height) =>
  drawing(
    width,
    height,
    block(0, 0, width, height, 20, '#3f4458'),
    block(width * 0.16, height * 0.38, width * 0.68, height * 0.24, 10, ink.white),
    text('L1234567890ABCDEF', width / 2, height * 0.53, width * 0.052, ink.text, { weight: 700 }),
    frameOf(width * 0.1, height * 0.26, width * 0.8, height * 0.48, 14, ink.orange, 5),
    stroke(`M${width * 0.14} ${height * 0.5}h${width * 0.72}`, ink.orange, 3, 'opacity="0.6"'),
  );

/**
 * The scale makes a car 168 units wide fill 0.68 of the width: at 420 it is 285.6 / 168 = 1.7. The
 * badge keeps a fixed 62 by 32, 12 from the top and right edges, and its text is centred at width
 * - 43.
 */
export const photoExample = (width, height) =>
  drawing(
    width,
    height,
    block(0, 0, width, height, 14, '#eef3f8'),
    `<g transform="translate(${width * 0.16} ${height * 0.36}) scale(${(width * 0.68) / 168})">${car(0, 0)}</g>`,
    faded(0.7, cogWheel(width * 0.08, height * 0.08, width * 0.16, '#ffb081')),
    block(width - 74, 12, 62, 32, 16, ink.green),
    text('示例', width - 43, 35, 20, ink.white, { weight: 500 }),
  );
