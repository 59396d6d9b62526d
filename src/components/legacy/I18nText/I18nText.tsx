/*
 * Shows a translation, optionally with its variables or its tagged passages in bold. The bold
 * family is looked up from the font type and handed to the helper that builds the children, while
 * the remaining props go to the text component.
 */
import { LegacyCorvantaText, strongerFamilies } from '@/components/legacy/LegacyCorvantaText';
import type { LegacyCorvantaTextProps } from '@/components/legacy/LegacyCorvantaText';
import { i18n } from '@/localisation';
import type { TextParameters, TranslationKey } from '@/localisation';

import { boldLocaleString } from './boldLocaleString';
import { boldStyleI18n } from './boldStyleI18n';

/**
 * `id` is left out of the text's props because here it names the translation, which also supplies
 * the children.
 */
type I18nTextProps = Omit<LegacyCorvantaTextProps, 'children' | 'id'> & {
  id: TranslationKey;
  stringVars?: TextParameters;
  /** Shows the values of variables in bold. */
  inlineBold?: boolean;
  /** Shows `<bold>` passages in bold. */
  localeBoldTags?: boolean;
};

export function I18nText({
  id,
  stringVars = {},
  inlineBold = false,
  localeBoldTags = false,
  ...text
}: I18nTextProps) {
  const boldFamily = strongerFamilies[text.fontType ?? 'regular'];
  const renderSwitch = () => {
    // Comes first, so `inlineBold` wins if both flags are set.
    if (inlineBold) return boldStyleI18n(id, stringVars, boldFamily);
    if (localeBoldTags) return boldLocaleString(id, stringVars, boldFamily);
    return i18n.t(id, stringVars);
  };
  return <LegacyCorvantaText {...text}>{renderSwitch()}</LegacyCorvantaText>;
}
