/*
 * Chooses the picture and greeting for the place where a direction ends. The places are listed
 * under the names used in STATION_UIC_CODES, and at load the list is turned into a map by UIC
 * code, since a leg carries the code and not that name. A lookup takes the destination of the last
 * leg and falls back to a general greeting if the map has nothing for it.
 */
import type { ImageSourcePropType } from 'react-native';

import aachen from '@/assets/dashboard-images/arrival-aachen.png';
import aixEnProvence from '@/assets/dashboard-images/arrival-aix-en-provence.png';
import amsterdam from '@/assets/dashboard-images/arrival-amsterdam.png';
import antwerp from '@/assets/dashboard-images/arrival-antwerp.png';
import avignon from '@/assets/dashboard-images/arrival-avignon.png';
import bordeaux from '@/assets/dashboard-images/arrival-bordeaux.png';
import brussels from '@/assets/dashboard-images/arrival-brussels.png';
import cologne from '@/assets/dashboard-images/arrival-cologne.png';
import disneyland from '@/assets/dashboard-images/arrival-disneyland.png';
import dortmund from '@/assets/dashboard-images/arrival-dortmund.png';
import duisburg from '@/assets/dashboard-images/arrival-duisburg.png';
import dusseldorfAirport from '@/assets/dashboard-images/arrival-dusseldorf-airport.png';
import dusseldorf from '@/assets/dashboard-images/arrival-dusseldorf.png';
import essen from '@/assets/dashboard-images/arrival-essen.png';
import frenchAlps from '@/assets/dashboard-images/arrival-french-alps.png';
import generic from '@/assets/dashboard-images/arrival-generic.png';
import lille from '@/assets/dashboard-images/arrival-lille.png';
import london from '@/assets/dashboard-images/arrival-london.png';
import lyon from '@/assets/dashboard-images/arrival-lyon.png';
import marseille from '@/assets/dashboard-images/arrival-marseille.png';
import parisCdg from '@/assets/dashboard-images/arrival-paris-cdg.png';
import paris from '@/assets/dashboard-images/arrival-paris.png';
import rotterdam from '@/assets/dashboard-images/arrival-rotterdam.png';
import schipholAirport from '@/assets/dashboard-images/arrival-schiphol-airport.png';
import strasbourg from '@/assets/dashboard-images/arrival-strasbourg.png';
import valence from '@/assets/dashboard-images/arrival-valence.png';
import { STATION_UIC_CODES } from '@/data/bookings/constants';
import type { Leg } from '@/data/bookings/state';
import type { TranslationKey } from '@/localisation';

/**
 * Title and caption are translation keys and not texts, so the table can be built once at load
 * while the language is chosen when the header is drawn. Without a caption the title stands alone.
 */
type Arrival = { picture: ImageSourcePropType; title: TranslationKey; caption?: TranslationKey };

/**
 * The title is the same for all these places, and the caption carries the name. This and greeting
 * are called while the module loads, so both have to be declared above the table.
 */
const welcomeTo = (picture: ImageSourcePropType, caption: TranslationKey): Arrival => ({
  picture,
  title: 'dashboardScreen.label.welcomeTo',
  caption,
});
/** Places where the station's name alone would be misleading. */
const greeting = (picture: ImageSourcePropType): Arrival => ({
  picture,
  title: 'dashboardScreen.label.greeting',
});

/**
 * The key type rejects a name that STATION_UIC_CODES doesn't have, so a new place needs its code
 * there first. Partial allows the reverse, a code without an entry: the map below then holds
 * undefined for it, which ?? treats like an unknown station. The codes become strings there
 * because a Map doesn't convert keys, and a number would never match a leg's text. For example, a
 * last leg to the code listed as amsterdamAirport gets the airport's own picture but the caption
 * of amsterdam. If two names had the same code, the later one would win.
 */
const arrivals: Partial<Record<keyof typeof STATION_UIC_CODES, Arrival>> = {
  aachen: welcomeTo(aachen, 'places.label.aachen'),
  aimeLaPlagne: greeting(frenchAlps),
  anyBelgianStation: greeting(brussels),
  aix: welcomeTo(aixEnProvence, 'places.label.aix'),
  albertville: greeting(frenchAlps),
  amsterdam: welcomeTo(amsterdam, 'places.label.amsterdam'),
  amsterdamAirport: welcomeTo(schipholAirport, 'places.label.amsterdam'),
  antwerp: welcomeTo(antwerp, 'places.label.antwerp'),
  avignon: welcomeTo(avignon, 'places.label.avignon'),
  bourgStMaurice: greeting(frenchAlps),
  bordeaux: greeting(bordeaux),
  brussels: welcomeTo(brussels, 'places.label.brussels'),
  chambery: greeting(frenchAlps),
  cologne: greeting(cologne),
  disney: welcomeTo(disneyland, 'places.label.disneyland'),
  dortmund: welcomeTo(dortmund, 'places.label.dortmund'),
  duisburg: welcomeTo(duisburg, 'places.label.duisburg'),
  dusseldorfAirport: welcomeTo(dusseldorfAirport, 'places.label.dusseldorf'),
  dusseldorf: welcomeTo(dusseldorf, 'places.label.dusseldorf'),
  essen: welcomeTo(essen, 'places.label.essen'),
  landry: greeting(frenchAlps),
  lille: welcomeTo(lille, 'places.label.lille'),
  london: welcomeTo(london, 'places.label.london'),
  lyon: welcomeTo(lyon, 'places.label.lyon'),
  marseille: welcomeTo(marseille, 'places.label.marseille'),
  moutiersSalins: greeting(frenchAlps),
  paris: welcomeTo(paris, 'places.label.paris'),
  parisAirport: welcomeTo(parisCdg, 'places.label.paris'),
  rotterdam: welcomeTo(rotterdam, 'places.label.rotterdam'),
  strasbourg: greeting(strasbourg),
  valence: welcomeTo(valence, 'places.label.valence'),
};

/** By the station's UIC code. */
const ARRIVAL_IMAGES: ReadonlyMap<string, Arrival | undefined> = new Map(
  Object.entries(STATION_UIC_CODES).map(([name, uic]) => [
    String(uic),
    arrivals[name as keyof typeof STATION_UIC_CODES],
  ]),
);

/** The picture and greeting for the last station of a direction. */
export const getArrival = (legs: readonly Leg[]): Arrival =>
  ARRIVAL_IMAGES.get(legs.at(-1)?.destination?.uic ?? '') ?? greeting(generic);
