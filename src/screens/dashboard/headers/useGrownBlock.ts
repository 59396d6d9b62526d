import { useEffect, useState } from 'react';

import type { DashboardStatusBarState, ScrollingHeaderProps } from './types';

export type BlockGrowth = {
  headerHeight: number;
  blockHeight: number;
  /** The scale at which the block covers the screen's width. */
  maxScale: number;
  /** The part of the header's height after which the block has this scale. */
  grownAt: number;
  /** The parts of the header's height between which the block's texts fade. */
  fades: readonly [from: number, to: number];
};

type GrownBlock = ScrollingHeaderProps & Pick<DashboardStatusBarState, 'colour' | 'barStyle'>;

/**
 * A header's block grows while its texts fade. When it is as wide as the screen, the band behind the
 * status bar takes over. This uses the offset, since the natively calculated scale may not reach
 * exactly 1.
 */
export function useGrownBlock(
  { headerHeight, blockHeight, maxScale, grownAt, fades }: BlockGrowth,
  { scrollY, setStatusBar, colour, barStyle }: GrownBlock,
) {
  const grownOffset = grownAt * headerHeight;
  const [show, setShow] = useState(false);
  useEffect(() => {
    const watch = scrollY.addListener(({ value }) => setShow(value >= grownOffset));
    return () => scrollY.removeListener(watch);
  }, [scrollY, grownOffset]);
  useEffect(() => setStatusBar({ show, colour, barStyle }), [setStatusBar, show, colour, barStyle]);

  const [opacity] = useState(() =>
    scrollY.interpolate({
      inputRange: fades.map(part => part * headerHeight),
      outputRange: [1, 0],
      extrapolate: 'clamp',
    }),
  );
  const [scaleX] = useState(() => {
    // From where the block's top edge reaches the top of the screen. On very high screens that
    // would be after the end.
    const growsFrom = Math.min(headerHeight - blockHeight, grownOffset - 1);
    return scrollY.interpolate({
      inputRange: [growsFrom, grownOffset],
      outputRange: [1, maxScale],
      extrapolate: 'clamp',
    });
  });
  return { opacity, scaleX };
}
