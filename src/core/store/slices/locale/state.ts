import type { MarketCode } from '@/localisation/markets';

/** Empty on the first start, until the phone's region has been turned into a market. */
export type LocaleState = { locale: MarketCode | '' };

export const initialLocale: LocaleState = { locale: '' };
