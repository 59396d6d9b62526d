import type { Translation } from '../texts';

export const passengerInformation: Translation<'passengerInformation'> = {};
