import { object, string } from 'yup';

const LETTERS_DIGITS = /^[a-z\d]+$/i;

type ErrorTexts = { pnr: { valid: string }; lastName: { valid: string } };

/** Longer references are accepted, since only the service knows which ones exist. */
export const findBookingSchema = ({ pnr, lastName }: ErrorTexts) =>
  object({
    pnr: string()
      .transform((typed: string) => typed.replace(/\s/g, ''))
      .required(pnr.valid)
      .min(6, pnr.valid)
      .matches(LETTERS_DIGITS, pnr.valid),
    lastName: string().trim().required(lastName.valid),
  });
