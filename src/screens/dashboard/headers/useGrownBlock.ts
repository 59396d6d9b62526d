import { useEffect, useState } from 'react';

import type { DashboardStatusBarState, ScrollingHeaderProps } from './types';

type GrownBlock = ScrollingHeaderProps &
  Pick<DashboardStatusBarState, 'colour' | 'barStyle'> & {
    /** The offset at which the header's block is as wide as the screen. */
    grownAt: number;
  };

/**
 * When a header's block is as wide as the screen, the band behind the status bar takes over. This
 * uses the offset, since the natively calculated scale may not reach exactly 1.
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
