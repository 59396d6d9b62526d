import { useContext, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { SurroundingsContext } from '@/core/navigation/frame/surroundings';

import { OpenedSheet } from './loadedSheet';
import type { CorvantaActionSheetProps } from './types';

export type { CorvantaActionSheetProps } from './types';

/** The animation code is loaded when a sheet first opens, not with every screen that has one. */
export function CorvantaActionSheet({ children, ...props }: CorvantaActionSheetProps) {
  const [isNeeded, setIsNeeded] = useState(props.isVisible);
  if (props.isVisible && !isNeeded) setIsNeeded(true);

  // A sheet also covers the app's own bars, and so it reaches further than its screen.
  const { phoneInsets } = useContext(SurroundingsContext);
  if (!isNeeded) return null;
  return (
    <SafeAreaInsetsContext value={phoneInsets}>
      <OpenedSheet {...props}>
        <SafeAreaInsetsContext value={{ ...phoneInsets, top: 0, bottom: 0 }}>
          {children}
        </SafeAreaInsetsContext>
      </OpenedSheet>
    </SafeAreaInsetsContext>
  );
}
