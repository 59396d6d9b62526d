/*
 * Keeps track of whether a field has the focus. The returned events must be given to the field in
 * place of the caller's handlers, which they call themselves.
 */
import { useState } from 'react';
import type { TextInputProps } from 'react-native';

/** Updates the field before the caller's own handlers run. */
export function useFieldFocus({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const [isFocused, setIsFocused] = useState(false);

  const focusEvents: Pick<TextInputProps, 'onFocus' | 'onBlur'> = {
    onFocus: event => {
      setIsFocused(true);
      onFocus?.(event);
    },
    onBlur: event => {
      setIsFocused(false);
      onBlur?.(event);
    },
  };
  return { isFocused, focusEvents };
}
