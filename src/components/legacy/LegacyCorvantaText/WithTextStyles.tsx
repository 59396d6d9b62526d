import type { ComponentType } from 'react';

import { FontFiles } from '@/assets/fonts/families';

/** The family that an input field finds under its font type; a type without an entry has none. */
export type TextStyles = Readonly<Record<string, string | undefined>>;

/** Hands a field the kit's map of font families; a map that the caller gives has no effect. */
export function WithTextStyles<Props extends object>(
  Field: ComponentType<Props & { textStyles?: TextStyles }>,
): ComponentType<Props> {
  const textStyles: TextStyles = {
    regular: FontFiles.ABCSocialRegular,
    light: FontFiles.ABCSocialRegular,
    bold: FontFiles.ABCSocialBold,
    medium: FontFiles.ABCSocialRegular,
    secondaryRegular: FontFiles.ABCSocialRegular,
  };
  return function WithFonts(props: Props) {
    return <Field {...props} textStyles={textStyles} />;
  };
}
