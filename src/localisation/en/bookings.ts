/*
 * Supplies an empty table of English texts for the bookings group.
 */
import type { Texts } from '../texts';

export const bookings: Texts<'bookings'> = {};
