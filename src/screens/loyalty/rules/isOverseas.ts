const MARKETS_OVERSEAS: readonly string[] = ['us-en', 'rw-en', 'uk-en'];

/** Travel passes aren't offered to travellers from here, though some of them hold one. */
export const isOverseas = (market: string): boolean => MARKETS_OVERSEAS.includes(market);
