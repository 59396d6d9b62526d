/*
 * Makes a date field out of the common strip. Each change passes through `maskDateInput` to the
 * owner, who hands the masked text back as the next `value`.
 */
import { maskDateInput } from '@/components/legacy/dates';
import { WithTextStyles } from '@/components/legacy/LegacyCorvantaText';

import { FieldStrip } from './FieldStrip';
import type { FieldStripProps } from './FieldStrip';
import { OwnedField } from './OwnedField';

export type CorvantaDateInputProps = Omit<FieldStripProps, 'textStyles'> & {
  value: string;
  /** Called with the text after the slashes of "DD/MM/YYYY" were added. */
  onChangeText: (text: string) => void;
  accessibilityLabel: string;
};

class DateField extends OwnedField<CorvantaDateInputProps> {
  override render() {
    // `value` has to be the text from before the change, because the mask compares the two to
    // notice a deleted slash.
    const { value, onChangeText, styles } = this.props;
    // Props may override what stands before the spread, such as the keyboard. The masking handler
    // has to follow it, or the owner's own handler would replace it and get the raw text.
    return (
      <FieldStrip
        testID="dateInputText"
        keyboardType="number-pad"
        onFocus={this.onFocus}
        {...this.props}
        onChangeText={text => onChangeText(maskDateInput(value, text))}
        field={this.field}
        styles={{ ...styles, errorStyle: undefined }}
        testIDs={{ label: 'dateInputHeader', icon: 'dateInputImage' }}
        iconStyle={{ left: 10 }}
        besideIcon={{ paddingLeft: 45 }}
      />
    );
  }
}

export const CorvantaDateInput = WithTextStyles<CorvantaDateInputProps>(DateField);
