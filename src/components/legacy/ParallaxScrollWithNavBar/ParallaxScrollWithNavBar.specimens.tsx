/*
 * Shows a scrolling booking page on the states page, with a collapsing picture header above a list
 * of rows.
 */
import { View } from 'react-native';

import amsterdam from '@/assets/bookingDetails/amsterdam.png';
import headerBack from '@/assets/icons/headerBack.png';
import { BookingItem } from '@/components/legacy/BookingItem';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { ParallaxScrollWithNavBar } from './ParallaxScrollWithNavBar';

/**
 * Each row's text is also its key and its accessibility label, so no two may be the same.
 */
const rows = ['Hinfahrt', 'Rückfahrt', 'Tickets', 'Sitzplätze', 'Gepäck', 'Umbuchen', 'Beleg'];

/**
 * The booking number is given in lower case on purpose of the display: ParallaxScrollHeader turns
 * `abc123` into `ABC123`. With heights of 84 and 280, ParallaxNavBar fades in between the offsets
 * 60 and 98.
 */
export const specimens: Specimens = {
  'a booking': {
    isWide: true,
    // The fixed height gives the page a limited area to scroll in, and hiding the overflow keeps
    // it from being drawn over neighbouring examples.
    Draw: () => (
      <View style={{ height: 560, overflow: 'hidden' }}>
        <ParallaxScrollWithNavBar
          destination="Amsterdam"
          pnr="abc123"
          navBarLabel="Ihre Buchung"
          heroImage={amsterdam}
          onPress={() => {}}
          testId="booking-scroll"
          headerConfig={{
            backChevrons: { whiteChevron: headerBack },
            navigationBar: { minHeight: 84, maxHeight: 280, textMargin: 20 },
          }}
        >
          <View style={{ backgroundColor: '#FFFFFF' }}>
            {rows.map(row => (
              <BookingItem key={row} accessibilityLabel={row} buttonOnPress={() => {}}>
                {row}
              </BookingItem>
            ))}
          </View>
        </ParallaxScrollWithNavBar>
      </View>
    ),
  },
};
