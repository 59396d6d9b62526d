/*
 * Covers the phone field from the dial code it starts with to the values it reports. The first
 * tests call the helper and check the table of codes directly. The others render the field in a
 * store, type or choose a country, and look at the calls of `onChange`, since that is all a form
 * gets to know.
 */
import { Picker } from '@react-native-picker/picker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';

import { CorvantaPhoneInput } from './CorvantaPhoneInput';
import type { CorvantaPhoneInputProps } from './CorvantaPhoneInput';
import { getStartingDialCode, PHONE_INPUT_CODES } from './dialCodes';
import { PHONE_CODES } from './phoneCodes';

// Each row has the stored code, the market and the expected code. An unknown or empty code counts
// as none, and an empty market falls back to the British code.
test.each([
  ['the stored code', '+32', 'uk-en', '+32'],
  ['a code that no country has', '+999', 'fr-fr', '+33'],
  ['an empty code', '', 'us-en', '+1'],
  ['no code', undefined, 'be-nl', '+32'],
  ['no code and no market', undefined, '', '+44'],
])('%s', (_name, stored, market, expected) => {
  expect(getStartingDialCode(stored, market)).toBe(expected);
});

test('every country has a dial code that can be put before a number', () => {
  // The set drops repeated codes, so this counts distinct ones.
  expect(new Set(PHONE_CODES.map(({ code }) => code)).size).toBe(242);
  // `readNumber` tries one to four digits as a dial code, so it would never find a longer one.
  expect(PHONE_CODES.filter(({ value }) => !/^\+\d{1,4}$/.test(value))).toEqual([]);
});

function renderPhone(props: Partial<CorvantaPhoneInputProps> = {}) {
  // A form's `onChange` returns a promise.
  const change = jest.fn().mockResolvedValue(undefined);
  // Each draw passes a new `onChange` function, as a parent with an inline callback does. That
  // alone must not cause another report.
  const draw = (more: Partial<CorvantaPhoneInputProps>) => (
    <Provider store={store}>
      <CorvantaPhoneInput name="phone" {...more} onChange={number => change(number)} />
    </Provider>
  );
  // One store serves all redraws. `redraw` doesn't merge: props that it isn't given are gone.
  const store = createStore();
  const { rerender } = render(draw(props));
  return { change, redraw: (more: Partial<CorvantaPhoneInputProps>) => rerender(draw(more)) };
}

// The stored "0470" is reported with its zero, because only typed text goes through `readNumber`.
// The second value, "+33", is ignored.
test('reports the whole number once at first, then only changes by the traveller', () => {
  const { change, redraw } = renderPhone({ value: { countryCode: '+32', number: '0470' } });
  expect(change.mock.calls).toEqual([[{ countryCode: '+32', number: '0470' }]]);

  redraw({ value: { countryCode: '+33', number: '6' } });
  expect(change).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('input-phone').props.value).toBe('0470');
});

// Each row has the typed text, then the reported code and number. "00470" has too few digits after
// 00 for a whole number, so it just loses its zeros. "0039 333 123 4567" is one: its code +39 is
// split off. No beginning of "+383 44 123 456" is a known code, so the chosen +44 stays and the
// number keeps its plus sign.
test.each([
  ['0', '+44', ''],
  ['00470', '+44', '470'],
  ['4070', '+44', '4070'],
  ['07700 900123', '+44', '7700900123'],
  ['+44 (0)7700 900123', '+44', '7700900123'],
  ['0039 333 123 4567', '+39', '3331234567'],
  ['+1 (264) 555-0123', '+1', '2645550123'],
  ['+7 701 123 4567', '+7', '7011234567'],
  ['+383 44 123 456', '+44', '+38344123456'],
  ['00383 44 123 456', '+44', '+38344123456'],
])('"%s" becomes %s %s', (typed, countryCode, number) => {
  // Starts with "1", so that the first row, which ends up empty, is a real change.
  const { change } = renderPhone({ value: { number: '1' } });

  fireEvent.changeText(screen.getByTestId('input-phone'), typed);

  expect(change).toHaveBeenLastCalledWith({ countryCode, number });
});

/**
 * Labels look like "(+44) Jersey", so the country is matched at the end. An unknown name gives -1.
 */
const findRow = (country: string) =>
  PHONE_INPUT_CODES.findIndex(({ label }) => label.endsWith(country));

function choose(country: string) {
  fireEvent.press(screen.getByTestId('picker-select'));
  // The list reports a row's index, as a dial code can belong to several countries.
  fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', findRow(country));
}

test('a leading 1 belongs to the dial code in America only, and the country may be chosen last', () => {
  const { change } = renderPhone();
  // With +44 the leading 1 is reported, since it may be part of the number. Choosing the United
  // States reports the same text again, now without the 1.
  fireEvent.changeText(screen.getByTestId('input-phone'), '1 (650) 555-0123');
  expect(change).toHaveBeenLastCalledWith({ countryCode: '+44', number: '16505550123' });
  choose('United States');
  expect(change).toHaveBeenLastCalledWith({ countryCode: '+1', number: '6505550123' });
});

// The field stores a dial code, not a country. Jersey and Guernsey share +44, so after Jersey is
// chosen the mark is on Guernsey, which comes first in the list.
test('the list marks the first country with the chosen code', () => {
  const { change } = renderPhone({ value: { countryCode: '+32' } });
  choose('Jersey');

  expect(change).toHaveBeenLastCalledWith({ countryCode: '+44', number: '' });
  expect(screen.UNSAFE_getByType(Picker).props.selectedValue).toBe(findRow('Guernsey'));
});
