/*
 * Connects station codes with the caption, picture and partner address of the attractions tile.
 * The table is written by city name and turned once, on loading, into a map by numeric station
 * code. getAttractionsData reads that map, and getAttractionsUrl builds the address from the
 * station code, the locale and the entry's own path, if it has one.
 */
import type { ImageSourcePropType } from 'react-native';

import amsterdam from '@/assets/widgets/attractions/amsterdam.png';
import avignon from '@/assets/widgets/attractions/avignon.png';
import brussels from '@/assets/widgets/attractions/brussels.png';
import disneyland from '@/assets/widgets/attractions/disneyland-paris.png';
import london from '@/assets/widgets/attractions/london.png';
import lyon from '@/assets/widgets/attractions/lyon.png';
import marseille from '@/assets/widgets/attractions/marseille.png';
import paris from '@/assets/widgets/attractions/paris.png';
import rotterdam from '@/assets/widgets/attractions/rotterdam.png';
import { PARTNER_SITES } from '@/config/sites';
import { STATION_UIC_CODES } from '@/data/bookings/constants';
import { getLocaleLanguage } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { getVireoStationByUic } from '@/stations';

/**
 * Only the caption is required. Without a picture the tile shows a general one.
 */
type Attractions = {
  caption: TranslationKey;
  widgetImg?: ImageSourcePropType;
  /** The name of the place in the partner's address, if it differs from the city's. */
  cityNameUrl?: string;
};

/**
 * The keys must be names from STATION_UIC_CODES, so a misspelt city doesn't compile. The table is
 * partial: a station may be left out, and then it gets no tile.
 */
const attractionsWidgetData: Partial<Record<keyof typeof STATION_UIC_CODES, Attractions>> = {
  brussels: { caption: 'places.label.brussels', widgetImg: brussels },
  antwerp: { caption: 'places.label.antwerp' },
  paris: { caption: 'places.label.paris', widgetImg: paris },
  aix: { caption: 'places.label.aix' },
  avignon: { caption: 'places.label.avignon', widgetImg: avignon },
  disney: {
    caption: 'places.label.disneyland',
    widgetImg: disneyland,
    cityNameUrl: 'paris/disneyland-r-paris-1-v',
  },
  marseille: { caption: 'places.label.marseille', widgetImg: marseille },
  lille: { caption: 'places.label.lille' },
  lyon: { caption: 'places.label.lyon', widgetImg: lyon },
  strasbourg: { caption: 'places.label.strasbourg' },
  bordeaux: { caption: 'places.label.bordeaux' },
  cologne: { caption: 'places.label.cologne' },
  aachen: { caption: 'places.label.aachen' },
  dortmund: { caption: 'places.label.dortmund' },
  duisburg: { caption: 'places.label.duisburg' },
  dusseldorf: { caption: 'places.label.dusseldorf' },
  essen: { caption: 'places.label.essen' },
  rotterdam: { caption: 'places.label.rotterdam', widgetImg: rotterdam },
  amsterdam: { caption: 'places.label.amsterdam', widgetImg: amsterdam },
  london: { caption: 'places.label.london', widgetImg: london },
};

/**
 * Object.entries returns its keys as plain strings, so the cast restores the station names that
 * the table's type guarantees. If two names had the same code, the later entry would replace the
 * earlier one.
 */
const byUic: ReadonlyMap<number, Attractions> = new Map(
  Object.entries(attractionsWidgetData).map(([station, attractions]) => [
    STATION_UIC_CODES[station as keyof typeof STATION_UIC_CODES],
    attractions,
  ]),
);

export const getAttractionsData = (uic: number): Attractions | null => byUic.get(uic) ?? null;

/** Tells the partner where its visitors come from. */
const attractionsAnalyticsTag = '?aid=corvanta&cid=mobilewidget';

/**
 * Builds site, language, place and tag in that order: 8772319 with fr-fr gives /fr/Lyon/ followed
 * by the tag. The third argument may be omitted, and then the place comes from the station list.
 */
export function getAttractionsUrl(
  uic: string,
  locale: string,
  { cityNameUrl }: Pick<Attractions, 'cityNameUrl'> = {},
): string {
  // English is the one language with another name in the partner's address: uk-en leads to /uk/,
  // while be-nl leads to /nl/.
  const language = getLocaleLanguage(locale);
  // The entry's own path comes first and may contain a slash, so it is inserted unencoded.
  // Otherwise the city is looked up in the locale's language, so 8814001 with be-nl gives Brussel.
  // An unknown station leaves this part empty.
  const city = cityNameUrl ?? getVireoStationByUic({ uic, locale })?.city ?? '';
  const site = `${PARTNER_SITES.attractions}/${language === 'en' ? 'uk' : language}`;
  return `${site}/${city}/${attractionsAnalyticsTag}`;
}
