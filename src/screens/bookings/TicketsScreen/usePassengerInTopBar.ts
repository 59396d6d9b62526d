import { useLayoutEffect } from 'react';

import { FontFiles } from '@/assets/fonts/families';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getPassengerName } from '@/data/bookings/rules';
import type { BookingPassenger } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import type { TierLook } from './useTierLook';

const getInfantText = (infant: NonNullable<BookingPassenger['infant']>) =>
  `+ ${getPassengerName(infant)} ${i18n.t('ticketsScreen.label.childUnderFour')}`;

/** Shows the passenger's name in the top bar, and the infant travelling on the same ticket. */
export function usePassengerInTopBar(
  passenger: BookingPassenger | undefined,
  { backgroundColor, color, barStyle }: TierLook,
): void {
  const { mergeOptions } = useNavigation();
  const title = passenger ? getPassengerName(passenger) : i18n.t('ticketsScreen.title.passenger');
  const subtitle = passenger?.infant ? getInfantText(passenger.infant) : '';

  // A layout effect, so that the bar doesn't visibly change its colour.
  useLayoutEffect(() => {
    mergeOptions({
      statusBar: { style: barStyle === 'light-content' ? 'light' : 'dark' },
      topBar: {
        background: backgroundColor,
        backButton: { colour: color },
        title: { text: title, colour: color },
        subtitle: { text: subtitle, colour: color, font: FontFiles.ABCSocialRegular, size: 16 },
      },
    });
  }, [mergeOptions, title, subtitle, backgroundColor, color, barStyle]);
}
