/*
 * Stacks the layers of the arrival header: the picture of the place, a white edge over its lower
 * end, a fade, the navigation and the block with the greeting. The order in the tree is also the
 * drawing order, so a later layer lies on top of an earlier one.
 */
import { Image, StyleSheet, View } from 'react-native';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { Colours } from '@/components/shared/tokens';
import type { BookingRow } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { getShownLegs } from '../../rules/travelState';
import type { TravelState } from '../../rules/travelState';
import { StayingNav } from '../StayingNav';
import { TopFade } from '../topFade';
import type { ScrollingHeaderProps } from '../types';
import { ArrivalHeaderDetails } from './ArrivalHeaderDetails';
import { getArrival } from './arrivals';
import { ARRIVAL_HEADER_FOOTER_HEIGHT, ARRIVAL_HEADER_HEIGHT } from './constants';

type ArrivalHeaderProps = ScrollingHeaderProps & {
  travelState: TravelState;
  latestBooking: BookingRow;
};

/** Welcomes the traveller at the destination. */
export function ArrivalHeader({
  travelState,
  latestBooking,
  scrollY,
  setStatusBar,
}: ArrivalHeaderProps) {
  // The place comes from the legs that getShownLegs picks for the travel state. A destination
  // without an entry of its own still gets a general picture and greeting.
  const { picture, title, caption } = getArrival(getShownLegs(latestBooking, travelState));
  return (
    <View testID="Arrival" style={styles.header}>
      <Image source={picture} resizeMode="cover" style={styles.picture} />
      <View style={styles.edge}>
        <AngledEdge colour={Colours.Greyscale.White} height={ARRIVAL_HEADER_FOOTER_HEIGHT} />
      </View>
      <TopFade />
      <StayingNav scrollY={scrollY} headerHeight={ARRIVAL_HEADER_HEIGHT} />
      <ArrivalHeaderDetails
        latestBooking={latestBooking}
        title={i18n.t(title, { blankSpace: '' })}
        caption={caption ? i18n.t(caption) : ''}
        scrollY={scrollY}
        setStatusBar={setStatusBar}
      />
    </View>
  );
}

/**
 * The picture ends one footer height above the bottom of the header, and the edge starts another
 * footer height above that, so both end on the same line. With a header of 400 and a footer of 50,
 * say, the picture is 350 high and the edge covers 300 to 350.
 */
const pictureHeight = ARRIVAL_HEADER_HEIGHT - ARRIVAL_HEADER_FOOTER_HEIGHT;

const styles = StyleSheet.create({
  header: { height: ARRIVAL_HEADER_HEIGHT, backgroundColor: Colours.Greyscale.White },
  picture: { width: '100%', height: pictureHeight },
  edge: { position: 'absolute', top: pictureHeight - ARRIVAL_HEADER_FOOTER_HEIGHT, width: '100%' },
});
