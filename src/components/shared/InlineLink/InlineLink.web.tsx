import type { KeyboardEvent } from 'react';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';

import type { InlineLinkProps } from './types';

/** The browser reaches a text by keyboard only when it is told to. */
export function InlineLink({ onPress, ...text }: InlineLinkProps) {
  const keyboard = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter') onPress();
    },
  };
  return <PlainText role="link" {...keyboard} {...text} onPress={onPress} />;
}
