/*
 * Sheet for entering a new passenger: the form starts empty because no passenger is given to it,
 * and a valid one goes to `onSave`.
 */
import { ScrollingSheet } from '@/components/shared/ScrollingSheet';
import { i18n } from '@/localisation';

import { PassengerForm, usePassengerForm } from './PassengerForm';
import type { SavedPassenger } from './savedPassenger';
import type { PassengerSheetProps } from './SheetMessage';

type AddPassengerProps = PassengerSheetProps & { onSave: (passenger: SavedPassenger) => void };

export function AddPassenger({ onSave, ...sheet }: AddPassengerProps) {
  // The hook is called here and not within PassengerForm, since it needs to know whether the sheet
  // is visible.
  const form = usePassengerForm(sheet.isVisible);
  return (
    <ScrollingSheet
      {...sheet}
      fullHeight
      testID="addPassenger"
      title={i18n.t('savedPassengersVireo.addPassengers.sheetTitle')}
    >
      <PassengerForm
        form={form}
        onSave={onSave}
        buttonText={i18n.t('savedPassengersVireo.addPassengers.save')}
      />
    </ScrollingSheet>
  );
}
