/*
 * Builds the schema of the form with which a member sends points to another: a text, an amount
 * picker, a field for the recipient's number and a closing text. The balance handed to
 * getShareForm decides which amounts the picker lists, and the number field is checked with
 * isMembershipNumber. Nothing is kept between calls, and the texts are translated while the schema
 * is built, so a new balance or language shows up only in a newly built schema.
 */
import { FORM_INSTRUCTIONS } from '@/components/legacy';
import type { FormSchema } from '@/components/legacy/Form';
import { defaultPickerStyles, inputLabelStyles } from '@/components/legacy/inputs/styles';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

/**
 * Both the gap between two amounts and the first amount of the list.
 */
const POINT_STEP = 100;

/**
 * The minimum must not drop below POINT_STEP, or a low balance would give a list without amounts.
 */
const pointRedemptionLimits = { TRANSFER: { MIN_POINTS: 100, MAX_POINTS: 3000 } };

/** The amounts that can be chosen. The lowest one is offered in any case, and refused when sent. */
export function getTransferablePointsList(balance: number) {
  const { MIN_POINTS, MAX_POINTS } = pointRedemptionLimits.TRANSFER;
  // The balance is raised to the minimum first and then capped: 0 becomes 100, 250 stays 250 and
  // 5000 becomes 3000.
  const available = Math.min(Math.max(balance, MIN_POINTS), MAX_POINTS);
  // Rounding down drops the part of a step that the balance can't cover. 250 gives a length of 2,
  // so 100 and 200; 3000 gives 30 amounts.
  const amounts = Array.from(
    { length: Math.floor(available / POINT_STEP) },
    (_, index) => (index + 1) * POINT_STEP,
  );
  return [
    { text: i18n.t('club.sharePoints.placeholder.transferAmount'), value: '' },
    ...amounts.map(value => ({ text: String(value), value })),
  ];
}

/** The digits after the prefix that all numbers share. */
export const isMembershipNumber = (text: string): boolean => /^\d{8}$/.test(text);

const instructionsCopy = {
  fontSize: 16,
  lineHeight: 24,
  color: TEXT_COLOUR_PRIMARY,
  marginBottom: 20,
} as const;

/**
 * Shared by the amount picker and the number field, so that both are laid out alike.
 */
const defaultContainerProps = { styles: inputLabelStyles.container };

export const getShareForm = (balance: number): FormSchema => ({
  hasValidation: true,
  submitButtonLabel: i18n.t('club.sharePoints.button.send'),
  fields: {
    introDescription: {
      type: FORM_INSTRUCTIONS,
      props: { label: i18n.t('club.sharePoints.description.intro'), styles: instructionsCopy },
    },
    amount: {
      type: 'picker',
      props: {
        containerProps: defaultContainerProps,
        labelProps: {
          label: i18n.t('club.sharePoints.label.transferAmount'),
          styles: { ...inputLabelStyles.label, lineHeight: 24, color: Colours.Greyscale.Charcoal },
        },
        pickerProps: {
          ...defaultPickerStyles,
          placeholder: i18n.t('club.sharePoints.placeholder.transferAmount'),
          items: getTransferablePointsList(balance),
        },
      },
    },
    recipientMembershipNumber: {
      type: 'inputLabelWithError',
      defaultValue: '',
      validator: isMembershipNumber,
      props: {
        containerProps: defaultContainerProps,
        labelProps: { label: i18n.t('club.sharePoints.label.recipientNumber') },
        hintProps: { label: i18n.t('club.sharePoints.placeholder.recipientNumber') },
        errorProps: { label: i18n.t('club.sharePoints.validation.recipientNumber') },
      },
    },
    doubleCheckDescription: {
      type: FORM_INSTRUCTIONS,
      props: {
        label: i18n.t('club.sharePoints.description.doubleCheck'),
        styles: instructionsCopy,
      },
    },
  },
});
