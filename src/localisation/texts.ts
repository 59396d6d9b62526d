import type { KeysByGroup, TextGroup } from './keys';

/**
 * Selected by the `count` of the lookup: `one` for exactly 1, `other` for everything else,
 * including 0.
 */
interface Plural {
  readonly one: string;
  readonly other: string;
}

type PluralKey =
  | 'common.duration.pluralHours'
  | 'common.duration.pluralMinutes'
  | `bookingMagnet.passengers.${'amount' | 'adult' | 'youth' | 'child' | 'senior' | 'infant' | 'companion'}`
  | `yourBookings.hotel.${'nights' | 'guests'}`
  | 'receipt.label.voucher'
  | 'tripInfo.seats';

type Messages<Kind extends string> = Readonly<Record<Kind, string>>;

type PasswordRule =
  | 'eightCharacters'
  | 'twelveCharacters'
  | 'lowerCase'
  | 'upperCase'
  | 'number'
  | 'symbol'
  | 'noWhitespace';

/**
 * The error messages of each form, by field and kind of error. The form's schema gets the whole
 * object.
 */
export interface FormErrors {
  'forgotPasswordScreen.errors': { email: Messages<'enter' | 'invalid'> };
  'loginScreen.errors': { email: Messages<'enter' | 'invalid'>; password: Messages<'enter'> };
  'registerScreen.errors': {
    firstName: Messages<'enter' | 'onlyLetters'>;
    lastName: Messages<'enter' | 'onlyLetters'>;
    email: Messages<'enter' | 'invalid'>;
    emailConfirm: Messages<'enter' | 'invalid' | 'mismatch'>;
    password: Messages<'enter' | PasswordRule>;
    ageConsent: Messages<'required'>;
  };
  'changePasswordScreen.errors': {
    currentPassword: Messages<'enter'>;
    password: Messages<'enter' | PasswordRule | 'failedRequirement' | 'technicalIssues'> &
      Partial<Messages<'invalid'>>;
  };
  'changeEmail.errors': {
    email: Messages<'enter' | 'invalid'>;
    password: Messages<'enter'>;
    code: Messages<'enter' | 'invalid' | 'expired'>;
  };
  'savedPassengersVireo.errors': {
    firstName: Messages<'enter' | 'onlyLetters'>;
    lastName: Messages<'enter' | 'onlyLetters'>;
    phone: Messages<'enter'>;
    email: Messages<'enter' | 'invalid'>;
  };
  'personalInformation.errors': {
    firstName: Messages<'enter' | 'onlyLetters'>;
    lastName: Messages<'enter' | 'onlyLetters'>;
    phoneNumber: Messages<'enter' | 'invalid'>;
    nationality: Messages<'enter'>;
    country: Messages<'enter'>;
    city: Messages<'enter'>;
    postCode: Messages<'enter'>;
    address: Messages<'enter'>;
    dateOfBirth: Messages<'enter' | 'invalid'>;
  };
  'secondContact.errors': { name: Messages<'enter'>; passphrase: Messages<'enter'> };
  'bookingScreenVireo.errors': {
    pnr: Messages<'valid'>;
    lastName: Messages<'valid'>;
    serverError: string;
  };
  'club.claimPoints.errors': { bookingRef: Messages<'enter'> };
  'joinClubCorvanta.errors': { ageConsent: Messages<'invalid'> };
  'accorModal.convertPoints.errors': { accorNumber: Messages<'enter'> };
  'advancePassengerInformationForm.errors': {
    firstName: Messages<'enter' | 'onlyLetters'>;
    lastName: Messages<'enter' | 'onlyLetters'>;
    mobileNumber: Messages<'enter' | 'invalid'>;
    nationality: Messages<'enter'>;
    gender: Messages<'enter'>;
    email: Messages<'enter' | 'invalid'>;
    travelDocumentNumber: Messages<'enter'>;
    travelDocumentType: Messages<'enter'>;
    travelDocumentIssuingCountry: Messages<'enter'>;
    expiryDate: Messages<'enter' | 'invalid'>;
    dateOfBirth: Messages<'enter' | 'invalid'>;
  };
}

export type FormErrorsKey = keyof FormErrors;

/** Keys with a plain text. */
export type TranslationKey = Exclude<KeysByGroup[TextGroup], FormErrorsKey>;

type Entry<Key extends string> = Key extends FormErrorsKey
  ? FormErrors[Key]
  : Key extends PluralKey
    ? Plural
    : string;

/** Exists only in markets that compare subscriptions. */
type MarketOnlyKey = 'compareSubscriptions.url';

type Whole<Key extends string> = {
  readonly [K in Exclude<Key, MarketOnlyKey>]: Entry<K>;
} & { readonly [K in Extract<Key, MarketOnlyKey>]?: Entry<K> };

type Key = KeysByGroup[TextGroup];

/** The English texts of a group. */
export type Texts<Group extends TextGroup> = Whole<KeysByGroup[Group]>;

/** A whole table, with all groups. */
export type Table = Whole<Key>;

/** The texts in which a market differs from the table it is based on. */
export type Differences = Partial<Table>;

/** Exists only in French. */
type FrenchKey = 'hotelDetails.starRating' | 'ticketsScreen.title.tickets';

/** The texts of a group in a language other than English. */
export type Translation<Group extends TextGroup> = Texts<Group> &
  Partial<Record<FrenchKey, string>>;
