/*
 * Accepts the form only with `ageConsent` true; false yields the translated message.
 */
import { boolean, object } from 'yup';

import type { FormErrors } from '@/localisation';

export const joinClubCorvantaSchema = ({ ageConsent }: FormErrors['joinClubCorvanta.errors']) =>
  object({ ageConsent: boolean().required().oneOf([true], ageConsent.invalid) });
