/*
 * Checks the fields that describe the traveller in a view. Most tests call createViewParams
 * directly with a fresh state in which single slices are replaced, so nothing has to be sent. The
 * last one goes through legacyTrackScreenView and the delivery queue, and reads the finished
 * message from the mocked recorder.
 */
import type { RootState } from '@/core/store/rootState';
import { createStore } from '@/core/store/store';
import type { Customer, Loyalty } from '@/data/customer/state';
import { record } from '@/platform/recorder';

import { openDelivery } from './delivery';
import { createViewParams, legacyTrackScreenView } from './screenView';

jest.mock('@/platform/recorder');

/**
 * Nobody is signed in here, so this state also serves as the guest. Tests copy it with changed
 * slices and never modify it.
 */
const fresh = createStore().getState();

/**
 * Fills in only what the view reads, hence the cast. Role names become objects, as
 * describeCustomer looks for a name within each role.
 */
const signedIn = (loyalty: Partial<Loyalty> | undefined, roles: string[] = []) => {
  const profile = { roles: roles.map(name => ({ name })), loyalty };
  const account = { customerId: 'customer-1', profile } as Customer;
  return { user: { ...fresh.user, account } };
};

const view = (changes: Partial<RootState> = {}) =>
  createViewParams('/Content/More', { ...fresh, ...changes });

it('says where the traveller is, according to the stored session', () => {
  const app = {
    ...fresh.app,
    analyticsFlag: false,
    appInstanceIdAndSessionId: 'instance-1700-2',
    notificationsEnabled: { journeyAlerts: true, offers: false },
  };
  // The user id is the part of the session id before the first hyphen: "instance-1700-2" gives
  // "instance".
  expect(view({ app, locale: { locale: 'uk-en' } })).toMatchObject({
    screen_name: '/Content/More',
    market: 'uk',
    language: 'en',
    currency: 'GBP',
    notifications_detail: 'journey_alerts:true|offers_and_deals:false',
    analytics_enabled: 'false',
    user_id: 'instance',
    user_joined_session_id: 'instance-1700-2',
  });
});

it('sends "no" for everything that the app has no data about', () => {
  // The app slice is left out, which its optional type allows, so every value taken from it falls
  // back.
  const { user, locale } = fresh;
  expect(createViewParams('/Content/More', { user, locale })).toMatchObject({
    notifications_detail: 'journey_alerts:false|offers_and_deals:false',
    analytics_enabled: 'false',
    user_id: '',
    user_joined_session_id: '',
  });
});

const tier = (pointsToNextTier: number | null) =>
  ({ name: 'Avantgarde', pointsToNextTier }) as Loyalty['tier'];

// Each row holds a description, the changed slices and the expected fields. A guest has an empty
// tier and a customer without membership number has "none". At the top, 0 points to the next tier
// become null, shown as "N/A", while missing reward points count as 0.
it.each([
  [
    'a guest',
    {},
    {
      isLoggedIn: false,
      customer_hashedemail: '',
      customer_is_admin: null,
      businessID: null,
      membershipID: '',
      loyaltyTier: '',
      membershipDetails: '',
      pointsToSpend: null,
      pointsToUpgrade: null,
    },
  ],
  [
    'a customer who is no member',
    signedIn({ membershipNumber: '' }, ['BUSINESS_ADMIN']),
    {
      isLoggedIn: true,
      customer_hashedemail: 'customer-1',
      customer_is_admin: true,
      businessID: null,
      membershipID: '',
      loyaltyTier: 'none',
      membershipDetails: '',
      pointsToSpend: null,
      pointsToUpgrade: null,
    },
  ],
  [
    'a member',
    signedIn({ membershipNumber: '308', rewardPoints: 120, tier: tier(80) }),
    {
      customer_is_admin: false,
      membershipID: '308',
      loyaltyTier: 'Avantgarde',
      membershipDetails: 'Points: 120; Points to upgrade: 80',
      pointsToSpend: 120,
      pointsToUpgrade: 80,
    },
  ],
  [
    'a member at the top',
    signedIn({ membershipNumber: '308', tier: tier(0) }),
    {
      membershipDetails: 'Points: 0; Points to upgrade: N/A',
      pointsToSpend: 0,
      pointsToUpgrade: null,
    },
  ],
])('describes %s', (_who, changes, fields) => {
  expect(view(changes)).toMatchObject(fields);
});

it('leaves out what a screen doesn’t provide', () => {
  openDelivery();
  // Sends nothing outside Production and Staging, so this test relies on the configured
  // environment being one of them.
  legacyTrackScreenView('/CustomerDashboard/SharePoints', {
    isLoggedIn: true,
    analyticsEnabled: 'true',
    notificationsEnabled: { journeyAlerts: true },
  });

  // The whole message is compared, so an additional field with a value would fail. The admin flag
  // and the membership details fall back to empty text, which is sent, while the other absent
  // fields are dropped.
  expect(jest.mocked(record).mock.lastCall?.[2]).toEqual({
    event: 'TealiumView',
    app_type: 'app',
    screen_name: '/CustomerDashboard/SharePoints',
    notifications_detail: 'journey_alerts:true|offers_and_deals:false',
    analytics_enabled: 'true',
    isLoggedIn: true,
    customer_is_admin: '',
    membershipDetails: '',
  });
});
