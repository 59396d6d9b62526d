import type { Translation } from '../texts';

export const club: Translation<'club'> = {};
