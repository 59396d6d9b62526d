import { createContext, createElement, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { getComponent } from '../openScreens';
import type { OpenScreen } from '../openScreens';
import { TAB_BAR_HEIGHT } from './TabBar';
import { TopBar } from './TopBar';
import { useOptions } from './useOptions';

/** Whether the tab bar can stand over the screen. */
export const InTabsContext = createContext(false);

interface Props {
  screen: OpenScreen;
  canPop: boolean;
}

/** A screen with the bars that its options ask for. */
export const ScreenFrame = ({ screen, canPop }: Props) => {
  const { topBar = {}, statusBar, bottomTabs, layout } = useOptions(screen);
  const insets = useSafeAreaInsets();
  const isInTabs = useContext(InTabsContext);

  const hasTopBar = topBar.visible !== false;
  const hasTabBar = isInTabs && bottomTabs?.visible !== false && !bottomTabs?.drawBehind;
  const hasStatusStrip = !hasTopBar && statusBar?.visible !== false && !statusBar?.drawBehind;

  // A bar that takes its own place has the phone's edge to itself.
  const ownInsets = {
    ...insets,
    top: (hasTopBar && !topBar.drawBehind) || hasStatusStrip ? 0 : insets.top,
    bottom: hasTabBar ? 0 : insets.bottom,
  };
  // Made once, so that merging options draws the bars anew and not the screen.
  const [content] = useState(() =>
    createElement(getComponent(screen.name), { ...screen.passProps, componentId: screen.id }),
  );

  const bar = hasTopBar && <TopBar screen={screen} topBar={topBar} canPop={canPop} />;
  return (
    <View
      style={[
        styles.fill,
        { backgroundColor: layout?.background },
        hasTabBar && { paddingBottom: TAB_BAR_HEIGHT + insets.bottom },
      ]}
    >
      {hasStatusStrip && (
        <View style={{ height: insets.top, backgroundColor: statusBar?.background }} />
      )}
      {!topBar.drawBehind && bar}
      <View style={styles.fill}>
        <SafeAreaInsetsContext value={ownInsets}>{content}</SafeAreaInsetsContext>
      </View>
      {topBar.drawBehind && <View style={styles.over}>{bar}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
});
