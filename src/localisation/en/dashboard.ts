/*
 * Supplies an empty table of English texts for the dashboard group.
 */
import type { Texts } from '../texts';

export const dashboard: Texts<'dashboard'> = {};
