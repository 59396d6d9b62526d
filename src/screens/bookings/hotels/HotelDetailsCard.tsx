/*
 * Draws a hotel of a booking as one pressable card with its picture, name, guests and nights. It
 * keeps no state of its own: what a press opens is up to the caller.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';

import { GuestsAndNights } from './GuestsAndNights';
import { HotelImage } from './HotelImage';
import { styles as S } from './hotels.styles';

type HotelDetailsCardProps = {
  /**
   * Ends the card's test ID, as in 'hotelDetailsCard-30418', so it should differ between cards
   * shown together.
   */
  testId: string;
  /** The address of the picture. */
  image: string;
  name: string;
  /**
   * Both counts can be passed on as they are, since `GuestsAndNights` leaves out null, undefined
   * and zero.
   */
  guestCount?: number | null;
  numberOfNights?: number | null;
  onPress: () => void;
};

export const HotelDetailsCard = ({
  testId,
  image,
  name,
  guestCount,
  numberOfNights,
  onPress,
}: HotelDetailsCardProps) => (
  <Touchable
    testID={`hotelDetailsCard-${testId}`}
    pressedOpacity={CARD_PRESSED_OPACITY}
    onPress={onPress}
    style={S.container}
  >
    <View style={S.imageContainer}>
      <HotelImage address={image} style={S.cardImage} />
    </View>
    <View style={S.infoContainer}>
      <View style={S.textContainer}>
        <CorvantaText variant="FunctionalHeadingS" margin={0}>
          {name}
        </CorvantaText>
        <GuestsAndNights guestCount={guestCount} numberOfNights={numberOfNights} />
      </View>
      <Icon icon="chevronRight" />
    </View>
  </Touchable>
);
