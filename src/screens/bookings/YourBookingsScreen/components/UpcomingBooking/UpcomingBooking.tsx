/*
 * Draws a pressable card for an upcoming booking from a model that is already prepared for
 * display. The model's flags are first turned into a warning and a list of notices. The same
 * strings are then drawn on the card and joined into the spoken hint, so what is seen and what is
 * heard agree. The card keeps no state, and its parent handles the press.
 */
import dayjs from 'dayjs';
import { useId } from 'react';
import { Image, Pressable, View } from 'react-native';

import bottomFadeDark from '@/assets/yourBookings/bottomFadeDark.png';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Pair } from '@/components/shared/Pair';
import { Colours, spaceTokens, textOnPicture } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { describeHint } from '@/platform/roles';
import type { BookingCardModel } from '@/screens/bookings/rules/bookingCard';
import { getDestinationHeroImage } from '@/screens/bookings/rules/getDestinationHeroImage';

import { styles as S } from './UpcomingBooking.styles';
import {
  describeNotifications,
  NOTIFICATIONS,
  UpcomingBookingNotification,
} from './UpcomingBookingNotification';

const { White } = Colours.Greyscale;

export type UpcomingBookingProps = {
  bookingDetails: BookingCardModel;
  testID: string;
  /** The market code. */
  locale: string;
  onPress: () => void;
};

/**
 * The hint is built before anything is drawn, in the order warning, notices, city and date. Parts
 * without text are dropped together with their ids, so the hint never points to a warning or
 * notice that isn't on the card.
 */
export function UpcomingBooking({ bookingDetails, testID, locale, onPress }: UpcomingBookingProps) {
  const { date, destinationShortName, destinationName, hotels, origin, pnr } = bookingDetails;
  // There may be no picture for a destination. The card's own blue background then shows behind
  // the title.
  const picture = getDestinationHeroImage(bookingDetails.destinationCode, locale);
  // For example, '2023-08-05' becomes '5 Aug 2023' in English.
  const departure = dayjs(date).format('D MMM YYYY');
  // All four are created in each render, even if the warning or the notice is not drawn, because
  // hooks can't be called conditionally.
  const [warningId, notificationsId, cityId, departureId] = [useId(), useId(), useId(), useId()];
  // Needs an entry for each kind in `NOTIFICATIONS`, since the filter below looks them up by name.
  const applies = {
    DISRUPTION: bookingDetails.disruptions,
    SUBSET_BOOKING: bookingDetails.isSubsetBooking,
  };
  // Filtering the constant list keeps its order, so a disruption comes before a split booking.
  // `describeNotifications` and the colour of the dot rely on that, as they look at the first
  // entry.
  const notifications = NOTIFICATIONS.filter(kind => applies[kind]);
  // `undefined` if there is nothing to warn of, which removes both the red bar and its part of the
  // hint.
  const warning = getInformationWarning(bookingDetails);
  // The label hides everything else on the card.
  const spoken = [
    { id: warningId, text: warning },
    { id: notificationsId, text: describeNotifications(notifications) },
    { id: cityId, text: destinationShortName },
    { id: departureId, text: departure },
  ].filter(({ text }) => text);

  // Later siblings are drawn over earlier ones, so the picture must come first, then the fade,
  // then the notice and the title.
  return (
    <Pressable
      testID={`upcomingBooking-${testID}`}
      role="button"
      aria-label={i18n.t('common.label.goToBooking')}
      {...describeHint(
        spoken.map(({ text }) => text).join(', '),
        spoken.map(({ id }) => id),
      )}
      onPress={onPress}
      style={({ pressed }) => [S.card, pressed && S.pressed]}
    >
      {warning && (
        <View style={S.cardWarning} testID="advanced-personal-information">
          <CorvantaText
            id={warningId}
            variant="BodySBold"
            colour={White}
            textAlign="center"
            testID="advanced-personal-information-text"
          >
            {warning}
          </CorvantaText>
        </View>
      )}
      <View style={S.cardHeader}>
        {picture && <Image source={picture} resizeMode="cover" style={S.image} />}
        <Image source={bottomFadeDark} resizeMode="stretch" style={S.fade} />
        <UpcomingBookingNotification notifications={notifications} textId={notificationsId} />
        <View style={S.cardHeaderTitle}>
          <CorvantaText
            id={cityId}
            variant="BrandSemiHeadingM"
            colour={White}
            textAlign="center"
            margin={spaceTokens.none}
            style={textOnPicture}
          >
            {destinationShortName}
          </CorvantaText>
        </View>
      </View>

      <View style={S.cardBody}>
        <View style={S.info}>
          <View style={S.dateContainer}>
            <CorvantaText id={departureId} variant="BodyLBold" colour={White}>
              {departure}
            </CorvantaText>
            {bookingDetails.isSubsetBooking && (
              <Icon icon="exclamation" color={White} testId="subset-booking" />
            )}
          </View>
          <CorvantaText variant="BodyM" colour={White}>
            {pnr}
          </CorvantaText>
        </View>
        <Pair
          arrow={
            <Icon
              icon={bookingDetails.returnTrip ? 'returnJourney' : 'singleJourney'}
              width={24}
              color={White}
              style={bookingDetails.returnTrip && S.returnIcon}
            />
          }
          style={S.journey}
        >
          <Station name={origin} />
          <Station name={destinationName} />
        </Pair>
        {hotels.map((hotel, index) => (
          <Hotel key={index} hotel={hotel} />
        ))}
      </View>
    </Pressable>
  );
}

/** Hidden during a disruption, which is more urgent. */
function getInformationWarning(booking: BookingCardModel): string | undefined {
  // A disruption wins even if information is missing, so the red bar and a disruption notice never
  // appear together. A split booking doesn't hide the bar.
  if (booking.disruptions || booking.allPassengersHaveRequiredInformation) return undefined;
  // The count is only used once at least one passenger is complete. If nobody is, "(3/3)" would
  // add nothing to the general text.
  const count = booking.atLeastOnePassengerHasRequiredInformation
    ? booking.passengersCaptured
    : null;
  // With `notCaptured` 2 and `passengers` 3, the first text ends in "(2/3)". The general text also
  // serves when some passengers are complete but the model has no count, because
  // `passengersCaptured` is then null.
  return count
    ? i18n.t('advancePassengerInformation.upcomingBooking.somePassengers', count)
    : i18n.t('advancePassengerInformation.upcomingBooking.allPassengers');
}

/**
 * Takes no id, unlike its namesake on the past card, because the hint reads the city's short name
 * from the header instead.
 */
const Station = ({ name }: { name: string }) => (
  <CorvantaText variant="FunctionalHeadingXS" colour={White} margin={spaceTokens.none}>
    {name}
  </CorvantaText>
);

/**
 * The nights are left out if they are null or 0. `Boolean` is needed because `0 && …` would give
 * the number 0, which React Native can't draw outside a text element. The `?? 0` only satisfies
 * the type, as null doesn't get that far.
 */
const Hotel = ({ hotel }: { hotel: BookingCardModel['hotels'][number] }) => (
  <View style={S.hotelDetails}>
    <View style={S.hotelName}>
      <Icon icon="hotelFilled" color={White} />
      <CorvantaText variant="BodyMCollapsedBold" colour={White} style={S.hotelText}>
        {hotel.hotelName}
      </CorvantaText>
    </View>
    {Boolean(hotel.numberOfNights) && (
      <CorvantaText variant="BodyMCollapsed" colour={White}>
        {i18n.t('yourBookings.hotel.nights', { count: hotel.numberOfNights ?? 0 })}
      </CorvantaText>
    )}
  </View>
);
