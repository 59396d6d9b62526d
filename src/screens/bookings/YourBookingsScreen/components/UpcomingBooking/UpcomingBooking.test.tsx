/*
 * Checks the notices, date and hotel lines of an upcoming booking's card. The cards are made from
 * sample bookings by the same function that supplies the card's model, and each test then
 * overrides only the fields it is about.
 */
import { render, screen } from '@testing-library/react-native';

import { i18n, setTranslationsLocale } from '@/localisation';
import { formatBookingDetails } from '@/screens/bookings/rules/bookingCard';

import { aHotelStay } from '../../../../../../simulator/samples/aHotelStay';
import { sampleBookings } from '../../../../../../simulator/samples/bookings';
import { UpcomingBooking } from './UpcomingBooking';

// Undoes the French of the date test, so that the order of the tests doesn't matter.
beforeEach(() => setTranslationsLocale('en-GB'));

type Card = NonNullable<ReturnType<typeof formatBookingDetails>>;

/**
 * `wish` replaces fields of the finished card, not of the booking, so a test can set combinations
 * that the sample doesn't contain.
 */
function draw(wish: Partial<Card> = {}, name: keyof typeof sampleBookings = 'oneWay') {
  const card = formatBookingDetails({ pnr: 'NWTC42', details: sampleBookings[name]() }, 'uk-en');
  if (!card) throw new Error('The sample has no card');
  const onPress = jest.fn();
  render(
    <UpcomingBooking
      bookingDetails={{ ...card, ...wish }}
      locale="uk-en"
      testID="NWTC42"
      onPress={onPress}
    />,
  );
}

/**
 * Two of three passengers lack information, which the card shows as "(2/3)".
 */
const lacking = {
  allPassengersHaveRequiredInformation: false,
  atLeastOnePassengerHasRequiredInformation: true,
  passengersCaptured: { notCaptured: 2, passengers: 3 },
};

const REQUIRED = 'Passenger information required';
const SEPARATELY = 'Passengers travelling separately';

test.each<[string, Partial<Card>, string[]]>([
  ['nothing to tell', {}, []],
  ['some information missing', lacking, [`${REQUIRED} (2/3)`]],
  ['information missing that isn’t counted', { ...lacking, passengersCaptured: null }, [REQUIRED]],
  [
    'all information missing',
    { ...lacking, atLeastOnePassengerHasRequiredInformation: false },
    [REQUIRED],
  ],
  ['separate travellers', { isSubsetBooking: true }, [SEPARATELY]],
  ['a disruption, which hides what is missing', { ...lacking, disruptions: true }, ['1 message']],
  [
    'a disruption of separate travellers',
    { disruptions: true, isSubsetBooking: true },
    ['2 messages'],
  ],
])('a card with %s', (_, wish, notices) => {
  draw(wish);
  // Matches texts that begin with "Passenger" or contain "message" anywhere, which covers the
  // warning as well as the notice.
  const shown = screen.queryAllByText(/^Passenger|message/).map(({ props }) => props.children);
  expect(shown).toEqual(notices);
  const { accessibilityHint } = screen.getByRole('button').props;
  // The hint reads the notices first, then the city and the date. With no notices it starts with
  // the city, so empty parts must leave no comma behind.
  expect(accessibilityHint.split(', ')).toEqual([...notices, 'Paris', expect.any(String)]);
});

test('shows the station’s local date, in the market’s language', () => {
  setTranslationsLocale('fr-FR');
  draw({ date: '2023-08-05' });
  // The day has no leading zero, unlike on the card of a past booking.
  expect(screen.getByText('5 août 2023')).toBeTruthy();
});

test('a stay shows its number of nights, if it is known', () => {
  draw({}, 'packageWithHotel');
  expect(screen.getByText('Hôtel des Lampions')).toBeTruthy();
  expect(screen.getByText(i18n.t('yourBookings.hotel.nights', { count: 3 }))).toBeTruthy();

  // From here on `screen` refers to this second card, so the nights of the first can't be found by
  // mistake.
  draw({ hotels: [{ ...aHotelStay(0), numberOfNights: null }] });
  expect(screen.getByText('Hôtel des Lampions')).toBeTruthy();
  expect(screen.queryByText(/night/)).toBeNull();
});
