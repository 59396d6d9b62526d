/*
 * Draws the card of one train and opens its tickets or its seat page. The caller chooses the
 * train, the direction and the products, while the card takes its look from `activeLeg`: if that
 * leg isn't running, the card is faded, says nothing of the journey type and has its buttons
 * disabled. Station names come from the first product and, failing that, from the leg. What the
 * seat page posts goes back to the caller through `handleWebviewPostMessage`.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { getImageAspectRatio } from '@/components/shared/getImageAspectRatio';
import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import { Icon } from '@/components/shared/Icon';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { TicketsScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { STATION_UIC_CODES } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { canChangeSeat, isRunning } from '@/data/bookings/rules';
import type { Leg, Product, SearchType } from '@/data/bookings/state';
import type { PostMessageType } from '@/data/webMessages/types';
import { i18n } from '@/localisation';
import { useBookingPages } from '@/screens/bookings/hooks';
import { Logos } from '@/screens/bookings/rules/operatorLogos';
import { getVireoStationByUic } from '@/stations/lookup';

export type TicketsProps = {
  /** The first one names the stations, or else the train. */
  products: Product[];
  /**
   * Chooses between the return and the one-way label, and has no effect on a train that isn't
   * running.
   */
  returnTrip: boolean;
  /**
   * Decides the logo, the faded look and the seat button, and stands in for a product without
   * stations.
   */
  activeLeg: Leg;
  direction: JourneyDirection;
  reference: string;
  lastName: string;
  searchType: SearchType;
  handleWebviewPostMessage: (type: PostMessageType) => void;
  /**
   * The times and names are shown together or not at all: if either time or `passengerNames` is
   * missing or empty, the whole block is left out.
   */
  departureDateTime?: string;
  arrivalDateTime?: string;
  passengerNames: string;
  /** Whether this is a local train from or to any Belgian station. */
  isABS?: boolean;
};

const { Charcoal, SteelGrey } = Colours.Greyscale;
const LOGO_HEIGHT = 24;

/** A card for one train, shaped like a ticket. */
export function Tickets({
  products: [product],
  returnTrip,
  activeLeg,
  direction,
  reference,
  lastName,
  searchType,
  handleWebviewPostMessage,
  departureDateTime,
  arrivalDateTime,
  passengerNames,
  isABS = false,
}: TicketsProps) {
  const { push } = useNavigation();
  const locale = useAppSelector(state => state.locale.locale);
  const { openBookingPage } = useBookingPages({
    pnr: reference,
    lastName,
    handlePostMessage: handleWebviewPostMessage,
  });
  // Has to stay below the hooks, which must run in the same order on each render. An empty
  // `products` list ends here, without a card.
  if (!product) return null;

  const isFaded = !isRunning(activeLeg);
  // Passes the leg itself with its direction and `isABS`, so the tickets screen is told which
  // train was pressed.
  const openTickets = () =>
    void push({
      name: TicketsScreen,
      passProps: { pnr: reference, genericLeg: activeLeg, direction, searchType, isABS },
    });

  // The title joins whichever cities are known: London and Paris give "London - Paris", and a
  // single known city stands alone without a dash. The seat button is left out if this leg's seats
  // can't be changed, whereas the ticket button stays and is merely disabled when the card is
  // faded.
  return (
    <View style={S.ticketWrapper} testID="ticket-wrapper">
      <View style={S.ticketTopCircle} />
      <View style={S.ticketCard({ isFaded })}>
        <OperatorLogo serviceType={activeLeg.serviceType} isABS={isABS} />
        {!isFaded && <JourneyType returnTrip={returnTrip} />}
        <View style={S.ticketTitle}>
          <CorvantaText variant="BodyXLBold" colour={isFaded ? SteelGrey : Colours.Core.CoreNavy}>
            {[
              getCity(product.origin, locale) ?? getCity(activeLeg.origin, locale),
              getCity(product.destination, locale) ?? getCity(activeLeg.destination, locale),
            ]
              .filter(Boolean)
              .join(' - ')}
          </CorvantaText>
        </View>
        {departureDateTime && arrivalDateTime && passengerNames && (
          <View style={S.ticketInfo}>
            <View style={S.ticketDateTime}>
              <CorvantaText variant="BodyM">{departureDateTime}</CorvantaText>
              <Icon icon="singleJourney" width={16} color={Charcoal} style={S.dateArrow} />
              <CorvantaText variant="BodyM">{arrivalDateTime}</CorvantaText>
            </View>
            <TextWithIcon icon="user" colourVariant="grey" textVariant="BodyM">
              {passengerNames}
            </TextWithIcon>
          </View>
        )}
        {canChangeSeat([activeLeg]) && (
          <View style={S.ticketButtonContainer}>
            <Button
              text={i18n.t('common.viewOrChangeSeats')}
              variant={ButtonTypes.SECONDARY}
              leftIcon="seatSolid"
              leftIconSize={16}
              testId="view-seats"
              disabled={isFaded}
              onPressHandler={() => openBookingPage('seats', { direction })}
            />
          </View>
        )}
        <Button
          text={i18n.t('common.viewYourTickets')}
          leftIcon="ticketsFilled"
          leftIconSize={16}
          testId="view-tickets"
          disabled={isFaded}
          onPressHandler={openTickets}
        />
      </View>
      <View style={S.ticketBottomCircle} />
    </View>
  );
}

/** "Any Belgian station" has no city, so the ticket's own name for it is used. */
function getCity(station: Leg['origin'], locale: string) {
  const uic = station?.uic ?? '';
  // Compared as a number, so leading zeros make no difference. A code that can't be read as a
  // number gives NaN, which matches nothing.
  const isAnyStation = Number.parseInt(uic, 10) === STATION_UIC_CODES.anyBelgianStation;
  // Needs `||` rather than `??`: for the any-station code the left side is `false`, which `??`
  // would return as it is. An unknown code also falls back to the station's own name. Without a
  // station the result is undefined, and the caller tries the leg next.
  return (!isAnyStation && getVireoStationByUic({ uic, locale })?.city) || station?.name;
}

type OperatorLogoProps = { serviceType: Leg['serviceType']; isABS: boolean };

function OperatorLogo({ serviceType, isABS }: OperatorLogoProps) {
  // Checked before `isABS` is looked at, so even a local train needs a service code to have a
  // logo.
  if (!serviceType?.code) return null;
  // A local train takes the 'SB' logo whatever its service code. The lookup may find nothing,
  // which the image below allows for.
  const logo = Logos[isABS ? 'SB' : serviceType.code];
  // The width follows from the fixed height and the picture's own proportions. Without a picture
  // the ratio is 1.5, so 24 points of height keep a space 36 points wide.
  return (
    <View style={S.ticketLogoContainer} testID="logo">
      <Image
        source={logo}
        aria-label={serviceType.name ?? undefined}
        style={{ height: LOGO_HEIGHT, aspectRatio: logo ? getImageAspectRatio(logo) : 1.5 }}
      />
    </View>
  );
}

const JourneyType = ({ returnTrip }: { returnTrip: boolean }) => (
  <View style={[S.ticketTopRight, styles.besideLogo]} testID="journeyTypeText">
    <Icon
      icon={returnTrip ? 'returnJourney' : 'singleJourney'}
      width={16}
      height={16}
      color={Charcoal}
    />
    <View style={S.ticketJourneyText}>
      <CorvantaText variant="BodyM">
        {i18n.t(returnTrip ? 'common.return' : 'common.oneWay')}
      </CorvantaText>
    </View>
  </View>
);

/**
 * Takes the logo's height, so a change to `LOGO_HEIGHT` resizes the logo and this label together.
 */
const styles = StyleSheet.create({ besideLogo: { top: spaceTokens.m, height: LOGO_HEIGHT } });
