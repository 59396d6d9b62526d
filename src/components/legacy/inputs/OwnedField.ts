import { Component, createRef } from 'react';
import type { TextInput } from 'react-native';

export type OwnedFieldProps = {
  name?: string;
  /** Turning it on moves the cursor here. */
  isFocused?: boolean;
  onFocusHandler?: (name: string, field: TextInput) => void;
};

/** A field whose owner decides where the cursor goes, and hears where it went. */
export abstract class OwnedField<
  Props extends OwnedFieldProps,
  State = Record<never, never>,
> extends Component<Props, State> {
  protected readonly field = createRef<TextInput>();

  override componentDidUpdate(previous: Props) {
    const field = this.field.current;
    const isAskedFor = this.props.isFocused && !previous.isFocused;
    if (isAskedFor && field && !field.isFocused()) field.focus();
  }

  protected readonly onFocus = () => {
    const { name = '', onFocusHandler } = this.props;
    if (this.field.current) onFocusHandler?.(name, this.field.current);
  };
}
