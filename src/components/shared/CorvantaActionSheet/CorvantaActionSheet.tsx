import { useState } from 'react';

import { OpenedSheet } from './loadedSheet';
import type { CorvantaActionSheetProps } from './types';

export type { CorvantaActionSheetProps } from './types';

/** The animation code is loaded when a sheet first opens, not with every screen that has one. */
export function CorvantaActionSheet(props: CorvantaActionSheetProps) {
  const [isNeeded, setIsNeeded] = useState(props.isVisible);
  if (props.isVisible && !isNeeded) setIsNeeded(true);
  return isNeeded ? <OpenedSheet {...props} /> : null;
}
