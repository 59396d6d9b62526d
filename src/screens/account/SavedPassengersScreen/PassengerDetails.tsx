/*
 * Shows one passenger in a sheet with three faces: the name with its buttons, the question before
 * a deletion, and the form for editing. `action` picks the face, and the buttons of the first one
 * move to the others. Saving and deleting are handed to the parent, which owns the list and the
 * sheet's visibility.
 */
import { useState } from 'react';

import { Button } from '@/components/shared/Button';
import { ScrollingSheet } from '@/components/shared/ScrollingSheet';
import { i18n } from '@/localisation';

import { PassengerForm, usePassengerForm } from './PassengerForm';
import type { SavedPassenger } from './savedPassenger';
import { SheetMessage } from './SheetMessage';
import type { PassengerSheetProps } from './SheetMessage';

type PassengerDetailsAction = 'DETAILS' | 'DELETE' | 'EDIT';

type PassengerDetailsProps = PassengerSheetProps & {
  /** Missing until one was chosen. */
  passenger?: SavedPassenger;
  onDelete: (passenger: SavedPassenger) => void;
  onSave: (passenger: SavedPassenger) => void;
};

/** One passenger, who can be edited or, after a question, deleted. */
export function PassengerDetails({ passenger, onDelete, onSave, ...sheet }: PassengerDetailsProps) {
  const { isVisible, onClose } = sheet;
  // Stands above the early return below, because React needs the same hooks in the same order on
  // each render, with or without a passenger.
  const form = usePassengerForm(isVisible, passenger);
  const [action, setAction] = useState<PassengerDetailsAction>('DETAILS');
  // Set back when it opens, not when it closes: the content would change while it slides away.
  const [wasVisible, setWasVisible] = useState(isVisible);
  // State is set while rendering, so React renders again at once and the previous face isn't shown
  // first. Storing the new visibility ends the condition; without it the renders would not stop.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setAction('DETAILS');
  }
  if (!passenger) return null;

  // Closes the whole sheet, also from the question, instead of going back to the first face.
  const cancel = (
    <Button
      variant="tertiaryBlue"
      testId={action === 'DETAILS' ? 'cancel' : undefined}
      text={i18n.t('savedPassengersVireo.editPassenger.cancel')}
      onPressHandler={onClose}
    />
  );
  // Functions, so that just the chosen face is built. PassengerForm is therefore mounted on
  // entering EDIT.
  const contents = {
    DETAILS: () => (
      <SheetMessage icon="passengerDark" title={`${passenger.firstName} ${passenger.lastName}`}>
        <Button
          variant="secondary"
          testId="edit"
          text={i18n.t('savedPassengersVireo.editPassenger.edit')}
          onPressHandler={() => setAction('EDIT')}
        />
        <Button
          variant="secondary"
          testId="delete"
          text={i18n.t('savedPassengersVireo.editPassenger.delete')}
          onPressHandler={() => setAction('DELETE')}
        />
        {cancel}
      </SheetMessage>
    ),
    // The deletion is sent from here alone; the delete button of the first face merely leads to
    // this question.
    DELETE: () => (
      <SheetMessage
        icon="informationDark"
        title={i18n.t('savedPassengersVireo.editPassenger.confirmation')}
        text={i18n.t('savedPassengersVireo.editPassenger.cantBeUndone')}
      >
        <Button
          variant="secondary"
          testId="delete-confirmation"
          text={i18n.t('savedPassengersVireo.editPassenger.delete')}
          onPressHandler={() => onDelete(passenger)}
        />
        {cancel}
      </SheetMessage>
    ),
    EDIT: () => (
      <PassengerForm
        form={form}
        passenger={passenger}
        buttonText={i18n.t('savedPassengersVireo.editPassenger.saveChanges')}
        onSave={onSave}
      />
    ),
  };

  return (
    <ScrollingSheet
      {...sheet}
      testID="passengerDetails"
      fullHeight={action === 'EDIT'}
      title={action === 'EDIT' ? i18n.t('savedPassengersVireo.editPassenger.title') : undefined}
    >
      {contents[action]()}
    </ScrollingSheet>
  );
}
