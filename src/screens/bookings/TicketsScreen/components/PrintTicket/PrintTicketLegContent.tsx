/*
 * Draws one ticket from top to bottom: journey or validity, barcode, wallet button and reference
 * numbers. PrintTicketLegContent looks up the product that the ticket is for and hands it, with
 * the leg, to the small stateless components below. The booking is read from the store, so a
 * change there redraws the ticket even though PrintTicket is memoised. With `isABS` the layout is
 * for a local train, without times, seat, wallet button, gate advice, train number or booking
 * reference.
 */
import { View } from 'react-native';

import { displayDate } from '@/components/legacy/dates/dates';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { serviceClassColour } from '@/components/shared/JourneyLegs/serviceClassColour';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { useAppSelector } from '@/core/store/hooks';
import { getPassengerName, isAbsOrigin, isCVTrain } from '@/data/bookings/rules';
import { getBookingByPNR } from '@/data/bookings/selectors';
import type { BookingPassenger, Leg, Product, Ticket } from '@/data/bookings/state';
import { i18n, uppercaseI18n } from '@/localisation';

import { getProductsBasedOnTicket } from '../../rules/ticketOfLeg';
import { AddToWallet } from '../AddToWallet';
import { GateArrivalTime } from '../GateArrivalTime';
import { Barcode } from './Barcode';
import { styles as S } from './PrintTicketLegContent.styles';

/** Accompanies a passenger in a wheelchair, whatever the class is called. */
const COMPANION_CLASS = 'WC_COMP';

type LegProps = { leg: Leg; product: Product | undefined };

type PrintTicketLegContentProps = {
  pnr: string;
  ticket: Ticket;
  /** The main train, even if the ticket is for the connecting one. */
  leg: Leg;
  /**
   * Has to be the value that the leg was found with, because it decides whether the leg's own
   * products are searched or those of its connecting train.
   */
  isABS: boolean;
};

export function PrintTicketLegContent({ pnr, ticket, leg, isABS }: PrintTicketLegContentProps) {
  // PrintTicket finds the leg with this same lookup, so the product is normally there. If it
  // isn't, the stations and the seat stay empty.
  const product = getProductsBasedOnTicket(leg, ticket, isABS);
  const booking = useAppSelector(state => getBookingByPNR(state, pnr));
  // Undefined if the booking or the passenger isn't found. The barcode is then described by its
  // ticket number alone.
  const passenger = booking?.details?.passengers?.find(({ id }) => id === ticket.passengerId);
  // A barcode is enough by itself. Without one, both wallet links are needed: a ticket with only
  // one of them keeps showing the loader.
  const isReady = ticket.barcodeImage || (ticket.passBookLink && ticket.googlePassLink);
  return (
    <View style={S.tabContent}>
      {isABS ? <Validity product={product} /> : <Journey leg={leg} product={product} />}
      {isReady ? (
        <>
          <BarcodeBand passenger={passenger} ticket={ticket} leg={leg} isABS={isABS} />
          {/* In the wallet, nothing would say that the booking has changed. */}
          {!isABS && !booking?.isOutdated && <AddToWallet ticket={ticket} />}
        </>
      ) : (
        <View style={S.activityIndicatorHolder}>
          <CorvantaLoader />
        </View>
      )}
      {!isABS && (
        <View style={S.extraInfoRow}>
          <Fact label={i18n.t('ticketsScreen.label.trainNumber')} value={leg.serviceName} />
          <Fact label={i18n.t('ticketsScreen.label.pnrRef')} value={pnr} />
        </View>
      )}
      <View style={[S.ticketNumber, isABS && S.belowValidity]}>
        <Fact label={i18n.t('ticketsScreen.label.ticketNumber')} value={ticket.ticketNumber} />
      </View>
    </View>
  );
}

/**
 * Screen readers get the full station names, while the screen shows the short ones. An unknown
 * date is left out.
 */
const Journey = ({ leg, product }: LegProps) => (
  <>
    <View style={S.firstRow}>
      <Times leg={leg} />
      <View style={S.destinationAndDate}>
        <CorvantaText variant="BodyLBold" aria-label={getStations(product).join(' - ')}>
          {getStations(product).map(abbreviate).join(' - ')}
        </CorvantaText>
        {leg.timing?.departureDate && (
          <CorvantaText variant="BodyM">{displayDate(leg.timing.departureDate)}</CorvantaText>
        )}
      </View>
    </View>
    <PlaceOnTrain leg={leg} product={product} />
  </>
);

/**
 * Missing names are dropped before joining, so a single known station appears without a dash.
 */
const getStations = (product: Product | undefined) =>
  [product?.origin?.name, product?.destination?.name].filter(name => name != null);

/**
 * These are the first three letters and not official codes: "Rotterdam" becomes "ROT". Stations
 * that begin alike therefore look the same.
 */
const abbreviate = (station: string) => station.slice(0, 3).toUpperCase();

const Times = ({ leg: { timing } }: Pick<LegProps, 'leg'>) => (
  <View style={S.times}>
    <CorvantaText variant="FunctionalHeadingS" margin={spaceTokens.none}>
      {timing?.departs}
    </CorvantaText>
    <Icon icon="arrowThinRight" />
    <CorvantaText variant="FunctionalHeadingS" margin={spaceTokens.none}>
      {timing?.arrives}
    </CorvantaText>
  </View>
);

/**
 * The seat comes from the product, which belongs to this ticket, but the class comes from the leg.
 * Without a seat the labels remain, with nothing below them.
 */
function PlaceOnTrain({ leg, product }: LegProps) {
  const { code, name } = leg.classOfService ?? {};
  const { main, tint } = serviceClassColour(code);
  // The labels are also the React keys, so the two translations must differ in every language.
  const values = [
    [uppercaseI18n('ticketsScreen.label.coach'), product?.seat?.carriage],
    [uppercaseI18n('ticketsScreen.label.seat'), product?.seat?.seatNumber],
  ];
  // For a companion only the class name is hidden; coach and seat are still shown.
  return (
    <View style={S.secondRow}>
      <View style={S.places}>
        {values.map(([label, value]) => (
          <View key={label}>
            <CorvantaText variant="BodyS">{label}</CorvantaText>
            <CorvantaText variant="FunctionalHeadingS" colour={main} margin={spaceTokens.none}>
              {value}
            </CorvantaText>
          </View>
        ))}
      </View>
      {code !== COMPANION_CLASS && (
        <View style={[S.coaTextHolder, { backgroundColor: tint }]}>
          <CorvantaText variant="BodyMCollapsedBold" colour={main}>
            {name}
          </CorvantaText>
        </View>
      )}
    </View>
  );
}

/** A ticket for any local train of the day. Shows when it is valid instead of a train's times. */
function Validity({ product }: Pick<LegProps, 'product'>) {
  const validity = isAbsOrigin(product)
    ? 'ticketsScreen.label.abs.return'
    : 'ticketsScreen.label.abs.outbound';
  // The names are written in full here, so they need no separate label for screen readers.
  return (
    <View style={S.ABSContainer}>
      <CorvantaText variant="FunctionalHeadingXS" textAlign="center" margin={spaceTokens.none}>
        {getStations(product).join(' - ')}
      </CorvantaText>
      <CorvantaText variant="BodyShortM" textAlign="center">
        {i18n.t(validity)}
      </CorvantaText>
      <CorvantaText variant="BodyS" colour={Colours.Greyscale.SteelGrey} textAlign="center">
        {i18n.t('ticketsScreen.label.abs.smallPrint')}
      </CorvantaText>
    </View>
  );
}

type BarcodeBandProps = {
  passenger: BookingPassenger | undefined;
  ticket: Ticket;
  leg: Leg;
  isABS: boolean;
};

/**
 * The class code of the leg sets both the colour of the band and the choice of gate advice.
 * Without a barcode the band is still drawn, as the ticket may be ready through its wallet links
 * alone.
 */
function BarcodeBand({ passenger, ticket, leg, isABS }: BarcodeBandProps) {
  const classCode = leg.classOfService?.code;
  const ground = isABS ? S.plainSection : { backgroundColor: serviceClassColour(classCode).main };
  const number = `${i18n.t('ticketsScreen.label.ticketNumber')} ${ticket.ticketNumber}`;
  // Read aloud in place of the picture. The name comes first, which tells the codes of several
  // passengers apart.
  const label = passenger ? `${getPassengerName(passenger)}, ${number}` : number;
  // Gate advice needs a main train that passes `isCVTrain` and has a class code. GateArrivalTime
  // may still show nothing if the times are unknown.
  return (
    <View style={[S.centerColoredSection, ground]}>
      {ticket.barcodeImage && <Barcode picture={ticket.barcodeImage} label={label} />}
      {!isABS && isCVTrain(leg) && classCode && (
        <GateArrivalTime checkIn={ticket.checkIn} classCode={classCode} />
      )}
    </View>
  );
}

/**
 * The value is nested inside the label's text, so both wrap as one sentence. A null value leaves
 * just the label.
 */
const Fact = ({ label, value }: { label: string; value: string | null }) => (
  <CorvantaText variant="BodyM" textAlign="center">
    {label} <CorvantaText variant="BodyMBold">{value}</CorvantaText>
  </CorvantaText>
);
