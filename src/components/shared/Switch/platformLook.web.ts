import { Colours } from '@/components/shared/tokens';

/** The browser's switch is made as large as a phone's, and without this its thumb turns teal. */
export const platformLook = {
  props: { activeThumbColor: Colours.Greyscale.White },
  style: { height: 26 },
  disabled: { opacity: 0.5 },
};
