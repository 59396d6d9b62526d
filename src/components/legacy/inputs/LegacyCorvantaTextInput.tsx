/*
 * Joins the focus handling of `OwnedField` to the drawing of `FieldStrip` and wraps the result in
 * `WithTextStyles`, which supplies `textStyles`.
 */
import { WithTextStyles } from '@/components/legacy/LegacyCorvantaText';
import { isIOS } from '@/config/device';

import { FieldStrip } from './FieldStrip';
import type { FieldStripProps } from './FieldStrip';
import { OwnedField } from './OwnedField';

export type LegacyCorvantaTextInputProps = Omit<FieldStripProps, 'textStyles'>;

class TextField extends OwnedField<FieldStripProps> {
  override render() {
    // Props before the spread are defaults that a caller can replace, such as the keyboard;
    // `field` and `iconStyle` come after it and stay fixed.
    return (
      <FieldStrip
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType={isIOS ? 'ascii-capable' : 'default'}
        onFocus={this.onFocus}
        {...this.props}
        field={this.field}
        iconStyle={{ right: 10 }}
      />
    );
  }
}

export const LegacyCorvantaTextInput = WithTextStyles<LegacyCorvantaTextInputProps>(TextField);
