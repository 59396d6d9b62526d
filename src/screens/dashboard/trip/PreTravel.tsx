import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { TravelStateCode } from '@/data/bookings/constants';
import type { LegGroup } from '@/data/bookings/rules';
import type { BookingRow } from '@/data/bookings/state';
import { DashboardNav } from '@/screens/dashboard/headers/DashboardNav';
import type { DashboardStatusBarState } from '@/screens/dashboard/headers/types';

type PreTravelProps = {
  travelState: TravelStateCode;
  activeLegs: LegGroup;
  latestBooking: BookingRow;
  setStatusBar: (state: DashboardStatusBarState) => void;
};

/** Keeps the next train and its tickets at hand until the last station. */
export const PreTravel = ({ latestBooking }: PreTravelProps) => (
  <View style={styles.header}>
    <DashboardNav />
    <CorvantaText colour={Colours.Greyscale.White}>{latestBooking.pnr}</CorvantaText>
  </View>
);

const styles = StyleSheet.create({
  header: { gap: spaceTokens.l, padding: spaceTokens.m, backgroundColor: Colours.Core.CoreBlue },
});
