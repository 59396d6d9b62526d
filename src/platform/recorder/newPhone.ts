import type { Phone } from './contract';

/** A new phone: no permissions have been asked for, and all flags are off. */
export const newPhone: Phone = {
  flags: {
    'show-force-upgrade-screen': false,
    'show-promo-widget': false,
    'show-lowest-fare-finder': false,
    'show-lowest-fare-finder-widget': false,
    'use-iclp-loyalty-system': false,
    'include-special-character-for-password-requirements': false,
  },
  region: 'GB',
  publicAddress: '203.0.113.7',
  permissions: {
    location: 'undetermined',
    notifications: 'undetermined',
    tracking: 'undetermined',
  },
  storePage: true,
  wallet: true,
};
