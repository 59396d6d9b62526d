/*
 * Lists the states in which the accordion can be looked at, each as a function that draws it. The
 * states share one header and one body, so they differ only in the props they show.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours } from '@/components/shared/tokens';

import { Accordion } from './Accordion';

const ground = Colours.Greyscale.MistGrey;

const header = <CorvantaText variant="BodyLBold">Your journey</CorvantaText>;
const body = (
  <CorvantaText>London to Paris, 2 hours and 16 minutes, without a change.</CorvantaText>
);

export const specimens: Specimens = {
  closed: { ground, Draw: () => <Accordion header={header}>{body}</Accordion> },
  open: {
    ground,
    Draw: () => (
      <Accordion header={header} openByDefault>
        {body}
      </Accordion>
    ),
  },
  'with a divider': {
    ground,
    Draw: () => (
      <Accordion header={header} openByDefault showDivider>
        {body}
      </Accordion>
    ),
  },
  'in another colour': {
    // Sets no ground, unlike its neighbours: here the card brings the colour.
    Draw: () => (
      <Accordion header={header} openByDefault backgroundColour={Colours.Shades.TintBlue10}>
        {body}
      </Accordion>
    ),
  },
  'long German header': {
    ground,
    // The header is too long for a narrow line. It has to wrap beside the chevron without pushing
    // it out of the card.
    Draw: () => (
      <Accordion
        header={
          <CorvantaText variant="BodyLBold">
            Warum benötigen wir Ihre Reisepassinformationen vor der Abfahrt?
          </CorvantaText>
        }
      >
        {body}
      </Accordion>
    ),
  },
};
