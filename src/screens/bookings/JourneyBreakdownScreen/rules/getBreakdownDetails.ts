import type { ImageSourcePropType } from 'react-native';

import { INBOUND, OUTBOUND, STATION_UIC_CODES } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { isABSLeg, isAmsLeg, isAmsRotLeg } from '@/data/bookings/rules';
import { ClassOfServiceEnum } from '@/data/schema/gateway.generated';
import { Logos } from '@/screens/bookings/rules/operatorLogos';

import type { BreakdownEntry } from './breakdownEntries';

type Station = BreakdownEntry['origin'];

type BreakdownWish = {
  leg: BreakdownEntry;
  serviceClassCode: string | null | undefined;
  /** Whether a local train to or from any Belgian station belongs to this direction. */
  hasAnAddOnLeg: boolean;
  /** Whether one train covers the whole direction. */
  isDirect: boolean;
};

type BreakdownDetails = {
  originStationName: string;
  originTime?: string;
  destinationStationName: string;
  destinationTime?: string;
  /** In minutes. */
  duration?: number;
  logo?: ImageSourcePropType;
  showServiceClass: boolean;
  /** The ticket also covers the other stations of Brussels. */
  showDirectOrignBrusselsMessage: boolean;
  showDirectDestinationBrusselsMessage: boolean;
  /** The side of the main train on which the local train runs. */
  absMessageDirection?: JourneyDirection;
  showAmsRotMessage: boolean;
  hasAmsLeg: boolean;
};

const isBrussels = (station: Station) => Number(station?.uic) === STATION_UIC_CODES.brussels;

/** What the breakdown shows for one train. */
export function getBreakdownDetails({
  leg,
  serviceClassCode,
  hasAnAddOnLeg,
  isDirect,
}: BreakdownWish): BreakdownDetails {
  const { origin, destination, timing, serviceType, isAddon } = leg;
  const hasFreeTransfer = isDirect && !hasAnAddOnLeg;
  return {
    originStationName: origin?.name ?? '',
    destinationStationName: destination?.name ?? '',
    ...(isAddon
      ? { absMessageDirection: isBrussels(origin) ? OUTBOUND : INBOUND }
      : {
          originTime: timing?.departs ?? undefined,
          destinationTime: timing?.arrives ?? undefined,
          duration: timing?.duration ?? undefined,
        }),
    logo: Logos[isABSLeg(leg) ? 'SB' : (serviceType?.code ?? '')],
    showServiceClass:
      !isAddon && Boolean(serviceClassCode) && serviceClassCode !== ClassOfServiceEnum.WC_COMP,
    showDirectOrignBrusselsMessage: hasFreeTransfer && isBrussels(origin),
    showDirectDestinationBrusselsMessage: hasFreeTransfer && isBrussels(destination),
    showAmsRotMessage: isAmsRotLeg([leg]),
    hasAmsLeg: isAmsLeg(leg),
  };
}
