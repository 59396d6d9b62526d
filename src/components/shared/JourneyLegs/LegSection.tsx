/*
 * Draws one train within a direction's card: a note on top, then departure and arrival side by
 * side with an arrow between them. Legs decides what depends on the other trains, such as fading,
 * the divider and whether the class differs from the heading. The rest comes from the leg itself.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Pair } from '@/components/shared/Pair';
import { Colours } from '@/components/shared/tokens';
import { isABSLeg, isRunning } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { styles } from './Legs.styles';
import { sayDuration } from './sayDuration';

type LegSectionProps = {
  leg: Leg;
  /** Than the one in the heading. */
  hasOtherClass: boolean;
  /**
   * Belongs to the whole direction, so one cancelled train among running ones keeps its dark text.
   */
  isFaded: boolean;
  isLast: boolean;
};

const { Charcoal, SteelGrey } = Colours.Greyscale;

export function LegSection({ leg, hasOtherClass, isFaded, isLast }: LegSectionProps) {
  const colour = isFaded ? SteelGrey : Charcoal;
  // Valid on any train of the day, so there are no times.
  const hasTimes = !isABSLeg(leg);

  return (
    <View style={!isLast && styles.divided}>
      <LegNote leg={leg} hasOtherClass={hasOtherClass} />
      <Pair
        arrow={<Icon icon="arrowThinRight" color={Charcoal} style={styles.arrow} />}
        style={styles.ends}
      >
        <LegEnd
          time={hasTimes ? leg.timing?.departs : undefined}
          station={leg.origin?.name}
          colour={colour}
        />
        <LegEnd
          time={hasTimes ? leg.timing?.arrives : undefined}
          station={leg.destination?.name}
          colour={colour}
        />
      </Pair>
    </View>
  );
}

export const CancelledLabel = () => (
  <CorvantaText testID="cancelledLabel" colour={Colours.Messaging.ErrorRed}>
    {i18n.t('dashboard.label.cancelledTrain')}
  </CorvantaText>
);

/**
 * The order of the checks matters. A train that isn't running gets the cancelled label even if it
 * is a local one, and a local train gets its fixed text before duration or class is looked at.
 */
function LegNote({ leg, hasOtherClass }: Pick<LegSectionProps, 'leg' | 'hasOtherClass'>) {
  if (!isRunning(leg)) return <CancelledLabel />;
  const duration = leg.timing?.duration;
  const serviceClass = hasOtherClass && leg.classOfService?.name;
  // A missing part is dropped along with its separator. 60 minutes in another class give '1 hr 0
  // mins · Standard', and in the heading's class just '1 hr 0 mins'. With no parts the text is
  // empty and nothing is drawn.
  const note = isABSLeg(leg)
    ? i18n.t('bookingDetails.anySNCB')
    : [duration && sayDuration(duration), serviceClass].filter(Boolean).join(' · ');
  return note ? (
    <CorvantaText variant="BodyM" colour={SteelGrey}>
      {note}
    </CorvantaText>
  ) : null;
}

type LegEndProps = { time?: string | null; station?: string | null; colour: string };

const LegEnd = ({ time, station, colour }: LegEndProps) => (
  <>
    {time && (
      <CorvantaText variant="FunctionalHeadingM" colour={colour} margin={0}>
        {time}
      </CorvantaText>
    )}
    <CorvantaText variant="BodyXL" colour={colour}>
      {station}
    </CorvantaText>
  </>
);
