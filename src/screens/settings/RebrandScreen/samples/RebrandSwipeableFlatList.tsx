/*
 * Shows the sample pictures in a paginated scroll view, one page element for each picture.
 */
import { Image, StyleSheet, View } from 'react-native';

import { deviceWidth } from '@/components/shared/device';
import { PaginatedScrollView } from '@/components/shared/PaginatedScrollView';
import { Colours } from '@/components/shared/tokens';

import { FullWidth } from '../components/FullWidth';
import { samplePictures } from './pictures';

/**
 * The same array feeds both data and the children, which keeps their number and order equal. Each
 * uri holds an imported image, so it is passed as the source itself.
 */
export const RebrandSwipeableFlatList = () => (
  <FullWidth>
    <View style={styles.box}>
      <PaginatedScrollView data={samplePictures} variant={Colours.Core.CoreBlue} showPagniation>
        {samplePictures.map(({ uri }, index) => (
          <Image key={index} source={uri} style={styles.picture} />
        ))}
      </PaginatedScrollView>
    </View>
  </FullWidth>
);

const styles = StyleSheet.create({
  box: { width: deviceWidth, height: 400 },
  picture: { width: 300, height: 300 },
});
