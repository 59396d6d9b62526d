import type { Phone } from '@/platform/recorder/contract';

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
