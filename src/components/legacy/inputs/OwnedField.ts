import { Component, createRef } from 'react';
import type { TextInput } from 'react-native';

export type OwnedFieldProps = {
  name?: string;
  /** Moves the cursor here when it becomes true. */
  isFocused?: boolean;
  onFocusHandler?: (name: string, field: TextInput) => void;
};

/** A field whose parent controls the focus. */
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

  /** Called by a form that has this field's `ref`. */
  focus() {
    this.field.current?.focus();
  }

  protected readonly onFocus = () => {
    const { name = '', onFocusHandler } = this.props;
    if (this.field.current) onFocusHandler?.(name, this.field.current);
  };
}
