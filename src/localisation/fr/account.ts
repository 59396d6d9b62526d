/*
 * Exports an account table that holds no French entries.
 */
import type { Translation } from '../texts';

export const account: Translation<'account'> = {};
