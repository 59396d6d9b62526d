/*
 * Shows links and bold passages in running text, a link label long enough to wrap, and links on a
 * dark ground.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours } from '@/components/shared/tokens';

import { HyperLinkText } from './HyperLinkText';

const { White } = Colours.Greyscale;

export const specimens: Specimens = {
  'links and bold': {
    Draw: () => (
      <HyperLinkText string="Read the [Cookies Policy](/cookies) <bold>before</bold> you [manage your preferences](/privacy)." />
    ),
  },
  'a long label wraps with its sentence': {
    Draw: () => (
      <HyperLinkText string="Weitere Hinweise stehen in den [Allgemeinen Beförderungsbedingungen für internationale Reisen](/terms)." />
    ),
  },
  'on blue': {
    ground: Colours.Core.CoreBlue,
    // The link colour is set along with the text colour, because the component doesn't derive one
    // from the other.
    Draw: () => (
      <HyperLinkText
        string="Something went wrong. [Try again](/retry)"
        colour={White}
        linkColour={White}
      />
    ),
  },
};
