import { i18n } from '@/localisation';

import { PassengerForm } from './PassengerForm';
import { PassengerSheet } from './PassengerSheet';
import type { PassengerSheetProps } from './PassengerSheet';
import type { SavedPassenger } from './savedPassenger';

type AddPassengerProps = PassengerSheetProps & { onSave: (passenger: SavedPassenger) => void };

export const AddPassenger = ({ onSave, ...sheet }: AddPassengerProps) => (
  <PassengerSheet
    {...sheet}
    fullHeight
    testID="addPassenger"
    title={i18n.t('savedPassengersVireo.addPassengers.sheetTitle')}
  >
    <PassengerForm onSave={onSave} buttonText={i18n.t('savedPassengersVireo.addPassengers.save')} />
  </PassengerSheet>
);
