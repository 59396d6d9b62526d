import { createElement, memo, useContext, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { dismissModal, pop } from '../navigator';
import { getComponent } from '../openScreens';
import type { OpenScreen } from '../openScreens';
import { StackPlaceContext, SurroundingsContext } from './surroundings';
import { TAB_BAR_HEIGHT } from './TabBar';
import { TopBar } from './TopBar';
import { useOptions } from './useOptions';

interface Props {
  screen: OpenScreen;
  canPop: boolean;
}

/** A screen together with the bars its options ask for. */
export const ScreenFrame = memo(({ screen, canPop }: Props) => {
  const { topBar = {}, statusBar, bottomTabs, layout } = useOptions(screen);
  const insets = useSafeAreaInsets();
  const stackPlace = useContext(StackPlaceContext);

  const hasTopBar = topBar.visible !== false;
  const hasTabBar =
    stackPlace === 'tabs' && bottomTabs?.visible !== false && !bottomTabs?.drawBehind;
  const hasStatusStrip = !hasTopBar && statusBar?.visible !== false && !statusBar?.drawBehind;

  const hasBackButton =
    canPop && topBar.backButton?.visible !== false && !topBar.leftButtons?.length;

  const surroundings = useMemo(() => {
    const getWayBack = () => {
      if (hasTopBar && hasBackButton) return undefined;
      if (canPop) return () => void pop(screen.id);
      return stackPlace === 'modal' ? () => void dismissModal(screen.id) : undefined;
    };
    return { hasTopBar, phoneInsets: insets, goBack: getWayBack() };
  }, [hasTopBar, hasBackButton, canPop, stackPlace, screen, insets]);

  // Where a bar takes up space of its own, the screen no longer touches that edge of the phone.
  const isBelowTopBar = hasTopBar && !topBar.drawBehind;
  const hasOwnTop = isBelowTopBar || hasStatusStrip;
  // An ordinary page ends above the home bar. Those that fill the phone keep clear of it themselves.
  const hasOwnBottom = hasTabBar || isBelowTopBar;
  const ownInsets = useMemo(
    () => ({
      ...insets,
      top: hasOwnTop ? 0 : insets.top,
      bottom: hasOwnBottom ? 0 : insets.bottom,
    }),
    [insets, hasOwnTop, hasOwnBottom],
  );
  // Created once, so that a change of options redraws the bars but not the screen.
  const [content] = useState(() =>
    createElement(getComponent(screen.name), { ...screen.passProps, componentId: screen.id }),
  );

  const bar = hasTopBar && <TopBar screen={screen} topBar={topBar} hasBackButton={hasBackButton} />;
  return (
    <View
      style={[
        styles.fill,
        { backgroundColor: layout?.background },
        hasOwnBottom && { paddingBottom: insets.bottom + (hasTabBar ? TAB_BAR_HEIGHT : 0) },
      ]}
    >
      {hasStatusStrip && (
        <View style={{ height: insets.top, backgroundColor: statusBar?.background }} />
      )}
      {!topBar.drawBehind && bar}
      <View style={styles.fill}>
        <SurroundingsContext value={surroundings}>
          <SafeAreaInsetsContext value={ownInsets}>{content}</SafeAreaInsetsContext>
        </SurroundingsContext>
      </View>
      {topBar.drawBehind && <View style={styles.over}>{bar}</View>}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
});
