/*
 * Holds the agreed wording for the app's main concepts as plain data: an English term, its
 * translation for each foreign language and, where needed, the rival terms to keep out of the
 * texts. The foreign languages are derived from the app's language list, so the compiler ties the
 * two together. Nothing here runs beyond building the array. Translators read it for the right
 * word, and `avoid` is the part meant for a mechanical check.
 */
import type { Language } from './languages';

/**
 * Resolves to 'fr' | 'nl' | 'de'. A language added to LANGUAGES widens this type too, and the
 * entries below then fail to compile until their `words` include it.
 */
export type ForeignLanguage = Exclude<Language, 'en'>;

/**
 * The one term for each thing the app talks about. `avoid` lists other terms for it, which the
 * check of the tables reports.
 */
interface Term {
  /**
   * A label for people, not a string to search for: it can hold two words ('traveller, passenger')
   * or a note in brackets that separates two senses, as in 'cancelled (a train)' and 'cancelled (a
   * booking)'.
   */
  readonly en: string;
  /**
   * One form per language, with no inflections or plurals. No language may be left out.
   */
  readonly words: Readonly<Record<ForeignLanguage, string>>;
  /**
   * Optional at two levels: an entry may have no lists at all, or none for a given language, so a
   * reader must handle both. Inflected forms are listed separately, such as 'Fahrkarte' and
   * 'Fahrkarten'. Lists belong to one language: 'ticket' is avoided in French but is the chosen
   * word in Dutch and German.
   */
  readonly avoid?: Partial<Readonly<Record<ForeignLanguage, readonly string[]>>>;
  /**
   * A note for people on meaning or usage. It matters most where two entries are close, such as
   * reward points to spend and status points that decide a level.
   */
  readonly use?: string;
}

/**
 * The annotation checks the shape of the entries but widens `en` to string, so the terms can't
 * serve as a union of literal keys.
 */
export const glossary: readonly Term[] = [
  {
    en: 'booking',
    words: { fr: 'réservation', nl: 'boeking', de: 'Buchung' },
    avoid: { nl: ['reservering', 'reserveringen'], de: ['Reservierung', 'Reservierungen'] },
    use: 'What a traveller has bought: one reference, one or more passengers, out and back.',
  },
  {
    en: 'booking reference',
    words: { fr: 'référence de réservation', nl: 'boekingsnummer', de: 'Buchungsnummer' },
    avoid: {
      fr: ['code de réservation', 'numéro de réservation', 'numéro de dossier'],
      nl: ['boekingsreferentie', 'boekingscode', 'referentienummer'],
      de: ['Buchungsreferenz', 'Buchungscode', 'Referenznummer'],
    },
    use: 'The six characters that find a booking.',
  },
  {
    en: 'ticket',
    words: { fr: 'billet', nl: 'ticket', de: 'Ticket' },
    avoid: {
      fr: ['ticket', 'tickets'],
      nl: ['kaartje', 'kaartjes', 'vervoerbewijs'],
      de: ['Fahrkarte', 'Fahrkarten', 'Fahrschein', 'Fahrscheine'],
    },
  },
  {
    en: 'coach',
    words: { fr: 'voiture', nl: 'rijtuig', de: 'Wagen' },
    avoid: { fr: ['wagon'], nl: ['wagon', 'coach'], de: ['Waggon', 'Abteil'] },
  },
  {
    en: 'seat',
    words: { fr: 'place', nl: 'zitplaats', de: 'Sitzplatz' },
    avoid: { nl: ['stoel', 'stoelen'] },
  },
  {
    en: 'outbound',
    words: { fr: 'aller', nl: 'heenreis', de: 'Hinfahrt' },
    avoid: { de: ['Hinreise'] },
  },
  {
    en: 'return',
    words: { fr: 'retour', nl: 'terugreis', de: 'Rückfahrt' },
    avoid: { de: ['Rückreise'] },
  },
  {
    en: 'traveller, passenger',
    words: { fr: 'voyageur', nl: 'reiziger', de: 'Reisende' },
    avoid: {
      fr: ['passager', 'passagers', 'passagère'],
      nl: ['passagier', 'passagiers'],
      de: ['Passagier', 'Passagiere', 'Fahrgast', 'Fahrgäste'],
    },
    use: 'English says "passenger" on forms and in counts, "traveller" elsewhere.',
  },
  {
    en: 'exchange a booking',
    words: { fr: 'échanger', nl: 'omboeken', de: 'umbuchen' },
    avoid: { nl: ['omruilen'], de: ['umtauschen'] },
  },
  {
    en: 'cancelled (a train)',
    words: { fr: 'supprimé', nl: 'rijdt niet', de: 'fällt aus' },
    avoid: { fr: ['train annulé'], de: ['Zug storniert'] },
    use: 'In Belgium, Dutch says "afgeschaft".',
  },
  {
    en: 'cancelled (a booking)',
    words: { fr: 'annulée', nl: 'geannuleerd', de: 'storniert' },
    avoid: { de: ['annulliert'] },
  },
  {
    en: 'reward points',
    words: { fr: 'points de récompense', nl: 'spaarpunten', de: 'Bonuspunkte' },
    avoid: { nl: ['beloningspunten'], de: ['Prämienpunkte'] },
    use: 'Points to spend.',
  },
  {
    en: 'status points',
    words: { fr: 'points de statut', nl: 'statuspunten', de: 'Statuspunkte' },
    use: 'Points that decide the level of the club.',
  },
  {
    en: 'log in',
    words: { fr: 'se connecter', nl: 'inloggen', de: 'anmelden' },
    avoid: { fr: ['s’identifier', 'login'], de: ['einloggen', 'Login'] },
  },
];
