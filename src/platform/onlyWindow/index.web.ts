import { createSwitch } from '../createSwitch';
import type { OnlyWindow } from './contract';

/** After a reload the browser needs a moment to close the former page. */
const UNTIL_TOLD_MS = 500;

const openElsewhere = createSwitch();

function enter(): Promise<void> {
  return new Promise(resolve => {
    const telling = setTimeout(() => openElsewhere.set(true), UNTIL_TOLD_MS);
    const open = () => {
      clearTimeout(telling);
      openElsewhere.set(false);
      resolve();
    };
    /** The lock is held until the window closes. */
    const openForGood = () => {
      open();
      return new Promise<never>(() => {});
    };
    navigator.locks.request('corvanta', openForGood).catch(open);
  });
}

export const onlyWindow: OnlyWindow = {
  // Browsers offer locks only to pages with a secure address.
  enter: async () => ('locks' in navigator ? enter() : undefined),
  useIsOpenElsewhere: openElsewhere.useIsOn,
};
