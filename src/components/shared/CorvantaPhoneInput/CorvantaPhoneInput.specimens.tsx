/*
 * Shows the phone field empty, filled, disabled, in error and with texts long enough to wrap. The
 * field keeps its own state after the initial value, so the specimens can be typed into although
 * their `onChange` does nothing.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaPhoneInput } from './CorvantaPhoneInput';
import type { CorvantaPhoneInputProps } from './CorvantaPhoneInput';

/**
 * Returns a function that draws the field, as `Draw` needs. `state` is spread last and can replace
 * the defaults.
 */
const draw = (state: Partial<CorvantaPhoneInputProps>) => () => (
  <CorvantaPhoneInput name="phone" label="Phone number" onChange={() => {}} {...state} />
);

/**
 * The dial code must be one that the picker has, otherwise the field shows the market's instead.
 */
const stored = { countryCode: '+32', number: '470123456' };

export const specimens: Specimens = {
  empty: { Draw: draw({}) },
  filled: { Draw: draw({ value: stored }) },
  'with the longest dial code': {
    Draw: draw({ value: { countryCode: '+1684', number: '7331234567' } }),
  },
  disabled: { Draw: draw({ value: stored, isDisabled: true }) },
  'in error': {
    Draw: draw({
      value: { countryCode: '+49', number: '1' },
      isError: true,
      errorLabel: 'Enter a valid phone number',
    }),
  },
  'long German texts': {
    Draw: draw({
      label: 'Mobilnummer für Nachrichten am Reisetag',
      isError: true,
      errorLabel: 'Bitte geben Sie eine Telefonnummer an, unter der wir Sie erreichen können',
    }),
  },
};
