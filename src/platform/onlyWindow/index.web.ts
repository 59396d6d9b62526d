import { createSwitch } from '../createSwitch';
import type { OnlyWindow } from './contract';

/** After a reload the browser needs a moment to close the former page. */
const UNTIL_TOLD_MS = 500;

const openElsewhere = createSwitch();

function enter(): Promise<void> {
  return new Promise(resolve => {
    let isWaiting = false;
    const telling = setTimeout(() => {
      isWaiting = true;
      openElsewhere.set(true);
    }, UNTIL_TOLD_MS);
    const open = () => {
      clearTimeout(telling);
      openElsewhere.set(false);
      resolve();
    };
    const ask = () => void navigator.locks.request('corvanta', openForGood).catch(open);
    /** The lock is held until the window closes. */
    const openForGood = () => {
      // The window in use may only be reloading, and must not be locked out by one that nobody sees.
      if (isWaiting && document.hidden) {
        document.addEventListener('visibilitychange', ask, { once: true });
        return undefined;
      }
      open();
      return new Promise<never>(() => {});
    };
    ask();
  });
}

export const onlyWindow: OnlyWindow = {
  // Browsers offer locks only to pages with a secure address.
  enter: async () => ('locks' in navigator ? enter() : undefined),
  useIsOpenElsewhere: openElsewhere.useIsOn,
};
