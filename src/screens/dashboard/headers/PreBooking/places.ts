/*
 * Pairs each picture with the translation key of its name and exports the pairs in random order.
 * The shuffle runs when the module is first loaded, and the carousel and the name under it both
 * read the resulting array, so one index finds the picture and its matching name.
 */
import type { ImageSourcePropType } from 'react-native';

import aix from '@/assets/dashboard-images/destination-1.png';
import amsterdam from '@/assets/dashboard-images/destination-2.png';
import antwerp from '@/assets/dashboard-images/destination-3.png';
import avignon from '@/assets/dashboard-images/destination-4.png';
import brussels from '@/assets/dashboard-images/destination-5.png';
import cologne from '@/assets/dashboard-images/destination-6.png';
import disneyland from '@/assets/dashboard-images/destination-7.png';
import dortmund from '@/assets/dashboard-images/destination-8.png';
import duisburg from '@/assets/dashboard-images/destination-9.png';
import dusseldorf from '@/assets/dashboard-images/destination-10.png';
import essen from '@/assets/dashboard-images/destination-11.png';
import frenchalps from '@/assets/dashboard-images/destination-12.png';
import liege from '@/assets/dashboard-images/destination-13.png';
import london from '@/assets/dashboard-images/destination-14.png';
import marseille from '@/assets/dashboard-images/destination-15.png';
import paris from '@/assets/dashboard-images/destination-16.png';
import rotterdam from '@/assets/dashboard-images/destination-17.png';
import valence from '@/assets/dashboard-images/destination-18.png';
import aachen from '@/assets/dashboard-images/destination.png';
import type { TranslationKey } from '@/localisation';

/**
 * The caption is a key, not a text, so the list doesn't depend on the language at load time.
 * PlaceName translates it when it draws.
 */
export type Place = { image: ImageSourcePropType; caption: TranslationKey };

/**
 * The numbers in the file names carry no place, so only the names of the imports tie a picture to
 * its caption. The order here doesn't matter, as it is shuffled below.
 */
const carouselImages: Place[] = [
  { image: aachen, caption: 'places.label.aachen' },
  { image: aix, caption: 'places.label.aix' },
  { image: amsterdam, caption: 'places.label.amsterdam' },
  { image: antwerp, caption: 'places.label.antwerp' },
  { image: avignon, caption: 'places.label.avignon' },
  { image: brussels, caption: 'places.label.brussels' },
  { image: cologne, caption: 'places.label.cologne' },
  { image: disneyland, caption: 'places.label.disneyland' },
  { image: dortmund, caption: 'places.label.dortmund' },
  { image: duisburg, caption: 'places.label.duisburg' },
  { image: dusseldorf, caption: 'places.label.dusseldorf' },
  { image: essen, caption: 'places.label.essen' },
  { image: frenchalps, caption: 'places.label.frenchalps' },
  { image: liege, caption: 'places.label.liege' },
  { image: london, caption: 'places.label.london' },
  { image: marseille, caption: 'places.label.marseille' },
  { image: paris, caption: 'places.label.paris' },
  { image: rotterdam, caption: 'places.label.rotterdam' },
  { image: valence, caption: 'places.label.valence' },
];

/** Shuffles the items. Every order is equally likely. */
function randomiser<Item>(items: readonly Item[]): Item[] {
  // A copy, so the list that was passed in keeps its order.
  const shuffled = [...items];
  // Each round settles one position, from the end down. It stops before 0, where the one item left
  // could only swap with itself.
  for (let last = shuffled.length - 1; last > 0; last -= 1) {
    // From 0 up to and including last, so an item may also stay where it is. Without the + 1 some
    // orders could never occur. In [A, B, C] a random 0.4 gives 0.4 * 3 = 1.2, so 1, and the list
    // becomes [A, C, B].
    const other = Math.floor(Math.random() * (last + 1));
    // Both indexes lie within the array, which is why the casts hold.
    [shuffled[last], shuffled[other]] = [shuffled[other] as Item, shuffled[last] as Item];
  }
  return shuffled;
}

/** Shuffled once per run of the app. */
export const places = randomiser(carouselImages);
