/*
 * Supplies the German table for bookings, which has no entries.
 */
import type { Translation } from '../texts';

export const bookings: Translation<'bookings'> = {};
