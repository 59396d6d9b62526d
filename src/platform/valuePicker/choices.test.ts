/*
 * Runs one table of cases through `getChoices` and compares the position and text it returns for
 * repeated, missing and unknown values.
 */
import { getChoices } from './choices';

const guernsey = { label: '(+44) Guernsey', inputLabel: '+44', value: '+44' };
const britain = { label: '(+44) United Kingdom', inputLabel: '+44', value: '+44' };
const france = { label: '(+33) France', inputLabel: '+33', value: '+33' };
/**
 * Guernsey stands before the United Kingdom with the same value, so '+44' must give position 1. A
 * placeholder moves France from 0 to 1.
 */
const items = [france, guernsey, britain];
const placeholder = { label: 'Choose a country', value: '' };

test.each([
  ['the first of several items with the value is marked', { items, value: '+44' }, 1, '+44'],
  ['the placeholder comes first', { items, placeholder, value: '+33' }, 1, '+33'],
  ['nothing chosen shows the placeholder', { items, placeholder }, 0, 'Choose a country'],
  [
    'an unknown value shows the placeholder',
    { items, placeholder, value: '+1' },
    0,
    'Choose a country',
  ],
  ['without a placeholder nothing is marked', { items, value: null }, -1, ''],
])('%s', (_, list, position, text) => {
  expect(getChoices(list)).toMatchObject({ position, text });
});
