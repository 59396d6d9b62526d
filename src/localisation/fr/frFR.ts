import { joinTexts } from '../joinTexts';
import type { Differences, TranslatedTable } from '../texts';
import { frBE } from '.';

const differences: Differences = {};

export const frFR: TranslatedTable = joinTexts(frBE, differences);
