import { getTimeToString } from './dates';

const dateText =
  /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?:[T ](\d{1,2}):(\d{2})(?::(\d{2})(?:\.(\d{1,3})\d*)?)?)?\s*(Z|[+-]\d{2}:?\d{2})?$/i;

/** A text without a time zone gives the platform's own clock. */
const PLATFORM_ZONE = '+08:00';
const PLATFORM_OFFSET = 8 * 3_600_000;

export type DateText = number | string | Date | null | undefined;

/**
 * Milliseconds of a stamp or a date text, NaN for what is neither. Phones differ in which date texts they read and in
 * which zone, so every text is brought into the one form that all of them read alike.
 */
export const readInstant = (value: DateText): number => {
  if (typeof value !== 'string') return value == null ? Number.NaN : Number(value);
  const text = value.trim();
  if (/^\d{5,}$/.test(text)) return Number(text);
  const [, year, month = '', day = '', hour = '', minute = '00', second = '00', part = '', zone] =
    dateText.exec(text) ?? [];
  if (!year) return Number.NaN;
  const offset = zone ? zone.toUpperCase().replace(/^(.\d\d)(\d\d)$/, '$1:$2') : PLATFORM_ZONE;
  const [paddedMonth, paddedDay, paddedHour] = [month, day, hour].map((field) => field.padStart(2, '0'));
  return Date.parse(
    `${year}-${paddedMonth}-${paddedDay}T${paddedHour}:${minute}:${second}.${part.padEnd(3, '0')}${offset}`,
  );
};

/** The platform's wall-clock time, whatever the zone of the device. */
export const formatUTCTime = (value: DateText) => {
  const shown = new Date(readInstant(value) + PLATFORM_OFFSET);
  return Number.isNaN(shown.getTime()) ? '' : shown.toISOString().slice(0, 19).replace('T', ' ');
};

/** Hours, minutes and seconds between two instants, as "100:05:09"; null when either can't be read. */
export const getElapsedTime = (start: DateText, end: DateText = Date.now()) => {
  const elapsed = readInstant(end) - readInstant(start);
  if (Number.isNaN(elapsed)) return null;
  const seconds = Math.max(0, Math.floor(elapsed / 1000));
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(getTimeToString).join(':');
};

const tellers = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** Tells the time since the start once a second, until the function that it returns is called. One timer serves all. */
export const startElapsedTimer = (start: DateText, tick: (elapsed: string) => void) => {
  if (Number.isNaN(readInstant(start))) throw new Error('Invalid startTime format');
  const tell = () => {
    const elapsed = getElapsedTime(start);
    if (elapsed !== null) tick(elapsed);
  };
  tellers.add(tell);
  timer ??= setInterval(() => {
    for (const each of tellers) each();
  }, 1000);
  return () => {
    tellers.delete(tell);
    if (tellers.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
};
