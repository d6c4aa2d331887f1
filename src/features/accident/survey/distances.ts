const EARTH_RADIUS = 6_371_000;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

type Point = { latitude: number; longitude: number };

/** Whole metres between two points, as the crow flies. */
export const metresBetween = (from: Point, to: Point) => {
  const [start, end] = [toRadians(from.latitude), toRadians(to.latitude)];
  const halfHeight = Math.sin((end - start) / 2);
  const halfWidth = Math.sin(toRadians(to.longitude - from.longitude) / 2);
  const share = halfHeight ** 2 + Math.cos(start) * Math.cos(end) * halfWidth ** 2;
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(share)));
};

const KILOMETRE = 1000;

/** The way to an accident, from metres. */
export const formatWay = (metres: number) =>
  metres < KILOMETRE ? `${metres}米` : `${(metres / KILOMETRE).toFixed(1)}KM`;

/** The way to a garage, from kilometres. */
export const formatDistance = (kilometres: number) => {
  const metres = Math.round(kilometres * KILOMETRE);
  return metres < KILOMETRE ? `${metres}m` : `${(metres / KILOMETRE).toFixed(1)}km`;
};
