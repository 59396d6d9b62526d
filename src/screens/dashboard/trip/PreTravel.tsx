/*
 * Draws the coloured upper part of the dashboard for a trip and gives the phone's status bar the
 * same colour. The active legs and the stored stations become labels and a class code, and the
 * class code gives one colour. That colour goes to the background, the status bar and the heading
 * of the trip card. The card itself is TripInfo, which gets the booking, the legs and the finished
 * labels from here.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { serviceClassColour } from '@/components/shared/JourneyLegs';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { useAppSelector } from '@/core/store/hooks';
import type { TravelStateCode } from '@/data/bookings/constants';
import type { LegGroup } from '@/data/bookings/rules';
import type { BookingRow } from '@/data/bookings/state';
import { ClassOfServiceEnum } from '@/data/schema/gateway.generated';
import { getOriginDestinationMessageProps } from '@/screens/bookings/rules/originDestinationMessage';
import { DashboardNav } from '@/screens/dashboard/headers/DashboardNav';
import type { DashboardStatusBarState } from '@/screens/dashboard/headers/types';

import { TripInfo } from './TripInfo';

type PreTravelProps = {
  travelState: TravelStateCode;
  activeLegs: LegGroup;
  latestBooking: BookingRow;
  setStatusBar: (state: DashboardStatusBarState) => void;
};

/** Shows the next train and its tickets until the last station. */
export function PreTravel({
  travelState,
  activeLegs,
  latestBooking,
  setStatusBar,
}: PreTravelProps) {
  const stations = useAppSelector(state => state.stationDataVireo.stations);
  const tripProps = getOriginDestinationMessageProps({ activeLegs, stations });
  // A missing class code falls back to Standard, so the background, heading and status bar still
  // share one colour.
  const { main } = serviceClassColour(tripProps.classCode ?? ClassOfServiceEnum.STANDARD);

  // The status bar is the caller's state, so it is changed after rendering and not during it. If
  // the class colour changes, the cleanup runs first with show false, and then the bar is shown in
  // the new colour. The caller should pass a stable setStatusBar, because a new function on each
  // render would make both steps run each time.
  useEffect(() => {
    setStatusBar({ show: true, barStyle: 'light-content', colour: main });
    return () => setStatusBar({ show: false, barStyle: 'light-content', colour: 'transparent' });
  }, [main, setStatusBar]);

  return (
    <View testID="preTravel" style={{ backgroundColor: main }}>
      <View style={styles.ground}>
        <AngledEdge colour={Colours.Greyscale.White} height={PRE_TRAVEL_FOOTER_HEIGHT} />
        <View style={styles.foot} />
      </View>
      <DashboardNav />
      <View style={styles.trip}>
        <TripInfo
          booking={latestBooking}
          tripProps={tripProps}
          activeLegs={activeLegs}
          travelClassColour={main}
          travelState={travelState}
        />
      </View>
    </View>
  );
}

/** The white background below the card, and the slanted edge above it. */
const PRE_TRAVEL_FOOTER_HEIGHT = 64;

/**
 * The ground is absolute and comes first in the view, so the navigation and the card are drawn
 * over it and it adds no height.
 */
const styles = StyleSheet.create({
  // Reaches a point into the white page, so that no dark line shows between them.
  ground: { position: 'absolute', bottom: -1, left: 0, right: 0 },
  foot: { height: PRE_TRAVEL_FOOTER_HEIGHT, backgroundColor: Colours.Greyscale.White },
  trip: { paddingTop: spaceTokens.m, paddingHorizontal: spaceTokens.m },
});
