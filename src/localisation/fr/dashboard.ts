/*
 * Exports a dashboard table that holds no French entries.
 */
import type { Translation } from '../texts';

export const dashboard: Translation<'dashboard'> = {};
