import { Text, type TextProps } from 'react-native';

import { evenLines } from '@/config/textLines';

import { TEXT_VARIANTS, type TextVariant } from './typography';

/** The bare text of a variant, for pieces that bring colour and test id themselves. */
export function PlainText({ variant, style, ...text }: TextProps & { variant?: TextVariant }) {
  return <Text {...evenLines} {...text} style={[variant && TEXT_VARIANTS[variant], style]} />;
}
