/*
 * Shows ParallaxHeader on the states page as a modal with a title on its picture and a list of
 * benefits to scroll.
 */
import { View } from 'react-native';

import amsterdam from '@/assets/bookingDetails/amsterdam.png';
import information from '@/assets/icons/information.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { TextIconInfo } from '@/components/legacy/TextIconInfo';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { ParallaxHeader } from './ParallaxHeader';

/**
 * The titles also serve as keys and test ids, so they have to differ from each other.
 */
const benefits = ['Punkte sammeln', 'Früher buchen', 'Freunde einladen', 'Überall sparen'];

/**
 * The header gives this child a box as high as the whole picture. Filling it with `flex: 1` and
 * aligning to the end puts the title at the bottom of the picture.
 */
const heroChild = (
  <View style={{ flex: 1, justifyContent: 'flex-end', padding: 16 }}>
    <LegacyCorvantaText fontType="bold" style={{ fontSize: 26, color: '#FFFFFF' }}>
      Club Corvanta
    </LegacyCorvantaText>
  </View>
);

export const specimens: Specimens = {
  'a modal page': {
    isWide: true,
    // The page inside has `flex: 1` and takes its height from its parent, so the example needs a
    // fixed one.
    Draw: () => (
      <View style={{ height: 460 }}>
        <ParallaxHeader currentScreenId="" heroImage={amsterdam} heroChild={heroChild}>
          {benefits.map(title => (
            <TextIconInfo
              key={title}
              iconImg={information}
              title={title}
              description="Bei jeder Reise mit uns, in jeder Klasse und in jedem Land."
              testIDKey={title}
            />
          ))}
        </ParallaxHeader>
      </View>
    ),
  },
};
