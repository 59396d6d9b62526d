/*
 * Holds the list of saved passengers and decides which sheet is open over it. A single `action`
 * names that sheet, so two can't be visible at once. Adding, editing and deleting each build a new
 * list and pass it to `change`, which stores it, closes the sheet and tells the parent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/shared/Button';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { AddPassenger } from './AddPassenger';
import { MaxPassengers } from './MaxPassengers';
import { PassengerDetails } from './PassengerDetails';
import { NoPassengers, PassengerList } from './PassengerList';
import type { SavedPassenger } from './savedPassenger';

/**
 * Checked when the button is pressed: with 15 passengers the form opens, with 16 the message that
 * the list is full.
 */
const MAX_SAVED_PASSENGERS = 16;

/** The sheet that is open. */
type SavedPassengerAction = 'NONE' | 'ADD' | 'DETAILS' | 'MAX_PASSENGERS';

type SavedPassengersProps = {
  /** Called after each change of the list. */
  onSuccess: () => void;
};

/** The list lives as long as its screen. */
export function SavedPassengers({ onSuccess }: SavedPassengersProps) {
  const [passengers, setPassengers] = useState<readonly SavedPassenger[]>([]);
  // Stays set after the sheet has closed, so the details don't vanish while it slides away.
  const [selected, setSelected] = useState<SavedPassenger>();
  const [action, setAction] = useState<SavedPassengerAction>('NONE');

  const change = (changed: readonly SavedPassenger[]) => {
    setPassengers(changed);
    setAction('NONE');
    onSuccess();
  };
  // If ADD reports its end while DETAILS is open, the names differ and DETAILS stays.
  const sheet = (name: SavedPassengerAction) => ({
    isVisible: action === name,
    // A sheet reports its end late, when the next one may be open.
    onClose: () => setAction(current => (current === name ? 'NONE' : current)),
  });

  // An edited passenger replaces the entry with the same id and so keeps its place, while a new
  // one goes to the end.
  return (
    <>
      {passengers.length === 0 ? (
        <NoPassengers />
      ) : (
        <PassengerList
          passengers={passengers}
          onPress={passenger => {
            setSelected(passenger);
            setAction('DETAILS');
          }}
        />
      )}
      <Button
        variant="secondary"
        testId="addPassenger"
        leftIcon="plusInCircle"
        leftIconSize={16}
        text={i18n.t('savedPassengersVireo.addPassengers')}
        onPressHandler={() =>
          setAction(passengers.length < MAX_SAVED_PASSENGERS ? 'ADD' : 'MAX_PASSENGERS')
        }
        style={styles.add}
      />
      <AddPassenger {...sheet('ADD')} onSave={added => change([...passengers, added])} />
      <PassengerDetails
        {...sheet('DETAILS')}
        passenger={selected}
        onSave={edited => change(passengers.map(one => (one.id === edited.id ? edited : one)))}
        onDelete={({ id }) => change(passengers.filter(one => one.id !== id))}
      />
      <MaxPassengers {...sheet('MAX_PASSENGERS')} />
    </>
  );
}

const styles = StyleSheet.create({ add: { marginTop: spaceTokens.l } });
