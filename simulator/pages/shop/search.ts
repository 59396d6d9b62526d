/** The passenger types, in the names of the app's address and of bookings. */
export const travellerTypes = {
  adult: { title: 'Adult', code: 'AD', fare: 1 },
  youth: { title: 'Youth', code: 'YTH', fare: 0.8 },
  senior: { title: 'Senior', code: 'SNR', fare: 0.9 },
  child: { title: 'Child', code: 'CH', fare: 0.5 },
  companion: { title: 'Companion', code: 'AD', fare: 1 },
  infant: { title: 'Infant', code: 'IFIA', fare: 0 },
} as const;

export type TravellerType = keyof typeof travellerTypes;

/** The search in the address of the first page. */
export type Search = {
  market: string;
  /** UIC codes. */
  origin: string;
  destination: string;
  outbound: string;
  inbound?: string;
  /** One entry per passenger. */
  party: TravellerType[];
  isWheelchair: boolean;
  pays: 'card' | 'pass' | 'points';
};

const isType = (name: string): name is TravellerType => name in travellerTypes;

/** Undefined if something necessary is missing in the address. */
export function readSearch(market: string, query: URLSearchParams): Search | undefined {
  const [origin, destination, outbound] = ['origin', 'destination', 'outbound'].map(name =>
    query.get(name),
  );
  const party = Object.keys(travellerTypes)
    .filter(isType)
    .flatMap(type => Array.from({ length: Number(query.get(type)) || 0 }, () => type));
  if (!origin || !destination || !outbound || party.length === 0) return undefined;
  return {
    market,
    origin,
    destination,
    outbound,
    inbound: query.get('inbound') ?? undefined,
    party,
    isWheelchair: query.getAll('bookingType').includes('wheelchair'),
    pays: query.getAll('bookingType').includes('subscription') ? 'pass' : 'card',
  };
}
