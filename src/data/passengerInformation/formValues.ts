import type { DateParts } from '@/components/shared/CorvantaDOBInput';

/** The form for one passenger. Fields that aren't filled in are empty strings. */
export type APIFormValues = {
  email: string;
  /** The dial code starts with a plus sign. */
  mobileNumber: { countryCode: string; number: string };
  /** Travels on the passenger's lap. Both names are empty if there is none. */
  infant: { firstName: string; lastName: string };
  travelDocumentType: string;
  travelDocumentNumber: string;
  /** ISO 3166-1 alpha-3, as is `nationality`. */
  travelDocumentIssuingCountry: string;
  /** Includes the last travel date ("YYYY-MM-DD"), until which the document must be valid. */
  expiryDate: DateParts & { lastTravelDate: string };
  firstName: string;
  lastName: string;
  nationality: string;
  gender: string;
  dateOfBirth: DateParts;
};
