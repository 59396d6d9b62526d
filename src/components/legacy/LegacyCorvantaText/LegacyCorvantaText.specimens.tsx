/*
 * Draws one sentence in each font type of the legacy text, and once more centred.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { families } from './fonts';
import type { FontType } from './fonts';
import { LegacyCorvantaText } from './LegacyCorvantaText';

const sentence = 'Ihre nächste Reise beginnt in 3 Stunden';

/**
 * The samples come from the font table's keys, so a new font type appears here by itself.
 */
export const specimens: Specimens = {
  ...Object.fromEntries(
    (Object.keys(families) as FontType[]).map(fontType => [
      fontType,
      { Draw: () => <LegacyCorvantaText fontType={fontType}>{sentence}</LegacyCorvantaText> },
    ]),
  ),
  centred: { Draw: () => <LegacyCorvantaText center>{sentence}</LegacyCorvantaText> },
};
