import dayjs, { type Dayjs } from 'dayjs';

/** An instant in milliseconds, as a number or, as some requests send it, a text. */
export type Time = number | string | null | undefined;

export const at = (time: Time) => dayjs(Number(time));

/** Local time by a pattern, in which X is the seconds since 1970; empty for what is no time. */
export const write = (time: Time, pattern: string) => {
  const moment = at(time);
  return moment.isValid() ? moment.format(pattern.replace(/X/g, String(moment.unix()))) : '';
};

export const by = (pattern: string) => (time: Time) => write(time, pattern);

export const isSameDay = (time: Time, day: Dayjs) => at(time).isSame(day, 'day');

/** By the device's own calendar. */
export const isToday = (time: Time) => isSameDay(time, dayjs());
export const isCurrentYear = (time: Time) => at(time).isSame(dayjs(), 'year');
export const getTimeToString = (number: number) => (number < 10 ? `0${number}` : `${number}`);

export const formatDate = by('YYYY-MM-DD');
export const formatDateMonDayHourMini = by('MM-DD HH:mm');

/** Without a time it writes the current one. */
export const formatTimeByPattern = (time?: Time, pattern = 'YYYY-MM-DD') =>
  write(time === undefined ? Date.now() : time, pattern);

/** The shorter, the nearer: the hour today, the day this year, the whole date before. */
export const formatDateTime = (time: Time, isDateOnly = false) => {
  if (isDateOnly || !isCurrentYear(time)) return write(time, 'YYYY/MM/DD');
  return write(time, isToday(time) ? 'HH:mm' : 'MM/DD');
};

export const epcEntryformatDateTime = (time: Time, isDateOnly = false) => {
  if (isDateOnly) return write(time, 'YYYY/MM/DD');
  if (isCurrentYear(time)) return write(time, isToday(time) ? 'HH:mm' : 'MM月DD日');
  return write(time, `${at(time).year() % 2000}年MM月`);
};
