/*
 * Shows one line of advice on when to be at the gate, or nothing if the times it needs are
 * unknown. The class code decides which function builds the advice, and each returns a text with a
 * kind that ends up in the test ID.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import type { Ticket } from '@/data/bookings/state';
import { i18n } from '@/localisation';

/** Minutes before departure. Zero counts as unknown. */
type CheckInTimes = NonNullable<Ticket['checkIn']>;

const BUSINESS_CLASSES = ['BP', 'PREMIUM'];

function getAdvice({ latestArrivalTime, earliestArrivalTime }: CheckInTimes) {
  if (latestArrivalTime && earliestArrivalTime) {
    const times = { latestArrivalTime, earliestArrivalTime };
    return { kind: 'range', text: i18n.t('ticket.gateArrivalTime.standardWithRange', times) };
  }
  // At most one time is known here. `||` skips a zero, which `??` would keep: 0 and 90 give 90. If
  // neither is known, the result is falsy and counts as no advice.
  const time = latestArrivalTime || earliestArrivalTime;
  return time && { kind: 'fixed', text: i18n.t('ticket.gateArrivalTime.standardFixed', { time }) };
}

/** Travellers in the business classes can arrive until the gates close. */
const getBusinessAdvice = ({ gateCloseTime }: CheckInTimes) =>
  gateCloseTime && {
    kind: 'business',
    text: i18n.t('ticket.gateArrivalTime.business', { gateCloseTime }),
  };

type GateArrivalTimeProps = { checkIn: CheckInTimes | null; classCode: string };

export function GateArrivalTime({ checkIn, classCode }: GateArrivalTimeProps) {
  const isBusiness = BUSINESS_CLASSES.includes(classCode);
  const advice = checkIn && (isBusiness ? getBusinessAdvice : getAdvice)(checkIn);
  // Also catches a zero passed on by the functions above.
  if (!advice) return null;
  return (
    <CorvantaText
      testID={`gateArrivalTime-${advice.kind}`}
      variant="BodyShortM"
      colour={Colours.Greyscale.White}
      textAlign="center"
    >
      {advice.text}
    </CorvantaText>
  );
}
