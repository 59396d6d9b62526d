/*
 * Draws a pressable warning card about the first disrupted leg of a booking, or nothing if no leg
 * is disrupted. The leg supplies the reason in the title and the words about the train, while the
 * caller supplies the journey's stations and decides what a press does.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { useAppSelector } from '@/core/store/hooks';
import type { Booking } from '@/data/bookings/state';
import { getDisruptionTitle } from '@/screens/bookings/components/DisruptionsWidget/disruptionReasons';
import { TrainText } from '@/screens/bookings/components/TrainText';
import { getDisruptedLegs, getDisruptionReason } from '@/screens/bookings/rules/disruptedLegs';
import { getTrainWords } from '@/screens/bookings/rules/trainWords';

import { styles as S } from './SubsetBookingsWidget.styles';

type SubsetDisruptionsWidgetProps = {
  details: Booking;
  /** The stations of the journey, not of the disrupted train. */
  origin: string;
  destination: string;
  onPress: () => void;
};

export function SubsetDisruptionsWidget({
  details,
  origin,
  destination,
  onPress,
}: SubsetDisruptionsWidgetProps) {
  const locale = useAppSelector(state => state.locale.locale);
  // The first disrupted leg stands for the whole card, even if more follow. With an empty list
  // `leg` is undefined.
  const [leg] = getDisruptedLegs(details);
  if (!leg) return null;

  // The two stations come after the spread, so they replace those of the leg. On a journey from
  // London to Amsterdam whose second train is disrupted, the card names London, not Brussels.
  return (
    <Touchable
      pressedOpacity={CARD_PRESSED_OPACITY}
      onPress={onPress}
      style={S.subsetDisruptionContainer}
    >
      <Icon icon="warningTriangle" style={S.subsetDisruptionIcon} />
      <View style={S.subsetDisruptionTextContainer}>
        <CorvantaText variant="BodyLBold">
          {getDisruptionTitle(getDisruptionReason(leg))}
        </CorvantaText>
        <TrainText
          id="widgets.disruptions.content"
          words={{ ...getTrainWords(leg, locale), origin, destination }}
        />
      </View>
      <Icon icon="chevronRight" style={S.subsetDisruptionChevron} />
    </Touchable>
  );
}
