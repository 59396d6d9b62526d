/*
 * Draws a message with an icon in a coloured card. The caller supplies the message and may swap
 * the icon or restyle the card, image and text. It holds no state.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';

import information from '@/assets/icons/information.png';
import { Card } from '@/components/legacy/Card';
import { CardSection } from '@/components/legacy/CardSection';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import {
  COLOUR_PRIMARY,
  COLOUR_PRIMARY_LIGHT,
  TEXT_COLOUR_PRIMARY,
} from '@/components/legacy/theme';

export type InfoBoxProps = {
  /**
   * A node rather than a string, so formatted text such as an `I18nText` with bold parts fits too.
   */
  message: ReactNode;
  source?: ImageSourcePropType;
  /**
   * These come after the box's own styles, so a property given here wins and the others stay.
   */
  styles?: {
    card?: StyleProp<ViewStyle>;
    image?: StyleProp<ImageStyle>;
    text?: StyleProp<TextStyle>;
  };
};

export function InfoBox({ message, source = information, styles = {} }: InfoBoxProps) {
  return (
    <Card styles={[own.card, styles.card]}>
      <CardSection>
        <Image testID="informationImage" source={source} style={[own.image, styles.image]} />
        <LegacyCorvantaText testID="informationMessage" style={[own.text, styles.text]}>
          {message}
        </LegacyCorvantaText>
      </CardSection>
    </Card>
  );
}

/**
 * With flex 1 the text takes the space that the fixed 20 by 20 icon leaves.
 */
const own = StyleSheet.create({
  card: {
    backgroundColor: COLOUR_PRIMARY_LIGHT,
    borderColor: COLOUR_PRIMARY,
    paddingHorizontal: 15,
    paddingTop: 15,
    paddingBottom: 15,
  },
  image: { width: 20, height: 20 },
  text: { fontSize: 16, color: TEXT_COLOUR_PRIMARY, paddingLeft: 10, flex: 1 },
});
