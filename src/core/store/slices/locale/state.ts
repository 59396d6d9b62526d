import type { MarketCode } from '@/localisation/markets';

/** Empty at the first start, until the market is derived from the phone's region. */
export type LocaleState = { locale: MarketCode | '' };

export const initialLocale: LocaleState = { locale: '' };
