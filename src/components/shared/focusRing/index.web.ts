import type { FocusEvent } from 'react-native';

import { Colours } from '@/components/shared/tokens';

const { CoreBlue } = Colours.Core;
const { White } = Colours.Greyscale;

/**
 * A blue ring between two white ones is visible on any background. Text fields show focus with
 * their border instead.
 */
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

/** Gives all focusable elements the same focus ring. */
export function installFocusRing() {
  const sheet = document.createElement('style');
  sheet.textContent = rules;
  document.head.append(sheet);
}

/** For rows that fill a clipped list, which would cut off a ring around them. */
export const ringInside = { dataSet: { ring: 'inside' } };

/** Only a focus that was set by keyboard is marked, as by the ring. */
export const isFocusVisible = ({ target }: FocusEvent) =>
  (target as unknown as HTMLElement).matches(':focus-visible');
