/*
 * Drives `useSubmit` with real forms but no screen, to show that its lock holds while a submission
 * runs and opens again after a success or a failed validation.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { useSubmit } from '.';

test('a form is sent only once, however fast the presses, until that has finished', async () => {
  // Each submission puts its own resolver here, so the test decides when that submission ends.
  let end = () => {};
  const onSubmit = jest.fn(() => new Promise<void>(resolve => (end = resolve)));
  const { result } = renderHook(() =>
    useSubmit(useForm({ defaultValues: { pnr: 'NWTC42' } }), onSubmit),
  );
  const pressTwice = () =>
    act(async () => {
      result.current.submit();
      // Both presses use the same render, where `isSubmitting` is still false, so only the ref can
      // stop the second.
      result.current.submit();
    });

  await pressTwice();
  await pressTwice();
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(result.current.isSubmitting).toBe(true);

  await act(async () => end());
  expect(result.current.isSubmitting).toBe(false);
  await pressTwice();
  expect(onSubmit).toHaveBeenCalledTimes(2);
  await act(async () => end());
});

test('an invalid form reports its errors, and can be sent as soon as it is corrected', async () => {
  const onSubmit = jest.fn();
  const onInvalid = jest.fn();
  const { result } = renderHook(() => {
    const form = useForm({ defaultValues: { pnr: '' } });
    form.register('pnr', { required: true });
    return { form, ...useSubmit(form, onSubmit, onInvalid) };
  });

  await act(async () => result.current.submit());
  expect(onInvalid).toHaveBeenCalledTimes(1);
  expect(onSubmit).not.toHaveBeenCalled();

  result.current.form.setValue('pnr', 'NWTC42');
  // The failed attempt has released the lock too, although `onSubmit` never ran.
  await act(async () => result.current.submit());
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
