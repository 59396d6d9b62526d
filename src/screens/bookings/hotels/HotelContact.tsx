/*
 * Draws a hotel's address and phone number, a small map, and buttons for directions and the
 * hotel's page. A link that can't be built disables its button instead of removing it. Calls and
 * links all leave the app through one helper that catches failures, so the press handlers don't
 * wait for a result.
 */
import { View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { openPhoneCallLink, openUrl } from '@/core/services/links';
import type { BookingHotel } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { getHotelPage, getMapsLink } from './hotelLinks';
import { styles as S } from './hotels.styles';
import { Map } from './Map';

type HotelContactProps = {
  hotel: BookingHotel;
  /** The market code. */
  market: string;
};

/** The hotel's address, with links to a map, its phone number and its page. */
export function HotelContact({ hotel, market }: HotelContactProps) {
  // The record may lack its hotel information. The empty object then leaves both values undefined
  // instead of making the destructuring throw.
  const { telephone, location } = hotel.hotelInfo ?? {};
  // Shared by the map and the button below it, so both open the same place and both are disabled
  // when there is no link.
  const mapsLink = getMapsLink(hotel);

  // The map needs both coordinates. They are text, so '0' still counts as a position, which the
  // number 0 wouldn't.
  return (
    <>
      <View style={[S.contentBox, S.infoBox]}>
        <CorvantaText variant="BodyLBold">{i18n.t('hotelDetails.address')}</CorvantaText>
        <CorvantaText style={S.content}>{hotel.hotelAddress}</CorvantaText>
        <CorvantaText variant="BodyLBold">{i18n.t('hotelDetails.phone')}</CorvantaText>
        {telephone && (
          <Touchable
            testID="callHotel"
            onPress={() => void leaveApp(() => openPhoneCallLink(telephone))}
            style={S.telephone}
          >
            <TextWithIcon icon="phoneFilled" colourVariant="blue">
              {telephone}
            </TextWithIcon>
          </Touchable>
        )}
      </View>
      <View style={S.links}>
        {location?.latitude && location.longitude && (
          <Touchable
            testID="corvantaMap"
            aria-label={i18n.t('hotelDetails.links.map')}
            disabled={!mapsLink}
            pressedOpacity={CARD_PRESSED_OPACITY}
            onPress={() => void open(mapsLink)}
            style={S.map}
          >
            <Map latitude={location.latitude} longitude={location.longitude} altitude={200} />
          </Touchable>
        )}
        <LinkButton testId="openMap" text={i18n.t('hotelDetails.links.map')} link={mapsLink} />
        <LinkButton
          testId="hotelInfo"
          text={i18n.t('hotelDetails.links.hotel')}
          link={getHotelPage(hotel, market)}
        />
      </View>
    </>
  );
}

type LinkButtonProps = { testId: string; text: string; link: string | undefined };

const LinkButton = ({ testId, text, link }: LinkButtonProps) => (
  <Button
    testId={testId}
    text={text}
    variant={ButtonTypes.SECONDARY}
    rightIcon="link"
    rightIconSize={14}
    disabled={!link}
    onPressHandler={() => void open(link)}
  />
);

/**
 * The default serves the types, as a link may be undefined. A press without a link doesn't get
 * here, because the elements that call this are then disabled.
 */
const open = (link = '') => leaveApp(() => openUrl(link));

/** If the phone has no app for the address, nothing happens. */
async function leaveApp(leave: () => Promise<void>) {
  // `leave` is passed as a function so that an error thrown before it returns a promise is caught
  // too. Without the `await`, a rejection would slip past the catch.
  try {
    await leave();
  } catch (error) {
    console.log('Could not open a link of the hotel', error);
  }
}
