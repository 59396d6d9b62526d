import type { Translation } from '../texts';

export const start: Translation<'start'> = {};
