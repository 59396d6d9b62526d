import { i18n } from '@/localisation';

import { PassengerForm, usePassengerForm } from './PassengerForm';
import { PassengerSheet } from './PassengerSheet';
import type { PassengerSheetProps } from './PassengerSheet';
import type { SavedPassenger } from './savedPassenger';

type AddPassengerProps = PassengerSheetProps & { onSave: (passenger: SavedPassenger) => void };

export function AddPassenger({ onSave, ...sheet }: AddPassengerProps) {
  const form = usePassengerForm(sheet.isVisible);
  return (
    <PassengerSheet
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
    </PassengerSheet>
  );
}
