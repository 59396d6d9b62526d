/*
 * Supplies the states page with one example of LegacyWidget, in which white texts lie on a city
 * picture, both optional texts are filled in and pressing has no effect.
 */
import amsterdam from '@/assets/bookingDetails/amsterdam.png';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { LegacyWidget } from './LegacyWidget';

export const specimens: Specimens = {
  'on a picture': {
    isWide: true,
    Draw: () => (
      <LegacyWidget
        backgroundImg={amsterdam}
        headerText="Amsterdam ab 39 €"
        content="Drei Stunden vom Stadtzentrum ins Stadtzentrum."
        ctaText="Jetzt buchen"
        ctaFunc={() => {}}
        textColour="#FFFFFF"
        footerTerms="Solange Plätze frei sind."
      />
    ),
  },
};
