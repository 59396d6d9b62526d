import type { ReactElement, ReactNode } from 'react';
import { Image, ScrollView, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

import { styles } from './SplashPage.styles';

const { White } = Colours.Greyscale;

type SplashPageProps = {
  picture: ImageSourcePropType;
  /** Stands on the ground of the picture, as high as its place. */
  drawing: ReactElement;
  /** Texts and controls on navy ground. */
  children: ReactNode;
  /** For whoever wants nothing of it. */
  refusal: { text: string; onPress: () => void };
};

/** One question to the traveller, under a picture that takes the height which is left. */
export const SplashPage = ({ picture, drawing, children, refusal }: SplashPageProps) => {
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
