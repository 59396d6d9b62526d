/** Who can travel, by the names in the app's address and as bookings write them. */
export const travellerTypes = {
  adult: { title: 'Adult', code: 'AD', fare: 1 },
  youth: { title: 'Youth', code: 'YTH', fare: 0.8 },
  senior: { title: 'Senior', code: 'SNR', fare: 0.9 },
  child: { title: 'Child', code: 'CH', fare: 0.5 },
  companion: { title: 'Companion', code: 'AD', fare: 1 },
  infant: { title: 'Infant', code: 'IFIA', fare: 0 },
} as const;

export type TravellerType = keyof typeof travellerTypes;

/** What the app asks for in the address of the first page. */
export type Search = {
  market: string;
  /** By UIC code. */
  origin: string;
  destination: string;
  outbound: string;
  inbound?: string;
  /** One entry for each traveller. */
  party: TravellerType[];
  isWheelchair: boolean;
  /** The customer's travel pass pays. */
  usesPass: boolean;
};

const isType = (name: string): name is TravellerType => name in travellerTypes;

/** Undefined when the address leaves out what the shop can't do without. */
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
    usesPass: query.getAll('bookingType').includes('subscription'),
  };
}
