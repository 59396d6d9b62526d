import type { Texts } from '../texts';

export const start: Texts<'start'> = {};
