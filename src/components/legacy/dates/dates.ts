// Loads the names of days and months in every market's language.
import '@/localisation';

import dayjs from 'dayjs';
import type { ConfigType, Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';

dayjs.extend(customParseFormat);
dayjs.extend(duration);

const DAY_MS = 24 * 60 * 60 * 1000;

/** Converts a typed date, "DD/MM/YYYY", to "YYYY-MM-DD". */
export const formatDate = (text: string): string =>
  dayjs(text, 'DD/MM/YYYY', true).format('YYYY-MM-DD');

/** Adds leading zeros to month and day, as in "2024-3-5". */
export const formatBpaDate = (text: string): string =>
  text
    .split('-')
    .map(part => part.padStart(2, '0'))
    .join('-');

/** The date in Greenwich, 24 hours after the given time. */
export const getNextDate = (date = new Date()): string =>
  new Date(date.getTime() + DAY_MS).toISOString().slice(0, 10);

/** Shifts a time so that this phone's clock shows it as it is in Greenwich. */
export const getUTCDate = (date = new Date()): Date =>
  new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
    date.getUTCSeconds(),
  );

const AMERICAN_DAY = 'ddd MMM DD';

export const renderDate = (date: ConfigType, locale?: string): string =>
  dayjs(date).format(locale === 'en-US' ? AMERICAN_DAY : 'ddd DD MMM');

export const displayDate = (date: ConfigType, locale?: string): string =>
  dayjs(date).format(locale === 'en-US' ? AMERICAN_DAY : 'D MMM YYYY');

export const isPreviousDate = (reference: ConfigType, date: ConfigType): boolean =>
  dayjs(date).isBefore(reference);

export const asDateValue = (value: ConfigType): Dayjs =>
  dayjs.isDayjs(value) ? value : dayjs(value);

export const durationBetweenTimestamps = (timestamp: ConfigType, now = dayjs()) =>
  dayjs.duration(now.diff(timestamp));
