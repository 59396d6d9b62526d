import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { CardSectionProps } from '@/components/legacy/CardSection';
import type {
  Checkbox,
  CorvantaDateInput,
  InfoBox,
  LegacyCorvantaTextInput,
} from '@/components/legacy/inputs';
import type { FontType } from '@/components/legacy/LegacyCorvantaText';
import type { LegacyCorvantaPasswordInput } from '@/components/legacy/password';
import type {
  CorvantaDatePicker,
  CorvantaMultiPicker,
  CorvantaPicker,
  FauxInput,
} from '@/components/legacy/pickers';
import type { CorvantaClubNumberInput } from '@/components/shared/CorvantaClubNumberInput';

/** For fields that only show something. */
export const FORM_INSTRUCTIONS = 'formInstructions';

export type FormValue = string | number | boolean | readonly (string | number)[];

type TextBlock<Styles = StyleProp<TextStyle>> = { label: string; styles?: Styles };

/** Read by the form itself. The rest of `props` is passed to the field's component. */
type OwnFieldProps = {
  /** The field's section. */
  containerProps?: Omit<CardSectionProps, 'children'>;
  footerComponent?: ReactNode;
  /** Submitted if the field is empty. */
  defaultValue?: FormValue;
  onChange?(value: FormValue): void;
};

type Field<Type extends string, Props> = {
  type: Type;
  defaultValue?: FormValue;
  /** Declared as a method, so that each validator can take the exact value type of its field. */
  validator?(this: void, value: FormValue): boolean;
  /** If that field is empty, this one is always valid. */
  validatorTriggerField?: string;
  props: OwnFieldProps & Props;
};

type Inputs<Component extends React.ElementType> = Omit<
  Partial<ComponentProps<Component>>,
  keyof OwnFieldProps
>;

export type FormField =
  | Field<'text', Inputs<typeof LegacyCorvantaTextInput>>
  | Field<
      'inputLabelWithError',
      Inputs<typeof CorvantaClubNumberInput> & {
        labelProps: TextBlock;
        errorProps?: TextBlock;
        hintProps?: { label: string };
      }
    >
  | Field<'password', Inputs<typeof LegacyCorvantaPasswordInput>>
  | Field<
      'passwordLabelWithError',
      {
        labelProps: TextBlock;
        errorProps: TextBlock;
        inputProps?: Inputs<typeof LegacyCorvantaPasswordInput>;
        infoBoxProps?: ComponentProps<typeof InfoBox>;
      }
    >
  | Field<'checkbox', Omit<ComponentProps<typeof Checkbox>, 'onPressHandler'>>
  | Field<'date', Inputs<typeof CorvantaDateInput> & { accessibilityLabel: string }>
  | Field<
      'datePicker',
      {
        labelProps: TextBlock;
        errorProps: ComponentProps<typeof CorvantaDatePicker>['errorConfig'];
        datepickerProps: Inputs<typeof CorvantaDatePicker> &
          Pick<ComponentProps<typeof CorvantaDatePicker>, 'styles'>;
      }
    >
  | Field<
      'picker',
      {
        labelProps: TextBlock;
        pickerProps: Inputs<typeof CorvantaPicker> &
          Pick<ComponentProps<typeof CorvantaPicker>, 'items'>;
      }
    >
  | Field<
      'multiPicker',
      {
        labelProps: TextBlock;
        pickerProps: Inputs<typeof CorvantaMultiPicker> &
          Pick<ComponentProps<typeof CorvantaMultiPicker>, 'pickers'>;
      }
    >
  | Field<'faux', ComponentProps<typeof FauxInput>>
  | Field<typeof FORM_INSTRUCTIONS, TextBlock & { fontType?: FontType }>;

/** Fields are shown in the order of the keys. */
export type FormFields = Readonly<Record<string, FormField>>;

export type FormSchema = {
  fields: FormFields;
  /** Without it the submit handler receives the form's whole state. */
  hasValidation: boolean;
  submitButtonLabel: string;
  submitButtonAccessibilityLabel?: string;
};
