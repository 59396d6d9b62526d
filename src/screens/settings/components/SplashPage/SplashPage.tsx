import type { ReactElement, ReactNode } from 'react';
import { Image, ScrollView, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { styles } from './SplashPage.styles';

type SplashPageProps = {
  picture: ImageSourcePropType;
  /** Stands on the ground of the picture, as high as its place. */
  drawing: ReactElement;
  /** Texts and controls on navy ground. */
  children: ReactNode;
};

/** One question to the traveller, under a picture that takes the height which is left. */
export const SplashPage = ({ picture, drawing, children }: SplashPageProps) => {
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
      <View style={styles.question}>{children}</View>
    </ScrollView>
  );
};
