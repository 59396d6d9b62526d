/*
 * Shows the form in three states: a realistic one for sharing points, one with many types of
 * field, and a busy one. Each schema goes through the same small wrapper, which keeps the values
 * of the last submit and prints them below the form. That makes it visible what a submit handler
 * receives from each field.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { defaultPickerStyles, inputLabelStyles } from '@/components/legacy/inputs/styles';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { i18n } from '@/localisation';

import { Form } from './Form';
import { FORM_INSTRUCTIONS } from './schema';
import type { FormSchema } from './schema';

/**
 * Determines how many amounts the picker offers, in whole hundreds.
 */
const BALANCE = 650;

const instructions = {
  fontSize: 16,
  lineHeight: 24,
  color: TEXT_COLOUR_PRIMARY,
  marginBottom: 20,
} as const;

const containerProps = { styles: inputLabelStyles.container };

/**
 * With 650 points, floor(650 / 100) = 6 steps give the amounts 100 to 600, and the remaining 50
 * can't be chosen. The placeholder comes first as an entry of its own. The amounts are shown as
 * text, but their values stay numbers.
 */
const getAmounts = () => [
  { text: i18n.t('club.sharePoints.placeholder.transferAmount'), value: '' },
  ...Array.from({ length: Math.floor(BALANCE / 100) }, (_, step) => (step + 1) * 100).map(
    value => ({ text: String(value), value }),
  ),
];

/**
 * A function, so the translations are looked up when the form is drawn and not when the module
 * loads. The other schema has fixed texts and can be a constant.
 */
const getSharePoints = (): FormSchema => ({
  hasValidation: true,
  submitButtonLabel: i18n.t('club.sharePoints.button.send'),
  fields: {
    introDescription: {
      type: FORM_INSTRUCTIONS,
      props: { label: i18n.t('club.sharePoints.description.intro'), styles: instructions },
    },
    amount: {
      type: 'picker',
      props: {
        containerProps,
        labelProps: {
          label: i18n.t('club.sharePoints.label.transferAmount'),
          styles: inputLabelStyles.label,
        },
        pickerProps: {
          ...defaultPickerStyles,
          placeholder: i18n.t('club.sharePoints.placeholder.transferAmount'),
          items: getAmounts(),
        },
      },
    },
    recipientMembershipNumber: {
      type: 'inputLabelWithError',
      // Accepts exactly eight digits: "12345678" passes, while "1234567", "123456789" and "1234
      // 5678" fail.
      validator: (typed: string) => /^\d{8}$/.test(typed),
      props: {
        containerProps,
        labelProps: { label: i18n.t('club.sharePoints.label.recipientNumber') },
        hintProps: { label: i18n.t('club.sharePoints.placeholder.recipientNumber') },
        errorProps: { label: i18n.t('club.sharePoints.validation.recipientNumber') },
      },
    },
    doubleCheckDescription: {
      type: FORM_INSTRUCTIONS,
      props: { label: i18n.t('club.sharePoints.description.doubleCheck'), styles: instructions },
    },
  },
});

/**
 * Shared by the text, password and date fields below, so that they look alike.
 */
const { input } = inputLabelStyles;

/** One field of each kind, so that the cursor has somewhere to go. */
const everyType: FormSchema = {
  hasValidation: true,
  submitButtonLabel: 'Save',
  fields: {
    name: {
      type: 'text',
      validator: (typed: string) => typed !== '',
      props: {
        containerProps,
        styles: input,
        accessibilityLabel: 'Name',
        placeholder: 'Name',
        errorMessage: 'Enter your name',
      },
    },
    password: {
      type: 'password',
      props: {
        containerProps,
        styles: input,
        accessibilityLabel: 'Password',
        placeholder: 'Password',
      },
    },
    birthday: {
      type: 'date',
      props: {
        containerProps,
        styles: input,
        accessibilityLabel: 'Date of birth',
        placeholder: 'Date of birth',
      },
    },
    note: { type: FORM_INSTRUCTIONS, props: { label: 'All of this stays on your phone.' } },
    consent: {
      type: 'checkbox',
      props: {
        containerProps,
        accessibilityLabel: 'Send me offers',
        content: <LegacyCorvantaText>Send me offers</LegacyCorvantaText>,
      },
    },
    travelDate: {
      type: 'datePicker',
      defaultValue: '2026-03-05',
      props: {
        containerProps,
        labelProps: { label: 'Travel date', styles: inputLabelStyles.label },
        errorProps: { label: 'Choose another day', styles: { input: inputLabelStyles.error } },
        datepickerProps: { styles: {} },
      },
    },
    country: {
      type: 'faux',
      props: {
        containerProps,
        accessibilityLabel: 'Country',
        placeholder: 'Country',
        // Does nothing when pressed, as there is no list of countries to open here.
        onPress: () => {},
      },
    },
  },
};

/** Shows the submitted values below the form. */
function Sample({ schema, isLoading }: { schema: FormSchema; isLoading?: boolean }) {
  // Undefined until the first submit, so nothing is printed before it. Each further submit
  // replaces the values, and only this wrapper and its form are drawn again, with the same schema
  // object.
  const [values, setValues] = useState<Record<string, unknown>>();
  return (
    <View>
      <Form schema={schema} onSubmitHandler={setValues} isLoading={isLoading} />
      {values && (
        <LegacyCorvantaText testID="values">{JSON.stringify(values, null, 1)}</LegacyCorvantaText>
      )}
    </View>
  );
}

/**
 * Every state goes through `Sample`, so a submit can be tried out wherever the form allows one.
 */
export const specimens: Specimens = {
  'sharing points': { Draw: () => <Sample schema={getSharePoints()} /> },
  'every type of field': { Draw: () => <Sample schema={everyType} /> },
  busy: {
    // The fields are taken out and the rest of the schema is kept, which leaves only what the form
    // itself draws while it is loading.
    Draw: () => <Sample schema={{ ...everyType, fields: {} }} isLoading />,
  },
};
