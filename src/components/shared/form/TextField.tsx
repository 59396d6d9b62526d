import type { FieldPath, FieldPathByValue, FieldValues, UseFormReturn } from 'react-hook-form';

import { CorvantaPasswordInput } from '@/components/shared/CorvantaPasswordInput';
import type { CorvantaPasswordInputProps } from '@/components/shared/CorvantaPasswordInput';
import { CorvantaTextInput } from '@/components/shared/CorvantaTextInput';
import type { CorvantaTextInputProps } from '@/components/shared/CorvantaTextInput';

import { useTextField } from './useTextField';
import type { TextForm } from './useTextField';

type InForm<Values extends FieldValues, Props> = Omit<Props, 'name'> & {
  form: TextForm<Values> & Pick<UseFormReturn<Values>, 'setFocus'>;
  name: FieldPathByValue<Values, string>;
  /** The field that the return key leads to. */
  next?: FieldPath<Values>;
  /** A field that is compared with this one. */
  counterpart?: FieldPathByValue<Values, string>;
};

/** The keyboard stays open on the way. */
const leadTo = (focusNext: () => void) =>
  ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: focusNext }) as const;

/** A text in a form. A letter redraws only this field, and not the screen around it. */
export const TextField = <Values extends FieldValues>({
  form,
  name,
  next,
  counterpart,
  ...input
}: InForm<Values, CorvantaTextInputProps>) => (
  <CorvantaTextInput
    {...useTextField(form, name, counterpart)}
    {...(next && leadTo(() => form.setFocus(next)))}
    {...input}
  />
);

/** A password in a form, redrawn by itself like `TextField`. */
export const PasswordField = <Values extends FieldValues>({
  form,
  name,
  next,
  counterpart,
  ...input
}: InForm<Values, CorvantaPasswordInputProps>) => (
  <CorvantaPasswordInput
    {...useTextField(form, name, counterpart)}
    {...(next && leadTo(() => form.setFocus(next)))}
    {...input}
  />
);
