export type Position = { latitude: number; longitude: number };

/** Where nothing is known. The platform takes it for no position. */
export const unknownPosition: Position = { latitude: -1, longitude: -1 };

export const positionOf = ({ latitude, longitude }: Partial<Record<keyof Position, unknown>>): Position => ({
  latitude: Number(latitude) || unknownPosition.latitude,
  longitude: Number(longitude) || unknownPosition.longitude,
});

const NEGLIGIBLE = 0.000005;

/** Whether two positions are less than half a metre apart: the map reports where it was put a little beside it. */
export const isSameLocation = (one: Position, other: Position) =>
  Math.abs(one.latitude - other.latitude) < NEGLIGIBLE && Math.abs(one.longitude - other.longitude) < NEGLIGIBLE;
