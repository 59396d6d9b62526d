import { isAndroid } from '@/config/device';

const ANDROID_WAIT_MS = 300;

/**
 * On Android a quick series of presses counts as one, which acts shortly after the last. `drop`
 * cancels a pending press when the button is unmounted.
 */
export function createLatePress(act: () => void): { press: () => void; drop: () => void } {
  if (!isAndroid) return { press: act, drop: () => {} };

  let waiting: ReturnType<typeof setTimeout> | undefined;
  const drop = () => clearTimeout(waiting);
  const press = () => {
    drop();
    waiting = setTimeout(act, ANDROID_WAIT_MS);
  };
  return { press, drop };
}
