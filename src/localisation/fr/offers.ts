/*
 * Supplies the French texts of the 'offers' group, which has no entries.
 */
import type { Translation } from '../texts';

export const offers: Translation<'offers'> = {};
