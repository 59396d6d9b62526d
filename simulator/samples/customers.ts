/*
 * Defines the customers that can sign in to the samples, with their shared password and a list of
 * emails for signing in by hand. aCustomer derives a full record from a name and a short number,
 * and the loyalty, passes and cards come from their own builders. The records are built once, when
 * the module loads, so dates of passes and cards count from that moment and every user of
 * sampleCustomers shares the same objects.
 */
import type { Customer, Loyalty, ProfileSubscription, SavedCard } from '@/data/customer/state';

import { aMembership } from './memberships';
import { passesInEachState } from './passes';
import { cardsInEachState } from './savedCards';

/** The password of all sample customers. */
export const SAMPLE_PASSWORD = 'Lantern-Harbour-42';

/**
 * What distinguishes one customer from another. The remaining details, such as address and date of
 * birth, are the same for all.
 */
type Person = {
  firstName: string;
  lastName: string;
  /**
   * Two digits that end the ids, the phone number and the card reference. They must be unique, or
   * two customers share an id.
   */
  number: string;
  /**
   * Left out, it becomes null in the profile. That is so for outsideTheClub and loyaltyUnavailable
   * alike, so their records alone don't tell the two cases apart.
   */
  loyalty?: Loyalty;
  subscriptions?: ProfileSubscription[];
  savedCards?: SavedCard[];
};

/**
 * Returns email as a plain string on top of Customer, so describeSampleCustomers can list it
 * without a check for null.
 */
function aCustomer({
  firstName,
  lastName,
  number,
  loyalty,
  subscriptions = [],
  savedCards = [],
}: Person): Customer & { email: string } {
  // Stored on the customer and again in the profile, and both must agree. Number 11 gives
  // C-1004211.
  const customerId = `C-10042${number}`;
  // The email is lowercased but accents are not removed, unlike in aPassenger, so names are best
  // given without them, as Amelie is.
  return {
    id: `customer-${number}`,
    customerId,
    firstName,
    lastName,
    email: `${firstName}.${lastName}@example.com`.toLowerCase(),
    phoneNumber: `+4477009002${number}`,
    phoneNumberParts: { phoneNumber: `77009002${number}`, countryCode: '+44' },
    secondContact: { name: 'Robin Ashgrove', passphrase: 'seven herons' },
    address: { street: '12 Harbour Row', city: 'London', postCode: 'ZZ1 4AB', country: 'GB' },
    profile: {
      customerId,
      nationality: 'GB',
      dateOfBirth: '1988-06-02',
      salesforceId: `SF-${number}`,
      savedCardsReference: `cards-${number}`,
      roles: [],
      businessProfile: null,
      loyalty: loyalty ?? null,
      subscriptions,
      savedCards,
    },
  };
}

/** Named after what each of them shows. */
export const sampleCustomers = {
  tier1: aCustomer({
    firstName: 'Nora',
    lastName: 'Whitcombe',
    number: '11',
    loyalty: aMembership('Tier1', '40118263', { rewardPoints: 1240, statusPoints: 120 }),
  }),
  tier2: aCustomer({
    firstName: 'Tomas',
    lastName: 'Verhaege',
    number: '12',
    loyalty: aMembership('Tier2', '40118271', { rewardPoints: 2450, statusPoints: 2260 }),
  }),
  tier3: aCustomer({
    firstName: 'Amelie',
    lastName: 'Doucet',
    number: '13',
    loyalty: aMembership('Tier3', '40118289', { rewardPoints: 4300, statusPoints: 3900 }),
  }),
  tier4: aCustomer({
    firstName: 'Jonas',
    lastName: 'Reinholt',
    number: '14',
    loyalty: aMembership('Tier4', '40118297', { rewardPoints: 8120, statusPoints: 5400 }),
  }),
  tier5: aCustomer({
    firstName: 'Priya',
    lastName: 'Marwell',
    number: '15',
    loyalty: aMembership('Tier5', '40118305', { rewardPoints: 550, statusPoints: 6200 }),
  }),
  outsideTheClub: aCustomer({ firstName: 'Daan', lastName: 'Hoekema', number: '16' }),
  /** The loyalty service fails for this customer. The rest of the record is returned. */
  loyaltyUnavailable: aCustomer({ firstName: 'Sofie', lastName: 'Lindqvist', number: '17' }),
  twoHundredBookings: aCustomer({
    firstName: 'Owen',
    lastName: 'Tredwell',
    number: '18',
    loyalty: aMembership('Tier5', '40118313', { rewardPoints: 320, statusPoints: 7100 }),
  }),
  passHolder: aCustomer({
    firstName: 'Marta',
    lastName: 'Olsen',
    number: '19',
    loyalty: aMembership('Tier1', '40118321'),
    subscriptions: passesInEachState(),
  }),
  oneTrip: aCustomer({
    firstName: 'Lena',
    lastName: 'Castellan',
    number: '20',
    loyalty: aMembership('Tier2', '40118339', { rewardPoints: 120, statusPoints: 640 }),
  }),
  oneReturn: aCustomer({
    firstName: 'Hugo',
    lastName: 'Brandsma',
    number: '21',
    loyalty: aMembership('Tier4', '40118347', { rewardPoints: 60, statusPoints: 5150 }),
  }),
  cardHolder: aCustomer({
    firstName: 'Elias',
    lastName: 'Thornbury',
    number: '22',
    savedCards: cardsInEachState('Elias Thornbury'),
  }),
};

/**
 * Ties titles to the customers: a new customer without a title fails to compile. Titles must also
 * differ, since describeSampleCustomers uses them as keys and a repeated one would drop an email.
 */
export type SampleCustomerName = keyof typeof sampleCustomers;

/** Their names on the recorder page. */
const titles: Record<SampleCustomerName, string> = {
  tier1: 'First tier',
  tier2: 'Second tier',
  tier3: 'Third tier',
  tier4: 'Fourth tier',
  tier5: 'Fifth tier',
  outsideTheClub: 'Not in the club',
  loyaltyUnavailable: 'Points fail',
  twoHundredBookings: '200 bookings',
  passHolder: 'Travel passes in all states',
  oneTrip: 'One trip, with a change',
  oneReturn: 'One return trip',
  cardHolder: 'Payment cards in all states',
};

/** For signing in by hand. */
export const describeSampleCustomers = () => ({
  password: SAMPLE_PASSWORD,
  emails: Object.fromEntries(
    Object.entries(titles).map(([name, title]) => [
      title,
      sampleCustomers[name as SampleCustomerName].email,
    ]),
  ),
});
