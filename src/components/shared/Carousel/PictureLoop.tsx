/*
 * Adapts a carousel from a library to the props of this one, so that pictures loop and follow a
 * finger. Its gesture is set up to share the screen with a scrolling page, and its progress is
 * translated before the parent hears of it.
 */
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Carousel as PagedLoop } from 'react-native-reanimated-carousel';
import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

import type { CarouselProps } from './types';

/** The pictures that are mounted besides the visible one. */
const NEIGHBOURS = 2;

/** Without this, a page couldn't be scrolled by a finger on its pictures. */
function leaveScrolling(pan: CarouselPanGesture): void {
  // Ten points sideways start a swipe. Ten up or down before that make it fail, which leaves the
  // movement to the page.
  pan.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  pan.config.touchAction = 'pan-y';
}

export function PictureLoop<Item>({
  width,
  height,
  data,
  renderItem,
  autoPlay,
  autoPlayInterval,
  scrollAnimationDuration,
  onProgressChange,
}: CarouselProps<Item>) {
  // Progress is passed on as a distance and as an index within `data`. With three pictures 390
  // wide, 3.5 is reported as 1365 and 0.5.
  return (
    <GestureHandlerRootView>
      <PagedLoop
        data={[...data]}
        renderItem={renderItem}
        loop
        onConfigurePanGesture={leaveScrolling}
        renderWindowSize={NEIGHBOURS}
        autoplay={autoPlay}
        autoplayInterval={autoPlayInterval}
        animation={{ type: 'timing', duration: scrollAnimationDuration }}
        onProgressChange={progress => onProgressChange?.(progress * width, progress % data.length)}
        style={{ width, height }}
      />
    </GestureHandlerRootView>
  );
}
