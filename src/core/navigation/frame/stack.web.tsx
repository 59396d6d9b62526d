import type {
  ParamListBase,
  StackActionHelpers,
  StackNavigationState,
  StackRouterOptions,
} from '@react-navigation/native';
import {
  createNavigatorFactory,
  StackActions,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { memo, useLayoutEffect, useRef, useState } from 'react';
import type { CSSProperties, FocusEvent, KeyboardEvent, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { slide } from './slide.web';
import type { Away } from './slide.web';
import { SwipeHandle } from './SwipeHandle.web';

interface Layer {
  key: string;
  isSheet: boolean;
  canSwipe: boolean;
}

interface Move {
  layer: Layer;
  isLeaving: boolean;
}

const getLayer = (key: string, options: NativeStackNavigationOptions = {}): Layer => ({
  key,
  isSheet: options.presentation === 'pageSheet',
  canSwipe: options.gestureEnabled !== false,
});

/** A push adds a new top screen, a pop removes the old one. If both changed, nothing slides. */
const getMove = (before: Layer[], now: Layer[]): Move | undefined => {
  const [topBefore, topNow] = [before.at(-1), now.at(-1)];
  const wasThere = before.some(({ key }) => key === topNow?.key);
  const isStillThere = now.some(({ key }) => key === topBefore?.key);
  if (topNow && !wasThere && isStillThere) return { layer: topNow, isLeaving: false };
  if (topBefore && wasThere && !isStillThere) return { layer: topBefore, isLeaving: true };
  return undefined;
};

/** A closed screen keeps its last drawing until it has slid away. */
const Scene = memo(
  ({ children }: { children: ReactNode }) => children,
  (previous, next) => next.children === undefined || next.children === previous.children,
);

interface PlaceProps {
  isTop: boolean;
  isInert: boolean;
  style: CSSProperties;
  children: ReactNode;
}

/**
 * Remembers which element had the focus when another screen covered this one, and restores it
 * after.
 */
const LayerPlace = ({ isTop, isInert, style, children }: PlaceProps) => {
  const place = useRef<HTMLDivElement>(null);
  const focused = useRef<{ element: HTMLElement; isVisible: boolean }>(undefined);
  useLayoutEffect(() => {
    const { element, isVisible: focusVisible } = focused.current ?? {};
    if (isTop) element?.focus({ preventScroll: true, focusVisible });
    // A web page would keep the keyboard, although its layer is inert.
    else if (place.current?.contains(document.activeElement)) window.focus();
  }, [isTop]);

  const remember = ({ currentTarget, target }: FocusEvent | KeyboardEvent) => {
    // React also reports focus inside the screen's sheets, which are closed by then.
    if (target instanceof HTMLElement && currentTarget.contains(target)) {
      focused.current = { element: target, isVisible: target.matches(':focus-visible') };
    }
  };
  return (
    // The first key after a click makes the focus visible.
    <div ref={place} inert={isInert} onFocus={remember} onKeyDown={remember} style={style}>
      {children}
    </div>
  );
};

const useStack = (props: NativeStackNavigatorProps) =>
  useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);

type LayersProps = Pick<ReturnType<typeof useStack>, 'state' | 'descriptors' | 'navigation'>;

/** Covered screens stay mounted, so that they keep their scroll position. */
const Layers = ({ state, descriptors, navigation }: LayersProps) => {
  const layers = state.routes.map(({ key }) => getLayer(key, descriptors[key]?.options));
  const [drawn, setDrawn] = useState<{ layers: Layer[]; move?: Move }>({ layers });
  if (drawn.layers.at(-1)?.key !== layers.at(-1)?.key) {
    setDrawn({ layers, move: getMove(drawn.layers, layers) });
  }

  const insets = useSafeAreaInsets();
  const { move } = drawn;
  const all = move?.isLeaving ? [...layers, move.layer] : layers;
  const stack = useRef<HTMLDivElement>(null);
  const releasedAt = useRef<Away>(0);

  const goBackFrom = (away: Away) => {
    releasedAt.current = away;
    navigation.dispatch({ ...StackActions.pop(), target: state.key });
  };

  useLayoutEffect(() => {
    const upper = stack.current?.lastElementChild;
    if (!move || !upper) return;
    const { hasArrived, stop } = move.isLeaving
      ? slide(upper, move.layer.isSheet, releasedAt.current, 1)
      : slide(upper, move.layer.isSheet, 1, 0);
    releasedAt.current = 0;
    void hasArrived.then(arrived => {
      if (!arrived) return;
      setDrawn(({ layers: stayed }) => ({ layers: stayed }));
      navigation.emit({
        type: 'transitionEnd',
        data: { closing: move.isLeaving },
        target: state.routes.at(-1)?.key,
      });
    });
    return stop;
    // oxlint-disable-next-line react/exhaustive-deps -- a move slides once, whatever is drawn meanwhile
  }, [move]);

  return (
    <div ref={stack} style={styles.stack}>
      {all.map((layer, at) => {
        const isTop = layer === layers.at(-1);
        const isSlidingAway = move?.isLeaving && layer === move.layer;
        const isCovered = all
          .slice(at + 1)
          .some(({ key, isSheet }) => !isSheet && key !== move?.layer.key);
        return (
          // A covered layer is inert as a whole. What was animated while the splash hid it can stay
          // hidden in Chromium until an attribute of its own changes, and this one does when the
          // layer is uncovered. One that slides away still takes the presses, so that a double tap
          // doesn't reach the screen below: only what is on it is inert.
          <LayerPlace
            key={layer.key}
            isTop={isTop}
            isInert={!isTop && !isSlidingAway}
            style={{ ...styles.layer, visibility: isCovered ? 'hidden' : undefined }}
          >
            <div style={layer.isSheet ? styles.veil : styles.lightVeil} />
            <div
              inert={isSlidingAway}
              style={layer.isSheet ? { ...styles.sheet, top: insets.top + 12 } : styles.layer}
            >
              <Scene>{descriptors[layer.key]?.render()}</Scene>
              {isTop && at > 0 && layer.canSwipe && (
                <SwipeHandle isSheet={layer.isSheet} onLeave={goBackFrom} />
              )}
            </div>
          </LayerPlace>
        );
      })}
    </div>
  );
};

/**
 * The browser's version of the native stack: screens and sheets slide like on a phone, and can be
 * swiped back.
 */
const StackNavigator = (props: NativeStackNavigatorProps) => {
  const { state, descriptors, navigation, render } = useStack(props);
  return render(<Layers state={state} descriptors={descriptors} navigation={navigation} />);
};

export const createStackNavigator = createNavigatorFactory(
  StackNavigator,
) as typeof createNativeStackNavigator;

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  // With "hidden", a page that focuses a field while it slides in would move the stack for good.
  overflow: 'clip',
};

const styles = {
  stack: { ...fill, zIndex: 0 },
  layer: fill,
  veil: { ...fill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  lightVeil: { ...fill, backgroundColor: 'rgba(0, 0, 0, 0.12)' },
  sheet: { ...fill, borderRadius: '12px 12px 0 0' },
} satisfies Record<string, CSSProperties>;
