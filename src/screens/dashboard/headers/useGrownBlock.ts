import { useEffect, useState } from 'react';

import type { DashboardStatusBarState, ScrollingHeaderProps } from './types';

type GrownBlock = ScrollingHeaderProps &
  Pick<DashboardStatusBarState, 'colour' | 'barStyle'> & {
    /** The offset at which the header's block reaches from edge to edge. */
    grownAt: number;
  };

/**
 * Once the block of a header is as wide as the screen, it goes on as the band behind the status bar.
 * It is told by the offset: a scale that is worked out on the phone's side may miss its end by a hair.
 */
export function useGrownBlock({
  scrollY,
  setStatusBar,
  grownAt,
  colour,
  barStyle,
}: GrownBlock): void {
  const [show, setShow] = useState(false);
  useEffect(() => {
    const watch = scrollY.addListener(({ value }) => setShow(value >= grownAt));
    return () => scrollY.removeListener(watch);
  }, [scrollY, grownAt]);
  useEffect(() => setStatusBar({ show, colour, barStyle }), [setStatusBar, show, colour, barStyle]);
}
