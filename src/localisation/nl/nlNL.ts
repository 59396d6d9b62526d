import type { Differences, TranslatedTable } from '../texts';
import { nlBE } from '.';

const differences: Differences = {};

export const nlNL: TranslatedTable = { ...nlBE, ...differences };
