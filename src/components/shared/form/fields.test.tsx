/*
 * Runs the field hooks and `TextField` against the real input components and a yup schema, to pin
 * down when a field is checked and what it writes to the form. Before each test a fresh form is
 * made and drawn. The tests then type into inputs or leave them, found by test ID, and compare the
 * errors on screen with the values in the form. `form` is shared by the whole file, so it has to
 * be set before `Fields` is drawn.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import type { Resolver, UseFormReturn } from 'react-hook-form';
import { Provider } from 'react-redux';
import { object, string } from 'yup';

import { CorvantaDOBInput } from '@/components/shared/CorvantaDOBInput';
import { CorvantaPhoneInput } from '@/components/shared/CorvantaPhoneInput';
import { Dropdown } from '@/components/shared/Dropdown';
import { createStore } from '@/core/store/store';

import { checkWith, TextField, useDateField, useListField, usePhoneField } from '.';

/**
 * `lastTravelDate` has no input of its own, so it shows whether a change to the date keeps the
 * rest of its group.
 */
const stored = {
  expiry: { day: '', month: '', year: '', lastTravelDate: '2030-01-01' },
  phone: { countryCode: '+999', number: '123456' },
  gender: '',
  email: '',
  again: '',
};

const schema = object({
  expiry: object({
    day: string().required('Enter a date').length(2, 'Two digits'),
    month: string().required('Enter a date'),
    year: string().required('Enter a date').matches(/^20/, 'Too old'),
    lastTravelDate: string(),
  }),
  gender: string().required('Choose one'),
  email: string(),
  again: string().test('same', 'Not the same', (again, { parent }) => again === parent.email),
  phone: object({ countryCode: string(), number: string().min(2, 'Too short') }),
});

let form: UseFormReturn<typeof stored>;

const Fields = () => (
  <>
    <CorvantaDOBInput {...useDateField(form, 'expiry')} />
    <CorvantaPhoneInput {...usePhoneField(form, 'phone')} />
    <Dropdown {...useListField(form, 'gender')} items={[{ label: 'Female', value: 'F' }]} />
    <TextField form={form} name="email" counterpart="again" label="E-mail" />
    <TextField form={form} name="again" label="Again" />
  </>
);

/**
 * The async `act` lets the resolver's promises settle, so that errors are on screen before the
 * next line looks.
 */
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId(`input-${field}`), text));
const leave = (field: string) =>
  act(async () => fireEvent(screen.getByTestId(`input-${field}`), 'blur'));

beforeEach(() => {
  const resolver = checkWith(() => schema) as Resolver<typeof stored>;
  // The form lives in a component of its own, so its changes don't redraw `Fields`: each field has
  // to follow its value through `control`.
  form = renderHook(() => useForm({ defaultValues: stored, resolver })).result.current;
  render(
    <Provider store={createStore()}>
      <Fields />
    </Provider>,
  );
});

test('a date is judged once it is left or complete, and a single digit is padded', async () => {
  await type('day-expiry', '3');
  expect(screen.queryByTestId('corvantaText-error-expiry')).toBeNull();

  // Leaving the day checks the whole group: the day passes as 03, and the message comes from the
  // empty month.
  await leave('day-expiry');
  expect(screen.getByTestId('input-day-expiry').props.value).toBe('03');
  expect(screen.getByTestId('corvantaText-error-expiry')).toHaveTextContent('Enter a date');

  // "Save" can be pressed before the field is left.
  await type('day-expiry', '3');
  expect(form.getValues('expiry.day')).toBe('03');

  await type('month-expiry', '0');
  await leave('month-expiry');
  expect(form.getValues('expiry.month')).toBe('0');

  await type('month-expiry', '12');
  // With the year the date has its 2, 2 and 4 digits, so it is checked without being left.
  await type('year-expiry', '1999');
  expect(screen.getByTestId('corvantaText-error-expiry')).toHaveTextContent('Too old');

  await type('year-expiry', '2031');
  expect(screen.queryByTestId('corvantaText-error-expiry')).toBeNull();
  // The date that it is compared with is still there.
  expect(form.getValues('expiry')).toEqual({
    day: '03',
    month: '12',
    year: '2031',
    lastTravelDate: '2030-01-01',
  });
});

test('a stored phone number stays as it is until the traveller changes it', async () => {
  // The field can't show +999.
  expect(screen.getByText('+44')).toBeTruthy();
  await leave('phone');
  expect(form.getValues('phone')).toEqual(stored.phone);

  await type('phone', '1');
  await leave('phone');
  expect(screen.getByTestId('corvantaText-error-phone')).toHaveTextContent('Too short');

  // Once changed, the number is written even when its digits equal the stored ones, now with the
  // dial code on show.
  await type('phone', '123456');
  expect(screen.queryByTestId('corvantaText-error-phone')).toBeNull();
  expect(form.getValues('phone')).toEqual({ countryCode: '+44', number: '123456' });
});

test('an error goes when the field is corrected that it is compared with, and none comes early', async () => {
  // The two now differ, but `again` has no error yet, so typing here doesn't check it.
  await type('email', 'zoe@example.con');
  expect(screen.queryByText('Not the same')).toBeNull();
  await type('again', 'zoe@example.com');
  await act(async () => {
    await form.trigger('again');
  });
  expect(screen.getByText('Not the same')).toBeTruthy();

  await type('email', 'zoe@example.com');
  expect(screen.queryByText('Not the same')).toBeNull();
});

test('a choice takes the error away', async () => {
  await act(async () => {
    await form.trigger();
  });
  expect(screen.getByText('Choose one')).toBeTruthy();

  // The handler is read after the error was drawn, so it knows of the error and checks the new
  // choice at once.
  await act(async () => screen.UNSAFE_getByType(Dropdown).props.onValueChange('F'));
  expect(screen.queryByText('Choose one')).toBeNull();
  expect(form.getValues('gender')).toBe('F');
});
