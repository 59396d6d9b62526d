/*
 * Supplies the German wording around a booked journey: tickets, the travel breakdown, station
 * guidance, customs checks, live train times and trip summaries. Sentences needed in several
 * places are held once in constants, and the exported table points more than one key at the same
 * constant, so a single edit changes them together. Two ticket-check texts come from the shared
 * module instead. The table reads the constants while the module loads, so they have to stay
 * declared above it. Details that differ per journey, such as stations and times, remain as
 * placeholders in the strings and are filled outside this table.
 */
import { PARTNER_SITES } from '@/config/sites';

import type { Translation } from '../texts';
import { CHECK_TICKET_FOR_ARRIVAL, CHECK_TICKET_FOR_GATES } from './shared';

const BELGIAN_TRAINS_AFTER_ARRIVAL =
  'Ihr Ticket gilt nach der Ankunft Ihres Corvanta-Zugs in Brüssel noch 24\u00a0Stunden in allen Zügen der SNCB innerhalb Belgiens.';
/**
 * Mirror image of the sentence above, for the Belgian leg that comes before the main train: a
 * Sunday 18:00 departure from Brussels allows travel from Saturday 18:00. The words origin and
 * destination in the keys do not tell which sentence belongs there. In ticketScreen this one sits
 * under destination, in the journey breakdown under origin, so swapping the two constants by key
 * name would give travellers the wrong 24 hours.
 */
const BELGIAN_TRAINS_BEFORE_DEPARTURE =
  'Ihr Ticket gilt schon 24\u00a0Stunden vor der Abfahrt Ihres Corvanta-Zugs in Brüssel in allen Zügen der SNCB innerhalb Belgiens.';
/**
 * Small print that goes with both Belgian sentences, whichever direction they describe, and
 * therefore names no direction or time itself. It appears under two smallPrint keys and one
 * footnote key. The named trains are examples of other high-speed trains, introduced by "wie", so
 * the exclusion is wider than the four names. That matters because the sentences above promise all
 * SNCB trains within Belgium.
 */
const BELGIAN_EXCLUSIONS =
  'Gilt nicht zum Flughafen Brüssel-Zaventem und nicht in anderen Hochgeschwindigkeitszügen wie Corvanta, Verdel, TGV und ICE.';

/**
 * One sentence covers both directions here, unlike the Belgian pair, because it states the whole
 * period from before the outbound trip until after the return. Leaving Brussels on Friday at 10:00
 * and coming back there on Sunday at 18:00 gives validity from Thursday 10:00 to Monday 18:00.
 * That is why the origin and destination keys under ads share this constant, both in ticketScreen
 * and in the journey breakdown. A wording that fits only one direction would be wrong in half of
 * those places.
 */
const DUTCH_AND_BELGIAN_TRAINS =
  'Ihr Ticket gilt in allen Zügen von NS und SNCB in den Niederlanden und Belgien, ab 24\u00a0Stunden vor der Abfahrt in Brüssel und bis 24\u00a0Stunden nach der Rückkehr dorthin.';
/**
 * Kept apart from the Belgian small print because the exclusions differ: this text rules out the
 * airport and the trains of Verdel and ICE by name, and does not use the general phrase about
 * other high-speed trains. Merging the two constants would change what one group of tickets is
 * said to allow.
 */
const DUTCH_AND_BELGIAN_EXCLUSIONS =
  'Gilt nicht zum Flughafen Brüssel-Zaventem und nicht in Zügen von Verdel und ICE.';

/**
 * Shown both as the first introduction of the customs screen and as the body of the customs
 * notification. A notification is read without the four steps listed on the screen, so this text
 * has to name the place, the reason and the things to take by itself. The opening question limits
 * it to travellers to Great Britain. The sentence after it on the screen gives a fixed 21:36
 * departure from Lille, which has to be edited by hand if the timetable changes, whereas the
 * notification's subtitle takes its time from a placeholder.
 */
const LEAVE_TRAIN_FOR_CUSTOMS =
  'Reisen Sie nach Großbritannien? Dann steigen Sie in Lille für die Zollkontrolle aus. Nehmen Sie Ihren Reisepass, Ihr Ticket und Ihr ganzes Gepäck mit.';

/**
 * Second of three steps in the guidance for direct trains, used for Amsterdam and Rotterdam alike.
 * It can be shared because it names no station; the first step does that separately for each city.
 * The time range leaves room before the ticket check closes: arriving 45 minutes ahead still
 * leaves 15 minutes until the general limit of 30 given in the next step. Raising that limit means
 * looking at this range too.
 */
const BE_AT_THE_GATES =
  'Kommen Sie 45 bis 60 Minuten vor der Abfahrt zum Bahnhof. Scannen Sie Ihr Ticket zuerst an den Ticketschranken der NS.';
/**
 * Third step for both cities. For a 10:00 departure the check closes at 9:30, or at 9:40 for the
 * two groups with the shorter limit. The travelInfo texts for the same stations repeat these
 * limits as separate strings, "30 Minuten" for Standard and "20 Minuten" for Business Orbelle, so
 * a change here has to be made there as well. The ticket.gateArrivalTime.business text is not
 * affected, since its minutes come from a placeholder.
 */
const TICKET_CHECKS_STOP =
  'Die Ticketkontrolle schließt 30 Minuten vor der Abfahrt, für Business-Orbelle-Reisende und Velline-Mitglieder 20 Minuten vorher.';

/**
 * Keys must match exactly, so ticketsScreen and ticketScreen, or brusselsStop and brusselStop, are
 * separate names and not spellings to unify. Placeholders come in two forms, %{name} and {{name}},
 * and each string has to keep its own form and names. In standardWithRange the latest arrival
 * comes first because minutes count back from departure: latest 45 and earliest 60 read "45–60
 * Min.". The seats entry holds plural forms, "Sitzplatz" for 1 and "Sitzplätze" for 3. The SNCB
 * link appends a path that starts with a slash, so a configured base ending in one would produce a
 * double slash.
 */
export const journey: Translation<'journey'> = {
  'ticketsScreen.title.passenger': 'Reisende',
  'ticketsScreen.label.childUnderFour': '(unter 4)',
  'ticketsScreen.label.goingOut': 'Hinfahrt',
  'ticketsScreen.label.comingBack': 'Rückfahrt',
  'ticketsScreen.label.coach': 'Wagen',
  'ticketsScreen.label.seat': 'Sitzplatz',
  // Both numbers are on one line.
  'ticketsScreen.label.trainNumber': 'Zug',
  'ticketsScreen.label.pnrRef': 'Buchung',
  'ticketsScreen.label.ticketNumber': 'Ticketnummer',
  'ticketsScreen.label.businessOrbelleArrivalTime': CHECK_TICKET_FOR_GATES,
  'ticketsScreen.label.arrivalTime': CHECK_TICKET_FOR_ARRIVAL,
  'ticketsScreen.label.twentyMinuteArrivalTime':
    'Bitte mindestens 20 Minuten vor der Abfahrt am Bahnhof sein.',
  'ticketsScreen.label.tenMinuteArrivalTime': CHECK_TICKET_FOR_GATES,
  'ticketsScreen.label.fifteenMinuteArrivalTime':
    'Bitte mindestens 15 Minuten vor der Abfahrt am Bahnhof sein.',
  'ticketsScreen.label.tgvFirst': 'TGV 1. Klasse',
  'ticketsScreen.label.tgvStandard': 'TGV 2. Klasse',
  'ticketsScreen.label.customsChecks': 'Zollkontrolle',
  'ticketsScreen.label.customsChecksIn': 'Zollkontrolle in',
  'ticketsScreen.label.customsContext':
    'Sie steigen mit Ihrem Gepäck aus, gehen durch den Zoll und steigen wieder ein.',
  'ticketsScreen.label.googleSaveToPhone': 'Auf Telefon sichern',
  'ticketsScreen.label.abs.outbound': BELGIAN_TRAINS_AFTER_ARRIVAL,
  'ticketsScreen.label.abs.smallPrint': BELGIAN_EXCLUSIONS,
  'ticketsScreen.label.abs.return': BELGIAN_TRAINS_BEFORE_DEPARTURE,
  'ticketScreen.label.abs.origin.content': BELGIAN_TRAINS_AFTER_ARRIVAL,
  'ticketScreen.label.abs.destination.content': BELGIAN_TRAINS_BEFORE_DEPARTURE,
  'ticketScreen.label.abs.smallPrint': BELGIAN_EXCLUSIONS,
  'ticketScreen.label.ads.origin.content': DUTCH_AND_BELGIAN_TRAINS,
  'ticketScreen.label.ads.destination.content': DUTCH_AND_BELGIAN_TRAINS,
  'ticketScreen.label.ads.smallPrint': DUTCH_AND_BELGIAN_EXCLUSIONS,
  'journeyBreakdownScreen.legMessage.abs.destination': BELGIAN_TRAINS_AFTER_ARRIVAL,
  'journeyBreakdownScreen.legMessage.abs.origin': BELGIAN_TRAINS_BEFORE_DEPARTURE,
  'journeyBreakdownScreen.legMessage.abs.footnote': BELGIAN_EXCLUSIONS,
  'journeyBreakdownScreen.legMessage.ads.destination': DUTCH_AND_BELGIAN_TRAINS,
  'journeyBreakdownScreen.legMessage.ads.footnote': DUTCH_AND_BELGIAN_EXCLUSIONS,
  'journeyBreakdownScreen.legMessage.ads.origin': DUTCH_AND_BELGIAN_TRAINS,
  'journeyBreakdownScreen.label.local': 'Ortszeit',
  'journeyBreakdownScreen.label.gettingTo': 'Ihr Weg nach',
  'journeyBreakdownScreen.label.changeStation': 'Bahnhof wechseln',
  'journeyBreakdownScreen.nav.title': 'Reiseverlauf',
  'journeyBreakdownScreen.oneWay': 'Einfache Fahrt',
  'journeyBreakdownScreen.return': 'Rückfahrt',
  'journeyBreakdownScreen.outbound': 'Hinfahrt',
  'journeyBreakdownScreen.gateArrivalTime.standard': CHECK_TICKET_FOR_ARRIVAL,
  'journeyBreakdownScreen.gateArrivalTime.business': CHECK_TICKET_FOR_GATES,
  'journeyBreakdownScreen.abs.button.text': 'SNCB-Fahrplan',
  'journeyBreakdownScreen.abs.button.url': `${PARTNER_SITES.sncb}/de/`,
  'indirectJourneyDetailsScreen.label.changeStation': 'Bahnhof wechseln',
  'indirectJourneyDetailsScreen.label.changePlatform': 'Gleis wechseln',
  'amsterdam.rotterdam.travelInfo.widget.title': 'Vor der Abfahrt',
  'amsterdam.rotterdam.travelInfo.widget.content':
    '<bold>%{departure} %{origin}</bold> nach <bold>%{destination}</bold>, %{departureDate}',
  'amsterdam.rotterdam.travelInfo.using.title': 'Durch die Ticketschranken',
  'amsterdam.rotterdam.travelInfo.using.mobile': 'Mit dem Telefon durch die Schranke',
  'amsterdam.rotterdam.travelInfo.using.mobile.description1':
    'An den Schranken kann man auch kontaktlos bezahlen.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description2':
    'Ist in Ihrem Telefon eine Bankkarte gespeichert? Dann kann es sein, dass die Schranke diese Karte belastet, statt das Ticket auf dem Display zu lesen.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description3':
    'So vermeiden Sie das: Fügen Sie Ihr Ticket zum Wallet Ihres Telefons hinzu und öffnen Sie es dort.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description4':
    'Oder bringen Sie Ihr Ticket auf Papier mit.',
  'amsterdam.rotterdam.travelInfo.departure.title': 'So finden Sie Ihren Zug',
  'amsterdam.rotterdam.travelInfo.departure.description1':
    'Corvanta-Züge fahren in einem eigenen Bereich ab, mit Ticket-, Sicherheits- und Passkontrolle.',
  'amsterdam.rotterdam.travelInfo.departure.before': 'Vor der Abfahrt',
  'amsterdam.rotterdam.travelInfo.departure.before.standard': 'Standard und Standard Orbelle',
  'amsterdam.rotterdam.travelInfo.departure.before.standard.time': '30 Minuten',
  'amsterdam.rotterdam.travelInfo.departure.before.orbelle': 'Business Orbelle',
  'amsterdam.rotterdam.travelInfo.departure.before.orbelle.time': '20 Minuten',
  'amsterdam.rotterdam.travelInfo.departure.before.corvanta':
    'So lange vor der Abfahrt schließt die Ticketkontrolle:',
  'amsterdam.rotterdam.travelInfo.business.lounge': 'Business-Lounge',
  'amsterdam.rotterdam.travelInfo.business.description1':
    'Mit einem Business-Orbelle-Ticket können Sie in der Regus-Lounge neben dem Bahnhof warten.',
  'amsterdam.rotterdam.travelInfo.business.description2':
    'Gehen Sie rechtzeitig los, damit Sie vor dem Ende der Ticketkontrolle am Zug sind.',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening': 'Öffnungszeiten',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening.mon.fri':
    'Montag bis Freitag: 8:00 bis 18:00 Uhr',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening.sat.sun':
    'Samstag und Sonntag: 9:00 bis 17:00 Uhr',
  'amsterdam.travelInfo.title': 'Abfahrt in Amsterdam Centraal',
  'amsterdam.travelInfo.subTitle': 'So kommen Sie in Amsterdam Centraal durch die Ticketschranken',
  'amsterdam.travelInfo.using.description':
    'Halten Sie in Amsterdam Centraal Ihr Ticket bereit. Sein Barcode öffnet die Schranken auf dem Weg zum Gleis und zurück.',
  'amsterdam.travelInfo.departure.description2':
    'Folgen Sie in Amsterdam Centraal ab der Haupthalle den Corvanta-Schildern.',
  'rotterdam.travelInfo.title': 'Abfahrt in Rotterdam Centraal',
  'rotterdam.travelInfo.subTitle': 'So kommen Sie in Rotterdam Centraal durch die Ticketschranken',
  'rotterdam.travelInfo.using.description':
    'Halten Sie in Rotterdam Centraal Ihr Ticket bereit. Sein Barcode öffnet die Schranken auf dem Weg zum Gleis und zurück.',
  'rotterdam.travelInfo.departure.description2':
    'Folgen Sie in Rotterdam Centraal ab der Haupthalle den Corvanta-Schildern.',
  'freeRailBrusselsInfoScreen.label.info':
    'Mit Ihrem Ticket fahren Sie kostenlos weiter nach Brussel-Centraal und zu anderen Bahnhöfen in Brüssel',
  'freeRailBrusselsInfoScreen.label.title': 'Kostenlos mit dem Zug ab Brüssel-Midi/Zuid',
  'freeRailBrusselsInfoScreen.label.intro':
    'Mit Ihrem Corvanta-Ticket fahren Sie ab Brüssel-Midi/Zuid kostenlos mit dem Zug zu diesen Bahnhöfen in Brüssel:',
  'freeRailBrusselsInfoScreen.label.notValid': 'Gilt nicht zum Flughafen Brüssel.',
  'freeRailBrusselsInfoScreen.label.howToUse':
    'Zeigen Sie im Zug einfach Ihr Corvanta-Ticket vor, auf Papier oder auf dem Telefon.',
  'freeRailBrusselsInfoScreen.label.limitations':
    'Das Ticket gilt nicht in der Metro, in Straßenbahnen und Bussen in Brüssel.',
  'customsCheck.label.title': 'Zollkontrolle in Lille',
  'customsCheck.label.intro1': LEAVE_TRAIN_FOR_CUSTOMS,
  'customsCheck.label.intro2': 'Ihr Zug nach London fährt um 21:36 Uhr in Lille ab.',
  'customsCheck.label.stepsTitle': 'So geht es in Lille weiter',
  'customsCheck.label.step1': 'Steigen Sie mit Ihrem ganzen Gepäck aus.',
  'customsCheck.label.step2': 'Folgen Sie den Schildern zum Zoll.',
  'customsCheck.label.step3': 'Halten Sie Reisepass und Ticket bereit.',
  'customsCheck.label.step4':
    'Steigen Sie wieder in denselben Zug und nehmen Sie Ihren Sitzplatz ein.',
  'customsCheckNotification.header.title': 'Zollkontrolle auf Ihrer Reise',
  'customsCheckNotification.header.subtitle':
    '#%{departureTime}# #%{originName}# nach #%{destinationName}#',
  'customsCheckNotification.body.content': LEAVE_TRAIN_FOR_CUSTOMS,
  'customsCheckNotification.CTA.label': 'So läuft es ab',
  'travellingFromAmsterdam.label.title': 'Abfahrt in Amsterdam',
  'travellingFromRotterdam.label.title': 'Abfahrt in Rotterdam',
  'amsterdamDirectMessaging.label.intro': 'So erreichen Sie Ihren Direktzug ab Amsterdam.',
  'amsterdamDirectMessaging.label.departurePlatformStep1':
    'Ihr Zug fährt in Amsterdam Centraal ab.',
  'amsterdamDirectMessaging.label.departurePlatformStep2': BE_AT_THE_GATES,
  'amsterdamDirectMessaging.label.departurePlatformStep3': TICKET_CHECKS_STOP,
  'amsterdamDirectMessaging.label.businessLoungeBodyContent':
    'Mit einem Business-Orbelle-Ticket können Sie in der Lounge neben Amsterdam Centraal warten.',
  'rotterdamDirectMessaging.label.intro': 'So erreichen Sie Ihren Direktzug ab Rotterdam.',
  'rotterdamDirectMessaging.label.departurePlatformStep1':
    'Ihr Zug fährt in Rotterdam Centraal ab.',
  'rotterdamDirectMessaging.label.departurePlatformStep2': BE_AT_THE_GATES,
  'rotterdamDirectMessaging.label.departurePlatformStep3': TICKET_CHECKS_STOP,
  'rotterdamDirectMessaging.label.businessLoungeBodyContent':
    'Mit einem Business-Orbelle-Ticket können Sie in der Lounge neben Rotterdam Centraal warten.',
  'departureInfo.label.heading': 'Abfahrt',
  'businessLounge.label.heading': 'Business-Lounge',
  'ticketChange.label.heading': 'Ticket umbuchen',
  'ticketChange.label.bodyContent':
    'Andere Pläne? In der App können Sie Ihre Reise unter „Buchungen“ umbuchen.',
  'brusselsStop.label.title': 'Halt in Brüssel',
  'brusselsStop.label.bodyContent':
    'Ihr Zug hält in Brüssel für die Pass- und Sicherheitskontrolle. Bitte nehmen Sie Ihr ganzes Gepäck mit.',
  'brusselStop.label.journeyBreakdown': 'Umstieg in Brüssel mit Pass- und Sicherheitskontrolle',
  'printTicket.outbound': 'Hinfahrt',
  'printTicket.return': 'Rückfahrt',
  'printTicket.oneway': 'Einfache Fahrt',
  'onboardMenu.label.menu': 'Speisen',
  'onboardMenu.label.drinks': 'Getränke',
  'onboardMenu.label.deals': 'Menüs',
  'onboardMenu.label.menuAndDeals': 'Zur Speisekarte',
  'onboardMenu.label.foodOnBoard': 'Essen an Bord',
  'onboardMenu.text.widgetMain': 'Hunger? Warme Gerichte, Snacks und Getränke gibt es im Barwagen.',
  'ticket.gateArrivalTime.standardWithRange':
    'Bitte {{latestArrivalTime}}–{{earliestArrivalTime}} Min. vor der Abfahrt da sein.',
  'ticket.gateArrivalTime.standardFixed': 'Bitte {{time}} Min. vor der Abfahrt da sein.',
  'ticket.gateArrivalTime.business':
    'Die Ticketkontrolle schließt {{gateCloseTime}} Min. vor der Abfahrt.',
  'travelDocsNotification.title': 'Prüfen Sie Ihre Reisedokumente',
  'travelDocsNotification.body': 'Alle brauchen ein gültiges Reisedokument, auch Kinder.',
  'travelDocsNotification.button': 'Das brauchen Sie',
  'rttiScreen.label.tomorrowsTrains': 'Züge morgen',
  'rttiScreen.label.title': 'Aktuelle Zugzeiten',
  'rttiScreen.label.noTrains': 'Zwischen diesen Bahnhöfen fahren heute keine Züge.',
  'rttiScreen.label.train': 'Zug',
  'rttiScreen.label.updating': 'Wird aktualisiert',
  'rttiScreen.label.anyStationTitle': 'Alle Bahnhöfe',
  'rttiScreen.label.anyStationDesc': 'Alle Züge von und zu diesem Bahnhof ansehen',
  'rttiScreen.label.less': 'Weniger anzeigen',
  'rttiScreen.label.more': 'Mehr anzeigen',
  'rttiScreen.input.from': 'Von',
  'rttiScreen.input.to': 'Nach',
  'rttiScreen.title.recentStations': 'Letzte Bahnhöfe',
  'rttiScreen.title.popularStations': 'Beliebte Bahnhöfe',
  'rttiScreen.title.allStations': 'Alle Bahnhöfe',
  'rttiScreen.accessibility.switchFromTo': 'Start und Ziel tauschen',
  'tripInfo.yourNextTrip': 'Ihre nächste Reise',
  'tripInfo.enRoute': 'Unterwegs',
  'tripInfo.coach': 'Wagen',
  'tripInfo.seats': { one: 'Sitzplatz', other: 'Sitzplätze' },
  'tripInfo.seatsMore': '(+{{count}})',
  'tripInfo.downloadTicketsInfo': 'Vergessen Sie nicht, Ihre Tickets zu laden.',
  'tripInfo.downloadTickets': 'Tickets laden',
  'tripInfo.viewTickets': 'Tickets ansehen',
};
