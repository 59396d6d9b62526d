import type { TextProps } from 'react-native';

import { evenLines } from '@/config/textLines';
import { Text } from '@/platform/text';

import { TEXT_VARIANTS } from './typography';
import type { TextVariant } from './typography';

/** Text in a variant, without the default colour and test id. */
export function PlainText({ variant, style, ...text }: TextProps & { variant?: TextVariant }) {
  return <Text {...evenLines} {...text} style={[variant && TEXT_VARIANTS[variant], style]} />;
}
