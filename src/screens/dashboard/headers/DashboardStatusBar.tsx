import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNavigation } from '@/core/navigation/useNavigation';

import type { DashboardStatusBarState } from './types';

/** The band behind the status bar, which keeps the clock readable while the page scrolls. */
export function DashboardStatusBar({ statusBar }: { statusBar: DashboardStatusBarState }) {
  const { show, colour, barStyle } = statusBar;
  const { top } = useSafeAreaInsets();
  const { mergeOptions } = useNavigation();
  const style = show && barStyle === 'dark-content' ? 'dark' : 'light';
  // Set as an option of the screen, so that it is restored when the traveller returns to the tab.
  useEffect(() => mergeOptions({ statusBar: { style } }), [mergeOptions, style]);

  return (
    <View style={[styles.band, { height: top, backgroundColor: colour, opacity: show ? 1 : 0 }]} />
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
