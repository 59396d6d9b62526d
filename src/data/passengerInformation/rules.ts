import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Latin letters and blanks. The trains' own lists know no hyphen and no apostrophe. */
export const nameRegex = /^[A-Za-zÀ-ÖØ-öø-ÿ\s]*$/;
export const phoneRegex = /^[0-9]{2,12}$/;
export const dayRegex = /^(0[1-9]|[12][0-9]|3[01])$/;
export const monthRegex = /^(0[1-9]|1[0-2])$/;
export const yearRegex = /^[0-9]{4}$/;
export const travelDocumentRegex = /^[A-Za-z0-9]{6,20}$/;

/** The number may be left out. */
export const checkMobileNumber = (number?: string | null): boolean =>
  !number || phoneRegex.test(number);

/** A year of birth: 1900 up to last year. */
export function validateYear(year?: string | null, now = new Date()): boolean {
  if (!year) return false;
  return Number(year) >= 1900 && Number(year) < now.getFullYear();
}

/** Both as "YYYY-MM-DD". A document that ends on the last day of the journey still serves. */
export function validateExpiryDate(expiry?: string | null, lastTravelDate?: string | null) {
  // Only a strict reading refuses 31 February.
  const [end, departure] = [expiry, lastTravelDate].map(date => dayjs(date, 'YYYY-MM-DD', true));
  return Boolean(end?.isValid() && departure?.isValid() && !end.isBefore(departure));
}
