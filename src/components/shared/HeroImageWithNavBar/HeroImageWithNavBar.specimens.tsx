/*
 * Shows the hero picture with its bar on a sample booking page. `draw` puts the component in a box
 * of fixed height, with two tickets as the content below the picture. The entries differ only in
 * the title and the city.
 */
import { View } from 'react-native';

import amsterdam from '@/assets/bookingDetails/amsterdam.png';
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';

import { bookingDetailsStyles as styles } from './BookingDetails.styles';
import { HeroImageWithNavBar } from './HeroImageWithNavBar';

const draw = (title: string, city: string): Specimen => ({
  isWide: true,
  // The box is 480 high, while the picture and the 600 below it are far higher, so the specimen
  // can be scrolled until the bar is navy.
  Draw: () => (
    <View style={{ height: 480 }}>
      <HeroImageWithNavBar
        heroImage={amsterdam}
        city={city}
        reference="QWERTY"
        title={title}
        onPress={() => {}}
      >
        <View style={[styles.container, { height: 600 }]}>
          <View style={styles.content}>
            <Ticket />
            <Ticket isFaded />
          </View>
        </View>
      </HeroImageWithNavBar>
    </View>
  ),
});

/**
 * `draw` may refer to this before its declaration, since it is looked up when a specimen renders.
 */
const Ticket = ({ isFaded = false }) => (
  <View style={styles.ticketWrapper}>
    <View style={styles.ticketTopCircle} />
    <View style={styles.ticketCard({ isFaded })}>
      <CorvantaText variant="FunctionalHeadingXS">Ticket</CorvantaText>
      <CorvantaText>Coach 8, seat 61</CorvantaText>
    </View>
    <View style={styles.ticketBottomCircle} />
  </View>
);

export const specimens: Specimens = {
  'a destination': draw('Booking details', 'Amsterdam'),
  'long texts': draw('Buchungsbestätigung', 'Disneyland Paris (Marne-la-Vallée Chessy)'),
};
