/*
 * Finds a booking by its reference in the store and lists its journey as up to two panels, the way
 * out above the way back. Each panel gets the legs of one direction and works out its trains
 * itself. The screen follows the store, so it closes itself when the booking disappears while it
 * is open.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { i18n } from '@/localisation';

import { BreakdownContainer } from './components/BreakdownContainer';

/** Every train and every change of a journey, station by station. */
function JourneyBreakdown({
  pnr,
  defaultOpenDirection,
}: ScreenComponentProps<'JourneyBreakdownScreen'>) {
  const { pop } = useNavigation();
  const booking = useAppSelector(state => getBookingByPNR(state, pnr));
  const isGone = !booking;
  // Navigation is a side effect and has to wait until rendering is done. The effect depends on a
  // boolean, so a booking that merely changes doesn't run it again.
  useEffect(() => {
    if (isGone) void pop();
  }, [isGone, pop]);

  // A stored booking may lack details. The screen then stays open and draws nothing.
  if (!booking?.details) return null;
  const { outbound, inbound } = booking.details;
  return (
    <ScrollView contentContainerStyle={styles.container}>
      {outbound?.length > 0 && (
        <BreakdownContainer
          legs={outbound}
          direction={OUTBOUND}
          oneWay={!inbound?.length}
          openByDefault={defaultOpenDirection === OUTBOUND}
        />
      )}
      {inbound?.length > 0 && (
        <BreakdownContainer
          legs={inbound}
          direction={INBOUND}
          openByDefault={defaultOpenDirection === INBOUND}
        />
      )}
    </ScrollView>
  );
}

export const JourneyBreakdownScreen: ScreenComponent<'JourneyBreakdownScreen'> = WithFeedback(
  JourneyBreakdown,
  { background: Colours.Greyscale.MistGrey },
);

// A function, so the title is translated when the options are asked for, not when the module
// loads.
JourneyBreakdownScreen.options = () => ({
  topBar: { title: { text: i18n.t('journeyBreakdownScreen.nav.title') } },
});

const styles = StyleSheet.create({
  container: { gap: spaceTokens.m, padding: spaceTokens.m },
});
