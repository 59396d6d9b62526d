/*
 * Draws the navigator's tree with React Navigation and turns its changes into events. Each move
 * computes a new tree from the current one, puts it into the container and waits until the state
 * has arrived and any transition has ended, or until time is up. When the container reports the
 * new state, the registry drops the screens that left the tree, the waiting move is told, and the
 * events go out. Routes carry only ids and tab names; what a screen is, and its options, is looked
 * up in the registry. Tabs, modals and a plain root all draw the same kind of stack.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import {
  DefaultTheme,
  NavigationContainer,
  useIsFocused,
  useNavigationContainerRef,
} from '@react-navigation/native';
import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { memo, useCallback, useDeferredValue, useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

import { isAndroid } from '@/config/device';
import { atMost } from '@/platform/atMost';

import { emit } from './events';
import type { BackPress } from './frame/backPress';
import { ScreenFrame } from './frame/ScreenFrame';
import { createSignal } from './frame/signal';
import { createStackNavigator } from './frame/stack';
import { getStatusBarOptions, showStatusBar, updateStatusBar } from './frame/statusBar';
import { StackPlaceContext } from './frame/surroundings';
import { TabBar } from './frame/TabBar';
import { createTabNavigator } from './frame/tabs';
import { useBrowserBack } from './frame/useBrowserBack';
import { bindOpener } from './navigator';
import { forgetAllBut, getOpenScreen, watchOptions } from './openScreens';
import type { OpenScreen } from './openScreens';
import * as places from './places';
import type { ScreenParams, TabsParams, Tree } from './places';
import type { ScreenOptions } from './screenOptions';

/** The longest time a call waits if the system doesn't report the end of a transition. */
const LONGEST_MOVE_MS = 700;

/**
 * Only tabs and modals have parameters: the names of the tabs to draw, and the id of the screen
 * whose options decide how the modal looks.
 */
type RootParams = {
  [places.NO_ROOT]: undefined;
  [places.ROOT_STACK]: undefined;
  [places.ROOT_TABS]: TabsParams;
  [places.MODAL]: ScreenParams;
};

/**
 * Created once, outside all components: a navigator made while drawing would be a new component
 * each time, and React would remount every screen in it.
 */
const RootNavigator = createStackNavigator<RootParams>();
const TabNavigator = createTabNavigator<Record<string, undefined>>();
const StackNavigator = createStackNavigator<{ [places.SCREEN]: ScreenParams }>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#FFFFFF' } };

/**
 * With metrics at hand the provider draws its children at once; without any it waits for a
 * measurement. Where the library has none, the window's size and zero insets stand in.
 */
const windowMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const stateShown = createSignal();
const transitionEnded = createSignal();
/**
 * The root and every nested stack share these listeners, so a move needn't know which of them
 * animates.
 */
const transitionListeners = { transitionEnd: transitionEnded.tell };

interface PlaceProps {
  route: RouteProp<{ [places.SCREEN]: ScreenParams }>;
  navigation: {
    getState: () => Tree;
    setOptions: (options: NativeStackNavigationOptions) => void;
  };
}

/** What can change while a screen is open. */
const getOwnOptions = (options?: ScreenOptions) => ({
  gestureEnabled: options?.popGesture !== false,
  ...getStatusBarOptions(options),
});

/** Keeps a reference to its screen, which is still drawn while it slides out of the window. */
const ScreenPlace = ({ route, navigation }: PlaceProps) => {
  const [screen] = useState(() => getOpenScreen(route.params.componentId));

  // Read before the screen is drawn, since it can change them as soon as it is.
  const [opened] = useState(() => JSON.stringify(getOwnOptions(screen?.options)));
  useEffect(() => {
    if (!screen) return;
    // The options the native screen has now. Watchers hear about changes to any screen, so without
    // this comparison each of them would set its options again.
    let told = opened;
    const tell = () => {
      const options = getOwnOptions(screen.options);
      if (JSON.stringify(options) === told) return;
      told = JSON.stringify(options);
      navigation.setOptions(options);
    };
    // Effects of inner components run first, so the screen may have merged options before this one
    // watches. If it asked for a dark status bar, say, the options differ from those in `opened`
    // and are passed on here.
    tell();
    return watchOptions(tell);
  }, [screen, opened, navigation]);

  // Compares with the first route of its own stack, so the first screen of a tab or modal can't be
  // popped even if much lies below it.
  const canPop = navigation.getState().routes[0]?.key !== route.key;
  const isInView = useIsFocused();
  // What was in view stays drawn when another screen covers it.
  const [wasInView, setWasInView] = useState(isInView);
  // Setting state while drawing makes React draw again at once. It happens a single time, since
  // nothing sets this back to false.
  if (isInView && !wasInView) setWasInView(true);
  // The first screen waits for no other tab: they are drawn as soon as it stands.
  const isDrawn = useDeferredValue(true, isInView) || wasInView;
  // In view, the deferred value is true from the first draw. Out of view it starts as false, so
  // the place stays empty until React draws again with less urgency. A route whose screen the
  // registry doesn't know draws nothing.
  return screen && isDrawn && <ScreenFrame screen={screen} canPop={canPop} />;
};

const getScreenOptions = ({ route }: Pick<PlaceProps, 'route'>): NativeStackNavigationOptions => {
  // The registry forgets a screen that has left the tree, so this can be undefined; the gesture
  // then counts as allowed.
  const options = getOpenScreen(route.params.componentId)?.options;
  return {
    ...getOwnOptions(options),
    headerShown: false,
    // iPhones go back by a swipe from the edge. From iOS 26 on, one anywhere would end a purchase.
    fullScreenGestureEnabled: false,
    orientation: options?.layout?.orientation,
  };
};

/**
 * All screens share one route name. The id in the parameters tells which one a place shows.
 */
const ScreenStack = () => (
  <StackNavigator.Navigator screenListeners={transitionListeners} screenOptions={getScreenOptions}>
    <StackNavigator.Screen name={places.SCREEN} component={ScreenPlace} />
  </StackNavigator.Navigator>
);

/**
 * React Navigation calls `tabBar` as a plain function. Returning an element gives the bar a
 * component of its own, in which hooks work.
 */
const drawTabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/**
 * All stacks are mounted from the start, and each place decides when to draw its content. Going
 * back never changes tabs. The names must differ, since a navigator rejects two screens with the
 * same name.
 */
const Tabs = ({ route }: { route: RouteProp<RootParams, typeof places.ROOT_TABS> }) => (
  <StackPlaceContext value="tabs">
    <TabNavigator.Navigator
      backBehavior="none"
      tabBar={drawTabBar}
      screenOptions={{ headerShown: false, lazy: false }}
    >
      {route.params.tabs.map(tab => (
        <TabNavigator.Screen key={tab} name={tab} component={ScreenStack} />
      ))}
    </TabNavigator.Navigator>
  </StackPlaceContext>
);

/**
 * Android gets a full screen whatever the option says. The presentation and the insets both rely
 * on this answer, so that they agree.
 */
const isPageSheet = (screen: OpenScreen | undefined) =>
  screen?.options.presentation === 'pageSheet' && !isAndroid;

type ModalProps = { route: RouteProp<RootParams, typeof places.MODAL> };

/**
 * The swipe is allowed unless the option is exactly false; leaving it out keeps it.
 */
const getModalOptions = ({ route }: ModalProps): NativeStackNavigationOptions => {
  const screen = getOpenScreen(route.params.componentId);
  return {
    presentation: isPageSheet(screen) ? 'pageSheet' : 'fullScreenModal',
    animation: 'slide_from_bottom',
    gestureEnabled: screen?.options.swipeToDismiss !== false,
  };
};

const Modal = ({ route }: ModalProps) => {
  const insets = useSafeAreaInsets();
  // Decided once, because the registry forgets the screen while the modal still slides away. Asked
  // again then, a sheet would count as a full screen and its content would jump down by the top
  // inset.
  const [isSheet] = useState(() => isPageSheet(getOpenScreen(route.params.componentId)));
  return (
    // A sheet starts below the status bar.
    <SafeAreaInsetsContext value={isSheet ? { ...insets, top: 0 } : insets}>
      <StackPlaceContext value="modal">
        <ScreenStack />
      </StackPlaceContext>
    </SafeAreaInsetsContext>
  );
};

interface Props {
  /** Shown until there is a first root. */
  splash: ReactNode;
}

/** Drawn again when something moves, but not whenever the host is. */
const Roots = memo(({ splash }: Props) => (
  <RootNavigator.Navigator
    screenListeners={transitionListeners}
    // While a sheet is open, an iPhone asks what lies below it, around which it is dark then.
    screenOptions={{ headerShown: false, ...getStatusBarOptions() }}
  >
    <RootNavigator.Screen name={places.NO_ROOT}>{() => splash}</RootNavigator.Screen>
    <RootNavigator.Screen name={places.ROOT_STACK} component={ScreenStack} />
    <RootNavigator.Screen name={places.ROOT_TABS} component={Tabs} />
    <RootNavigator.Screen name={places.MODAL} component={Modal} options={getModalOptions} />
  </RootNavigator.Navigator>
));

const describe = ({ id, name, passProps }: OpenScreen) => ({
  componentId: id,
  componentName: name,
  passProps,
});

/**
 * Fills the whole window: draws the navigator's state, and reports which screens appear and
 * disappear.
 */
export const NavigationHost = ({ splash }: Props) => {
  const container = useNavigationContainerRef<RootParams>();
  // The screen last reported as visible. As a ref it is up to date at once for whoever asks, and
  // changing it doesn't draw the host again.
  const visible = useRef<OpenScreen>(undefined);
  const [backPress, setBackPress] = useState<BackPress>('leaves the app');

  // Before the container is ready it has no state, which counts as a tree without routes.
  const getTree = useCallback((): Tree => container.getRootState() ?? { routes: [] }, [container]);

  const followBackPress = useCallback(() => {
    // A screen that forbids the gesture blocks the back press too, even if there is something to
    // go back to.
    if (visible.current?.options.popGesture === false) setBackPress('does nothing');
    else setBackPress(container.canGoBack() ? 'goes back' : 'leaves the app');
  }, [container]);

  const onStateChange = () => {
    const tree = getTree();
    // Comes before the events, so that listeners no longer find a closed screen open. The one that
    // disappears can still be described, since `visible` holds on to it.
    forgetAllBut(places.listScreenIds(tree));
    // The waiting move continues only after this function has ended, so the events below go out
    // before its caller goes on.
    stateShown.tell();

    const before = visible.current;
    const now = getOpenScreen(places.getVisibleId(tree) ?? '');
    visible.current = now;
    followBackPress();
    // Compares the objects, not the ids: a new root that reuses an id counts as another screen. A
    // push onto a hidden tab ends here, after the back press has been brought up to date.
    if (now === before) return;
    if (before) emit('didDisappear', describe(before));
    if (!now) return;
    showStatusBar(now);
    emit('didAppear', describe(now));
  };

  useEffect(() => {
    const unbind = bindOpener({
      getVisibleId: () => visible.current?.id,
      move: async change => {
        const before = getTree();
        const next = change(before);
        // The same tree means there is nothing to do. Waiting would only run into the time limit,
        // since no new state would be reported.
        if (next === before) return;
        // The waiting starts before the container changes; a signal given during the change would
        // be missed otherwise. Without a transition the second entry is simply false, which counts
        // as done.
        const finished = Promise.all([
          stateShown.next(),
          places.hasTransition(before, next) && transitionEnded.next(),
        ]);
        container.resetRoot(next);
        await atMost(LONGEST_MOVE_MS, finished);
      },
    });
    // Unbinds first, so that moves still in the queue wait for the next host instead of reaching
    // this one.
    return () => {
      unbind();
      // Nothing moves any more, so calls needn't wait for it.
      stateShown.tell();
      transitionEnded.tell();
    };
  }, [container, getTree]);

  useEffect(
    () =>
      watchOptions(() => {
        // Options can also change before the first root, when no screen is visible yet.
        if (!visible.current) return;
        updateStatusBar(visible.current);
        followBackPress();
      }),
    [followBackPress],
  );

  useBrowserBack(
    backPress,
    useCallback(() => container.goBack(), [container]),
  );

  // The document title is left alone, since React Navigation would otherwise set it from the
  // route, on which all screens of a stack have the same name.
  return (
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <NavigationContainer
        ref={container}
        theme={theme}
        documentTitle={{ enabled: false }}
        onStateChange={onStateChange}
      >
        <Roots splash={splash} />
      </NavigationContainer>
    </SafeAreaProvider>
  );
};
