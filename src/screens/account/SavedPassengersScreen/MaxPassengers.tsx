import { Button } from '@/components/shared/Button';
import { ScrollingSheet } from '@/components/shared/ScrollingSheet';
import { i18n } from '@/localisation';

import { SheetMessage } from './SheetMessage';
import type { PassengerSheetProps } from './SheetMessage';

/** The list is full. */
export const MaxPassengers = (sheet: PassengerSheetProps) => (
  <ScrollingSheet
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
  </ScrollingSheet>
);
