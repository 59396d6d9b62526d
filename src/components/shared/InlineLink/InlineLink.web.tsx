import type { KeyboardEvent } from 'react';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';

import type { InlineLinkProps } from './types';

/** Browsers only let the keyboard reach a text that has a tab index. */
export function InlineLink({ onPress, ...text }: InlineLinkProps) {
  const keyboard = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter') onPress();
    },
  };
  return <PlainText role="link" {...keyboard} {...text} onPress={onPress} />;
}
