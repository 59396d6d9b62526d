/*
 * Shows where the traveller sits: coach, seats and a badge with the travel class, then a message
 * about the gates and the button for the tickets. getCoachAndSeatInfo decides whether anything
 * appears at all; without its result the ticket button is missing too. The class comes from the
 * first leg and sets both the badge and the wording of the gate message, while the text colour is
 * chosen by the caller.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { ONBOARD } from '@/data/bookings/constants';
import type { TravelStateCode } from '@/data/bookings/constants';
import { hasCVLeg } from '@/data/bookings/rules';
import type { LegGroup } from '@/data/bookings/rules';
import { ClassOfServiceEnum } from '@/data/schema/gateway.generated';
import { i18n, uppercaseI18n } from '@/localisation';

import { getCoachAndSeatInfo } from './coachAndSeats';
import { ViewTickets } from './TicketActions';

const { GreenTint90, NavyTint90, PlumTint90 } = Colours.Shades;

/**
 * The record type demands a ground for each class, so a new class in the schema fails to compile
 * until it has one here. WC_COMP needs its entry for that reason, although its badge isn't drawn.
 */
const badgeGrounds: Record<ClassOfServiceEnum, string> = {
  STANDARD: GreenTint90,
  STD: GreenTint90,
  CR_STANDARD: GreenTint90,
  PLUS: PlumTint90,
  SP: PlumTint90,
  COMFORT: PlumTint90,
  ORBELLE: NavyTint90,
  BP: NavyTint90,
  PREMIUM: NavyTint90,
  WC_COMP: NavyTint90,
};

type CoachSeatsTravelClassProps = {
  /**
   * Only passed on to the ticket button.
   */
  pnr: string;
  activeLegs: LegGroup;
  /**
   * Colours the icon, the values and the badge's text. The badge's ground comes from the class
   * code instead.
   */
  travelClassColour: string;
  travelState: TravelStateCode;
};

/** The coach and seats, once the tickets are on the phone. */
export function CoachSeatsTravelClass({
  pnr,
  activeLegs,
  travelClassColour: colour,
  travelState,
}: CoachSeatsTravelClassProps) {
  const places = getCoachAndSeatInfo(activeLegs);
  if (!places) return null;

  // The label counts all of seats. seatsMore is null when no extra count is to be shown, and then
  // becomes an empty string, which Place leaves out.
  const { coach, seats, seatsText, seatsMore } = places;
  // The legs may be empty or have no class. Then the code is undefined, there is no badge, and the
  // gate message is the standard one.
  const { code, name } = activeLegs.legs[0]?.classOfService ?? {};
  // The gates matter only until boarding, so the message goes once the state is on board.
  const hasGates = hasCVLeg(activeLegs.legs) && travelState !== ONBOARD;
  return (
    <>
      <View style={styles.places}>
        <Icon icon="seatSolid" width={32} height={32} color={colour} />
        <Place label={uppercaseI18n('tripInfo.coach')} value={coach} colour={colour} />
        <Place
          label={uppercaseI18n('tripInfo.seats', { count: seats.length })}
          value={seatsText}
          more={seatsMore === null ? '' : i18n.t('tripInfo.seatsMore', { count: seatsMore })}
          colour={colour}
          testID="seat-text"
        />
        {code && code !== ClassOfServiceEnum.WC_COMP && (
          <View
            testID={`travel-class-${code}`}
            style={[styles.badge, { backgroundColor: badgeGrounds[code] }]}
          >
            <CorvantaText variant="BodySBold" colour={colour}>
              {name}
            </CorvantaText>
          </View>
        )}
      </View>
      {hasGates && <GateMessage showBusinessGateMessage={code === ClassOfServiceEnum.BP} />}
      <ViewTickets pnr={pnr} />
    </>
  );
}

type PlaceProps = { label: string; value: string; more?: string; colour: string; testID?: string };

/**
 * The extra count is nested in the value's text so that it continues on the same line in a smaller
 * type. Its leading space is inside the template string because JSX would drop a space at the
 * start of a line.
 */
const Place = ({ label, value, more = '', colour, testID }: PlaceProps) => (
  <View>
    <CorvantaText variant="BodyS" colour={Colours.Greyscale.SteelGrey}>
      {label}
    </CorvantaText>
    <CorvantaText testID={testID} variant="BodyXLBold" colour={colour}>
      {value}
      {more !== '' && (
        <CorvantaText testID="seats-more" variant="BodyS" colour={colour}>
          {` ${more}`}
        </CorvantaText>
      )}
    </CorvantaText>
  </View>
);

/**
 * Only the class BP gets the business wording. PREMIUM has the same badge ground but the standard
 * message.
 */
const GateMessage = ({ showBusinessGateMessage }: { showBusinessGateMessage: boolean }) => (
  <CorvantaText
    testID={`gateMessage-${showBusinessGateMessage ? 'business' : 'standard'}`}
    variant="BodyM"
    colour={Colours.Greyscale.SteelGrey}
    textAlign="center"
  >
    {i18n.t(
      showBusinessGateMessage
        ? 'dashboard.gateArrivalTime.business'
        : 'dashboard.gateArrivalTime.standard',
    )}
  </CorvantaText>
);

/**
 * On narrow screens, or with large text, the items wrap onto another row, which is what rowGap is
 * for.
 */
const styles = StyleSheet.create({
  places: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spaceTokens.s,
    rowGap: spaceTokens.xs,
  },
  badge: { paddingVertical: spaceTokens.xxs, paddingHorizontal: spaceTokens.xs, borderRadius: 4 },
});
