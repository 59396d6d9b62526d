import dayjs from 'dayjs';
import type { CSSProperties } from 'react';
import { View } from 'react-native';

import type { DateChoice, InlineCalendarProps } from './contract';

const asText = (day: Date) => dayjs(day).format('YYYY-MM-DD');

/** The first digits of a typed year already form a valid date. This minimum rejects them. */
const EARLIEST = '1900-01-01';

const getBounds = ({ minimumDate, maximumDate }: DateChoice) => ({
  min: minimumDate ? asText(minimumDate) : EARLIEST,
  max: maximumDate ? asText(maximumDate) : '',
});

function report({ value, validity }: HTMLInputElement, { onChoose }: DateChoice): void {
  if (value && validity.valid) onChoose(dayjs(value).toDate());
}

export function InlineCalendar({ style, accessibilityLabel, ...choice }: InlineCalendarProps) {
  return (
    <View style={style}>
      <input
        type="date"
        aria-label={accessibilityLabel}
        defaultValue={asText(choice.value)}
        {...getBounds(choice)}
        onChange={event => report(event.target, choice)}
        style={field}
      />
    </View>
  );
}

const field: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  padding: 12,
  border: 0,
  background: 'transparent',
  fontFamily: 'ABCSocial-Regular',
  fontSize: '1rem',
};

/**
 * Browsers can only open a calendar from a date field, so there is an invisible one over the page.
 */
export function openDateDialog(choice: DateChoice): void {
  const input = document.createElement('input');
  Object.assign(input, { type: 'date', value: asText(choice.value), ...getBounds(choice) });
  input.style.cssText = 'position: fixed; top: 50%; left: 50%; width: 0; opacity: 0;';
  input.addEventListener('change', () => {
    report(input, choice);
    input.blur();
  });
  input.addEventListener('blur', () => input.remove(), { once: true });
  document.body.append(input);
  input.focus();
  input.showPicker();
}
