import type { Texts } from '../texts';

export const passengerInformation: Texts<'passengerInformation'> = {};
