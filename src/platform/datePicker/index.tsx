/*
 * Shows the system's date pickers: a component for iPhones, and a dialog that a function call
 * opens on Android. Both pass the initial day and the limits on unchanged.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

import { getCurrentLocale } from '@/localisation';

import type { DateChoice, InlineCalendarProps } from './contract';

/** An iPhone's calendar, shown inline. */
export function InlineCalendar({ onChoose, ...calendar }: InlineCalendarProps) {
  // The locale is the app's, since the calendar would otherwise follow the phone's.
  return (
    <DateTimePicker
      {...calendar}
      mode="date"
      display="inline"
      locale={getCurrentLocale()}
      onValueChange={(_, day) => onChoose(day)}
    />
  );
}

/** An Android phone's date dialog. */
export function openDateDialog({ onChoose, ...dialog }: DateChoice): void {
  DateTimePickerAndroid.open({
    ...dialog,
    mode: 'date',
    onValueChange: (_, day) => onChoose(day),
  });
}
