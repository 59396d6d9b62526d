/*
 * Draws the page of one booked hotel in a full-height sheet. The booking supplies the stay,
 * reference, price and contact details, while the rating and review are requested separately by
 * hotel and locale. Until that request settles, a loader takes the place of the whole page. The
 * components further down each draw one section from the same hotel record.
 */
import dayjs from 'dayjs';
import { ScrollView, View } from 'react-native';

import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { useAppSelector } from '@/core/store/hooks';
import type { BookingHotel } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { GuestsAndNights } from './GuestsAndNights';
import { HotelContact } from './HotelContact';
import { HotelImage } from './HotelImage';
import { HotelReviews } from './HotelReviews';
import { styles as S } from './hotels.styles';
import { useHotelRating } from './useHotelRating';

type HotelDetailsProps = { hotel: BookingHotel; isVisible: boolean; onClose: () => void };

export function HotelDetails({ hotel, isVisible, onClose }: HotelDetailsProps) {
  const locale = useAppSelector(state => state.locale.locale);
  // Runs whether or not the sheet is visible, so mounting this component is enough to request the
  // rating. Making the call depend on `isVisible` would break the rules of hooks.
  const { isLoading, rating, review } = useHotelRating(hotel.hotelId, locale);

  // Loading is the one thing that holds the page back. If it ends without a rating, the stay and
  // the contact details still appear, and `HotelReviews` deals with the missing values.
  return (
    <CorvantaActionSheet
      testID="hotels-actionSheet"
      title={i18n.t('hotelDetails.yourHotel')}
      isVisible={isVisible}
      fullHeight
      showCloseButton
      onClose={onClose}
    >
      <View style={S.modalContainer}>
        {isLoading ? (
          <CorvantaLoader />
        ) : (
          <ScrollView>
            <View style={S.hotelImage}>
              <HotelImage address={hotel.hotelInfo?.image ?? ''} style={S.hotelImage} />
            </View>
            <View style={S.hotelContainer}>
              <CorvantaText
                role="heading"
                variant="FunctionalHeadingXS"
                colour={Colours.Core.CoreNavy}
              >
                {hotel.hotelName}
              </CorvantaText>
              <HotelReviews rating={rating} review={review} />
              <Stay hotel={hotel} />
            </View>
            <BookedAs hotel={hotel} />
            <HotelContact hotel={hotel} market={locale} />
            <Description text={hotel.hotelInfo?.description ?? ''} />
          </ScrollView>
        )}
      </View>
    </CorvantaActionSheet>
  );
}

type OfHotel = { hotel: BookingHotel };

/**
 * Rooms aren't grouped: two of the same type make two lines starting with '1x'. As types can
 * repeat, the position serves as the key.
 */
const Stay = ({ hotel: { checkInDate, hotelInfo, numberOfNights } }: OfHotel) => (
  <>
    {checkInDate && (
      <CorvantaText variant="BodyLBold" style={S.duration}>
        {describeStay(checkInDate, numberOfNights)}
      </CorvantaText>
    )}
    {hotelInfo?.rooms?.map(({ roomType }, index) => (
      <CorvantaText key={index}>{`1x ${roomType ?? ''}`}</CorvantaText>
    ))}
    <GuestsAndNights guestCount={hotelInfo?.guestCount} numberOfNights={numberOfNights} />
  </>
);

const DAY = 'ddd D MMM YYYY';

/**
 * The last day is worked out from the nights: 2024-06-03 with 2 nights gives 'Mon 3 Jun 2024 - Wed
 * 5 Jun 2024'. Without a number of nights, or with zero, the first day stands alone.
 */
function describeStay(checkInDate: string, nights: number | null) {
  // Day.js reads a date without a time as local midnight, so the day doesn't shift with the
  // phone's time zone.
  const arrival = dayjs(checkInDate);
  if (!nights) return arrival.format(DAY);
  // `add` returns a new object, so `arrival` keeps the first day.
  return `${arrival.format(DAY)} - ${arrival.add(nights, 'day').format(DAY)}`;
}

/**
 * The amount is shown as it comes, with no currency or rounding added. If it is missing, its label
 * stays with nothing beneath it.
 */
const BookedAs = ({ hotel: { itemRef, hotelInfo } }: OfHotel) => (
  <View style={[S.contentBox, S.bookingBox]}>
    <View style={S.bookingPart}>
      <CorvantaText>{i18n.t('hotelDetails.bookingRef')}</CorvantaText>
      <CorvantaText variant="BodyXLBold">{itemRef}</CorvantaText>
    </View>
    <View>
      <CorvantaText>{i18n.t('hotelDetails.total')}</CorvantaText>
      <CorvantaText variant="BodyXLBold">{hotelInfo?.payment?.amount}</CorvantaText>
    </View>
  </View>
);

/** The service writes a line break as a backslash followed by an "n". */
const Description = ({ text }: { text: string }) => (
  <View style={S.description}>
    <CorvantaText role="heading" variant="BodyLBold">
      {i18n.t('hotelDetails.description')}
    </CorvantaText>
    <CorvantaText>{text.replaceAll('\\n', '\n')}</CorvantaText>
  </View>
);
