import type { ComponentType } from 'react';

import { FontFiles } from '@/assets/fonts/families';

/** Font families of input fields, by font type. Types without an entry have none. */
export type TextStyles = Readonly<Record<string, string | undefined>>;

/** Passes a field the kit's font families. The caller can't replace them. */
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
