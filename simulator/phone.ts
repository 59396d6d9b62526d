import type { Phone } from '@/platform/recorder/contract';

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

/** Changes to a phone by a scenario or a person. Everything else stays. */
export type PhoneChange = Partial<Omit<Phone, 'permissions'>> & {
  permissions?: Partial<Phone['permissions']>;
};

export function changePhone(phone: Phone, change: PhoneChange): Phone {
  return {
    ...phone,
    ...change,
    flags: { ...phone.flags, ...change.flags },
    permissions: { ...phone.permissions, ...change.permissions },
  };
}
