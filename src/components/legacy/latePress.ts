import { isAndroid } from '@/config/device';

const ANDROID_WAIT_MS = 300;

/**
 * Android phones report a quick burst of presses; there it counts as one, which acts a moment after
 * the last. `drop` forgets a press that still waits when its button leaves the screen.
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
