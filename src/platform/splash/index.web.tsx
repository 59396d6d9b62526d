import { useDeferredValue } from 'react';
import type { CSSProperties } from 'react';

import { createSwitch } from '../createSwitch';
import type { BehindSplash as BehindSplashComponent, Splash } from './contract';

const cover = createSwitch();

export const splash: Splash = { keep: () => cover.set(true), hide: () => cover.set(false) };

/** Hidden and not only covered: nobody can reach or hear what is behind the picture. */
export const BehindSplash: BehindSplashComponent = ({ picture, children }) => {
  const isCovered = cover.useIsOn();
  // The picture is there at once. What is behind it is drawn in small steps, between which the
  // start handles the answers of storage and network.
  const isDrawn = useDeferredValue(true, false);
  return (
    <>
      <div style={{ ...fill, visibility: isCovered ? 'hidden' : undefined }}>
        {isDrawn && children}
      </div>
      {isCovered && <div style={fill}>{picture}</div>}
    </>
  );
};

const fill: CSSProperties = { position: 'absolute', inset: 0, display: 'flex' };
