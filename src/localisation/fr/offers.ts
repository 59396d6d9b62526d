import type { Texts } from '../texts';

export const offers: Texts<'offers'> = {};
