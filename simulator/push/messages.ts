/*
 * Holds the sample notifications and writes one of them in the phone's language. A sample joins a
 * link with texts in each language of the app, and several samples can share the same texts.
 * `writeMessage` picks the language and leaves out the sample's own title, which is only for the
 * recorder page.
 */
import type { Language } from '@/localisation/languages';
import type { PushMessage } from '@/platform/recorder/contract';

import { readLanguage } from '../language';

/**
 * The part of a message that depends on the language.
 */
type Text = Pick<PushMessage, 'title' | 'text'>;

interface Sample {
  /** Its name on the recorder page. */
  title: string;
  /**
   * Goes into the message unchanged, so it is the same in every language.
   */
  link: string;
  /** In all languages of the app. */
  texts: Record<Language, Text>;
}

/**
 * The times are plain text and don't follow the simulated timetable. The record type requires an
 * entry for each language, so adding a language to the app means adding a text here.
 */
const delay: Sample['texts'] = {
  en: { title: 'Your train is late', text: 'The 10:31 to Paris now leaves at 10:56.' },
  fr: {
    title: 'Votre train a du retard',
    text: 'Le train de 10h31 pour Paris partira à 10h56.',
  },
  nl: {
    title: 'Je trein heeft vertraging',
    text: 'De trein van 10:31 naar Parijs vertrekt om 10:56.',
  },
  de: {
    title: 'Ihr Zug ist verspätet',
    text: 'Der Zug um 10:31 Uhr nach Paris fährt jetzt um 10:56 Uhr ab.',
  },
};

/**
 * Also fixed: neither the platform nor the destination comes from a booking.
 */
const platform: Sample['texts'] = {
  en: { title: 'Platform 7', text: 'Your train to Brussels is ready for boarding.' },
  fr: { title: 'Voie 7', text: 'Votre train pour Bruxelles vous attend à quai.' },
  nl: { title: 'Spoor 7', text: 'Je trein naar Brussel staat klaar om in te stappen.' },
  de: { title: 'Gleis 7', text: 'Ihr Zug nach Brüssel steht zum Einsteigen bereit.' },
};

/**
 * Shared by the working offer and the three broken samples, which differ from it only in their
 * title and link.
 */
const offer: Sample['texts'] = {
  en: { title: 'Amsterdam for less', text: 'Book by Sunday and travel at our lowest fares.' },
  fr: {
    title: 'Amsterdam à petit prix',
    text: 'Réservez avant dimanche et voyagez à nos tarifs les plus bas.',
  },
  nl: {
    title: 'Voordelig naar Amsterdam',
    text: 'Boek uiterlijk zondag en reis voor onze laagste tarieven.',
  },
  de: {
    title: 'Günstig nach Amsterdam',
    text: 'Buchen Sie bis Sonntag und reisen Sie zu unseren niedrigsten Preisen.',
  },
};

/**
 * The notifications that can be sent from the recorder page. The links of the last three open
 * nothing.
 */
export const samples: Record<string, Sample> = {
  delay: {
    title: 'A delay',
    link: 'corvanta://dl/navigate/push/TravelNewsScreen',
    texts: delay,
  },
  platform: {
    title: 'A platform',
    link: 'corvanta://dl/navigate/push/LiveTrainTimesScreen',
    texts: platform,
  },
  offer: {
    title: 'An offer',
    link: 'corvanta://dl/navigate/push/LFFScreen?origin=7015400&from=https://offers.example.com/spring?id=7',
    texts: offer,
  },
  webAddress: {
    title: 'Broken: a web address',
    link: 'https://offers.example.com/spring',
    texts: offer,
  },
  unknownAction: {
    title: 'Broken: an unknown action',
    link: 'corvanta://dl/open/push/LFFScreen',
    texts: offer,
  },
  unknownScreen: {
    title: 'Broken: an unknown screen',
    link: 'corvanta://dl/navigate/push/SpringSaleScreen',
    texts: offer,
  },
};

/** In the phone's language. */
export function writeMessage({ link, texts }: Sample, locale: string | null): PushMessage {
  // The title in the result is the translated one from the texts.
  return { ...texts[readLanguage(locale)], link };
}
