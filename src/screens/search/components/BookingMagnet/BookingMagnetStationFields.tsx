/*
 * Shows the two ends of the journey with a button that swaps them, and opens the station selector
 * for the field that was pressed. The journey lives in this component's state. An effect passes
 * each new one to the parent, so choosing and swapping only need to set the state. A choice is
 * checked against the other end, which is kept or emptied, and a feedback message may explain why.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { FloatingIcon } from '@/components/shared/FloatingIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { StationSelectorScreen } from '@/core/navigation/names';
import { showModal } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { FIELD_HEIGHT, FieldBox } from '@/screens/search/components/FieldBox';
import { getFilteredStations, getVireoStationByUic } from '@/stations';
import type { JourneyEnd, SearchJourney, Station } from '@/stations';

/**
 * The name serves twice: as the prefix of the test ids and as the key of the journey that a choice
 * overwrites.
 */
const fields = {
  ORIGIN: { name: 'origin', placeholder: 'bookingMagnetScreen.input.from' },
  DESTINATION: { name: 'destination', placeholder: 'bookingMagnetScreen.input.to' },
} as const satisfies Record<JourneyEnd, object>;

type StationFieldProps = { type: JourneyEnd; station?: Station | null; onPress: () => void };

/**
 * Looks the name up again for the current market and falls back to the stored one if the station
 * isn't found there. Without a station the hint takes its place.
 */
function StationField({ type, station, onPress }: StationFieldProps) {
  const { name, placeholder } = fields[type];
  const locale = useAppSelector(state => state.locale.locale);
  const hint = i18n.t(placeholder);
  // The market may have changed since the station was chosen.
  const shown =
    station && (getVireoStationByUic({ uic: station.uic, locale })?.name ?? station.name);
  // The spoken label is the hint followed by the station. For an empty field the filter drops the
  // missing name, so no blank trails behind the hint.
  return (
    <FieldBox
      testID={`${name}-touchable`}
      label={[hint, shown].filter(Boolean).join(' ')}
      onPress={onPress}
    >
      <View style={styles.besideSwap}>
        {shown ? (
          <CorvantaText testID={`${name}-value`} numberOfLines={1}>
            {shown}
          </CorvantaText>
        ) : (
          <CorvantaText testID={`${name}-placeholder`} colour={Colours.Greyscale.SteelGrey}>
            {hint}
          </CorvantaText>
        )}
      </View>
    </FieldBox>
  );
}

/** Each press turns the arrows by half a turn, and back. */
function useHalfTurn() {
  // Created once and kept in state, since a new value on each render would lose the animation.
  const [turn] = useState(() => new Animated.Value(0));
  const [isTurned, setIsTurned] = useState(false);
  const turnOver = () => {
    Animated.spring(turn, {
      toValue: isTurned ? 0 : 1,
      tension: 70,
      useNativeDriver: true,
    }).start();
    setIsTurned(!isTurned);
  };
  // Halfway, at 0.5, the arrows stand at 90 degrees. The range isn't clamped, so a spring that
  // overshoots to 1.1 turns them to 198 degrees before they settle.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return { turnOver, turned: { transform: [{ rotate }] } };
}

type StationFieldsProps = {
  /** The initial stations. */
  journey: SearchJourney;
  /** Also called with the initial journey. */
  onChange: (journey: SearchJourney) => void;
};

/**
 * The given journey is only the starting value. Later changes to the prop don't reach the fields.
 */
export function BookingMagnetStationFields({ journey: given, onChange }: StationFieldsProps) {
  const [journey, setJourney] = useState(given);
  const { turnOver, turned } = useHalfTurn();
  const { feedback, setFeedbackState } = useFeedbackState();
  // Doesn't loop: the parent stores the same object, and its redraw changes neither the journey
  // nor onChange.
  useEffect(() => onChange(journey), [journey, onChange]);

  /** Empties the other field if no train connects both, and says why unless both are the same. */
  const select = (station: Station, type: JourneyEnd) => {
    // Filters a list of just this station, so the result is empty exactly when it doesn't fit the
    // other end.
    const [connected] = getFilteredStations({ stations: [station], journey, type });
    // Spreading undefined adds nothing. With A to B in the form and C chosen as origin, the result
    // is C to B if they connect, otherwise C alone.
    setJourney({ ...(connected && journey), [fields[type].name]: station });
    // Compares with the journey before this choice, so picking a station that is already in either
    // field brings up no message.
    const isInForm = [journey.origin?.uic, journey.destination?.uic].includes(station.uic);
    // The text also identifies the message: a later valid choice clears this one and leaves other
    // feedback alone.
    const notSold = i18n.t('error.feedback.euToEu');
    if (!connected && !isInForm) setFeedbackState({ message: notSold, isError: true });
    else if (feedback?.message === notSold) setFeedbackState(null);
  };

  const openSelector = (type: JourneyEnd) =>
    void showModal({
      stack: [{ name: StationSelectorScreen, passProps: { journey, onSelect: select, type } }],
    });

  // Makes a new object, which sets off the effect above. An empty end moves along, so A to nothing
  // becomes nothing to A.
  const swap = () => {
    turnOver();
    setJourney({ origin: journey.destination, destination: journey.origin });
  };

  return (
    <View style={styles.fields}>
      <StationField type="ORIGIN" station={journey.origin} onPress={() => openSelector('ORIGIN')} />
      <StationField
        type="DESTINATION"
        station={journey.destination}
        onPress={() => openSelector('DESTINATION')}
      />
      <Touchable
        testID="swapStations"
        aria-label={i18n.t('rttiScreen.accessibility.switchFromTo')}
        onPress={swap}
        style={styles.swap}
      >
        <Animated.View style={turned}>
          <FloatingIcon icon="swapVertical" size="sm" />
        </Animated.View>
      </Touchable>
    </View>
  );
}

const GAP = spaceTokens.xs;
/**
 * Only used for the positions below. It doesn't set the size of the icon.
 */
const SWAP_SIZE = 32;

/**
 * The top offset centres the button on the gap between the fields. With a gap of 8 it is
 * FIELD_HEIGHT - 12, and half the button's 32 added to that gives FIELD_HEIGHT + 4, the middle of
 * the gap. A different field height has to come through FIELD_HEIGHT, or the button drifts off.
 */
const styles = StyleSheet.create({
  fields: { gap: GAP },
  /** Leaves room for the swap button, which overlaps both fields. */
  besideSwap: { paddingRight: SWAP_SIZE + spaceTokens.m },
  swap: {
    position: 'absolute',
    right: spaceTokens.m,
    top: FIELD_HEIGHT + (GAP - SWAP_SIZE) / 2,
  },
});
