/*
 * Exports a common table that holds no French entries.
 */
import type { Translation } from '../texts';

export const common: Translation<'common'> = {};
