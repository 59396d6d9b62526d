/*
 * Follows the order in which a destination's picture is chosen: its own picture first, then one
 * for its country, then none. The station lookup needs a market, but a station's own picture
 * doesn't.
 */
import abs from '@/assets/bookingDetails/abs.png';
import anyFranceDestination from '@/assets/bookingDetails/anyFranceDestination.png';
import anyUkDestination from '@/assets/bookingDetails/anyUkDestination.jpg';
import frenchAlps from '@/assets/bookingDetails/french-alps.png';

import { getDestinationHeroImage } from './getDestinationHeroImage';

// Two cases differ in the market alone: Cologne gets the general picture with "de-de" and nothing
// with an empty code.
test.each([
  ['any Belgian station', '88999999', 'uk-en', abs],
  ['an Alpine station with a picture, without a market', '8774179', '', frenchAlps],
  ['an Alpine station without one', '8774164', 'uk-en', anyFranceDestination],
  ['Cologne', '8015458', 'de-de', anyUkDestination],
  ['any Dutch station via Brussels', '84999999', 'uk-en', undefined],
  ['a station that no table holds', '7015440', 'uk-en', undefined],
  ['Cologne without a market', '8015458', '', undefined],
  ['no station', '', 'uk-en', undefined],
])('the picture of %s', (_, uic, locale, picture) => {
  expect(getDestinationHeroImage(uic, locale)).toBe(picture);
});
