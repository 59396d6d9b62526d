/** Texts used by keys of several groups. */
export const BOOKING_REFERENCE = 'Boekingsnummer';

export const COLLECT_POINTS =
  'Verdien punten op elke reis. Gebruik ze voor gratis Corvanta-tickets, kortingen of upgrades, en geniet het hele jaar van exclusieve acties en aanbiedingen.';

export const CHECK_TICKET_FOR_ARRIVAL = 'Op je ticket lees je hoe laat je aanwezig moet zijn.';

export const CHECK_TICKET_FOR_GATES = 'Op je ticket lees je wanneer de ticketcontrole sluit.';

export const TECHNICAL_PROBLEM =
  'Sorry, door een technisch probleem kunnen we je aanvraag nu niet verwerken. Probeer het later opnieuw.';

/**
 * The sign-up form shows this text for an empty address as well as a malformed one, so the wording
 * has to suit both cases.
 */
export const INVALID_EMAIL = 'Vul een geldig e-mailadres in.';

/**
 * Spread into a form's error object, so firstName and lastName land beside its other fields. The
 * inner keys have to match the kinds of error in FormErrors.
 */
export const NAME_ERRORS = {
  firstName: {
    enter: 'Vul een voornaam in.',
    onlyLetters: 'Alleen letters en spaties, zonder streepje.',
  },
  lastName: {
    enter: 'Vul een achternaam in.',
    onlyLetters: 'Alleen letters en spaties, zonder streepje.',
  },
};
