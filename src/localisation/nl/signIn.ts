import type { Translation } from '../texts';

export const signIn: Translation<'signIn'> = {};
