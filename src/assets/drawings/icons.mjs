// Every small symbol of the app, drawn once on a grid of 24 by 24 units: the icon font's glyphs and the icons in
// pictures are made from these. An icon is a list of strokes, fills, and cuts that take away what lies below them.

export const circle = (x, y, r) => `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

/**
 * A rounded rectangle as path data, drawn clockwise from the end of the top left corner. The
 * radius may be at most half the shorter side. At exactly half the straight run there becomes 0
 * and the ends are round, as in box(2, 6, 20, 12, 6); beyond that the runs turn backwards and the
 * outline crosses itself.
 */
export const box = (x, y, width, height, r) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/**
 * A closed outline through count points spread evenly around (x, y), with radiusAt choosing the
 * distance of each one. Taking off a quarter turn puts point 0 at the top, and since y grows
 * downwards the points go clockwise. A shift moves them by that part of a step. Coordinates are
 * rounded to two places, and the plus drops trailing zeros to keep the path short.
 */
const around = (x, y, count, shift, radiusAt) =>
  `M${Array.from({ length: count }, (_, i) => {
    const angle = (2 * Math.PI * (i + shift)) / count - Math.PI / 2;
    const radius = radiusAt(i);
    return `${+(x + radius * Math.cos(angle)).toFixed(2)} ${+(y + radius * Math.sin(angle)).toFixed(2)}`;
  }).join('L')}z`;

/**
 * Five tips: even points lie on r and odd ones on 0.48 of it. For star(12, 12.6, 9.6) the first
 * tip is at (12, 3) and the inner points are 4.608 from the centre.
 */
export const star = (x, y, r) => around(x, y, 10, 0, (i) => (i % 2 ? r * 0.48 : r));
/**
 * Eight teeth from 32 points, as two outer points and two inner ones take turns. Steps are 11.25
 * degrees, and the shift of half a step sets the first two points 5.625 degrees either side of the
 * top, so a tooth stands upright there. The count must stay a multiple of 4 or the last tooth
 * won't close evenly.
 */
const cog = (x, y, outer, inner) => around(x, y, 32, -0.5, (i) => (i % 4 < 2 ? outer : inner));

/**
 * The common line width, in grid units. It also serves cuts without a width of their own, so a
 * change reaches most icons at once.
 */
const LINE = 1.8;
/**
 * The four makers differ in two marks alone. A width means that the path is stroked and its
 * absence that the area is filled; the cut flag means taking away instead of painting. This one
 * strokes.
 */
const line = (d, width = LINE) => ({ d, width });
/**
 * Having no width is what makes this an area, so the path should be closed to fill as expected.
 */
const fill = (d) => ({ d });
/**
 * Takes away a stroke's shape. It works on what comes before it in the icon's list, so at the
 * front it would have nothing to remove.
 */
const cut = (d, width = LINE) => ({ d, width, cut: true });
/**
 * Takes away a whole area, again from the earlier parts only. Parts listed after it stay complete,
 * which truck uses to set wheels into the gaps.
 */
const hole = (d) => ({ d, cut: true });

/**
 * The currency sign as path data, centred on (x, y). The size changes the shape but not the line
 * width, so a small sign can need a thinner line: packing-charges uses 0.8 with a width of 1.5.
 */
const yen = (x, y, size = 1) => {
  // Scales a distance and rounds it to two places, which keeps long fractions out of the path.
  const s = (value) => +(value * size).toFixed(2);
  // Two arms, a stem and two bars. At (12, 12) and size 1 the arms run from (9.4, 8) and (14.6, 8)
  // to (12, 11.4), the stem goes down to 16, and the bars go from 9.6 to 14.4 at y 12 and 14.2.
  return `M${x - s(2.6)} ${y - s(4)}L${x} ${y - s(0.6)}L${x + s(2.6)} ${y - s(4)}M${x} ${y - s(0.6)}V${y + s(4)}M${x - s(2.4)} ${y}h${s(4.8)}M${x - s(2.4)} ${y + s(2.2)}h${s(4.8)}`;
};

/**
 * The filled ground for marks that are cut out, as in delete, warn and circle-check. Several icons
 * hold this same object, so changing it in place would change them together.
 */
const disc = fill(circle(12, 12, 9.5));
/**
 * The stroke lies half on each side of radius 9, so the ring covers 8.1 to 9.9 and reaches
 * slightly further out than disc. Marks inside have to stay clear of 8.1.
 */
const ring = line(circle(12, 12, 9));
/**
 * Path data and not a part, so that the user picks how to draw it; circle-check cuts it out of
 * disc.
 */
const tick = 'M7.8 12.3l3 3 5.6-6';
/**
 * Kept as path data because it is used in two ways: inquiry-close strokes it inside a ring and
 * delete cuts it out of a disc. It runs from 8.7 to 15.3 both ways, so its centre is 12.
 */
const cross = 'M8.7 8.7l6.6 6.6M15.3 8.7l-6.6 6.6';
/**
 * A sheet with its top right corner folded. Closing the first outline draws the slope from (19, 8)
 * to (14, 3), and the second piece adds the fold's inner edges. Marks on the sheet belong below y
 * 8.
 */
const page = line('M14 3H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V8zM14 3.3V8h4.7');
/**
 * A clipboard. The outline is left open between x 9 and 15 at the top, where the clip stands, so
 * no line runs through the clip. It is a list, so icons spread it and add their mark after it.
 */
const board = [
  line('M9 4.8H7a2 2 0 0 0-2 2V19a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V6.8a2 2 0 0 0-2-2h-2'),
  line(box(9, 3, 6, 3.6, 1.2)),
];
/**
 * A receipt with a jagged lower edge: six steps of about 2.333 cover the width of 14 and alternate
 * between y 21 and 19.3. Changing the width means working out these steps again.
 */
const bill = line(
  'M5 4.5A1.5 1.5 0 0 1 6.5 3h11A1.5 1.5 0 0 1 19 4.5V21l-2.333-1.7L14.333 21 12 19.3 9.667 21l-2.334-1.7L5 21z',
);
/**
 * Shared by four warranty and compensation icons, which stroke it and differ in the mark inside.
 */
const shield = 'M12 2.8l7.5 2.7v5.7c0 4.7-3 8.1-7.5 10-4.5-1.9-7.5-5.3-7.5-10V5.5z';
/**
 * A list that gouwuche uses as it is and inquiry-shopping-cart extends with a plus. The badge
 * gouwuchefubiao can't reuse it, since its cart has to be cut out of a disc, and draws a smaller
 * one.
 */
const cart = [line('M2.8 4h2.4l2.5 11.2h9.9l2.4-8H6'), fill(circle(9, 19.2, 1.5)), fill(circle(16.5, 19.2, 1.5))];
/**
 * Starts at the tip, (12, 21.3). The head is an arc of radius 7.2 around (12, 10.1), the same
 * centre that location uses for its inner circle, so the two must move together.
 */
const pin = 'M12 21.3c4.7-4.5 7.2-8 7.2-11.2a7.2 7.2 0 0 0-14.4 0c0 3.2 2.5 6.7 7.2 11.2z';
const person = [line(circle(12, 8, 4.2)), line('M4 20.5c.7-4 3.8-6 8-6s7.3 2 8 6')];
/**
 * The order matters: the body comes first, then holes of radius 3 clear the line around the
 * wheels, then the wheels are drawn. Holes placed last would take the wheels away too. A wheel's
 * stroke reaches 1.8 + 0.9 = 2.7, which leaves a gap of 0.3 to the body.
 */
const truck = [
  line(
    'M14 16.8H4.3A1.3 1.3 0 0 1 3 15.5v-9A1.3 1.3 0 0 1 4.3 5.2h8.4A1.3 1.3 0 0 1 14 6.5zM14 9.3h3.6l3.4 3.7v3.8h-7',
  ),
  hole(circle(7.5, 17, 3)),
  hole(circle(17, 17, 3)),
  line(circle(7.5, 17, 1.8)),
  line(circle(17, 17, 1.8)),
];
/**
 * The outline of a box seen from a corner, with its three inner edges meeting at (12, 11.8).
 */
const parcel = line('M12 2.9l8 4.4v9.4l-8 4.4-8-4.4V7.3zM4.2 7.4L12 11.8l7.8-4.4M12 11.8V21');
const coin = [ring, line(yen(12, 12))];
/**
 * Closed path data whose lower end is slanted; filter strokes it.
 */
const funnel = 'M3.8 4.5h16.4l-6.3 7.6v5.7l-3.8 2.2v-7.9z';
/**
 * Used by both pencil and edit; edit adds a short line at y 20.5, beyond the pencil's tip.
 */
const pencil = 'M4 20l.9-4.3L15.8 4.8a2 2 0 0 1 2.8 0l.6.6a2 2 0 0 1 0 2.8L8.3 19.1zM13.8 6.8l3.4 3.4';
/**
 * Band, two ear pieces, then the microphone arm. The arm has to stay fourth, because tech-support
 * takes the first three parts with slice(0, 3) and puts a tick in its place.
 */
const headset = [
  line('M4 14v-2.2a8 8 0 0 1 16 0V14'),
  line(box(2.9, 13, 4, 6, 1.6)),
  line(box(17.1, 13, 4, 6, 1.6)),
  line('M19.3 19c0 1.7-1.5 2.5-5.3 2.5'),
];
/**
 * The body is centred near y 11.5, which is why message sets its dots there and inquiry its sign
 * at 11.7.
 */
const bubble =
  'M12 3.8c-5.2 0-9.2 3.4-9.2 7.7 0 2.4 1.2 4.5 3.2 5.9l-.6 3.2 3.7-1.7c.9.2 1.9.3 2.9.3 5.2 0 9.2-3.4 9.2-7.7s-4-7.7-9.2-7.7z';
/**
 * Four separate corners with open sides between 8 and 16. The codes and lines of vin-scan and scan
 * are added after it.
 */
const frame = 'M3 8V5a2 2 0 0 1 2-2h3M16 3h3a2 2 0 0 1 2 2v3M21 16v3a2 2 0 0 1-2 2h-3M8 21H5a2 2 0 0 1-2-2v-3';
const wrench =
  'M18.3 3.6l-2.9 2.9 2.1 2.1 2.9-2.9a4.92 4.92 0 0 1-5.5 7.1l-7 7a2.62 2.62 0 0 1-3.7-3.7l7-7a4.92 4.92 0 0 1 7.1-5.5z';
const handset =
  'M6 3.7l2.5-.3 2 4.3-2 2c1.2 2.5 3.2 4.5 5.8 5.8l2-2 4.3 2-.3 2.5c-.2 1.6-1.5 2.7-3.1 2.6C9.8 20.1 3.9 14.2 3.4 6.8 3.3 5.2 4.4 3.9 6 3.7z';
const bell = [line('M5.8 17v-6a6.2 6.2 0 0 1 12.4 0v6l1.6 1.3H4.2zM12 2.8v1.8'), line('M10 21.2h4')];
/**
 * The pupil is a stroked circle on the grid's centre, so the eye stays open line work like the
 * icons around it.
 */
const eye = [
  line('M2.5 12C4.8 7.9 8.1 5.7 12 5.7s7.2 2.2 9.5 6.3c-2.3 4.1-5.6 6.3-9.5 6.3S4.8 16.1 2.5 12z'),
  line(circle(12, 12, 2.9)),
];
const picture = [line(box(3, 4, 18, 16, 2.5)), line('M3.5 17l5-5 4 4 2.5-2.5 5.3 5'), fill(circle(15.5, 8.8, 1.5))];
/**
 * Puts marks on the folded sheet. The sheet always comes first, so a cut among the parts would
 * also take from its outline.
 */
const fold = (...parts) => [page, ...parts];
/**
 * An arrow that runs back to the left, low enough to clear the sheet's fold when return-order puts
 * it there.
 */
const turnBack = 'M9.2 10.5L6.5 13.2l2.7 2.7M6.8 13.2h6.7a3 3 0 0 1 0 6h-1.5';
/**
 * The body is 18.2 wide from 2.9, so it is centred on 12, and the lamps at 6.8 and 17.2 mirror
 * each other.
 */
const car = [
  line('M4.2 11.5l1.7-5a2.2 2.2 0 0 1 2.1-1.5h8a2.2 2.2 0 0 1 2.1 1.5l1.7 5'),
  line(box(2.9, 11.3, 18.2, 6.7, 2)),
  fill(circle(6.8, 14.6, 1.2)),
  fill(circle(17.2, 14.6, 1.2)),
  line('M5.5 18.2v1.8M18.5 18.2v1.8'),
];
/**
 * The arrowhead's corner lies at (20, 9.2), close to the start of the arc at (19.6, 9), so head
 * and arc read as one line.
 */
const reload = 'M20 4.5v4.7h-4.7M19.6 9a8.3 8.3 0 1 0 .5 5';

/**
 * Keyed by the names used in glyphs.mjs: every name in its runs has an entry here, in the same
 * order, while those under the later note have no code point. Parts are layered in list order, so
 * cuts and holes stand after what they take from. Some icons fill a path and stroke it again, as
 * sequence-dropup does, which makes the shape slightly larger and, with round joins, softens its
 * corners. Pieces such as h.1 are dots, whose size comes from the line width and which need line
 * caps to show.
 */
export const icons = {
  yuanquan_fill: [disc],
  lock: [line(box(4.5, 10.3, 15, 10.7, 2.5)), line('M8 10.3V7.5a4 4 0 0 1 8 0v2.8M12 14.5v2.3')],
  avatar: [fill(circle(12, 7.8, 4.8)), fill('M3 21c.3-4.9 4-7.3 9-7.3s8.7 2.4 9 7.3z')],
  'return-exchange': [line('M4 9.5h15M15.5 5.8l3.7 3.7M20 14.5H5M8.5 18.2l-3.7-3.7')],
  'zu-warranty': [line(shield), line('M8.3 11.7l2.7 2.7 4.8-5.2')],
  'technical-support': [line(wrench)],
  'load-up': [line('M12 15.5V4M7.5 8.3L12 3.8l4.5 4.5M4 15.5v3a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-3')],
  shouyesousuo: [line(circle(10.8, 10.8, 7)), line('M16 16l4.7 4.7')],
  warranty: [line(shield), line('M12 7.5v5M12 15.8v.1', 2)],
  transshipment: [line(box(3, 10.5, 9, 9, 1.5)), line('M6 14h3M14 5h6v6M20 5l-7 7')],
  'packing-charges': [
    line(box(3.5, 8, 17, 12.5, 2)),
    line('M3.8 8.8L6.5 4h11l2.7 4.8M12 4v4'),
    line(yen(12, 14.2, 0.8), 1.5),
  ],
  wode: [ring, line(circle(12, 9.6, 2.9)), line('M6.3 18.3c1-2.7 3-4 5.7-4s4.7 1.3 5.7 4')],
  attention: [ring, line('M12 7.2v6'), fill(circle(12, 16.5, 1.2))],
  'second-report': fold(line('M9.5 13.2c0-3 5-3 5 0 0 1.5-5 2.5-5 4.3h5')),
  'brand-description': [
    line('M11.5 3.5H20V12l-8.8 8.8a1.5 1.5 0 0 1-2.1 0L3.2 14.9a1.5 1.5 0 0 1 0-2.1z'),
    fill(circle(16, 7.5, 1.4)),
  ],
  'frequently-used': [line(star(12, 12.6, 9.6))],
  shop: [
    line('M3 9l1.7-4.6a1.3 1.3 0 0 1 1.2-.9h12.2a1.3 1.3 0 0 1 1.2.9L21 9a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0z'),
    line('M4.8 12.5V19a1.5 1.5 0 0 0 1.5 1.5h11.4a1.5 1.5 0 0 0 1.5-1.5v-6.5M9.7 20.3v-4.5h4.6v4.5'),
  ],
  'customer-service': headset,
  'activity-position': [line(pin), fill(star(12, 10.5, 4.2))],
  certificate: [
    line('M11 18.5H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v4M7 8.5h8M7 12.5h4'),
    line(circle(16.5, 14.8, 3)),
    line('M14.8 17.5V21l1.7-1 1.7 1v-3.5'),
  ],
  'order-pay': [...board, line(yen(12, 13.7, 0.9))],
  'draw-invoice': [
    line('M19 10V4.5A1.5 1.5 0 0 0 17.5 3h-11A1.5 1.5 0 0 0 5 4.5V21l2.3-1.7L9.7 21M8.8 8h6.4M8.8 12h3.2'),
    line('M12.8 20.8l.4-2.6 5.4-5.4 2.2 2.2-5.4 5.4z'),
  ],
  'inquiry-check': [...board, line('M8.8 13.7l2.4 2.4 4.2-4.6')],
  'white-note': [line(box(2.8, 5, 18.4, 14, 2.2)), line(yen(12, 12, 0.9)), line('M6.2 12h.1M17.7 12h.1', 2.2)],
  checkDetail: fold(line('M8.8 12.5h6.4M8.8 16.5h4')),
  gouwuche: cart,
  jianpan: [
    line(box(2.5, 5.5, 19, 13, 2.2)),
    line(
      'M6.5 9.5h.1M10.2 9.5h.1M13.9 9.5h.1M17.5 9.5h.1M6.5 12.5h.1M10.2 12.5h.1M13.9 12.5h.1M17.5 12.5h.1M8.5 15.5h7',
      1.9,
    ),
  ],
  'circle-friend': [
    line(circle(12, 8.2, 3.4)),
    line('M5.8 19.5c.4-3.6 2.7-5.3 6.2-5.3s5.8 1.7 6.2 5.3z'),
    line(
      'M5.6 5.6a2.9 2.9 0 0 0 0 5M2.5 16.3c.2-1.300.8-2.2 1.7-2.7M18.4 5.6a2.9 2.9 0 0 1 0 5M21.5 16.3c-.2-1.3-.8-2.2-1.7-2.7',
    ),
  ],
  'wechat-friends': [
    line(circle(8.5, 9.3, 3.5)),
    line('M2.5 20c.4-3.6 2.6-5.3 6-5.3s5.6 1.7 6 5.3'),
    line('M14.5 4h5A1.5 1.5 0 0 1 21 5.5v4a1.5 1.5 0 0 1-1.5 1.5H18l-2.2 2v-2'),
  ],
  quanyi: [line('M7 4h10l4.3 5.5L12 20.5 2.7 9.5zM3 9.5h18M8.8 9.5L12 20l3.2-10.5L12 4.3z', 1.7)],
  jibenxinxi: [
    line(box(2.8, 4.5, 18.4, 15, 2.2)),
    line(circle(8.5, 10.2, 2)),
    line('M5.5 15.8c.5-1.6 1.6-2.3 3-2.3s2.5.7 3 2.3M14.8 9.5h3.4M14.8 13.5h3.4'),
  ],
  'short-video': [line(box(3, 4, 18, 16, 3)), fill('M10 8.3v7.4l6-3.7z'), line('M10 8.3v7.4l6-3.7z', 1)],
  'login-close-btn': [line('M5 5l14 14M19 5L5 19')],
  telPhone: [line(handset)],
  'invoice-hint': [bill, line('M12 6.8v5'), fill(circle(12, 15, 1.2))],
  close: [line('M5.5 5.5l13 13M18.5 5.5l-13 13', 2)],
  'inquiry-shopping-cart': [...cart, line('M12.8 9.2v4M10.8 11.2h4', 1.6)],
  'inquiry-close': [ring, line(cross)],
  fire: [
    line(
      'M12.3 2.8c.3 3.8 6.2 6 6.2 11.5a6.5 6.5 0 0 1-13 0c0-2.5 1.2-4.3 2.4-5.5.2 1.7.8 2.6 1.7 3 0-3.4.4-6.4 2.7-9z',
    ),
  ],
  'vin-scan': [line(frame), line('M7 8.5v7M10.3 8.5v7M13.6 8.5v7M17 8.5v7')],
  filter: [line(funnel)],
  'sequence-dropup': [fill('M12 7.5l6 8H6z'), line('M12 7.5l6 8H6z', 1.4)],
  'sequence-dropdown': [fill('M12 16.5l6-8H6z'), line('M12 16.5l6-8H6z', 1.4)],
  'clear-keyboard': [line('M8.5 5h10.7a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H8.5L2.6 12zM11.3 9.3l5.4 5.4M16.7 9.3l-5.4 5.4')],
  editor: [
    line('M12.5 4.5H6a2 2 0 0 0-2 2V18a2 2 0 0 0 2 2h11.5a2 2 0 0 0 2-2v-6.5'),
    line('M9.5 14.5l.6-3 7.6-7.6a1.3 1.3 0 0 1 1.9 0l.5.5a1.3 1.3 0 0 1 0 1.9l-7.6 7.6z'),
  ],
  'connect-success': [
    line(
      'M10 7.2l2.3-2.3a4.4 4.4 0 0 1 6.3 6.3l-2.9 2.9a4.4 4.4 0 0 1-6.3 0M11.5 17.5l-.800.8a4.4 4.4 0 0 1-6.3-6.3l2.9-2.9a4.4 4.4 0 0 1 6.3 0',
    ),
  ],
  'free-post': [...truck, line('M6 11l1.8 1.8L11 9.3')],
  'return-goods': [
    line(box(3.5, 8, 17, 12.5, 2)),
    line('M3.8 8.8L6.5 4h11l2.7 4.8'),
    line('M10.3 11.5L8 13.7l2.3 2.3M8.3 13.7h7.5'),
  ],
  'pack-car': [parcel, line('M8 5.2l7.8 4.4', 1.5)],
  'tech-support': [...headset.slice(0, 3), line('M9.8 13.2l1.6 1.6 2.8-3')],
  compensation: [line(shield), line(yen(12, 12, 0.95))],
  'velk-warranty': [line(shield), fill(star(12, 12, 4.8))],
  'after-sale-order': [...board, line('M10.5 10.2L8.3 12.4l2.2 2.2M8.5 12.4h4.8a2.3 2.3 0 0 1 0 4.6h-1.5')],
  reparations: [line('M20.5 9.5A9 9 0 1 0 21 12M20.8 5v4.7h-4.7'), line(yen(12, 12, 0.9))],
  replace: [line('M4.2 10.5a8 8 0 0 1 14-3.3L20 9M20 4.5V9h-4.5M19.8 13.5a8 8 0 0 1-14 3.3L4 15M4 19.5V15h4.5')],
  unbind: [
    line(
      'M10 7.2l2.3-2.3a4.4 4.4 0 0 1 6.3 6.3l-2.3 2.3M13.5 16.8l-2.1 2.1a4.4 4.4 0 0 1-6.3-6.3l2.1-2.1M4 4.5l3 2.2M20 19.5l-3-2.2',
    ),
  ],
  settings: [line(cog(12, 12, 9.4, 7.2)), line(circle(12, 12, 3))],
  'descend-order': [line('M3.5 6h10M3.5 12h7M3.5 18h4M17.5 5v14M13.7 15.3l3.8 3.8 3.8-3.8')],
  'switch-off': [line(box(2, 6, 20, 12, 6)), line(circle(8, 12, 2.7))],
  'switch-on': [fill(box(1.2, 5.2, 21.6, 13.6, 6.8)), hole(circle(16, 12, 4.3))],
  xianshangzhifu: [line(box(6, 2.8, 12, 18.4, 2.2)), line(yen(12, 10.5, 0.9)), line('M10.8 18.2h2.4')],
  yulan: [
    line('M19 9.5V5a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h4M8 7.5h7'),
    line('M10.5 16.2c1.3-2.4 3.2-3.6 5.5-3.6s4.2 1.2 5.5 3.6c-1.3 2.4-3.2 3.6-5.5 3.6s-4.2-1.2-5.5-3.6z'),
    fill(circle(16, 16.2, 1.4)),
  ],
  gouwuchefubiao: [
    fill(circle(12, 12, 11)),
    cut('M5.8 7h1.7l1.7 7.5h6.8l1.7-5.3H8', 1.5),
    hole(circle(10, 17.3, 1.2)),
    hole(circle(15.2, 17.3, 1.2)),
  ],
  ellipsis: [fill(circle(5, 12, 1.8)), fill(circle(12, 12, 1.8)), fill(circle(19, 12, 1.8))],
  message: [line(bubble), fill(circle(8, 11.5, 1.2)), fill(circle(12, 11.5, 1.2)), fill(circle(16, 11.5, 1.2))],
  order: [...board, line('M8.8 11.5h6.4M8.8 15.5h4')],
  'return-order': fold(line(turnBack)),
  inquiry: [line(bubble), line(yen(12, 11.7, 0.85))],
  'close-eye': [line('M3 9.5c2.1 3.1 5.2 4.8 9 4.8s6.9-1.7 9-4.8M12 14.5v3.3M6.3 13l-1.7 2.7M17.7 13l1.7 2.7')],
  eye,
  check: [line('M4.5 12.5l5 5L19.5 7', 2)],
  'arrow-right': [line('M8.5 4.5L16 12l-7.5 7.5')],
  'add-image': [
    line('M20.5 12V6a2 2 0 0 0-2-2h-13a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2H12M4 17l4.8-4.8 4.4 4.4M18 15v6M15 18h6'),
    fill(circle(15, 8.8, 1.5)),
  ],
  'arrow-left': [line('M15.5 4.5L8 12l7.5 7.5')],
  trash: [
    line(
      'M3.8 6.5h16.4M9 6.3V4.5a1.2 1.2 0 0 1 1.2-1.2h3.6A1.2 1.2 0 0 1 15 4.5v1.8M5.8 6.5l.8 12.3a2 2 0 0 0 2 1.9h6.8a2 2 0 0 0 2-1.9l.8-12.3M10 10.7v5.8M14 10.7v5.8',
    ),
  ],
  help: [ring, line('M9.3 9.7c0-3.5 5.5-3.3 5.5 0 0 2-2.8 2.1-2.8 4'), fill(circle(12, 16.8, 1.2))],
  'add-item': [ring, line('M12 7.5v9M7.5 12h9')],
  tu: picture,
  scan: [line(frame), line('M3 12h18')],
  minimize: [line('M5 12h14', 2)],
  cross: [line('M12 4.5v15M4.5 12h15')],
  voice: [line(box(8.8, 2.9, 6.4, 11.5, 3.2)), line('M5 11.5a7 7 0 0 0 14 0M12 18.5v2.7M8.5 21.2h7')],
  clear: [ring, line('M8.8 8.8l6.4 6.4M15.2 8.8l-6.4 6.4')],
  delete: [disc, cut(cross)],
  clock: [ring, line('M12 6.8V12l3.5 2.3')],
  'empty-inquiry': [
    line(
      'M9.5 3H7a2 2 0 0 0-2 2v2.5M5 11v3M5 17.5V19a2 2 0 0 0 2 2h2M12.5 21h2.5M18 20.7a2 2 0 0 0 1-1.7v-1.5M19 14v-3M19 8l-5-5M9.7 9.7l4.6 4.6M14.3 9.7l-4.6 4.6',
    ),
  ],
  warn: [disc, cut('M12 7v6', 2), hole(circle(12, 16.5, 1.3))],
  circle: [ring],
  'circle-check': [disc, cut(tick, 2)],
  location: [line(pin), line(circle(12, 10.1, 2.7))],
  'drop-down': [line('M4.5 8.5L12 16l7.5-7.5')],
  'gold-coin': coin,
  truck,
  'plain-paper': [page],
  'filled-inquiry': [
    fill('M14 2.2H7A2.8 2.8 0 0 0 4.2 5v14A2.8 2.8 0 0 0 7 21.8h10a2.8 2.8 0 0 0 2.8-2.8V8z'),
    cut('M8.5 9h3.5M8.5 13h7M8.5 17h7'),
  ],
  'check-quote': fold(line(yen(12, 14, 0.85))),
  'pay-order': [line(box(2.8, 5, 18.4, 14, 2.2)), line('M2.8 9.7h18.4M6.5 15h4')],
  quoter: [
    line(circle(10, 8, 4)),
    line('M3 20.3c.4-3.7 3-5.7 7-5.7 1 0 1.9.1 2.7.4'),
    line(circle(17.7, 17.3, 3.5)),
    line('M17.7 15.9v1.6h1.2', 1.3),
  ],
  invoice: [bill, line('M8.8 8h6.4M8.8 12h6.4')],
  edit: [line(pencil), line('M13.5 20.5h6.7')],
  phone: [line(box(6, 2.8, 12, 18.4, 2.5)), line('M10.7 18h2.6')],
  profile: person,
  bell,
  'delta-warn': [
    fill('M12 3.5l9.3 16.3H2.7z'),
    line('M12 3.5l9.3 16.3H2.7z', 1.8),
    cut('M12 9.3v5', 2),
    hole(circle(12, 17.3, 1.2)),
  ],
  'hot-tea': [
    line(
      'M4 10h13v5.5a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5zM17 11.5h1.3a2.7 2.7 0 0 1 0 5.4H17M7.5 3.5c-1 1.3 1 2.2 0 3.5M11 3.5c-1 1.3 1 2.2 0 3.5M14.5 3.5c-1 1.3 1 2.2 0 3.5',
      1.7,
    ),
  ],
  plus: [line('M12 5v14M5 12h14', 2)],
  face: [ring, fill(circle(8.7, 10, 1.3)), fill(circle(15.3, 10, 1.3)), line('M8 14.3a4.7 4.7 0 0 0 8 0')],
  'empty-record': [
    line('M19 10V5a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h3.5M8.8 7.5h6.4M8.8 11.5h2.7'),
    line(circle(16.8, 16.8, 4.3)),
    line('M16.8 14.7v2.3l1.5 1', 1.5),
  ],
  pencil: [line(pencil)],
  download: [line('M12 3.8v11.5M7.5 11L12 15.5l4.5-4.5M4 15.5v3a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-3')],
  'qr-code': [
    line(box(3.5, 3.5, 6.5, 6.5, 1)),
    line(box(14, 3.5, 6.5, 6.5, 1)),
    line(box(3.5, 14, 6.5, 6.5, 1)),
    line('M14 14h2.5v2.5M20.5 14v3M14 20.5h1M18 20.5h2.5'),
  ],

  // Only in pictures.
  car,
  camera: [
    line(
      'M4.5 7.2h2.7l1.6-2.7h6.4l1.6 2.7h2.7A1.8 1.8 0 0 1 21.3 9v9.2a1.8 1.8 0 0 1-1.8 1.8h-15a1.8 1.8 0 0 1-1.8-1.8V9a1.8 1.8 0 0 1 1.8-1.8z',
    ),
    line(circle(12, 13.3, 3.7)),
  ],
  copy: [line(box(8, 8, 12.5, 12.5, 2.2)), line('M16 4.5a1.8 1.8 0 0 0-1-1H5.5a2 2 0 0 0-2 2V15a1.8 1.8 0 0 0 1 1')],
  play: [fill('M8.5 5.5v13L19 12z'), line('M8.5 5.5v13L19 12z', 2)],
  refresh: [line(reload)],
  map: [line('M9 4.2L3.3 6.5v13.3L9 17.5l6 2.3 5.7-2.3V4.2L15 6.5zM9 4.2v13.3M15 6.5v13.3')],
  route: [
    line(circle(6, 18, 2.5)),
    line(circle(18, 6, 2.5)),
    line('M8.8 18H15a3.3 3.3 0 0 0 0-6.6H9A2.7 2.7 0 0 1 9 6h6'),
  ],
  remote: [line(box(3, 4, 18, 12.5, 2)), line('M8.5 20.5h7M12 16.7v3.8M7.5 10.3h2l1.5-2.5 2 5 1.5-2.5h2', 1.7)],
  handOver: [
    line(circle(8.5, 8, 3.7)),
    line('M2.5 19.5c.4-3.7 2.6-5.5 6-5.5 1.7 0 3.1.5 4.1 1.3M15 9.5h6M18.3 6.3l3.2 3.2-3.2 3.2'),
  ],
  share: [line('M10 6H6a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-3M14 4h6v6M19.8 4.2L11 13')],
  gift: [
    line(box(3, 7.8, 18, 4, 1)),
    line(
      'M4.8 12v8.2h14.4V12M12 8v12M12 7.5C8 7.5 6.8 5.8 7.6 4.3c1-1.7 3.6-.8 4.4 3.2.8-4 3.4-4.9 4.4-3.2.8 1.5-.4 3.2-4.4 3.2z',
    ),
  ],
  ticket: [
    line('M3 6.5h18v3.3a2.3 2.3 0 0 0 0 4.5v3.3H3v-3.3a2.3 2.3 0 0 0 0-4.5z'),
    line('M14.5 9.5v.1M14.5 12v.1M14.5 14.5v.1', 2),
  ],
  company: [
    line(
      'M4 20.5V5a1.5 1.5 0 0 1 1.5-1.5h8A1.5 1.5 0 0 1 15 5v15.5M15 10h3.5a1.5 1.5 0 0 1 1.5 1.5v9M2.5 20.5h19M7.8 8h3.4M7.8 12h3.4M7.8 16h3.4',
    ),
  ],
  bankCard: [fill(box(2, 4.5, 20, 15, 2.8)), hole('M2 8.3h20v2.7H2z'), cut('M6 15.3h4.5')],
  bolt: [fill('M13.5 2.5L5 13.5h5.5L9.5 21.5 19 10h-6z'), line('M13.5 2.5L5 13.5h5.5L9.5 21.5 19 10h-6z', 1)],
  tyre: [
    ring,
    line(circle(12, 12, 4.3)),
    line('M12 7.5V12M16.3 10.6L12 12M14.7 15.6L12 12M9.3 15.6L12 12M7.7 10.6L12 12', 1.3),
  ],
  hand: [
    line(
      'M8.5 13V5.3a1.6 1.6 0 0 1 3.2 0V11l5.7 1.2a2.5 2.5 0 0 1 2 2.9l-.7 3.7a2.5 2.5 0 0 1-2.5 2H12a3 3 0 0 1-2.3-1.1l-4-5a1.6 1.6 0 0 1 2.4-2.1z',
    ),
  ],
  plate: [line(box(2, 6.5, 20, 11, 2)), line('M6 10v4M9.5 10l2.5 4M12 10l-2.5 4M15.5 10h2.5v4h-2.5z', 1.5)],
  hourglass: [
    line(
      'M6 3.5h12M6 20.5h12M7.5 3.5v3.3c0 2.6 4.5 3.5 4.5 5.2s-4.5 2.6-4.5 5.2v3.3M16.5 3.5v3.3c0 2.6-4.5 3.5-4.5 5.2s4.5 2.6 4.5 5.2v3.3',
    ),
  ],
  arrowUpRound: [disc, cut('M12 16.5v-9M8 11.3l4-4 4 4')],
  heart: [line('M12 20.3C5.5 15.8 3 12.7 3 9.2A4.8 4.8 0 0 1 12 7a4.8 4.8 0 0 1 9 2.2c0 3.5-2.5 6.6-9 11.1z')],
};
