/*
 * Shows the sample pictures in a carousel as wide as the screen.
 */
import { Image } from 'react-native';

import { Carousel } from '@/components/shared/Carousel';
import { deviceWidth } from '@/components/shared/device';

import { FullWidth } from '../components/FullWidth';
import { samplePictures } from './pictures';

/**
 * The slides measure `deviceWidth`, which is more than a section's content offers, so `FullWidth`
 * has to take back the margins.
 */
export const RebrandCarousel = () => (
  <FullWidth>
    <Carousel
      width={deviceWidth}
      height={200}
      scrollAnimationDuration={2000}
      data={samplePictures}
      renderItem={({ item }) => (
        <Image source={item.uri} style={{ width: '100%', height: '100%' }} />
      )}
    />
  </FullWidth>
);
