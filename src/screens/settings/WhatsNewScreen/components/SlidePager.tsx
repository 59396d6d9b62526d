/*
 * Draws the slides side by side in a horizontal scroll view and tells the parent which one is in
 * view. The parent owns that index and passes it back as `shown`, which only moves the highlighted
 * dot and does not scroll the pages.
 */
import { Image, ScrollView, useWindowDimensions, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { ringInside } from '@/components/shared/focusRing';

import type { Slide } from '../getWhatsNewSlides';
import { styles } from './SlidePager.styles';

type SlidePagerProps = {
  slides: readonly Slide[];
  /**
   * Counted from 0, as is the argument of `onChange`.
   */
  shown: number;
  onChange: (slide: number) => void;
};

/** Pages as wide as the window, with a dot for each below them. */
export const SlidePager = ({ slides, shown, onChange }: SlidePagerProps) => {
  const { width } = useWindowDimensions();

  const followFinger = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The nearest page counts, so the dot moves halfway through a swipe: at a width of 400, offset
    // 190 gives 0 and offset 210 gives 1.
    const slide = Math.round(nativeEvent.contentOffset.x / width);
    // Scroll events come many times per swipe, but only a change of page is passed on. Bouncing
    // past an edge can give an index without a slide, such as -1, which is ignored.
    if (slide !== shown && slides[slide]) onChange(slide);
  };

  return (
    <>
      <ScrollView
        {...ringInside}
        testID="whatsNew-slides"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followFinger}
        style={styles.pager}
      >
        {slides.map(slide => (
          <SlidePage key={slide.key} slide={slide} width={width} />
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {slides.map(({ key }, index) => (
          <View key={key} style={[styles.dot, index === shown && styles.dotOfShown]} />
        ))}
      </View>
    </>
  );
};

/**
 * Each page scrolls vertically by itself, so long texts stay within reach. It needs the explicit
 * width, because paging moves by the width of the outer scroll view.
 */
const SlidePage = ({ slide, width }: { slide: Slide; width: number }) => (
  <ScrollView
    bounces={false}
    showsVerticalScrollIndicator={false}
    style={{ width }}
    contentContainerStyle={styles.page}
  >
    <Image source={slide.image} resizeMode="contain" style={styles.picture} />
    <LegacyCorvantaText role="heading" fontType="medium" center style={styles.title}>
      {slide.title}
    </LegacyCorvantaText>
    <LegacyCorvantaText center style={styles.description}>
      {slide.description}
    </LegacyCorvantaText>
  </ScrollView>
);
