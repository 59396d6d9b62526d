/*
 * Supplies an empty table of English texts for the common group.
 */
import type { Texts } from '../texts';

export const common: Texts<'common'> = {};
