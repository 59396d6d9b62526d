import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { TURN_MS } from './turn';
import type { TurningProps } from './turn';

/** The cubic movement in and out that phones use. */
const EASING = 'cubic-bezier(0.65, 0, 0.35, 1)';

/** Turned by the browser. `Animated` would draw every frame through React while a screen opens. */
export function Turning({ loop, style, children }: TurningProps) {
  const view = useRef<View>(null);

  useEffect(() => {
    // In a browser, a view is an element.
    const element = view.current as unknown as HTMLElement | null;
    const turn = element?.animate(
      { transform: ['rotate(0deg)', 'rotate(180deg)'] },
      { duration: TURN_MS, easing: EASING, iterations: loop ? Infinity : 1 },
    );
    return () => turn?.cancel();
  }, [loop]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
