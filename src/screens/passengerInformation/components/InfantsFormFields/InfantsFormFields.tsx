/*
 * Adds the infant's two name fields to the passenger form, with a button that opens them or
 * removes the infant. Whether the fields are open is local state, but the names live in the form
 * and are what gets saved. Hiding the fields is therefore not enough to remove an infant: both
 * names have to be emptied, which `useAPIForm` compares with the stored infant when it saves.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  trackAddInfantToAdvancePassengerInformationEvent,
  trackRemoveInfantFromAdvancePassengerInformationEvent,
} from '@/analytics';
import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { Collapsible } from '@/components/shared/Collapsible';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { spaceTokens } from '@/components/shared/tokens';
import type { Booking } from '@/data/bookings/state';
import { i18n } from '@/localisation';

import { TextField } from '../fields';
import type { PassengerForm } from '../fields';

/**
 * `details` is passed on to the two tracking calls and has no influence on the fields.
 */
type InfantsFormFieldsProps = { form: PassengerForm; details?: Booking | null };

/**
 * `as const` keeps the literal paths, which the typed methods of the form need.
 */
const names = ['infant.firstName', 'infant.lastName'] as const;

/** The infant on the passenger's lap. */
export function InfantsFormFields({ form, details }: InfantsFormFieldsProps) {
  // An infant recorded with a single name is shown too, so that the other one can be added.
  const [isOpen, setIsOpen] = useState(() => form.getValues(names).some(name => name !== ''));

  // Opening the fields changes nothing in the form. While both names are empty, a save still
  // counts as one without an infant.
  const add = () => {
    setIsOpen(true);
    trackAddInfantToAdvancePassengerInformationEvent(details);
  };
  // `shouldDirty` matters when the booking stores a name: the form refills untouched fields from
  // the booking, so an emptied "Milo" that isn't marked as changed could come back with the next
  // update.
  const remove = () => {
    setIsOpen(false);
    // `form.reset` would also remove the errors of all other fields.
    for (const name of names) form.setValue(name, '', { shouldDirty: true });
    // `setValue` doesn't check the fields again unless asked to, so an earlier error, such as one
    // for a missing last name, would otherwise outlive the removal.
    form.clearErrors(names);
    trackRemoveInfantFromAdvancePassengerInformationEvent(details);
  };

  return (
    <View>
      <CorvantaText role="heading" variant="FunctionalHeadingS" margin={spaceTokens.xs}>
        {i18n.t('advancePassengerInformationForm.infant.title')}
      </CorvantaText>
      <BoldI18nText
        id="advancePassengerInformationForm.infant.description"
        margin={spaceTokens.m}
      />
      <Collapsible collapsed={!isOpen}>
        <TextField
          form={form}
          name="infant.firstName"
          label={i18n.t('advancePassengerInformationForm.firstName')}
          autoComplete="off"
          next="infant.lastName"
          counterpart="infant.lastName"
        />
        <TextField
          form={form}
          name="infant.lastName"
          label={i18n.t('advancePassengerInformationForm.lastName')}
          autoComplete="off"
          counterpart="infant.firstName"
        />
      </Collapsible>
      <View style={styles.toggle}>
        {isOpen ? (
          <TextWithIcon
            icon="binFilled"
            textVariant="BodyLBold"
            colourVariant="blue"
            onPress={remove}
          >
            {i18n.t('advancePassengerInformationForm.infant.remove')}
          </TextWithIcon>
        ) : (
          <TextWithIcon
            icon="plusInCircleFilled"
            textVariant="BodyLBold"
            colourVariant="blue"
            onPress={add}
          >
            {i18n.t('advancePassengerInformationForm.infant.add')}
          </TextWithIcon>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ toggle: { alignSelf: 'flex-start' } });
