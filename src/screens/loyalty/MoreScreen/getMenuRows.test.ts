/*
 * Checks which rows four kinds of traveller get and in what order. Only the names are compared and
 * no row is pressed, so the two callbacks are plain mocks.
 */
import { getMenuRows } from './getMenuRows';

const guest = { market: 'uk-en', isSignedIn: false, isMember: false, hasLowestFareFinder: false };
const customer = { ...guest, isSignedIn: true };
const ways = { push: jest.fn(), logoutUser: jest.fn() };

/**
 * The settings are not in this list because the fixed rows must stay in one piece to be spread.
 * The last case is written out in full, since the fare finder comes between the news and the help.
 */
const FOR_EVERYBODY = ['enterBookingRef', 'liveTrainTimes', 'travelNews', 'helpAndFeedback'];

test.each([
  ['a guest', guest, [...FOR_EVERYBODY, 'appSettings']],
  ['a customer', customer, ['yourAccount', ...FOR_EVERYBODY, 'appSettings', 'logout']],
  [
    'a customer on the continent',
    { ...customer, market: 'be-fr' },
    ['yourAccount', 'subscriptionPass', ...FOR_EVERYBODY, 'appSettings', 'logout'],
  ],
  [
    'a member on the continent with every feature',
    { market: 'fr-fr', isSignedIn: true, isMember: true, hasLowestFareFinder: true },
    [
      'yourAccount',
      'clubCorvanta',
      'subscriptionPass',
      'enterBookingRef',
      'liveTrainTimes',
      'travelNews',
      'lowestFareFinder',
      'helpAndFeedback',
      'appSettings',
      'logout',
    ],
  ],
])('the menu of %s', (_, traveller, names) => {
  expect(getMenuRows(traveller, ways).map(({ name }) => name)).toEqual(names);
});
