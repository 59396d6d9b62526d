/*
 * Checks the nationality lists market by market: their length, their codes, some labels and the
 * extra entry `OT`, and then where their codes part from those of the country list. Labels are
 * compared as exact strings, odd capitals included.
 */
import { COUNTRIES_LIST } from './countriesList';
import { getNationalityList } from './nationalities';

/**
 * A code that isn't listed gives undefined, which is how the English rows expect `OT` to be
 * absent: 192 entries instead of 193.
 */
const find = (market: string, code: string) =>
  getNationalityList(market).find(({ value }) => value === code);

test.each([
  ['uk-en', 192, 'Belgian (Belgium)', 'British (Falkland Islands (malvinas))', undefined],
  ['be-en', 192, 'Belgian (Belgium)', 'British (Falkland Islands (malvinas))', undefined],
  ['de-de', 193, 'Belgian (Belgium)', 'British (Falkland Islands (malvinas))', 'Other'],
  ['be-fr', 193, 'Belge (Belgium)', 'Britannique (Falkland Islands (malvinas))', 'Autre'],
  ['nl-nl', 193, 'Belgisch (Belgium)', 'Brits (Falkland Islands (malvinas))', 'Overig'],
])('%s: %i nationalities in its words', (market, count, belgian, falklander, other) => {
  // A set drops repeated codes, so the same count here and for the whole list proves that no code
  // occurs twice.
  expect(new Set(getNationalityList(market).map(({ value }) => value)).size).toBe(count);
  expect(getNationalityList(market)).toHaveLength(count);
  expect(find(market, 'BE')?.label).toBe(belgian);
  expect(find(market, 'FK')?.label).toBe(falklander);
  expect(find(market, 'OT')?.label).toBe(other);
});

// Serbia is `CS` among nationalities but `RS` among countries, so a code from one list can't be
// looked up in the other unchanged.
test('the codes of countries and nationalities differ where the records do', () => {
  expect(COUNTRIES_LIST).toHaveLength(206);
  expect(find('uk-en', 'CS')).toEqual({ value: 'CS', label: 'Serbian (Serbia)', iso3: 'SRB' });
  expect(find('uk-en', 'RS')).toBeUndefined();
  expect(COUNTRIES_LIST.find(({ value }) => value === 'RS')?.label).toBe('Serbia');
});

test.each([
  ['CI', "Ivorian (Côte D'ivoire)"],
  ['CW', 'Nederland (Curaçao)'],
  ['VA', 'Citizen Of Vatican City (Holy See (vatican City State))'],
  ['GW', 'Guinea-bissauan (Guinea-bissau)'],
  ['BO', 'Bolivian (Bolivia, Plurinational State Of)'],
  ['TW', 'Taiwanese (Taiwan, Republic Of China)'],
  ['AE', 'Emirian (Arab Emirates)'],
])('%s reads "%s"', (code, label) => {
  expect(find('uk-en', code)?.label).toBe(label);
});
