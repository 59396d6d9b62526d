/*
 * Shows the bundled flag for the market part of a locale code, or the world image if there is
 * none.
 */
import { Image } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import be from '@/assets/flags/be.png';
import de from '@/assets/flags/de.png';
import fr from '@/assets/flags/fr.png';
import nl from '@/assets/flags/nl.png';
import uk from '@/assets/flags/uk.png';
import us from '@/assets/flags/us.png';
import world from '@/assets/flags/world.png';
import { getLocaleMarket } from '@/localisation';

/**
 * The import names become the keys, so each must equal what getLocaleMarket returns. A new flag
 * needs both an import and an entry here.
 */
const flags: ReadonlyMap<string, ImageSourcePropType> = new Map(
  Object.entries({ be, de, fr, nl, uk, us }),
);

/** The flag of a market's country, sized for a menu row. */
export const FlagIcon = ({ locale }: { locale: string }) => (
  <Image
    source={flags.get(getLocaleMarket(locale) ?? '') ?? world}
    style={{ width: 24, height: 24 }}
  />
);
