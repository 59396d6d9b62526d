import type { CSSProperties } from 'react';

/** The minimum size of a touch target. */
const MINIMUM = 44;

/**
 * Invisible space around a small control that reacts to presses too. Nearly every control has one, so
 * it is a plain element, which is drawn much faster than a `View`.
 */
export const TouchArea = () => <div style={area} />;

const area: CSSProperties = {
  position: 'absolute',
  inset: `min(0px, 50% - ${MINIMUM / 2}px)`,
};
