import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Carousel as PagedLoop } from 'react-native-reanimated-carousel';

import type { CarouselProps } from './Carousel';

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
  return (
    <GestureHandlerRootView>
      <PagedLoop
        data={[...data]}
        renderItem={renderItem}
        loop
        autoplay={autoPlay}
        autoplayInterval={autoPlayInterval}
        animation={{ type: 'timing', duration: scrollAnimationDuration }}
        onProgressChange={progress => onProgressChange?.(progress * width, progress % data.length)}
        style={{ width, height }}
      />
    </GestureHandlerRootView>
  );
}
