/*
 * Checks how market codes turn into locales, currencies, languages and phone numbers, and how
 * texts are looked up in the chosen locale. The market tests call pure functions with rows of
 * input and expected output. The lookup tests swap the German table inside the real `tables`
 * object, which the i18n instance reads directly, and restore it afterwards. The current locale is
 * shared by i18n and dayjs for the whole module, so a test that depends on it sets it first.
 */
import dayjs from 'dayjs';

import { SERVICE_NUMBERS } from '@/config/sites';
import {
  getAirshipLocale,
  getLocale,
  getLocaleCurrency,
  getLocaleLanguage,
  getLocaleMarket,
  getMarketForRegion,
  getMarketSupportNumber,
  getSimplifiedLocale,
  i18n,
  isCommonCountry,
  setTranslationsLocale,
  withColon,
} from '@/localisation';

import { tables } from './tables';

// Regions match exactly, so 'gb' in lower case ends up in the rest of the world, as do 'CH' and a
// missing region. Language decides only within Belgium: a French device set to English still gets
// fr-fr, while German in Belgium has no market of its own and gets be-en.
test.each([
  ['US', 'fr-FR', 'us-en'],
  ['BE', 'fr-BE', 'be-fr'],
  ['BE', 'fr', 'be-fr'],
  ['BE', 'nl-BE', 'be-nl'],
  ['BE', 'de-BE', 'be-en'],
  ['GB', 'en-GB', 'uk-en'],
  ['UK', 'en-GB', 'uk-en'],
  ['gb', 'en-GB', 'rw-en'],
  ['FR', 'en-GB', 'fr-fr'],
  ['CH', 'fr-CH', 'rw-en'],
  [undefined, 'de-DE', 'rw-en'],
])('a device in %s that speaks %s starts in %s', (region, language, market) => {
  // Only the part of the tag before the first hyphen counts, which is why 'fr' and 'fr-BE' give
  // the same Belgian market.
  expect(getMarketForRegion(region, language)).toBe(market);
});

// The last two rows are codes outside the market map. Locale and push locale are then undefined
// and the currency falls back to GBP, but market and language are cut from the code itself, so
// 'it-it' still yields 'it' twice.
test.each([
  ['be-fr', 'fr-BE', 'fr-BE', 'EUR', 'be', 'fr'],
  ['us-en', 'en-US', 'en-US', 'USD', 'us', 'en'],
  ['rw-en', 'en-RW', 'en-US', 'GBP', 'rw', 'en'],
  ['', undefined, undefined, 'GBP', '', undefined],
  ['it-it', undefined, undefined, 'GBP', 'it', 'it'],
])('market "%s"', (code, locale, pushLocale, currency, market, language) => {
  expect(getLocale(code)).toBe(locale);
  // Differs from the locale only for rw-en, where en-RW is replaced by en-US.
  expect(getAirshipLocale(code)).toBe(pushLocale);
  expect(getLocaleCurrency(code)).toBe(currency);
  expect(getLocaleMarket(code)).toBe(market);
  // Splitting '' gives a single empty part, so there is no second part and the language is
  // undefined.
  expect(getLocaleLanguage(code)).toBe(language);
});

// Language and number fall back separately: de-de keeps German but has no number of its own, so it
// gets the British one. For it-it both fall back.
test.each([
  ['be-nl', 'nl', SERVICE_NUMBERS.belgium],
  ['fr-fr', 'fr', SERVICE_NUMBERS.france],
  ['nl-nl', 'nl', SERVICE_NUMBERS.netherlands],
  ['de-de', 'de', SERVICE_NUMBERS.uk],
  ['it-it', 'en', SERVICE_NUMBERS.uk],
])('customer service for "%s" speaks %s on %s', (code, language, number) => {
  expect(getSimplifiedLocale(code)).toBe(language);
  // Expected numbers come from the configuration, so changing a number there doesn't break this
  // test.
  expect(getMarketSupportNumber(code)).toBe(number);
});

test('countries are common by their ISO code', () => {
  expect(['GB', 'FR', 'BE', 'US', 'NL', 'DE', 'UK', 'CH'].filter(isCommonCountry)).toEqual([
    'GB',
    'FR',
    'BE',
    'US',
    'NL',
    'DE',
  ]);
});

describe('a lookup', () => {
  // Read once while the suite is being set up, before a test can replace the table. A descriptor,
  // unlike the plain value, also restores how the property was defined.
  const ownTexts = Object.getOwnPropertyDescriptor(tables, 'de-DE');
  // Replaces the whole German table, so a key that isn't in `texts` counts as missing in German.
  // It has to stay configurable, or the next replacement and the restore in `afterEach` would
  // throw.
  const useGermanTexts = (texts: Record<string, unknown>) =>
    Object.defineProperty(tables, 'de-DE', { value: texts, configurable: true });

  beforeEach(() => setTranslationsLocale('de-DE'));
  // Runs after a failed expectation too, so made-up texts don't leak into the next test.
  afterEach(() => Object.defineProperty(tables, 'de-DE', ownTexts ?? {}));

  it('falls back to English if the market has no text, but keeps an empty one', () => {
    useGermanTexts({ 'common.adult': '' });
    expect(i18n.t('common.adult')).toBe('');
    // Compared with the English table instead of a literal, so rewording the text doesn't break
    // the test.
    expect(i18n.t('common.loading')).toBe(tables['en-GB']['common.loading']);
  });

  it('makes up a text for a key that no table has', () => {
    // The cast gets an unknown key past the type of `t`. Only the prefix and at least one
    // character after it are checked, not the guessed wording.
    expect(i18n.t('common.noSuchKey' as 'common.adult')).toMatch(/^MT: ./);
  });

  it('fills both kinds of placeholder, and ignores values that aren’t used', () => {
    // '$1' has a special meaning in the replacement string of String.replace. As a price it must
    // come out literally.
    useGermanTexts({ 'common.adult': '{{name}}, %{name}: %{price}' });
    expect(i18n.t('common.adult', { name: 'Ada', price: '$1', unused: 1 })).toBe('Ada, Ada: $1');
  });

  it('uses the singular for exactly 1', () => {
    useGermanTexts({ 'tripInfo.seats': { one: '{{count}} Platz', other: '{{count}} Plätze' } });
    // `count` does two jobs: it selects the form and fills the placeholder. 0 takes `other`, since
    // the text has no form of its own for zero.
    const seats = [0, 1, 2].map(count => i18n.t('tripInfo.seats', { count }));
    expect(seats).toEqual(['0 Plätze', '1 Platz', '2 Plätze']);
  });

  it('returns a form’s error messages as an object, without longer keys that start the same way', () => {
    const errors = { currentPassword: { enter: 'Passwort fehlt' } };
    // The second key extends the first with another dot. If dots were read as nesting, the two
    // entries would get in each other's way; as flat keys they stay separate.
    useGermanTexts({
      'changePasswordScreen.errors': errors,
      'changePasswordScreen.errors.invalid': 'Ungültig',
    });
    expect(i18n.t('changePasswordScreen.errors')).toEqual(errors);
    expect(i18n.t('changePasswordScreen.errors.invalid')).toBe('Ungültig');
  });
});

test('dates follow the language of the texts, and an unknown market changes neither', () => {
  setTranslationsLocale('fr-BE');
  // An empty code gives an undefined locale, on which the setter returns before it touches i18n or
  // dayjs. French therefore has to survive this call.
  setTranslationsLocale(getLocale(''));
  expect(dayjs('2027-03-22').format('MMMM')).toBe('mars');
  setTranslationsLocale('en-US');
  // A new dayjs object is needed here, because one takes on the global locale when it is created.
  expect(dayjs('2027-03-22').format('MMMM')).toBe('March');
});

// The label is the same in both rows, which shows that the spacing depends on the current locale
// and not on the label's language. The escape makes the non-breaking space visible.
test.each([
  ['fr-FR', 'Réservation\u00a0:'],
  ['nl-NL', 'Réservation:'],
])('a colon in %s is set as in its language', (locale, expected) => {
  setTranslationsLocale(locale);
  expect(withColon('Réservation')).toBe(expected);
});
