/*
 * Draws one direction of a booking as a header with date and class above a card listing its
 * trains. Everything shared is worked out first from the whole list: whether it is faded, which
 * train gives the class, and the colours. Each LegSection then gets its own leg plus those
 * results. The link to the breakdown comes last, for directions that are neither faded nor part of
 * a past booking.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { JourneyBreakdownScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { INBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { isABSLeg, isAOPCancelled, isPastDeparture } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';
import { ClassOfServiceEnum } from '@/data/schema/gateway.generated';
import { i18n } from '@/localisation';
import { useFontScale } from '@/platform/text';

import { styles } from './Legs.styles';
import { LegSection } from './LegSection';
import { serviceClassColour } from './serviceClassColour';

type LegsProps = {
  /** The trains of one direction, in the order they are shown. */
  journey: readonly Leg[];
  legDirection: JourneyDirection;
  pnr: string;
  past?: boolean;
};

const { Charcoal, MistGrey, SilverGrey, SteelGrey } = Colours.Greyscale;

/** In less room the class stands below the date. */
const NARROWEST_DATE = 150;

/** Next to a long class name only the year goes to a second line. */
const DAY = 'ddd,[\u00a0]DD[\u00a0]MMM YYYY';

export function Legs({ journey, legDirection, pnr, past = false }: LegsProps) {
  // The basis grows with the user's font size: at a scale of 1.5 it is 225. The hook has to run
  // before the early return, or the number of hooks would change when the list becomes empty.
  const flexBasis = NARROWEST_DATE * useFontScale();
  const [first] = journey;
  // An empty list must stop here, because every is true for an empty array and would count it as
  // cancelled.
  if (!first) return null;

  // One cancelled train isn't enough to fade a direction; all of them must be cancelled by the
  // operator.
  const isFaded = isPastDeparture(journey) || journey.every(isAOPCancelled);
  // A local train can come first in the list, but its class shouldn't head the direction. It does
  // so only if there is no other train.
  const mainTrain = journey.find(leg => !isABSLeg(leg)) ?? first;
  // Without a class both values are undefined, and the colours fall back to the premium ones.
  const { code, name } = mainTrain.classOfService ?? {};
  const classColour = serviceClassColour(code);
  const colour = isFaded ? SteelGrey : classColour.main;
  // Taken from the first train drawn, which may be a local one and not the main train.
  const departureDate = first.timing?.departureDate;

  // A WC_COMP direction has no badge, and its trains don't name that class either, since they are
  // compared with the same hidden name. Indexes are enough as keys because LegSection keeps no
  // state.
  return (
    <View testID={`${legDirection}-leg`} style={styles.direction}>
      <View style={styles.header}>
        <View style={[styles.date, { flexBasis }]}>
          <Icon
            icon="trainStreamlinedFilled"
            width={32}
            height={32}
            color={colour}
            style={legDirection === INBOUND && styles.mirrored}
          />
          <CorvantaText variant="BodyLBold" colour={SteelGrey} style={styles.dateText}>
            {departureDate && dayjs(departureDate).format(DAY)}
          </CorvantaText>
        </View>
        {code !== ClassOfServiceEnum.WC_COMP && (
          <View
            style={[styles.badge, { backgroundColor: isFaded ? SilverGrey : classColour.tint }]}
          >
            <CorvantaText variant="BodyM" colour={isFaded ? Charcoal : classColour.main}>
              {name}
            </CorvantaText>
          </View>
        )}
      </View>
      <View
        testID={`${legDirection}-leg-cta`}
        style={[styles.card, { borderTopColor: colour }, isFaded && { backgroundColor: MistGrey }]}
      >
        {journey.map((leg, index) => (
          <LegSection
            key={index}
            leg={leg}
            hasOtherClass={leg.classOfService?.name !== name}
            isFaded={isFaded}
            isLast={index === journey.length - 1}
          />
        ))}
        {!isFaded && !past && <BreakdownLink pnr={pnr} defaultOpenDirection={legDirection} />}
      </View>
    </View>
  );
}

type BreakdownLinkProps = { pnr: string; defaultOpenDirection: JourneyDirection };

/**
 * The props are handed to the screen as they are, so a prop added here also becomes one of the
 * screen's.
 */
function BreakdownLink(passProps: BreakdownLinkProps) {
  const { push } = useNavigation();
  return (
    <Touchable
      testID="journey-breakdown-cta"
      onPress={() => void push({ name: JourneyBreakdownScreen, passProps })}
      style={styles.link}
    >
      <CorvantaText variant="BodyLBold" colour={Colours.Shades.BlueShade20}>
        {i18n.t('journeyBreakdownScreen.nav.title')}
      </CorvantaText>
      <Icon icon="arrowInCircleRightFilled" color={Colours.Shades.BlueShade20} />
    </Touchable>
  );
}
