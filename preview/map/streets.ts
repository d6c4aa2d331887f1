// A town that goes on in every direction, the same at each visit: what stands somewhere follows from the place alone.

/** Pixels of a degree of longitude at the level at which the app shows its map. */
export const PIXELS = (256 * 2 ** 16) / 360;
/** Degrees between two main roads, and between two side streets. */
const BLOCK = 0.004;
const LANE = BLOCK / 4;

const names = ['大源北路', '广园东路', '黄石西路', '机场路', '工业大道', '兴南大道', '人民中路', '科技一路'];
const grounds = ['#e9e6df', '#e9e6df', '#efece6', '#cfe6c3', '#e9e6df', '#bfdcef', '#f2e9d8'];

const pickAt = <Item>(items: readonly Item[], one: number, other: number) =>
  items[Math.abs((one * 73_856_093) ^ (other * 19_349_663)) % items.length] as Item;

const steps = (from: number, to: number, size: number) => {
  const first = Math.floor(from / size);
  return Array.from({ length: Math.ceil(to / size) - first + 1 }, (_, index) => first + index);
};

export type Seen = { latitude: number; longitude: number; width: number; height: number };

/** What is seen of the town around a position, in pixels of the view. */
export const townAround = ({ latitude, longitude, width, height }: Seen) => {
  const tall = PIXELS / Math.cos((latitude * Math.PI) / 180);
  const x = (degrees: number) => width / 2 + (degrees - longitude) * PIXELS;
  const y = (degrees: number) => height / 2 - (degrees - latitude) * tall;
  const [west, east] = [longitude - width / 2 / PIXELS, longitude + width / 2 / PIXELS];
  const [south, north] = [latitude - height / 2 / tall, latitude + height / 2 / tall];
  const columns = steps(west, east, BLOCK);
  const rows = steps(south, north, BLOCK);
  return {
    blocks: columns.flatMap((column) =>
      rows.map((row) => ({
        key: `${column},${row}`,
        x: x(column * BLOCK),
        y: y((row + 1) * BLOCK),
        width: BLOCK * PIXELS,
        height: BLOCK * tall,
        color: pickAt(grounds, column, row),
      })),
    ),
    lanes: [
      ...steps(west, east, LANE).map((lane) => ({ key: `v${lane}`, x: x(lane * LANE) })),
      ...steps(south, north, LANE).map((lane) => ({ key: `h${lane}`, y: y(lane * LANE) })),
    ],
    roads: [
      ...columns.map((column) => ({ key: `v${column}`, x: x(column * BLOCK), name: pickAt(names, column, 3) })),
      ...rows.map((row) => ({ key: `h${row}`, y: y(row * BLOCK), name: pickAt(names, 5, row) })),
    ],
  };
};

/** Where the middle of the map comes to lie when it is dragged. */
export const draggedBy = ({ latitude, longitude }: Pick<Seen, 'latitude' | 'longitude'>, dx: number, dy: number) => ({
  latitude: latitude + (dy / PIXELS) * Math.cos((latitude * Math.PI) / 180),
  longitude: longitude - dx / PIXELS,
});
