/**
 * Describes a customer's sign-in state, membership and account data as plain types, without any
 * runtime code. Two helpers turn a union of field names into an object whose fields are optional
 * strings or numbers, and the larger types are built by intersecting such objects. The account
 * type brings membership and profile together, while the sign-in state stands apart from it.
 */
type Texts<Name extends string> = Partial<Record<Name, string>>;
type Numbers<Name extends string> = Partial<Record<Name, number>>;

/**
 * An empty object satisfies this type, so the presence of an authentication object doesn't prove
 * that it has an idToken or an expiry.
 */
export type authenticationType = Texts<
  'cid' | 'emailHash' | 'tokenType' | 'verificationStatus' | 'idToken' | 'emailAddress'
> &
  Numbers<'expiresAt'>;

export type authType = {
  authentication?: authenticationType;
  authenticating: boolean;
  error?: string;
  errorCode?: number;
  failedToLogout: boolean;
  hasRegistered: boolean;
  hasRegisteredClubCorvanta: boolean;
  isRefreshingAuth: boolean;
  registrationError?: string;
  registrationErrorCode?: string;
  revokeToken?: boolean;
};

export type membershipType = Texts<'membershipNumber' | 'membershipStatus'> & {
  points?: Numbers<'pointsToNextTier' | 'pointsToRemainInTier' | 'redeemablePoints' | 'tierPoints'>;
  /**
   * The intersection gives one flat object: trip counts as numbers, codes and dates as text, and a
   * boolean beside them.
   */
  tier?: Numbers<'numberOfTrips' | 'numberOfTripsToNextTier' | 'numberOfTripsToRemainInTier'> &
    Texts<'prospectTier' | 'tierCode' | 'tierFromDate' | 'tierName' | 'tierToDate'> & {
      immuneFromDowngrade?: boolean;
    };
};

export type profileType = Texts<
  | 'countryOfResidence'
  | 'dateOfBirth'
  | 'familyName'
  | 'gender'
  | 'firstName'
  | 'nominatedPassphrase'
  | 'nominatedPerson'
  | 'preferredAddress'
  | 'preferredLanguage'
  | 'title'
> & {
  contactInfo?: {
    address?: Texts<
      'addressLine1' | 'addressType' | 'countryCode' | 'countyStateRegion' | 'postCode' | 'townCity'
    >;
    emailAddress?: string;
    mobileNumber?: Texts<'number'>;
    phoneNumber?: Texts<'number'>;
  };
  nationality?: unknown;
};

export type accountType = {
  membership?: membershipType;
  profile?: profileType;
  primaryCardId?: string;
  status?: string;
  preferences?: Texts<'meal' | 'seat'> & {
    marketing?: Texts<'CHLSubmittedFrom' | 'submittedFrom'> & {
      CHLNewsletter?: boolean;
      newsletter?: boolean;
    };
  };
  savedCards?: (Texts<
    'cardHolderName' | 'cardToken' | 'cardType' | 'expiryDate' | 'id' | 'issueNumber' | 'startDate'
  > & {
    billingAddress?: Texts<
      | 'addressLine1'
      | 'addressLine2'
      | 'country'
      | 'countyStateRegion'
      | 'postcodeZipCode'
      | 'townCity'
    >;
    order?: number;
  })[];
  /**
   * Here membershipNumber is a number, while membershipType holds it as text, so comparing the two
   * needs a conversion first.
   */
  travellers?: (Texts<
    | 'emailAddress'
    | 'firstName'
    | 'id'
    | 'lastName'
    | 'mealPreference'
    | 'phoneNumber'
    | 'seatPreference'
  > &
    Numbers<'membershipNumber' | 'order'>)[];
};
