/*
 * The step of an order that asks for a name per passenger and one email address. `draw` fills the
 * fields from the order and `send` writes them back, so returning to the page shows what was
 * entered before. A text returned by `send` is the reason for a refusal.
 */
import { html } from '../html';
import type { Name } from './orders';
import type { Step } from './page';
import { travellerTypes } from './search';

/** "Adult 2" */
const nameTraveller = (party: readonly (keyof typeof travellerTypes)[], index: number): string => {
  // Counts passengers of the same type up to and including this one. In adult, child, adult, index
  // 2 gives "Adult 2".
  const type = party[index] ?? 'adult';
  const count = party.slice(0, index + 1).filter(other => other === type).length;
  return `${travellerTypes[type].title} ${count}`;
};

const readNames = (form: URLSearchParams): Name[] => {
  // The fields repeat for each traveller, so first and last names belong together by their
  // position in the form.
  const lastNames = form.getAll('lastName');
  return form.getAll('firstName').map((firstName, index) => ({
    firstName: firstName.trim(),
    lastName: lastNames[index]?.trim() ?? '',
  }));
};

export const travellers: Step = {
  title: 'Who is travelling?',
  draw: ({ order: { search, names, email } }) =>
    html`<form>
      ${search.party.map((_, index) => {
        const title = nameTraveller(search.party, index);
        return html`<fieldset>
          <legend>${title}</legend>
          <label>
            First name
            <input name="firstName" value="${names[index]?.firstName ?? ''}" />
          </label>
          <label>
            Last name
            <input name="lastName" value="${names[index]?.lastName ?? ''}" />
          </label>
        </fieldset>`;
      })}
      <label>Email <input name="email" type="email" value="${email}" /></label>
      <button>Continue to payment</button>
    </form>`,
  send: ({ order, address }, form) => {
    const names = readNames(form);
    const email = form.get('email')?.trim() ?? '';
    if (names.some(({ firstName, lastName }) => !firstName || !lastName)) {
      return 'Fill in the name of each traveller.';
    }
    if (!email.includes('@')) return 'Fill in where the confirmation goes.';
    // Only reached when both checks have passed, so a refused form leaves the order as it was.
    Object.assign(order, { names, email });
    return { next: address('payment') };
  },
};
