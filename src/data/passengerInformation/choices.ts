/*
 * Supplies the dropdown rows for genders and travel document types in the language that a market
 * is reduced to. Labels are per language, but the values are the same in each, so a chosen value
 * stays valid when the language changes.
 */
import { getSimplifiedLocale } from '@/localisation';
import type { Language } from '@/localisation';

/** A row of a dropdown. */
export type Choice = { label: string; value: string };

/**
 * A new `Language` doesn't compile until each list has an entry for it.
 */
type Lists = Record<Language, readonly Choice[]>;

const genders: Lists = {
  en: [
    { label: 'Male', value: 'M' },
    { label: 'Female', value: 'F' },
    { label: 'Undisclosed', value: 'U' },
    { label: 'Unspecified', value: 'X' },
  ],
  fr: [
    { label: 'Masculin', value: 'M' },
    { label: 'Féminin', value: 'F' },
    { label: 'Préfère ne pas le dire', value: 'U' },
    { label: 'Non spécifié', value: 'X' },
  ],
  nl: [
    { label: 'Mannelijk', value: 'M' },
    { label: 'Vrouwelijk', value: 'F' },
    { label: 'Niet bekendgemaakt', value: 'U' },
    { label: 'Ongespecificeerd', value: 'X' },
  ],
  de: [
    { label: 'Mann', value: 'M' },
    { label: 'Frau', value: 'F' },
    { label: 'Unveröffentlicht', value: 'U' },
    { label: 'Unspezifiziert', value: 'X' },
  ],
};

const documentTypes = (identityCard: string): readonly Choice[] => [
  { label: 'Passport', value: 'passport' },
  { label: identityCard, value: 'identity card - a' },
];

const travelDocumentTypes: Lists = {
  en: documentTypes('National identity card'),
  fr: documentTypes("Carte nationale d'identité"),
  nl: documentTypes('Nationale identiteitskaart'),
  de: documentTypes('Nationaler Personalausweis'),
};

/**
 * Returns the same array at each call for a language, so it must not be sorted or changed in
 * place.
 */
export const getGenderList = (market: string) => genders[getSimplifiedLocale(market)];

export const getTravelDocumentTypeList = (market: string) =>
  travelDocumentTypes[getSimplifiedLocale(market)];
