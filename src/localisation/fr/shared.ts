/** Texts used by keys of several groups. */
export const BOOKING_REFERENCE = 'Référence de réservation';

export const CHECK_TICKET_FOR_ARRIVAL =
  'Votre billet indique l’heure à laquelle vous présenter à la gare.';

export const CHECK_TICKET_FOR_GATES = 'Votre billet indique l’heure limite d’enregistrement.';

export const COLLECT_POINTS =
  'Cumulez des points à chaque voyage : ils vous offrent des billets Corvanta gratuits, des remises ou des surclassements. Et profitez d’offres exclusives toute l’année.';

export const INVALID_EMAIL = 'Saisissez une adresse e-\u2060mail valide.';

/**
 * Used for first and last names, in both the passenger form and registration. It names the hyphen
 * because French names like Jean-Pierre often contain one.
 */
export const ONLY_LETTERS = 'Lettres et espaces uniquement, sans trait d’union.';

export const SOMETHING_WENT_WRONG = 'Désolés, un problème est survenu. Réessayez plus tard.';

export const TECHNICAL_PROBLEM =
  'Désolés, un problème technique nous empêche de traiter votre demande. Réessayez un peu plus tard.';
