import { STATION_UIC_CODES } from '@/data/bookings/constants';

/** The stations that sample journeys use, as booking records name them. */
const stations = {
  london: { name: "London St Pancras Int'l", countryCode: 'GBR' },
  paris: { name: 'Paris Gare du Nord', countryCode: 'FRA' },
  lille: { name: 'Lille Europe', countryCode: 'FRA' },
  brussels: { name: 'Brussels Midi', countryCode: 'BEL' },
  antwerp: { name: 'Antwerp Central', countryCode: 'BEL' },
  rotterdam: { name: 'Rotterdam Centraal', countryCode: 'NLD' },
  amsterdam: { name: 'Amsterdam Centraal', countryCode: 'NLD' },
  cologne: { name: 'Cologne Hbf', countryCode: 'DEU' },
  marseille: { name: 'Marseille St-Charles', countryCode: 'FRA' },
  anyBelgianStation: { name: 'Any Belgian station', countryCode: 'BEL' },
} satisfies Partial<Record<keyof typeof STATION_UIC_CODES, { name: string; countryCode: string }>>;

export type StationName = keyof typeof stations;

export const stationCalled = (name: StationName) => ({
  ...stations[name],
  uic: String(STATION_UIC_CODES[name]),
});
