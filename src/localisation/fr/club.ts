import type { Texts } from '../texts';

export const club: Texts<'club'> = {};
