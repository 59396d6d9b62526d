/*
 * Lays out a full page with a picture and drawing on top and a question with its controls below.
 * The caller supplies the texts and the accepting controls as `children`, while the page itself
 * adds the refusing button last. Everything scrolls together when the content is taller than the
 * screen.
 */
import type { ReactElement, ReactNode } from 'react';
import { Image, ScrollView, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

import { styles } from './SplashPage.styles';

const { White } = Colours.Greyscale;

type SplashPageProps = {
  /**
   * Hidden from screen readers together with `drawing`, so whatever the two tell must also be in
   * the texts.
   */
  picture: ImageSourcePropType;
  /** Drawn over the picture, anchored at its bottom edge. */
  drawing: ReactElement;
  /** Texts and controls on a navy background. */
  children: ReactNode;
  /** The button that declines the offer. */
  refusal: { text: string; onPress: () => void };
};

/** Asks the traveller one question, below a picture that fills the remaining height. */
export const SplashPage = ({ picture, drawing, children, refusal }: SplashPageProps) => {
  // Added to the scrolled content instead of the page, so that the navy reaches the screen's lower
  // edge while the last button stays above the system's bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      bounces={false}
      overScrollMode="never"
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <View aria-hidden style={styles.scene}>
        <Image source={picture} resizeMode="cover" style={styles.picture} />
        <View style={styles.drawing}>{drawing}</View>
      </View>
      <View style={styles.question}>
        {children}
        <Touchable onPress={refusal.onPress} style={styles.refusal}>
          <CorvantaText variant="BodyLBold" colour={White} textAlign="center">
            {refusal.text}
          </CorvantaText>
        </Touchable>
      </View>
    </ScrollView>
  );
};

/**
 * Meant for the `children` of `SplashPage`, since the white text needs the navy behind it. It has
 * no margin, as the question's `gap` sets the distances.
 */
export const SplashTitle = ({ text }: { text: string }) => (
  <CorvantaText
    role="heading"
    variant="BrandSemiHeadingM"
    colour={White}
    textAlign="center"
    margin={0}
  >
    {text}
  </CorvantaText>
);
