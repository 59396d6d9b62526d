/*
 * Turns the shop's station codes, amounts and days into the English text of its pages.
 */
import { getLocaleCurrency } from '@/localisation/markets';

import { findStation } from '../../samples/stations';
import type { Search } from './search';

/**
 * A station that isn't found leaves its place in the text empty.
 */
export const nameRoute = ({
  origin,
  destination,
}: Pick<Search, 'origin' | 'destination'>): string =>
  `${findStation(origin)?.name ?? ''} to ${findStation(destination)?.name ?? ''}`;

export const formatPrice = (amount: number, { market }: Pick<Search, 'market'>): string =>
  new Intl.NumberFormat('en-GB', {
    style: 'currency',
    currency: getLocaleCurrency(market),
    minimumFractionDigits: 0,
  }).format(amount);

/**
 * A date without a time is parsed as midnight UTC. Formatting in a zone west of it would show the
 * day before.
 */
const day = new Intl.DateTimeFormat('en-GB', {
  weekday: 'short',
  day: 'numeric',
  month: 'short',
  timeZone: 'UTC',
});

/** "Fri 10 Jul" for "2026-07-10". */
export const formatDay = (date: string): string => day.format(Date.parse(date)).replace(',', '');
