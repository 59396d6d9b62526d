import type { Language } from '../glossary';

/** Areas whose texts are names, and a text that is a code. */
export const namesOnly = [
  'countries.',
  'places.label.',
  'clubcard.store.',
  'cognito.error.profileMismatch',
];

/** Names inside texts; they read the same in every language. */
export const names = [
  'Accor Live Limitless',
  'Altura',
  'Ambrelle',
  'American Express',
  'Amsterdam',
  'Apple',
  'Business Orbelle',
  'Club Corvanta',
  'Corvanta International Limited',
  'Corvanta',
  'Dorance',
  'Google Pay',
  'Hertz',
  'Rotterdam',
  'Sorane',
  'Standard Orbelle',
  'Tessarine',
  'TGV',
  'Velline',
  'Verdel',
];

/** Words that a language shares with English, in small letters; whoever writes the language adds to them. */
export const alike: Readonly<Record<Language, readonly string[]>> = {
  fr: [
    'description',
    'direct',
    'en',
    'message',
    'messages',
    'notifications',
    'ok',
    'rebrand',
    'route',
    'senior',
    'total',
    'train',
    'version',
    'via',
    'miles',
    'yards',
  ],
  nl: [
    'home',
    'hotel',
    'miles',
    'min',
    'ok',
    'rebrand',
    'ticket',
    'tickets',
    'via',
    'voucher',
    'vouchers',
    'yards',
  ],
  de: [
    'hotel',
    'miles',
    'name',
    'ok',
    'rebrand',
    'ticket',
    'tickets',
    'version',
    'via',
    'voucher',
    'vouchers',
    'yards',
  ],
};

/** Letters that fit at 320 points, by key. */
export const tightPlaces: Readonly<Record<string, number>> = {
  'common.tabs.home': 14,
  'common.tabs.book': 14,
  'common.tabs.yourbookings': 14,
  'common.tabs.more': 14,
  'yourBookings.label.upcoming': 16,
  'yourBookings.label.past': 16,
  'printTicket.outbound': 16,
  'printTicket.return': 16,
  'onboardMenu.label.menu': 14,
  'onboardMenu.label.drinks': 14,
  'onboardMenu.label.deals': 14,
  'bookingMagnet.journeyType.oneWay': 16,
  'bookingMagnet.journeyType.return': 16,
  'ticketsScreen.label.coach': 10,
  'ticketsScreen.label.seat': 10,
  'tripInfo.coach': 10,
  'tripInfo.seats > one': 12,
  'tripInfo.seats > other': 12,
  'viewSubscriptions.label.active': 18,
  'viewSubscriptions.label.paymentPending': 22,
  'pointsStatement.pending': 14,
};

export const printedInCapitals = [
  'stationScreen.title.',
  'statusPoints.gaugeCopy.',
  'forgottenPasswordScreen.title.screen',
  'tripInfo.seats',
];
