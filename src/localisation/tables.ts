import type { Locale } from './markets';
import type { TranslatedTable } from './texts';

/**
 * The table of each market, by locale. A table is evaluated at its first lookup, so a start costs
 * English and the traveller's own language; `require` keeps lookups synchronous.
 *
 * A language is one folder: a file for each group of areas, an index that joins them, and for a
 * neighbour country a short list of differences.
 */
export const tables: Readonly<Record<Locale, TranslatedTable>> = {
  get 'en-GB'() {
    return require('./en').enGB as TranslatedTable;
  },
  get 'en-BE'() {
    return require('./en/enBE').enBE as TranslatedTable;
  },
  get 'en-US'() {
    return require('./en/enUS').enUS as TranslatedTable;
  },
  get 'en-RW'() {
    return require('./en/enRW').enRW as TranslatedTable;
  },
  get 'fr-BE'() {
    return require('./fr').frBE as TranslatedTable;
  },
  get 'fr-FR'() {
    return require('./fr/frFR').frFR as TranslatedTable;
  },
  get 'nl-BE'() {
    return require('./nl').nlBE as TranslatedTable;
  },
  get 'nl-NL'() {
    return require('./nl/nlNL').nlNL as TranslatedTable;
  },
  get 'de-DE'() {
    return require('./de').deDE as TranslatedTable;
  },
};
