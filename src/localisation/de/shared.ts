/** Texts used by keys of several groups. */
export const BOOKING_REFERENCE = 'Buchungsnummer';

/**
 * Names no time itself but points to the ticket, so the sentence holds for any station or train.
 */
export const CHECK_TICKET_FOR_ARRIVAL = 'Auf Ihrem Ticket steht, wann Sie am Bahnhof sein sollten.';

export const CHECK_TICKET_FOR_GATES = 'Auf Ihrem Ticket steht, wann die Ticketkontrolle schließt.';

export const COLLECT_POINTS =
  'Sammeln Sie auf jeder Reise Punkte für kostenlose Corvanta-Tickets, Rabatte oder Upgrades. Dazu gibt es das ganze Jahr exklusive Angebote.';

/**
 * Blames a technical problem, whereas `TRY_AGAIN_LATER` gives no cause; the two are not
 * interchangeable where the reason matters.
 */
export const TECHNICAL_PROBLEM =
  'Wegen eines technischen Problems können wir Ihre Anfrage gerade leider nicht bearbeiten. Bitte versuchen Sie es später erneut.';

export const TRY_AGAIN_LATER =
  'Leider ist etwas schiefgelaufen. Bitte versuchen Sie es später erneut.';

/** The joiner after the hyphen keeps "E-Mail" on one line. */
export const INVALID_EMAIL = 'Bitte eine gültige E-\u2060Mail-Adresse eingeben.';

/**
 * `signIn` spreads this into `registerScreen.errors`, so `firstName` and `lastName` become field
 * keys there. The `onlyLetters` wording rules out hyphens, so it has to agree with the check that
 * selects it.
 */
export const NAME_ERRORS = {
  firstName: {
    enter: 'Bitte den Vornamen eingeben.',
    onlyLetters: 'Bitte nur Buchstaben und Leerzeichen, ohne Bindestrich.',
  },
  lastName: {
    enter: 'Bitte den Nachnamen eingeben.',
    onlyLetters: 'Bitte nur Buchstaben und Leerzeichen, ohne Bindestrich.',
  },
};
