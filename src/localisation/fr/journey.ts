import type { Texts } from '../texts';

export const journey: Texts<'journey'> = {};
