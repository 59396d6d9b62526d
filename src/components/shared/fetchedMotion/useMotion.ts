import { useEffect, useState } from 'react';

import type * as MovingSheet from '../CorvantaActionSheet/OpenedSheet';

/**
 * Sheets and the libraries that move them, a quarter of the browser's app. It is fetched apart from
 * the app.
 */
type Motion = typeof MovingSheet;

const PATIENCE_MS = 2000;

let fetched: Motion | undefined;

/** Without a network there is nothing wrong with the app, so nobody hears of a failure. */
export async function fetchMotion(): Promise<Motion | undefined> {
  try {
    fetched ??= await import('../CorvantaActionSheet/OpenedSheet');
  } catch {
    // The next use tries again.
  }
  return fetched;
}

/** Undefined while it comes. What is missing stays so until the next use, which fetches it again. */
export function useMotion(isUsed: boolean): Motion | 'missing' | undefined {
  const [motion, setMotion] = useState<Motion | 'missing' | undefined>(fetched);
  const [wasUsed, setWasUsed] = useState(isUsed);
  if (isUsed !== wasUsed) {
    setWasUsed(isUsed);
    if (isUsed) setMotion(fetched);
  }

  useEffect(() => {
    if (!isUsed) return undefined;
    let isDecided = false;
    const decide = () => {
      if (!isDecided) setMotion(fetched ?? 'missing');
      isDecided = true;
    };
    void fetchMotion().then(decide);
    const timer = setTimeout(decide, PATIENCE_MS);
    return () => {
      isDecided = true;
      clearTimeout(timer);
    };
  }, [isUsed]);
  return motion;
}
