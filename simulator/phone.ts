import type { Phone } from '@/platform/recorder/contract';

/** A phone out of the box: nothing asked yet, every flag off. */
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

/** What a scenario or a person changes of a phone; the rest stays. */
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
