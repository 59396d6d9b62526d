import type { CSSProperties, Ref } from 'react';
import type { TextInputProps } from 'react-native';

import { isKeyboardOnScreen } from '@/platform/keyboard/onScreen';
import { TextInput } from '@/platform/text';

/**
 * A text field with a fixed height. A typed letter makes browsers lay out everything that the field
 * could push aside, which in a flexible row is the whole page. With a block around it and
 * `contain`, they lay out only the field.
 *
 * It keeps the focus after Enter, so that the traveller can go on typing if the form is refused. On
 * a phone it gives up the focus, since the keyboard would cover the reason.
 */
export const PlainInput = ({ style, ...field }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <div style={place}>
    <TextInput {...field} blurOnSubmit={isKeyboardOnScreen} style={[style, fixed]} />
  </div>
);

const place: CSSProperties = { flex: 1, minWidth: 0 };

/** React Native's types don't know these styles. */
const fixed: object = { contain: 'strict', display: 'block', height: 'max(48px, 2rem)' };
