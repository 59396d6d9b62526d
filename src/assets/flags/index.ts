import type { ImageSourcePropType } from 'react-native';

import be from './be.png';
import de from './de.png';
import fr from './fr.png';
import nl from './nl.png';
import uk from './uk.png';
import us from './us.png';
import world from './world.png';

/** The flag of each market's country, by market code; a globe stands for the rest of the world. */
export const FLAGS = {
  'uk-en': uk,
  'fr-fr': fr,
  'us-en': us,
  'nl-nl': nl,
  'be-en': be,
  'be-fr': be,
  'be-nl': be,
  'de-de': de,
  'rw-en': world,
} satisfies Record<string, ImageSourcePropType>;
