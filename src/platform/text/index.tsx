import type { ComponentProps, Ref } from 'react';
import { PixelRatio, TextInput as PlainInput, useWindowDimensions } from 'react-native';

import { i18n } from '@/localisation';

/** Texts that grow with the text size that the person has chosen for the phone. */
export { Text, Text as FittingText } from 'react-native';

export type TextInput = PlainInput;

type InputProps = ComponentProps<typeof PlainInput> & { ref?: Ref<PlainInput> };

/** An iPhone's number keys have no return key. React Native's own, above them, is always in English. */
export const TextInput = (field: InputProps) => (
  <PlainInput
    inputAccessoryViewButtonLabel={i18n.t(
      field.returnKeyType === 'next' ? 'common.label.continue' : 'common.CTA.done',
    )}
    {...field}
  />
);

export const getFontScale = (): number => PixelRatio.getFontScale();

export const useFontScale = (): number => useWindowDimensions().fontScale;
