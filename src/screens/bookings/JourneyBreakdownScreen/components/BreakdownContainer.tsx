/*
 * Turns the legs of one direction into a panel with a header and one BreakdownTrain for each
 * entry. The colours are chosen here and handed down, so that the header and the trains agree.
 * There can be more entries than legs, because a local train attached to a leg becomes an entry of
 * its own.
 */
import { Accordion } from '@/components/shared/Accordion';
import { serviceClassColour } from '@/components/shared/JourneyLegs';
import { Colours } from '@/components/shared/tokens';
import type { JourneyDirection } from '@/data/bookings/constants';
import { hasABS, isAOPCancelled, isPastDeparture } from '@/data/bookings/rules';
import type { Leg } from '@/data/bookings/state';

import { getBreakdownEntries } from '../rules/breakdownEntries';
import { BreakdownHeader } from './BreakdownHeader';
import { BreakdownTrain } from './BreakdownTrain';

type BreakdownContainerProps = {
  /** The trains of one direction. */
  legs: readonly Leg[];
  direction: JourneyDirection;
  /**
   * Passed for the way out when there is no way back. It changes the header's title and the
   * panel's test id.
   */
  oneWay?: boolean;
  openByDefault: boolean;
};

const { SilverGrey, SteelGrey } = Colours.Greyscale;

/** One direction of the journey, as a panel that opens and closes. */
export function BreakdownContainer({
  legs,
  direction,
  oneWay = false,
  openByDefault,
}: BreakdownContainerProps) {
  // Taken from the legs and not from the entries, where a local train may come first.
  const mainClass = legs[0]?.classOfService;
  // Grey covers the whole direction. With one of two trains cancelled and the departure still
  // ahead, both keep their colours.
  const isFaded = isPastDeparture(legs) || legs.every(isAOPCancelled);
  const getColours = (serviceClass: Leg['classOfService'] | undefined) =>
    isFaded ? { main: SteelGrey, tint: SilverGrey } : serviceClassColour(serviceClass?.code);
  const entries = getBreakdownEntries(legs);

  return (
    <Accordion
      testId={oneWay ? 'one-way' : direction}
      openByDefault={openByDefault}
      showDivider
      header={
        <BreakdownHeader
          colour={getColours(mainClass).main}
          direction={direction}
          oneWay={oneWay}
          date={legs[0]?.timing?.departureDate}
        />
      }
    >
      {entries.map((entry, index) => {
        // A local train is drawn in the colour of the one whose ticket includes it.
        const serviceClass = entry.isAddon ? mainClass : entry.classOfService;
        const { main, tint } = getColours(serviceClass);
        return (
          <BreakdownTrain
            // Local trains may have no ticket number.
            key={`${entry.products?.[0]?.ticketNumber} ${index}`}
            entry={entry}
            serviceClass={serviceClass}
            colour={main}
            tint={tint}
            hasAnAddOnLeg={hasABS(legs)}
            isDirect={entries.length === 1}
            isStationChange={index === 0 && entries.length > 1}
          />
        );
      })}
    </Accordion>
  );
}
