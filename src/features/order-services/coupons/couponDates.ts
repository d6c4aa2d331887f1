import { write } from '#/core/format/dates';
import { type DateText, readInstant } from '#/core/format/instants';

/** From when to when a coupon is good; a day that the platform doesn't name stays empty. */
export const validity = (begin: DateText, end: DateText) =>
  [begin, end].map((day) => write(readInstant(day), 'YYYY.MM.DD')).join('-');
