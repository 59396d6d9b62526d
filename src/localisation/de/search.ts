/*
 * Supplies an empty table of German texts for the search group.
 */
import type { Texts } from '../texts';

export const search: Texts<'search'> = {};
