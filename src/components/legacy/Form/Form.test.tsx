/*
 * Renders forms through `renderForm`, drives them by test ID and role, and compares what reaches
 * the submit spy. The first suite checks the return key's props and its submit path, the second
 * the button's path with and without validation. Fields are addressed by their position in the
 * schema, and notes count too: in `{ note, name }` the name is field 1.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Form } from './Form';
import type { FormProps } from './Form';
import { FORM_INSTRUCTIONS } from './schema';
import type { FormFields } from './schema';

const text = (more: Partial<FormFields[string]> = {}) =>
  ({ type: 'text', props: {}, ...more }) as FormFields[string];

const note: FormFields[string] = { type: FORM_INSTRUCTIONS, props: { label: 'Take care' } };
const box: FormFields[string] = {
  type: 'checkbox',
  props: { accessibilityLabel: 'Agree', content: <View /> },
};
const amount: FormFields[string] = {
  type: 'picker',
  props: { labelProps: { label: 'Amount' }, pickerProps: { items: [{ text: '100', value: 100 }] } },
};

const isShort = (value: string) => value.length <= 3;

/**
 * `others` is spread after the spy, so a test can replace `onSubmitHandler`, even with undefined,
 * and the returned spy is then not connected. Validation is on unless a test turns it off.
 */
function renderForm(
  fields: FormFields,
  props: Partial<FormProps> & { hasValidation?: boolean } = {},
) {
  const submit = jest.fn();
  const { hasValidation = true, ...others } = props;
  render(
    <Form
      schema={{ fields, hasValidation, submitButtonLabel: 'Send' }}
      onSubmitHandler={submit}
      {...others}
    />,
  );
  return submit;
}

const getField = (index: number) => screen.getByTestId(`mainInputField-${index}`);
const type = (index: number, value: string) => fireEvent.changeText(getField(index), value);
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));

describe('the return key', () => {
  test.each<[string, FormFields, string]>([
    ['of the last field sends', { a: text() }, 'done'],
    ['before a closing note sends', { a: text(), note, more: note }, 'done'],
    ['before a field goes on', { a: text(), note, b: text() }, 'next'],
    ['before a picker goes on', { a: text(), amount }, 'next'],
    ['before a tick box only closes the keyboard', { a: text(), box }, 'default'],
  ])('%s', (_, fields, key) => {
    renderForm(fields);
    // Only 'next' leaves the field focused on submit, because the focus moves straight to another
    // input.
    expect(getField(0).props).toMatchObject({
      returnKeyType: key,
      blurOnSubmit: key !== 'next',
    });
  });

  test('of the last field submits even while the form is busy, and only validates without a handler', () => {
    // Loading disables the button, but the return key of the last field calls the form's submit
    // path directly.
    const submit = renderForm({ a: text() }, { isLoading: true });
    fireEvent(getField(0), 'submitEditing');
    expect(submit).toHaveBeenCalledTimes(1);

    renderForm({ a: text({ validator: () => false }) }, { onSubmitHandler: undefined });
    fireEvent(getField(0), 'submitEditing');
    expect(getField(0)).toHaveProp('aria-invalid', true);
    expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();
  });
});

describe('submitting', () => {
  // The validator and `onChange` get the raw ' Ada ', and trimming happens only on submit. The
  // emptied town falls back to 'Lille' from its `props`, not to 'Paris', which merely filled the
  // initial state.
  test('passes on trimmed texts, defaults for empty values, and a key for every field', () => {
    const heard = jest.fn();
    const validator = jest.fn(() => true);
    const submit = renderForm({
      note,
      name: text({ validator, props: { onChange: heard } }),
      town: text({ defaultValue: 'Paris', props: { defaultValue: 'Lille' } }),
      box,
    });
    type(1, ' Ada ');
    type(2, '');
    send();

    expect(heard.mock.calls).toEqual([[' Ada ']]);
    expect(validator).toHaveBeenCalledWith(' Ada ');
    expect(submit.mock.calls).toEqual([[{ note: '', name: 'Ada', town: 'Lille', box: '' }]]);
  });

  // 'Ada L' has 5 characters and fails the limit of 3, while 'Bob' passes. Both fields are
  // checked, yet the error handler runs once.
  test('marks all invalid fields and submits nothing until they are corrected', () => {
    const fail = jest.fn();
    const props = { errorMessage: 'Too long' };
    const fields = {
      a: text({ validator: isShort, props }),
      b: text({ validator: isShort, props }),
    };
    const submit = renderForm(fields, { onErrorHandler: fail });
    type(0, 'Ada L');
    type(1, 'Bob');
    send();

    expect(fail).toHaveBeenCalledTimes(1);
    expect(submit).not.toHaveBeenCalled();
    expect(getField(0).props).toMatchObject({ value: 'Too long', 'aria-invalid': true });
    expect(getField(1).props).toMatchObject({ value: 'Bob', 'aria-invalid': false });

    // The message was only drawn in place of the text. Focusing clears the flags, and the typed
    // value is still in the state.
    fireEvent(getField(0), 'focus');
    expect(getField(0).props).toMatchObject({ value: 'Ada L', 'aria-invalid': false });
    type(0, 'Ada');
    send();
    expect(submit).toHaveBeenCalledWith({ a: 'Ada', b: 'Bob' });
  });

  // The validator of `code` always fails, so the form is sent only if that validator is skipped. A
  // single space counts as filled, since its length is 1, and the number 100 doesn't, since only
  // strings and lists can.
  test.each<[string, FormFields[string], boolean]>([
    ['empty', text(), true],
    ['filled', text({ defaultValue: ' ' }), false],
    ['a number', { ...amount, defaultValue: 100 }, true],
  ])('a field whose trigger is %s', (_, trigger, isSent) => {
    const code = text({ validator: () => false, validatorTriggerField: 'trigger' });
    const submit = renderForm({ trigger, code });
    send();
    expect(submit).toHaveBeenCalledTimes(isSent ? 1 : 0);
  });

  // Nothing is trimmed on this path. The button doesn't clear the focus here either, so
  // `focusedField` is still 'a', and the flags are those set by focusing and typing.
  test("without validation passes on the form's whole state", () => {
    const submit = renderForm({ a: text() }, { hasValidation: false });
    fireEvent(getField(0), 'focus');
    type(0, ' Ada ');
    send();
    expect(submit).toHaveBeenCalledWith({
      a: ' Ada ',
      isaError: false,
      isaErrorMessage: false,
      focusedField: 'a',
      inputRefs: { a: expect.anything() },
    });
  });
});
