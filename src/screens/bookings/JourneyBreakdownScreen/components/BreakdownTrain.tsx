/*
 * Draws one train as two stations. The first section carries what concerns the ride, such as the
 * class, the duration and a cancellation, and the second adds advice for the arrival.
 * getBreakdownDetails decides most of what is shown; whether the train runs and which gate message
 * it gets are checked here. A solid line joins the two stations, and a dashed one leads on from
 * the second if the traveller changes there.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { CancelledLabel, sayDuration } from '@/components/shared/JourneyLegs';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { borderRadiusToken, spaceTokens } from '@/components/shared/tokens';
import { isCVTrain, isRunning } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';
import { ClassOfServiceEnum } from '@/data/schema/gateway.generated';
import { i18n } from '@/localisation';

import type { BreakdownEntry } from '../rules/breakdownEntries';
import { getBreakdownDetails } from '../rules/getBreakdownDetails';
import { BreakdownSection } from './BreakdownSection';
import { LocalTrainValidity } from './LocalTrainValidity';
import { StationAdvice } from './StationAdvice';

type BreakdownTrainProps = {
  entry: BreakdownEntry;
  /**
   * For a local train this is the class of the main train, which lends it its colour. Its name
   * isn't shown there.
   */
  serviceClass: Leg['classOfService'] | undefined;
  colour: string;
  /**
   * The background of the class badge, whose text is in the main colour.
   */
  tint: string;
  /**
   * Describes the whole direction, so it is true for the main train as well as for the local one.
   */
  hasAnAddOnLeg: boolean;
  /**
   * Counts entries, not legs: one leg with a local train attached makes two entries, and neither
   * is direct.
   */
  isDirect: boolean;
  /** The traveller changes trains at its destination. */
  isStationChange: boolean;
};

/** One train, from its first station to its last. */
export function BreakdownTrain({
  entry,
  serviceClass,
  colour,
  tint,
  hasAnAddOnLeg,
  isDirect,
  isStationChange,
}: BreakdownTrainProps) {
  // Without a code there is no class badge, and the gate message is the standard one.
  const serviceClassCode = serviceClass?.code;
  // Times and duration are undefined for a local train, and the sections leave them out. The
  // duration is compared with undefined below, so that 0 would still be shown as text.
  const shown = getBreakdownDetails({ leg: entry, serviceClassCode, hasAnAddOnLeg, isDirect });

  return (
    <>
      <BreakdownSection
        line="train"
        colour={colour}
        stationName={shown.originStationName}
        time={shown.originTime}
        logo={shown.logo}
        operator={entry.serviceType?.name ?? undefined}
      >
        {!isRunning(entry) && <CancelledLabel />}
        {isRunning(entry) && isCVTrain(entry) && !entry.isAddon && (
          <GateMessage
            type={serviceClassCode === ClassOfServiceEnum.BP ? 'business' : 'standard'}
          />
        )}
        {shown.showServiceClass && (
          <View testID="serviceClass" style={[styles.badge, { backgroundColor: tint }]}>
            <CorvantaText variant="BodyM" colour={colour} margin={0}>
              {serviceClass?.name}
            </CorvantaText>
          </View>
        )}
        {shown.showDirectOrignBrusselsMessage && <StationAdvice station="brussels" />}
        {shown.absMessageDirection && <LocalTrainValidity direction={shown.absMessageDirection} />}
        {shown.duration !== undefined && (
          <TextWithIcon icon="train2Filled" colourVariant="grey" textVariant="BodyM">
            {sayDuration(shown.duration)}
          </TextWithIcon>
        )}
      </BreakdownSection>
      <BreakdownSection
        line={isStationChange ? 'change' : undefined}
        colour={colour}
        stationName={shown.destinationStationName}
        time={shown.destinationTime}
      >
        {shown.showAmsRotMessage ? (
          <StationAdvice station={shown.hasAmsLeg ? 'amsterdam' : 'rotterdam'} />
        ) : (
          shown.showDirectDestinationBrusselsMessage && <StationAdvice station="brussels" />
        )}
      </BreakdownSection>
    </>
  );
}

/**
 * The type selects both the translation and the test id. BP gets the business text, and any other
 * class the standard one.
 */
const GateMessage = ({ type }: { type: 'business' | 'standard' }) => (
  <CorvantaText testID={`gateMessage-${type}`} variant="BodyM" margin={0}>
    {i18n.t(`journeyBreakdownScreen.gateArrivalTime.${type}`)}
  </CorvantaText>
);

/**
 * Without alignSelf the badge would stretch across the whole column instead of fitting its text.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: spaceTokens.xxs,
    paddingHorizontal: spaceTokens.xs,
    borderRadius: borderRadiusToken,
  },
});
