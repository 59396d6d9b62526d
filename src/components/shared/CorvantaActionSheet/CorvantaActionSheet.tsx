import { useContext, useState } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { SurroundingsContext } from '@/core/navigation/frame/surroundings';

import { OpenedSheet } from './loadedSheet';
import type { CorvantaActionSheetProps } from './types';

export type { CorvantaActionSheetProps } from './types';

/** The animation code is loaded when a sheet first opens, not with every screen that has one. */
export function CorvantaActionSheet({ children, ...props }: CorvantaActionSheetProps) {
  const [isNeeded, setIsNeeded] = useState(props.isVisible);
  if (props.isVisible && !isNeeded) setIsNeeded(true);

  const insets = useSafeAreaInsets();
  // A sheet also covers the tab bar, and so it reaches further down than its screen.
  const { homeBarHeight: bottom } = useContext(SurroundingsContext);
  if (!isNeeded) return null;
  return (
    <SafeAreaInsetsContext value={{ ...insets, bottom }}>
      <OpenedSheet {...props}>
        <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
      </OpenedSheet>
    </SafeAreaInsetsContext>
  );
}
