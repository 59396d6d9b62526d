/*
 * Holds the chosen origin and destination of a search in local state and shows the station fields
 * on a white card. The fields get the journey and report changes through `onChange`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';
import { getState } from '@/core/store/access';
import type { SearchJourney } from '@/stations';

import { BookingMagnetStationFields } from './BookingMagnetStationFields';

/** The search form. It starts with the market's stations and then keeps the traveller's own. */
export function BookingMagnet() {
  // The store is read once, on the first render, and not subscribed to. A later change there
  // doesn't overwrite the stations in the form.
  const [journey, setJourney] = useState<SearchJourney>(() => {
    const { origin, destination } = getState().bookingMagnetVireo;
    return { origin, destination };
  });
  return (
    <View style={styles.card}>
      <BookingMagnetStationFields journey={journey} onChange={setJourney} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: spaceTokens.m,
    borderRadius: 8,
    backgroundColor: Colours.Greyscale.White,
  },
});
