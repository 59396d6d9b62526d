import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { memo } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { pressBySpace } from '@/platform/pressBySpace';
import { useDoubleTap } from '@/platform/useDoubleTap';

import { popToRoot } from '../navigator';
import { getOpenScreen } from '../openScreens';
import type { OpenScreen } from '../openScreens';
import { getVisibleId } from '../places';
import { FrameText } from './FrameText';
import { useOptions } from './useOptions';

export const TAB_BAR_HEIGHT = 56;

interface TabProps {
  /** The first screen of the tab's stack. Its options describe the tab. */
  screen: OpenScreen;
  isSelected: boolean;
  navigation: BottomTabBarProps['navigation'];
  navigatorKey: string;
}

/** Drawn again when another tab is selected, but not when a screen opens. */
const Tab = memo(({ screen, isSelected, navigation, navigatorKey }: TabProps) => {
  const isDoubleTap = useDoubleTap();
  const onPress = () => {
    const isSecond = isDoubleTap(screen.id);
    if (!isSelected) {
      navigation.dispatch({ ...TabActions.jumpTo(screen.id), target: navigatorKey });
    } else if (!isSecond) {
      // Closes whatever is open there, which a double tap doesn't mean.
      void popToRoot(screen.id);
    }
  };
  const { icon, selectedIcon, selectedColour, ...label } = useOptions(screen).bottomTab ?? {};
  const showsSelectedIcon = isSelected && selectedIcon !== undefined;
  return (
    <Pressable
      role="tab"
      aria-label={label.text}
      aria-selected={isSelected}
      testID={`tab-${screen.id}`}
      {...pressBySpace(onPress)}
      onPress={onPress}
      style={styles.tab}
    >
      <View style={styles.icon}>
        {icon && (
          <Image source={icon} style={[styles.picture, showsSelectedIcon && styles.hidden]} />
        )}
        {selectedIcon && (
          <Image
            source={selectedIcon}
            style={[styles.picture, !showsSelectedIcon && styles.hidden]}
          />
        )}
      </View>
      <FrameText
        {...label}
        colour={isSelected ? (selectedColour ?? label.colour) : label.colour}
        numberOfLines={1}
      />
    </Pressable>
  );
});

const Bar = ({ top, state, navigation }: BottomTabBarProps & { top: OpenScreen }) => {
  const { bottom } = useSafeAreaInsets();
  const { bottomTabs } = useOptions(top);
  if (bottomTabs?.visible === false) return null;

  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        {
          height: TAB_BAR_HEIGHT + bottom,
          paddingBottom: bottom,
          backgroundColor: bottomTabs?.background,
          borderTopColor: bottomTabs?.borderColour,
        },
      ]}
    >
      {state.routes.map(({ key, name }, index) => {
        const screen = getOpenScreen(name);
        return (
          screen && (
            <Tab
              key={key}
              screen={screen}
              isSelected={index === state.index}
              navigation={navigation}
              navigatorKey={state.key}
            />
          )
        );
      })}
    </View>
  );
};

/** The visible screen decides whether the tab bar shows. */
export const TabBar = (props: BottomTabBarProps) => {
  const top = getOpenScreen(getVisibleId(props.state) ?? '');
  return top && <Bar {...props} top={top} />;
};

const styles = StyleSheet.create({
  // Lies over the screens, which leave room for it. No screen changes its layout when the bar shows
  // or hides.
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    borderTopWidth: 1,
  },
  // Each tab is as wide as its label needs, so that the longest label fits on the smallest phone.
  tab: { flexGrow: 1, flexShrink: 1, alignItems: 'center', paddingHorizontal: 2 },
  // The icon fills only the middle half of the picture, so the label moves up close to it.
  icon: { width: 45, height: 45, marginTop: -3, marginBottom: -6 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  // Both icons stay mounted. Otherwise the tab would be blank while the other one loads.
  hidden: { opacity: 0 },
});
