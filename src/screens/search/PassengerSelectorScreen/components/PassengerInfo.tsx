/*
 * Chooses the note below a passenger row from its type and the current counts. The conditions are
 * tested in turn, and a row that meets none gets no note. Warnings appear in a box, plain
 * information as text.
 */
import type { ReactElement } from 'react';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { NotificationBox } from '@/components/shared/Notification';
import type { PassengerRowType } from '@/components/shared/PassengerSelect/texts';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import type { PassengerCounts } from '@/screens/search/rules/passengers';

const { SteelGrey } = Colours.Greyscale;

/**
 * The keys 'child' and 'infant' must equal the row types, because the last case uses the type as
 * the key.
 */
const passengerInfos = {
  wheelChair: 'passengerSelector.adult.wheelChair.info',
  youth: 'passengerSelector.youth.info',
  child: 'passengerSelector.child.info',
  infant: 'passengerSelector.infant.info',
} as const;

/** Information about the passengers selected in this row. */
export function getPassengerInfo(
  type: PassengerRowType,
  counts: PassengerCounts,
): ReactElement | undefined {
  // In an ordinary booking the adult row has no note.
  if (type === 'adult' && counts.wheelChair && counts.adult > 0) {
    return (
      <NotificationBox variant="warning" testID="wheelchair">
        <CorvantaText variant="BodyMCollapsed" colour={SteelGrey}>
          {i18n.t(passengerInfos.wheelChair)}
        </CorvantaText>
      </NotificationBox>
    );
  }
  // Only for young people travelling without an adult: 2 youths get the warning, 2 youths and 1
  // adult don't.
  if (type === 'youth' && counts.adult === 0 && counts.youth > 0) {
    return (
      <NotificationBox variant="warning" testID="youth">
        <HyperLinkText
          string={i18n.t(passengerInfos.youth)}
          variant="BodyMCollapsed"
          linkVariant="BodyMCollapsedLink"
        />
      </NotificationBox>
    );
  }
  if ((type === 'child' || type === 'infant') && counts[type] > 0) {
    return (
      <CorvantaText variant="BodyMCollapsed" colour={SteelGrey}>
        {i18n.t(passengerInfos[type])}
      </CorvantaText>
    );
  }
  // Seniors and companions always end here, as do rows with a count of 0.
  return undefined;
}
