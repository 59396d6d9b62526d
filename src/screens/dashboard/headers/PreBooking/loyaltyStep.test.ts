/*
 * Checks which title and button each kind of customer gets, with and without the loyalty service.
 */
import { setTranslationsLocale } from '@/localisation';

import { sampleCustomers } from '../../../../../simulator/samples/customers';
import { getLoyaltyContent } from './loyaltyStep';

// The expected titles are English, so the locale is set before any case runs.
beforeAll(() => setTranslationsLocale('en-GB'));

// The last two cases differ only in the service's state, which decides whether joining is offered.
test.each([
  ['a guest', null, false, 'Welcome', 'login'],
  ['a member', sampleCustomers.tier1, false, 'Ambrelle', 'seeCard'],
  ['a member, without the loyalty service', sampleCustomers.tier1, true, 'Ambrelle', 'seeCard'],
  ['another customer', sampleCustomers.outsideTheClub, false, 'Club Corvanta', 'joinClub'],
  [
    'a customer who may be a member',
    sampleCustomers.outsideTheClub,
    true,
    'Club Corvanta',
    undefined,
  ],
])('%s', (_, account, isLoyaltyServiceUnavailable, title, step) => {
  const content = getLoyaltyContent({ account, isLoyaltyServiceUnavailable });
  expect([content.title, content.button?.type]).toEqual([title, step]);
});
