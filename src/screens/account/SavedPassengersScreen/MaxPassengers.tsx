import { Button } from '@/components/shared/Button';
import { i18n } from '@/localisation';

import { PassengerSheet, SheetMessage } from './PassengerSheet';
import type { PassengerSheetProps } from './PassengerSheet';

/** The list is full. */
export const MaxPassengers = (sheet: PassengerSheetProps) => (
  <PassengerSheet
    {...sheet}
    testID="maxPassengers"
    title={i18n.t('savedPassengersVireo.maxPassengers.sheetTitle')}
  >
    <SheetMessage
      icon="informationDark"
      title={i18n.t('savedPassengersVireo.maxPassengers.title')}
      text={i18n.t('savedPassengersVireo.maxPassengers.subtitle')}
    >
      <Button
        variant="secondary"
        testId="close"
        text={i18n.t('savedPassengersVireo.maxPassengers.close')}
        onPressHandler={sheet.onClose}
      />
    </SheetMessage>
  </PassengerSheet>
);
