/** As typed: the rules ask for two digits, two digits and four. */
export type DateParts = { day: string; month: string; year: string };

/** What the form of one passenger holds. An empty text is a field that nobody has filled in. */
export type APIFormValues = {
  email: string;
  /** The dial code has its leading plus sign, the number none. */
  mobileNumber: { countryCode: string; number: string };
  /** Travels on the passenger's lap. Both names are empty when there is none. */
  infant: { firstName: string; lastName: string };
  travelDocumentType: string;
  travelDocumentNumber: string;
  /** ISO 3166-1 alpha-3, as is `nationality`. */
  travelDocumentIssuingCountry: string;
  /** The document must outlast the journey, whose last departure stands beside its end. */
  expiryDate: DateParts & { lastTravelDate: string };
  firstName: string;
  lastName: string;
  nationality: string;
  gender: string;
  dateOfBirth: DateParts;
};
