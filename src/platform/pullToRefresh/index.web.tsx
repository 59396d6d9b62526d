import { useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { RefreshControlProps, StyleProp, ViewStyle } from 'react-native';

/** How far to pull to start a refresh, and the space shown above the content during it. */
const ROOM = 64;

/** The content moves half as far as the finger. */
const SPRING = 0.5;

type Point = { clientY: number };
type Drag = Point & { touches?: ArrayLike<Point> };
const getHeight = (drag: Drag) => (drag.touches?.[0] ?? drag).clientY;

/** In a browser the scroll view is rendered inside its refresh control, which gets its style. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  title,
  titleColor,
  style,
  children,
}: RefreshControlProps & { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const frame = useRef<View>(null);
  const startedAt = useRef<number>(undefined);
  const [pull, setPull] = useState(0);

  const drag = {
    start: (event: Drag) => {
      const scroller = (frame.current as unknown as HTMLElement).lastElementChild;
      const canPull = enabled && !refreshing && scroller?.scrollTop === 0;
      startedAt.current = canPull ? getHeight(event) : undefined;
    },
    move: (event: Drag) => {
      if (startedAt.current === undefined) return;
      setPull(Math.max(0, (getHeight(event) - startedAt.current) * SPRING));
    },
    end: () => {
      startedAt.current = undefined;
      setPull(0);
      if (pull >= ROOM) onRefresh?.();
    },
  };
  // A view's type only knows a phone's touch events.
  const listeners: object = {
    onTouchStart: drag.start,
    onTouchMove: drag.move,
    onTouchEnd: drag.end,
    onMouseDown: drag.start,
    onMouseMove: drag.move,
    onMouseUp: drag.end,
    onMouseLeave: drag.end,
  };
  const height = refreshing ? ROOM : pull;

  return (
    <View ref={frame} style={[style, styles.frame]} {...listeners}>
      <View
        style={[styles.room, { height, opacity: height / ROOM }]}
        aria-hidden={!refreshing}
        aria-live="polite"
      >
        <ActivityIndicator
          aria-hidden
          color={tintColor}
          animating={refreshing}
          hidesWhenStopped={false}
        />
        {title && <span style={{ ...titleStyle, color: titleColor?.toString() }}>{title}</span>}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  room: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});

const titleStyle = { marginTop: 4, fontFamily: 'ABCSocial-Regular', fontSize: 12 };
