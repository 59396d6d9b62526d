import type { Translation } from '../texts';

export const journey: Translation<'journey'> = {};
