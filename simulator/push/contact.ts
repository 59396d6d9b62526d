/*
 * Keeps what the push service knows about the phone, by applying the app's calls to one contact
 * that is changed in place.
 */
import type { PushContact } from '@/platform/recorder/contract';

/** What the app can tell the service, by the names in the recorder. */
const updates: Record<string, (contact: PushContact, told: Record<string, unknown>) => void> = {
  identify: (contact, { namedUser }) => {
    contact.namedUser = String(namedUser);
  },
  // Signing out only clears the user. Locale, attributes and identifiers stay.
  reset: contact => {
    contact.namedUser = null;
  },
  setLocale: (contact, { locale }) => {
    contact.locale = String(locale);
  },
  setChannelAttributes: (contact, attributes) => {
    // Merges, so attributes that aren't mentioned keep their values.
    Object.assign(contact.attributes, attributes);
  },
  associateIdentifier: (contact, { name, value }) => {
    contact.identifiers[String(name)] = String(value);
  },
};

export const makeContact = (): PushContact => ({
  namedUser: null,
  locale: null,
  attributes: {},
  identifiers: {},
});

export function updateContact(
  contact: PushContact,
  name: string,
  told: Record<string, unknown>,
): void {
  // Calls with a name that isn't in the table change nothing.
  updates[name]?.(contact, told);
}
