/*
 * Supplies the French texts of the 'search' group, which has no entries.
 */
import type { Translation } from '../texts';

export const search: Translation<'search'> = {};
