import { useEffect, useRef } from 'react';
import type { CSSProperties, PointerEvent } from 'react';

import { slide } from './slide.web';
import type { Away } from './slide.web';

interface Drag {
  layer: Element;
  start: number;
  startedAt: number;
  away: Away;
  letGo: () => void;
}

/** A screen closes if it was dragged this far, or this fast, when the finger lets go. */
const FAR: Away = 0.4;
const FAST_PER_SECOND = 0.8;
const LEAST_MOVE: Away = 0.05;

interface Props {
  isSheet: boolean;
  onLeave: (away: Away) => void;
}

/** The area where a drag starts that closes a screen (sideways) or a sheet (downwards). */
export const SwipeHandle = ({ isSheet, onLeave }: Props) => {
  const drag = useRef<Drag>(undefined);
  // If another screen opens during the drag, nobody else puts this one back.
  useEffect(() => () => drag.current?.letGo(), []);

  const getPosition = (layer: Element, event: PointerEvent) =>
    isSheet ? event.clientY / layer.clientHeight : event.clientX / layer.clientWidth;

  const take = (event: PointerEvent) => {
    const layer = event.currentTarget.parentElement?.parentElement;
    if (!layer) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    drag.current = {
      layer,
      start: getPosition(layer, event),
      startedAt: event.timeStamp,
      away: 0,
      letGo: () => undefined,
    };
  };

  const draw = (event: PointerEvent) => {
    const { current } = drag;
    if (!current) return;
    current.away = Math.max(0, getPosition(current.layer, event) - current.start);
    const held = slide(current.layer, isSheet, current.away, current.away);
    current.letGo();
    current.letGo = held.stop;
  };

  const release = (event: PointerEvent) => {
    const released = drag.current;
    drag.current = undefined;
    if (!released) return;
    const { layer, away, startedAt, letGo } = released;
    const seconds = (event.timeStamp - startedAt) / 1000;
    const isFast = away > LEAST_MOVE && away / seconds > FAST_PER_SECOND;
    if (event.type === 'pointerup' && (away > FAR || isFast)) {
      onLeave(away);
    } else {
      const { hasArrived, stop } = slide(layer, isSheet, away, 0);
      void hasArrived.then(stop);
    }
    letGo();
  };

  return (
    <div
      onPointerDown={take}
      onPointerMove={draw}
      onPointerUp={release}
      onPointerCancel={release}
      style={isSheet ? styles.grip : styles.edge}
    >
      {isSheet && <div style={styles.grabber} />}
    </div>
  );
};

const styles = {
  // Handles sideways drags only, so that vertical scrolling can start here too.
  edge: { position: 'absolute', left: 0, top: 56, bottom: 0, width: 16, touchAction: 'pan-y' },
  // Sits between the buttons of the top bar.
  grip: {
    position: 'absolute',
    top: 0,
    left: '30%',
    right: '30%',
    height: 32,
    touchAction: 'none',
    cursor: 'grab',
  },
  grabber: {
    width: 36,
    height: 4,
    margin: '5px auto',
    borderRadius: 2,
    backgroundColor: 'rgba(128, 128, 128, 0.5)',
  },
} satisfies Record<string, CSSProperties>;
