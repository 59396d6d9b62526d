import { COUNTRIES_LIST } from '@/data/countries/countriesList';

/** `code` is the ISO 3166-1 alpha-2 code, `name` the English name. */
export type Country = { code: string; name: string };

type CountryGroup = { key: number; data: Country[] };

export type CountryDataState = {
  selectedCountry: Partial<Country>;
  countryData: CountryGroup[];
};

const MARKET_COUNTRIES: Country[] = [
  { code: 'GB', name: 'United Kingdom' },
  { code: 'FR', name: 'France' },
  { code: 'BE', name: 'Belgium' },
  { code: 'NL', name: 'Netherlands' },
  { code: 'US', name: 'United States' },
  { code: 'DE', name: 'Germany' },
];

/** Sorted by name. The saved format spells one country differently. */
const ALL_COUNTRIES: Country[] = COUNTRIES_LIST.map(({ value, label }) => ({
  code: value,
  name: value === 'CI' ? 'Ivory coast' : label,
})).sort((one, other) => (one.name < other.name ? -1 : 1));

export const initialCountryData: CountryDataState = {
  selectedCountry: {},
  countryData: [
    { key: 0, data: MARKET_COUNTRIES },
    { key: 1, data: ALL_COUNTRIES },
  ],
};
