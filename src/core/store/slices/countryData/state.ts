/** `code` is the ISO 3166-1 alpha-2 code, `name` the English name. */
export type Country = { code: string; name: string };

export type CountryGroup = { key: number; data: Country[] };

export type CountryDataState = {
  selectedCountry: Partial<Country>;
  countryData: CountryGroup[];
};
