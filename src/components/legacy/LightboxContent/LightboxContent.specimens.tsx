/*
 * Shows the lightbox card on the states page with and without its close button, on the ground
 * colour of a lightbox because the card brings no overlay of its own.
 */
import { View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { BACKGROUND_COLOUR_LIGHTBOX } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { LightboxContent } from './LightboxContent';

const message = (
  <LegacyCorvantaText center>
    Switch on location services to find the stations near you.
  </LegacyCorvantaText>
);

export const specimens: Specimens = {
  'with a close cross': {
    ground: BACKGROUND_COLOUR_LIGHTBOX,
    isWide: true,
    // The top padding of 24 goes to the content alone, which moves the message down and leaves the
    // cross in its corner.
    Draw: () => (
      <View style={{ alignItems: 'center', paddingBottom: 30 }}>
        <LightboxContent dismissLightBox={() => {}} styles={{ content: { paddingTop: 24 } }}>
          {message}
        </LightboxContent>
      </View>
    ),
  },
  'without a way out': {
    ground: BACKGROUND_COLOUR_LIGHTBOX,
    isWide: true,
    // No handler is passed, and that alone removes the cross.
    Draw: () => (
      <View style={{ alignItems: 'center', paddingBottom: 30 }}>
        <LightboxContent>{message}</LightboxContent>
      </View>
    ),
  },
};
