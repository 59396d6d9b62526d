/*
 * Draws the date picker in the states worth looking at: chosen, in German, read-only and in error.
 * Each specimen passes only the props that differ to one shared sample, which holds the chosen
 * day.
 */
import { useState } from 'react';

import { inputLabelStyles } from '@/components/legacy/inputs/styles';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaDatePicker } from './CorvantaDatePicker';
import type { CorvantaDatePickerProps } from './CorvantaDatePicker';

/**
 * The given props are spread last, so a specimen can replace any default, even `value`.
 */
function Sample(props: Partial<CorvantaDatePickerProps>) {
  // The picker shows its `value` prop and keeps no day itself, so a choice would not appear
  // without this state.
  const [date, setDate] = useState('2024-03-05');
  return (
    <CorvantaDatePicker
      accessibilityLabel="Date of birth"
      styles={{}}
      errorConfig={{
        label: 'Choose an earlier day',
        styles: { container: inputLabelStyles.input.errorStyle, input: inputLabelStyles.error },
      }}
      value={date}
      onChangeValue={setDate}
      {...props}
    />
  );
}

export const specimens: Specimens = {
  chosen: { Draw: () => <Sample /> },
  'in German': { Draw: () => <Sample locale="de" dateRepresentation="D. MMMM YYYY" /> },
  'not to be changed': { Draw: () => <Sample editable={false} /> },
  'in error': { Draw: () => <Sample showError /> },
};
