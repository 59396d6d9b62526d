import { joinTexts } from '../joinTexts';
import type { Differences, TranslatedTable } from '../texts';
import { nlBE } from '.';

const differences: Differences = {};

export const nlNL: TranslatedTable = joinTexts(nlBE, differences);
