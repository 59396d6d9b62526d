import { useEffect, useRef } from 'react';

import type { Ramp } from './MovingLayer/contract';
import type { DashboardStatusBarState, ScrollingHeaderProps } from './types';

type BlockGrowth = {
  headerHeight: number;
  blockHeight: number;
  /** The scale at which the block covers the screen's width. */
  maxScale: number;
  /** The part of the header's height after which the block has this scale. */
  grownAt: number;
  /** The parts of the header's height between which the block's texts fade. */
  fades: readonly [from: number, to: number];
};

/** How a header's block grows while its texts fade. */
export function growBlock({ headerHeight, blockHeight, maxScale, grownAt, fades }: BlockGrowth) {
  const grownOffset = grownAt * headerHeight;
  // From where the block's top edge reaches the top of the screen. On very high screens that would
  // be after the end.
  const growsFrom = Math.min(headerHeight - blockHeight, grownOffset - 1);
  const opacity: Ramp = {
    inputRange: [fades[0] * headerHeight, fades[1] * headerHeight],
    outputRange: [1, 0],
  };
  const scaleX: Ramp = { inputRange: [growsFrom, grownOffset], outputRange: [1, maxScale] };
  return { grownOffset, opacity, scaleX };
}

type GrownBlock = ScrollingHeaderProps &
  Pick<DashboardStatusBarState, 'colour' | 'barStyle'> & { grownOffset: number };

/**
 * When the block is as wide as the screen, the band behind the status bar takes over. This uses the
 * offset, since the natively calculated scale may not reach exactly its end.
 */
export function useGrownBlock({
  grownOffset,
  scrollY,
  setStatusBar,
  colour,
  barStyle,
}: GrownBlock): void {
  // Not a state, so that the header isn't drawn again while the page scrolls.
  const isGrown = useRef(false);
  useEffect(() => {
    const update = () => setStatusBar({ show: isGrown.current, colour, barStyle });
    update();
    const watch = scrollY.addListener(({ value }) => {
      if (value >= grownOffset === isGrown.current) return;
      isGrown.current = !isGrown.current;
      update();
    });
    return () => scrollY.removeListener(watch);
  }, [scrollY, grownOffset, setStatusBar, colour, barStyle]);
}
