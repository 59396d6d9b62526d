import { Colours } from '@/components/shared/tokens';

const { CoreBlue } = Colours.Core;
const { White } = Colours.Greyscale;

/** Blue between two white edges shows on any ground. Text fields show focus by their border. */
const rules = `
  :focus { outline: none; }
  :focus-visible {
    outline: 2px solid ${CoreBlue};
    outline-offset: 1px;
    box-shadow: 0 0 0 4px ${White};
  }
  [data-ring=inside]:focus-visible {
    outline-offset: -3px;
    box-shadow: inset 0 0 0 4px ${White};
  }
  input:focus-visible:not([type=checkbox]), textarea:focus-visible {
    outline: none;
    box-shadow: none;
  }
`;

/** One look for everything that the keyboard can reach. */
export function installFocusRing() {
  const sheet = document.createElement('style');
  sheet.textContent = rules;
  document.head.append(sheet);
}

/** For rows that fill a clipped list, where a ring around them would be cut off. */
export const ringInside = { dataSet: { ring: 'inside' } };
