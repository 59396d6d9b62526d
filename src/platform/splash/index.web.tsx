import { useSyncExternalStore } from 'react';
import type { CSSProperties } from 'react';

import type { BehindSplash as BehindSplashComponent, Splash } from './contract';

let isShown = false;
let update = () => {};

function show(shown: boolean): void {
  isShown = shown;
  update();
}

export const splash: Splash = { keep: () => show(true), hide: () => show(false) };

function subscribe(onChange: () => void) {
  update = onChange;
  return () => {
    update = () => {};
  };
}

/** Hidden and not only covered: nobody can reach or hear what is behind the picture. */
export const BehindSplash: BehindSplashComponent = ({ picture, children }) => {
  const isCovered = useSyncExternalStore(subscribe, () => isShown);
  return (
    <>
      <div style={{ ...fill, visibility: isCovered ? 'hidden' : undefined }}>{children}</div>
      {isCovered && <div style={fill}>{picture}</div>}
    </>
  );
};

const fill: CSSProperties = { position: 'absolute', inset: 0, display: 'flex' };
