/*
 * Turns moments into display texts and works out time ranges around now, with dayjs. Fixed layouts
 * are made once by `by`; functions whose layout depends on the moment first test for today,
 * yesterday or the current year, then call `write`. The range functions hand two dayjs values to
 * `period`, which gives millisecond timestamps. Relative texts and ranges read the clock at call
 * time, so the same input can give another result after midnight.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { at, by, formatDate, isCurrentYear, isSameDay, isToday, type Time, write } from '#/core/format/dates';
import { readInstant } from '#/core/format/instants';

/**
 * Steps back one calendar day and compares days, so 23:59 counts as yesterday two minutes later.
 */
const isYesterday = (time: Time) => isSameDay(time, dayjs().subtract(1, 'day'));
export const formatHourMin = by('HH:mm');
export const formatDateAndTime = by('YYYY-MM-DD  HH:mm');
export const formatDateAndTimeFor = by('YYYY/MM/DD  HH:mm');
export const formatDateAndSecondTime = by('YYYY-MM-DD  HH:mm:ss');
export const formatDateAndFullTime = by('YYYY/MM/DD  HH:mm:ss');
export const formatDateAndSecondTimeWithNoMonth = by('DD天HH小时mm分ss秒');
export const formatDateAndSecondTimeWithNoYear = by('MM.DD HH:mm:ss');
export const formatDateAndSecondToTimeWithNoYear = by('MM月DD日 HH:mm:ss');
/**
 * For yesterday, `hasSeconds` adds the hour and minute but no seconds. Days before that, and later
 * days, fall through to `formatDate`.
 */
export const formatTime = (time: Time, hasSeconds = false) => {
  if (isToday(time)) return write(time, hasSeconds ? 'HH:mm:ss' : 'HH:mm');
  if (isYesterday(time)) return write(time, hasSeconds ? '昨天 HH:mm' : '昨天');
  return formatDate(time);
};

/** The day and the hour apart. */
export const formatTimeToArray = (time: Time) => {
  const hour = formatHourMin(time);
  // The year is tested first, so on 1 January the day before gets its full date, not 昨天.
  if (!isCurrentYear(time)) return [formatDate(time), hour];
  if (isToday(time)) return ['今天', hour];
  return [isYesterday(time) ? '昨天' : write(time, 'MM-DD'), hour];
};

export const formatDateAndMinuteTimeWithNoYear = (time: Time, isPadded = false) =>
  write(time, isPadded ? 'MM月DD日 HH:mm' : 'M月D日 HH:mm');
/**
 * The flag changes only the month: 3 May is 05月3日, or 5月3日 when plain.
 */
export const formatDateWithDay = (time: Time, isPlain = false) => write(time, isPlain ? 'M月D日' : 'MM月D日');
export const formatTimeByInterval = (time: Time) => {
  if (!isCurrentYear(time)) return write(time, 'YYYY-MM-DD HH:mm:ss');
  return write(time, isToday(time) ? 'HH:mm:ss' : 'MM-DD HH:mm:ss');
};

/**
 * The hours are added before formatting, so the date can roll over: at 22:30 the text names the
 * next day and 01点.
 */
export const formatTimeForCashOut = () => dayjs().add(3, 'hour').format('YYYY年MM月DD日 HH点前到账');
export const formatTimeForExtendReturn = () => dayjs().add(48, 'hour').format('YYYY-MM-DD');
/** The last second of a day is its hour 24. */
export const formatTimeForAfterSale = (time: Time) => {
  if (write(time, 'HH:mm:ss') === '23:59:59') return write(time, 'YYYY-MM-DD 24时');
  // Midnight is written with one digit, 0时, while nine o'clock keeps its padding, 09时.
  return write(time, at(time).hour() === 0 ? 'YYYY-MM-DD 0时' : 'YYYY-MM-DD HH时');
};

/** A duration of up to this many milliseconds counts as none. */
const NO_TIME = 80;
/**
 * Each unit is what the larger ones leave over: 90,061,001 ms is 90,061 s, giving 1 day, 1 hour, 1
 * minute, 1 second and 1 ms. Days have no upper limit.
 */
export const formatTimeDiff = (duration: number) => {
  // Negative durations also become zero, so a countdown that has run out shows no negative parts.
  const left = duration <= NO_TIME ? 0 : duration;
  const seconds = Math.floor(left / 1000);
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor(seconds / 3600) % 24,
    min: Math.floor(seconds / 60) % 60,
    sec: seconds % 60,
    milliSec: left % 1000,
  };
};

/**
 * Both ends are cut to the whole second, so the milliseconds of the current time never show in a
 * range.
 */
const period = (start: Dayjs, end: Dayjs) => ({
  startTimestamp: start.startOf('second').valueOf(),
  endTimestamp: end.startOf('second').valueOf(),
});

const startOfToday = () => dayjs().startOf('day');
/** Weeks begin on Monday. */
const startOfWeek = () => startOfToday().subtract((dayjs().day() + 6) % 7, 'day');
export const getTodayTimestamp = () => period(startOfToday(), dayjs());
/**
 * The end is today's midnight itself, whereas last week ends one second before Monday, at Sunday
 * 23:59:59.
 */
export const getYesterdayTimestamp = () => period(startOfToday().subtract(1, 'day'), startOfToday());
export const getThisWeekTimestamp = () => period(startOfWeek(), dayjs());
export const getLastWeekTimestamp = () => period(startOfWeek().subtract(7, 'day'), startOfWeek().subtract(1, 'second'));
export const getThisMonthTimestamp = () => period(dayjs().startOf('month'), dayjs());
export const isoToTimestamp = (text: string) => {
  const instant = readInstant(text);
  return Number.isNaN(instant) ? null : instant;
};
