import { PlainText } from '@/components/shared/CorvantaText/PlainText';

import type { InlineLinkProps } from './types';

/** A link within a sentence. It wraps with the text around it. */
export function InlineLink(props: InlineLinkProps) {
  return <PlainText role="link" {...props} />;
}
