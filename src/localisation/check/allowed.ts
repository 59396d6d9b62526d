/**
 * Describes the exceptions that findFaults takes out of the check's result. An entry stands for
 * every pair of its markets and keys, and each pair has to match a difference, or it is reported
 * as allowed for nothing. The beginning of the message is enough for a match: "leads to a page of"
 * covers "leads to a page of fr-fr", whereas naming the market as well excuses that one alone.
 */
interface Allowed {
  /**
   * Plain strings, so the compiler doesn't notice a misspelt code. Such a code matches no market
   * and excuses nothing.
   */
  markets: readonly string[];
  /**
   * Flattened keys, compared whole: a nested text needs its full path, with " > " between the
   * parts.
   */
  keys: readonly string[];
  /** How the line of the check begins. */
  what: string;
  /**
   * For readers only; findFaults doesn't use it.
   */
  why: string;
}

/** Exceptions from the check. Unused ones are reported too. */
export const allowed: readonly Allowed[] = [
  {
    markets: ['be-en', 'be-fr', 'fr-fr', 'be-nl', 'nl-nl', 'de-de'],
    keys: ['compareSubscriptions.url'],
    what: 'is not in the English table',
    why: 'only these markets compare subscriptions',
  },
  {
    markets: ['be-fr', 'fr-fr', 'be-nl', 'de-de'],
    keys: ['changePasswordScreen.errors > password > invalid'],
    what: 'is missing',
    why: 'no form reads it',
  },
  {
    markets: ['be-fr', 'fr-fr'],
    keys: ['ticketsScreen.title.tickets', 'hotelDetails.starRating'],
    what: 'is not in the English table',
    why: 'said in French alone',
  },
  {
    markets: ['be-fr', 'fr-fr'],
    keys: ['widget.twoForOne.museumOffers', 'dashboard.label.departureTest'],
    what: 'has no placeholder',
    why: 'the French sentence names no city and gives a fixed time',
  },
  {
    markets: ['be-nl', 'nl-nl'],
    keys: ['widget.twoForOne.description', 'widget.twoForOne.museumOffers'],
    what: 'has no placeholder',
    why: 'the Dutch sentence names no city',
  },
  {
    markets: ['be-en', 'us-en', 'rw-en'],
    keys: [
      'passengerScreen.feedback.overNinePax',
      'widgets.disruptions.options.cta.requestRefundLink',
    ],
    what: 'leads to a page of uk-en',
    why: 'one page serves all English-speaking markets',
  },
  {
    markets: ['be-fr', 'be-nl'],
    keys: ['widgets.disruptions.options.cta.requestRefundLink'],
    what: 'leads to a page of',
    why: 'the form knows a language by its home market',
  },
  {
    markets: ['be-fr'],
    keys: ['registerScreen.link.marketingPrivacyPolicy'],
    what: 'leads to a page of fr-fr',
    why: 'the newsletter has one French page',
  },
  {
    markets: ['be-fr', 'nl-nl', 'de-de'],
    keys: ['registerScreen.checkbox.offers'],
    what: 'leads to a page of',
    why: 'the privacy page of a neighbouring market serves here',
  },
  {
    markets: ['fr-fr'],
    keys: ['widgets.disruptions.options.header'],
    what: 'lacks a non-breaking space',
    why: 'an ordinary space before the colon',
  },
  {
    markets: ['rw-en'],
    keys: ['AFTERSALES_GENERAL_ERROR'],
    what: 'begins and ends with',
    why: 'one text serves all general errors, and others are joined to it',
  },
];
