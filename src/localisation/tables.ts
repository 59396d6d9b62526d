import type { Locale } from './markets';
import type { Table } from './texts';

/**
 * The table of each market, by locale. A table is evaluated at its first lookup, so a start costs
 * English and the traveller's own language; `require` keeps lookups synchronous.
 *
 * A language is one folder: a file for each group of areas, an index that joins them, and for a
 * neighbour country a short list of differences.
 */
export const tables: Readonly<Record<Locale, Table>> = {
  get 'en-GB'() {
    return require('./en').enGB as Table;
  },
  get 'en-BE'() {
    return require('./en/enBE').enBE as Table;
  },
  get 'en-US'() {
    return require('./en/enUS').enUS as Table;
  },
  get 'en-RW'() {
    return require('./en/enRW').enRW as Table;
  },
  get 'fr-BE'() {
    return require('./fr').frBE as Table;
  },
  get 'fr-FR'() {
    return require('./fr/frFR').frFR as Table;
  },
  get 'nl-BE'() {
    return require('./nl').nlBE as Table;
  },
  get 'nl-NL'() {
    return require('./nl/nlNL').nlNL as Table;
  },
  get 'de-DE'() {
    return require('./de').deDE as Table;
  },
};
