/**
 * Draws all pictures with a landscape or a landmark: `npx tsx scripts/scenes.ts`, or only those
 * whose path starts with a given text: `… scenes.ts accountHeaders widgets/attractions/p`.
 */
import { clubCards, clubLogos } from './scenes/club';
import { withPaint } from './scenes/paint';
import { partners } from './scenes/partners';
import { places } from './scenes/places';
import { drawScene } from './scenes/scene';
import type { Format } from './scenes/scene';
import { drawTile } from './scenes/tile';
import { drawValley } from './scenes/valley';

type PlaceName = keyof typeof places;

/**
 * The background of a booking. The top third is plain for the title and status bar. On the
 * booking's card the name of the place covers the houses, so the train is on the left.
 */
const hero: Format = {
  width: 390,
  height: 281,
  middle: 150,
  horizon: 190,
  scale: 0.43,
  trainNose: -60,
};
/**
 * The home tab without a trip: plain sky behind the bar and the reward notice, dark water behind
 * the name.
 */
const slide: Format = {
  width: 390,
  height: 591,
  middle: 195,
  horizon: 372,
  scale: 1,
  trainNose: 104,
};
/** The home tab on arrival. A block with the greeting covers the lower third. */
const arrival: Format = {
  width: 390,
  height: 442,
  middle: 195,
  horizon: 296,
  scale: 0.92,
  trainNose: 104,
};

const heroes: Record<string, PlaceName> = {
  'aachen.png': 'aachen',
  'abs.png': 'anyBelgium',
  'ads.jpg': 'anyNetherlands',
  'aix-en-provence.png': 'provence',
  'amsterdam.png': 'amsterdam',
  'antwerp.png': 'antwerp',
  'anyFranceDestination.png': 'anyFrance',
  'anyUkDestination.jpg': 'anyBritain',
  'avignon.png': 'avignon',
  'brussels.png': 'brussels',
  'disneyland.png': 'disneyland',
  'dortmund.png': 'dortmund',
  'duisburg.png': 'duisburg',
  'dusseldorf-airport.png': 'dusseldorfAirport',
  'dusseldorf.png': 'dusseldorf',
  'essen.png': 'essen',
  'french-alps.png': 'alps',
  'lille.png': 'lille',
  'london.png': 'london',
  'lyon.png': 'lyon',
  'marseille.png': 'marseille',
  'paris-cdg-airport.png': 'parisAirport',
  'paris.png': 'paris',
  'rotterdam.png': 'rotterdam',
  'schiphol-airport.png': 'schiphol',
  'valence.png': 'valence',
};

/** In the order of the slide show. */
const slides: PlaceName[] = [
  'aachen',
  'provence',
  'amsterdam',
  'antwerp',
  'avignon',
  'brussels',
  'cologne',
  'disneyland',
  'dortmund',
  'duisburg',
  'dusseldorf',
  'essen',
  'alps',
  'liege',
  'london',
  'marseille',
  'paris',
  'rotterdam',
  'valence',
];

const arrivals: Record<string, PlaceName> = {
  aachen: 'aachen',
  'aix-en-provence': 'provence',
  amsterdam: 'amsterdam',
  antwerp: 'antwerp',
  avignon: 'avignon',
  bordeaux: 'bordeaux',
  brussels: 'brussels',
  cologne: 'cologne',
  disneyland: 'disneyland',
  dortmund: 'dortmund',
  duisburg: 'duisburg',
  dusseldorf: 'dusseldorf',
  'dusseldorf-airport': 'dusseldorfAirport',
  essen: 'essen',
  'french-alps': 'alps',
  generic: 'smallStation',
  lille: 'lille',
  london: 'london',
  lyon: 'lyon',
  marseille: 'marseille',
  paris: 'paris',
  'paris-cdg': 'parisAirport',
  rotterdam: 'rotterdam',
  'schiphol-airport': 'schiphol',
  strasbourg: 'strasbourg',
  valence: 'valence',
};

/** The files in widgets/attractions. */
const attractions = {
  amsterdam: places.amsterdam.attraction,
  avignon: places.avignon.attraction,
  brussels: places.brussels.attraction,
  'disneyland-paris': places.disneyland.attraction,
  london: places.london.attraction,
  lyon: places.lyon.attraction,
  marseille: places.marseille.attraction,
  paris: places.paris.attraction,
  rotterdam: places.rotterdam.attraction,
};

/** Always three pixels per point, since the app sets the size of these itself. */
const scenes: Record<string, string> = Object.fromEntries([
  ...Object.entries(heroes).map(([file, place]) => [
    `bookingDetails/${file}`,
    drawScene(places[place], hero),
  ]),
  ...slides.map((place, index) => [
    `dashboard-images/destination${index === 0 ? '' : `-${index}`}.png`,
    drawScene(places[place], slide),
  ]),
  ...Object.entries(arrivals).map(([file, place]) => [
    `dashboard-images/arrival-${file}.png`,
    drawScene(places[place], arrival),
  ]),
  ...Object.entries(attractions).map(([file, attraction]) => [
    `widgets/attractions/${file}.png`,
    drawTile(attraction),
  ]),
  ...(['ambrelle', 'dorance', 'velline', 'sorane'] as const).map(tier => [
    `accountHeaders/${tier}.png`,
    drawValley(tier),
  ]),
  ['clubCorvanta/loyaltyNonMember.jpg', drawValley('club', 194)],
  ...Object.entries(clubCards),
  ...Object.entries(partners).map(([partner, drawing]) => [
    `partnerOffers/${partner}.jpg`,
    drawing,
  ]),
]);

const folders = process.argv.slice(2);
const isWanted = ([file]: [string, string]) =>
  folders.length === 0 || folders.some(folder => file.startsWith(folder));

void withPaint(async paint => {
  for (const [file, drawing] of Object.entries(scenes).filter(isWanted)) {
    await paint(drawing, file, 3);
  }
  for (const [file, drawing] of Object.entries(clubLogos).filter(isWanted)) {
    for (const density of [1, 2, 3]) {
      await paint(drawing, `${file}${density === 1 ? '' : `@${density}x`}.png`, density);
    }
  }
});
