/*
 * Holds the Dutch texts for a traveller's tickets, journey breakdown, station guidance, customs
 * stop, live train times and trip widget as one flat object from key to text. Sentences that
 * several screens show are constants above the object or come from ./shared, so one edit reaches
 * each key that refers to them. Station guidance is split: wording that fits both Dutch stations
 * sits under amsterdam.rotterdam keys, while sentences that name a station have separate amsterdam
 * and rotterdam keys. Everything is built once, when the module loads; values such as a departure
 * time remain as placeholders in the strings for the code that displays them.
 */
import { PARTNER_SITES } from '@/config/sites';

import type { Translation } from '../texts';
import { CHECK_TICKET_FOR_ARRIVAL, CHECK_TICKET_FOR_GATES } from './shared';

/**
 * Covers the domestic leg that follows the international train, so the window runs forward from
 * arrival: a train that reaches Brussels on Friday at 14.00 gives validity until Saturday at
 * 14.00. Three keys share it, and the words origin and destination in a key don't settle which
 * sentence belongs there: ticketScreen uses this one under origin.content, journeyBreakdownScreen
 * under legMessage.abs.destination.
 */
const BELGIAN_TRAINS_AFTER_ARRIVAL =
  'Je ticket is geldig op elke binnenlandse NMBS/SNCB-trein in België, tot 24 uur nadat je Corvanta-trein in Brussel aankomt.';
/**
 * Mirror image of the sentence above, for the domestic leg that comes before the international
 * train. The window opens 24 hours ahead of departure: a train that leaves Brussels on Sunday at
 * 15.00 makes the ticket valid from Saturday at 15.00. The two must stay separate constants,
 * because each counts from a different event and swapping them would promise travel on the wrong
 * day.
 */
const BELGIAN_TRAINS_BEFORE_DEPARTURE =
  'Je ticket is geldig op elke binnenlandse NMBS/SNCB-trein in België, vanaf 24 uur voordat je Corvanta-trein uit Brussel vertrekt.';
/**
 * Kept apart from the validity sentences because the screens show it under a key of its own,
 * smallPrint or footnote. It limits both of them, for travel after arrival as well as before
 * departure, so a change to the excluded trains or to the airport rule has to hold in both
 * directions.
 */
const BELGIAN_EXCLUSIONS =
  'Niet geldig naar Brussels Airport-Zaventem en niet op treinen van Verdel, TGV en ICE.';

/**
 * One sentence serves both directions, which is why the origin and destination keys of the ads
 * group all point here. Its window spans the whole trip instead of one leg: leaving Brussels on
 * Friday at 10.00 and returning there on Sunday at 18.00 gives validity from Thursday at 10.00 to
 * Monday at 18.00. A version that differs per direction would need a second constant and a new
 * split of those four keys.
 */
const DUTCH_AND_BELGIAN_TRAINS =
  'Je ticket is geldig op alle treinen van NS en NMBS/SNCB in Nederland en België, vanaf 24 uur voordat je trein uit Brussel vertrekt tot 24 uur na je terugkeer in Brussel.';
/**
 * Belongs with the ads sentence above and not with the abs ones. The list of excluded trains isn't
 * the same as in BELGIAN_EXCLUSIONS, which also names TGV, so merging the two constants would
 * change what one group of travellers is told.
 */
const DUTCH_AND_BELGIAN_EXCLUSIONS =
  'Niet geldig naar Brussels Airport-Zaventem en niet op treinen van Verdel en ICE.';

/**
 * Shown both as the first paragraph of the customs page and as the body of the notification that
 * leads to it, so it has to make sense without the numbered steps. The opening question limits the
 * instruction to travellers bound for the United Kingdom; without it, people who leave the train
 * earlier would also be told to get off in Lille.
 */
const LEAVE_TRAIN_FOR_CUSTOMS =
  'Reis je naar het Verenigd Koninkrijk? Dan stap je in Rijsel (Lille) uit voor de douane. Neem je paspoort, je ticket en al je bagage mee.';

/**
 * Second step in the lists for Amsterdam and for Rotterdam. It names no station, which is what
 * lets both lists use it; the first step of each list says which station is meant. For a train at
 * 10.00 it asks people to come between 9.00 and 9.15, which leaves at least 15 minutes before the
 * check described in the next step closes.
 */
const BE_AT_THE_GATES =
  'Kom 45 tot 60 minuten voor vertrek naar het station. Scan eerst je ticket bij de toegangspoortjes van NS.';
/**
 * Third step in both station lists. For a train at 10.00 the check closes at 9.30, or at 9.40 for
 * the two groups in the second sentence. The same limits are written out again as '30 minuten' and
 * '20 minuten' under the amsterdam.rotterdam.travelInfo.departure.before keys, which don't read
 * this constant, so a new limit has to be entered in both places.
 */
const TICKET_CHECKS_STOP =
  'De ticketcontrole sluit 30 minuten voor vertrek. Reis je in Business Orbelle of heb je de Velline-status? Dan is dat 20 minuten voor vertrek.';

/**
 * Placeholders come in two notations, %{name} and {{name}}; keep the one a string has, along with
 * the bold tags and the # marks around values. In standardWithRange the latest arrival comes first
 * because it is the smaller number: 45 and 60 give "Wees 45-60 min voor vertrek aanwezig."
 * tripInfo.seats is an object with a singular and a plural form instead of a string. The departure
 * from Lille at 21.36 is literal text, so a new timetable means an edit here. ticketsScreen and
 * ticketScreen are different prefixes, and both are needed.
 */
export const journey: Translation<'journey'> = {
  'ticketsScreen.title.passenger': 'Reiziger',
  'ticketsScreen.label.childUnderFour': '(0-3 jaar)',
  'ticketsScreen.label.goingOut': 'Heenreis',
  'ticketsScreen.label.comingBack': 'Terugreis',
  'ticketsScreen.label.coach': 'Rijtuig',
  'ticketsScreen.label.seat': 'Zitplaats',
  'ticketsScreen.label.trainNumber': 'Trein',
  'ticketsScreen.label.pnrRef': 'Boeking',
  'ticketsScreen.label.ticketNumber': 'Ticketnummer',
  'ticketsScreen.label.businessOrbelleArrivalTime': CHECK_TICKET_FOR_GATES,
  'ticketsScreen.label.arrivalTime': CHECK_TICKET_FOR_ARRIVAL,
  'ticketsScreen.label.twentyMinuteArrivalTime': 'Wees minstens 20 minuten voor vertrek aanwezig.',
  'ticketsScreen.label.tenMinuteArrivalTime': CHECK_TICKET_FOR_GATES,
  'ticketsScreen.label.fifteenMinuteArrivalTime': 'Wees minstens 15 minuten voor vertrek aanwezig.',
  'ticketsScreen.label.tgvFirst': 'TGV eerste klas',
  'ticketsScreen.label.tgvStandard': 'TGV tweede klas',
  'ticketsScreen.label.customsChecks': 'Douanecontrole',
  'ticketsScreen.label.customsChecksIn': 'Douanecontrole in',
  'ticketsScreen.label.customsContext':
    'Je stapt uit met je bagage, gaat langs de douane en stapt daarna weer in.',
  'ticketsScreen.label.googleSaveToPhone': 'Op telefoon opslaan',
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
  'journeyBreakdownScreen.label.local': 'lokale tijd',
  'journeyBreakdownScreen.label.gettingTo': 'Op weg naar',
  'journeyBreakdownScreen.label.changeStation': 'Overstap naar ander station',
  'journeyBreakdownScreen.nav.title': 'Reisoverzicht',
  'journeyBreakdownScreen.oneWay': 'Enkele reis',
  'journeyBreakdownScreen.return': 'Terugreis',
  'journeyBreakdownScreen.outbound': 'Heenreis',
  'journeyBreakdownScreen.gateArrivalTime.standard': CHECK_TICKET_FOR_ARRIVAL,
  'journeyBreakdownScreen.gateArrivalTime.business': CHECK_TICKET_FOR_GATES,
  'journeyBreakdownScreen.abs.button.text': 'Treintijden NMBS/SNCB',
  'journeyBreakdownScreen.abs.button.url': `${PARTNER_SITES.sncb}/nl/`,
  'indirectJourneyDetailsScreen.label.changeStation': 'Overstap naar ander station',
  'indirectJourneyDetailsScreen.label.changePlatform': 'Overstap naar ander perron',
  'amsterdam.rotterdam.travelInfo.widget.title': 'Voor je vertrekt',
  'amsterdam.rotterdam.travelInfo.widget.content':
    '<bold>%{departure} %{origin}</bold> naar <bold>%{destination}</bold>, %{departureDate}',
  'amsterdam.rotterdam.travelInfo.using.title': 'Door de toegangspoortjes',
  'amsterdam.rotterdam.travelInfo.using.mobile': 'Met je telefoon door de poortjes',
  'amsterdam.rotterdam.travelInfo.using.mobile.description1':
    'Bij de poortjes kun je ook contactloos betalen.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description2':
    'Staat er een betaalkaart op je telefoon? Dan kan een poortje geld van die kaart afschrijven in plaats van het ticket op je scherm te lezen.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description3':
    'Voorkom dit: voeg je ticket toe aan de wallet van je telefoon en open het daar.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description4': 'Of neem je ticket mee op papier.',
  'amsterdam.rotterdam.travelInfo.departure.title': 'Hier vertrekt je trein',
  'amsterdam.rotterdam.travelInfo.departure.description1':
    'Corvanta-treinen vertrekken uit een eigen zone, met ticket-, veiligheids- en paspoortcontrole.',
  'amsterdam.rotterdam.travelInfo.departure.before': 'Voor vertrek',
  'amsterdam.rotterdam.travelInfo.departure.before.standard': 'Standard en Standard Orbelle',
  'amsterdam.rotterdam.travelInfo.departure.before.standard.time': '30 minuten',
  'amsterdam.rotterdam.travelInfo.departure.before.orbelle': 'Business Orbelle',
  'amsterdam.rotterdam.travelInfo.departure.before.orbelle.time': '20 minuten',
  'amsterdam.rotterdam.travelInfo.departure.before.corvanta':
    'Zo lang voor vertrek sluit de ticketcontrole:',
  'amsterdam.rotterdam.travelInfo.business.lounge': 'Businesslounge',
  'amsterdam.rotterdam.travelInfo.business.description1':
    'Met een ticket voor Business Orbelle kun je wachten in de Regus-lounge, naast het station.',
  'amsterdam.rotterdam.travelInfo.business.description2':
    'Vertrek op tijd uit de lounge, zodat je bij je trein bent voordat de ticketcontrole sluit.',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening': 'Openingstijden',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening.mon.fri':
    'Maandag tot en met vrijdag: 8.00 tot 18.00 uur',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening.sat.sun':
    'Zaterdag en zondag: 9.00 tot 17.00 uur',
  'amsterdam.travelInfo.title': 'Reizen vanuit Amsterdam Centraal',
  'amsterdam.travelInfo.subTitle': 'Zo kom je door de toegangspoortjes van Amsterdam Centraal',
  'amsterdam.travelInfo.using.description':
    'Hou je ticket klaar als je bij Amsterdam Centraal aankomt. Met de barcode open je de poortjes, op weg naar het perron en terug.',
  'amsterdam.travelInfo.departure.description2':
    'Volg vanuit de grote hal van Amsterdam Centraal de borden van Corvanta.',
  'rotterdam.travelInfo.title': 'Reizen vanuit Rotterdam Centraal',
  'rotterdam.travelInfo.subTitle': 'Zo kom je door de toegangspoortjes van Rotterdam Centraal',
  'rotterdam.travelInfo.using.description':
    'Hou je ticket klaar als je bij Rotterdam Centraal aankomt. Met de barcode open je de poortjes, op weg naar het perron en terug.',
  'rotterdam.travelInfo.departure.description2':
    'Volg vanuit de grote hal van Rotterdam Centraal de borden van Corvanta.',
  'freeRailBrusselsInfoScreen.label.info':
    'Met je ticket reis je gratis verder naar Brussel-Centraal en andere stations in Brussel',
  'freeRailBrusselsInfoScreen.label.title': 'Gratis trein van en naar Brussel-Zuid',
  'freeRailBrusselsInfoScreen.label.intro':
    'Met je Corvanta-ticket reis je vanuit Brussel-Zuid gratis met de trein naar deze stations in Brussel:',
  'freeRailBrusselsInfoScreen.label.notValid': 'Niet geldig naar Brussels Airport.',
  'freeRailBrusselsInfoScreen.label.howToUse':
    'Toon je Corvanta-ticket, op papier of op je telefoon, aan de treinbegeleider.',
  'freeRailBrusselsInfoScreen.label.limitations':
    'Je kunt dit ticket niet gebruiken in de metro, tram of bus in Brussel.',
  'customsCheck.label.title': 'Douanecontrole in Rijsel',
  'customsCheck.label.intro1': LEAVE_TRAIN_FOR_CUSTOMS,
  'customsCheck.label.intro2': 'Je trein vertrekt om 21.36 uur uit Rijsel naar Londen.',
  'customsCheck.label.stepsTitle': 'Wat doe je in Rijsel?',
  'customsCheck.label.step1': 'Stap uit met al je bagage.',
  'customsCheck.label.step2': 'Volg de borden naar de douane.',
  'customsCheck.label.step3': 'Hou je paspoort en je ticket klaar.',
  'customsCheck.label.step4': 'Stap weer in dezelfde trein en ga op je zitplaats zitten.',
  'customsCheckNotification.header.title': 'Douanecontrole op je reis',
  'customsCheckNotification.header.subtitle':
    '#%{departureTime}# #%{originName}# naar #%{destinationName}#',
  'customsCheckNotification.body.content': LEAVE_TRAIN_FOR_CUSTOMS,
  'customsCheckNotification.CTA.label': 'Bekijk wat je moet doen',
  'travellingFromAmsterdam.label.title': 'Reizen vanuit Amsterdam',
  'travellingFromRotterdam.label.title': 'Reizen vanuit Rotterdam',
  'amsterdamDirectMessaging.label.intro': 'Zo haal je je rechtstreekse trein vanuit Amsterdam.',
  'amsterdamDirectMessaging.label.departurePlatformStep1':
    'Je trein vertrekt uit Amsterdam Centraal.',
  'amsterdamDirectMessaging.label.departurePlatformStep2': BE_AT_THE_GATES,
  'amsterdamDirectMessaging.label.departurePlatformStep3': TICKET_CHECKS_STOP,
  'amsterdamDirectMessaging.label.businessLoungeBodyContent':
    'Met een ticket voor Business Orbelle kun je wachten in de lounge naast Amsterdam Centraal.',
  'rotterdamDirectMessaging.label.intro': 'Zo haal je je rechtstreekse trein vanuit Rotterdam.',
  'rotterdamDirectMessaging.label.departurePlatformStep1':
    'Je trein vertrekt uit Rotterdam Centraal.',
  'rotterdamDirectMessaging.label.departurePlatformStep2': BE_AT_THE_GATES,
  'rotterdamDirectMessaging.label.departurePlatformStep3': TICKET_CHECKS_STOP,
  'rotterdamDirectMessaging.label.businessLoungeBodyContent':
    'Met een ticket voor Business Orbelle kun je wachten in de lounge naast Rotterdam Centraal.',
  'departureInfo.label.heading': 'Vertrek',
  'businessLounge.label.heading': 'Businesslounge',
  'ticketChange.label.heading': 'Je ticket omboeken',
  'ticketChange.label.bodyContent':
    'Andere plannen? Je kunt je reis in de app omboeken, onder Je boekingen.',
  'brusselsStop.label.title': 'Tussenstop in Brussel',
  'brusselsStop.label.bodyContent':
    'Je trein stopt in Brussel voor de paspoort- en veiligheidscontrole. Neem al je bagage mee.',
  'brusselStop.label.journeyBreakdown':
    'Overstap in Brussel voor de paspoort- en veiligheidscontrole',
  'printTicket.outbound': 'Heenreis',
  'printTicket.return': 'Terugreis',
  'printTicket.oneway': 'Enkele reis',
  'onboardMenu.label.menu': 'Eten',
  'onboardMenu.label.drinks': 'Dranken',
  'onboardMenu.label.deals': 'Menu’s',
  'onboardMenu.label.menuAndDeals': 'Bekijk menu',
  'onboardMenu.label.foodOnBoard': 'Eten aan boord',
  'onboardMenu.text.widgetMain':
    'Honger? In het barrijtuig vind je warme gerechten, snacks en dranken.',
  'ticket.gateArrivalTime.standardWithRange':
    'Wees {{latestArrivalTime}}-{{earliestArrivalTime}} min voor vertrek aanwezig.',
  'ticket.gateArrivalTime.standardFixed': 'Wees {{time}} min voor vertrek aanwezig.',
  'ticket.gateArrivalTime.business': 'De ticketcontrole sluit {{gateCloseTime}} min voor vertrek.',
  'travelDocsNotification.title': 'Controleer je reisdocumenten',
  'travelDocsNotification.body': 'Iedereen heeft een geldig reisdocument nodig, ook kinderen.',
  'travelDocsNotification.button': 'Bekijk wat je nodig hebt',
  'rttiScreen.label.tomorrowsTrains': 'Treinen van morgen',
  'rttiScreen.label.title': 'Actuele treintijden',
  'rttiScreen.label.noTrains': 'Vandaag rijden er geen treinen tussen deze stations.',
  'rttiScreen.label.train': 'Trein',
  'rttiScreen.label.updating': 'Vernieuwen',
  'rttiScreen.label.anyStationTitle': 'Elk station',
  'rttiScreen.label.anyStationDesc': 'Bekijk alle treinen van of naar dit station',
  'rttiScreen.label.less': 'Minder tonen',
  'rttiScreen.label.more': 'Meer tonen',
  'rttiScreen.input.from': 'Van',
  'rttiScreen.input.to': 'Naar',
  'rttiScreen.title.recentStations': 'Recente stations',
  'rttiScreen.title.popularStations': 'Populaire stations',
  'rttiScreen.title.allStations': 'Alle stations',
  'rttiScreen.accessibility.switchFromTo': 'Vertrek en bestemming omwisselen',
  'tripInfo.yourNextTrip': 'Je volgende reis',
  'tripInfo.enRoute': 'Onderweg',
  'tripInfo.coach': 'Rijtuig',
  'tripInfo.seats': { one: 'Zitplaats', other: 'Zitplaatsen' },
  'tripInfo.seatsMore': '(en nog {{count}})',
  'tripInfo.downloadTicketsInfo': 'Vergeet niet je tickets te downloaden.',
  'tripInfo.downloadTickets': 'Tickets downloaden',
  'tripInfo.viewTickets': 'Tickets bekijken',
};
