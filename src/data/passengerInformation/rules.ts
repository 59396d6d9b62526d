import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Western European letters and spaces. Hyphens and apostrophes aren't accepted. */
export const nameRegex = /^[A-Za-zÀ-ÖØ-öø-ÿ\s]*$/;
export const phoneRegex = /^[0-9]{2,12}$/;
export const dayRegex = /^(0[1-9]|[12][0-9]|3[01])$/;
export const monthRegex = /^(0[1-9]|1[0-2])$/;
export const yearRegex = /^[0-9]{4}$/;
export const travelDocumentRegex = /^[A-Za-z0-9]{6,20}$/;

/** The number is optional. */
export const checkMobileNumber = (number?: string | null): boolean =>
  !number || phoneRegex.test(number);

/** A year of birth from 1900 to last year. */
export function validateYear(year?: string | null, now = new Date()): boolean {
  if (!year) return false;
  return Number(year) >= 1900 && Number(year) < now.getFullYear();
}

/** Both dates are "YYYY-MM-DD". The document may expire on the last day of travel. */
export function validateExpiryDate(expiry?: string | null, lastTravelDate?: string | null) {
  // Unless it's strict, dayjs reads 31 February as 3 March.
  const [end, departure] = [expiry, lastTravelDate].map(date => dayjs(date, 'YYYY-MM-DD', true));
  return Boolean(end?.isValid() && departure?.isValid() && !end.isBefore(departure));
}
