// Pictures that explain something: where a VIN stands, how to use a page.
import { ink } from './inks.mjs';
import { block, disc, drawing, ellipse, faded, moved, shape, stroke, text, turned } from './pieces.mjs';
import { car, cogWheel, frameOf } from './scenes.mjs';

const left = { anchor: 'start' };
const spot = (x, y, r = 20) => [
  disc(x, y, r, ink.red, 'opacity="0.18"'),
  disc(x, y, r * 0.6, 'none', `stroke="${ink.red}" stroke-width="3.5"`),
];
const code = (x, y, width) => [
  block(x, y, width, 16, 4, '#5a5f75'),
  stroke(`M${x + 8} ${y + 8}h${width - 16}`, '#ffffff', 4, 'stroke-dasharray="1 8"'),
];

const windscreen = [
  shape('M22 128C26 70 44 34 62 26c30-10 86-10 116 0 18 8 36 44 40 102z', '#ffb081'),
  shape('M40 112c4-40 16-66 30-72 26-8 74-8 100 0 14 6 26 32 30 72-44-10-116-10-160 0z', '#eaf3fb'),
  shape('M120 34l-30 72 30-2 28-69z', '#ffffff', 'opacity="0.7"'),
  shape('M14 134c20-18 192-18 212 0v20q0 8-8 8H22q-8 0-8-8z', ink.brandDown),
  block(28, 138, 34, 12, 6, '#ffe08a'),
  block(178, 138, 34, 12, 6, '#ffe08a'),
  code(140, 92, 44),
  spot(162, 100, 36),
];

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

const doorPlate = [
  shape('M20 24h70v120q0 14-14 14H20z', '#ffb081'),
  shape('M20 24h58v44H20z', '#eaf3fb'),
  block(30, 88, 30, 8, 4, '#e9592b'),
  shape('M104 18h34v146h-34z', ink.brandDown),
  shape('M144 24h76v134h-60q-16 0-16-16z', '#ffd0ae'),
  shape('M158 96q0-12 12-12h26q14 0 14 14v44h-52z', '#5a5f75'),
  block(108, 84, 26, 36, 3, '#eef0f4'),
  stroke('M113 93h16M113 102h16M113 111h10', '#5a5f75', 3),
  spot(121, 102, 36),
];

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

const part = (x, y, number) => [
  disc(x, y, 17, ink.white, `stroke="${ink.orange}" stroke-width="3"`),
  text(number, x, y + 8, 22, '#e9592b', { weight: 700 }),
];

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
export const tyreContentGuide = callout(480, 208, '查看报价', '报价按价格从低到高排列，', '点一下即可选中');
export const supplementTalk = callout(520, 170, '请补充资料', '照片越清楚，报价越准确');

/** A tyre from the side with its size written on the wall. */
export const tyreSide = (size, marked = true) => {
  const c = size / 2;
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
