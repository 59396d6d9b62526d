/*
 * Holds the English wording for everything around a booked journey: tickets, the breakdown of its
 * legs, station guidance, customs and Brussels stops, food on board and live train times. The
 * strings sit in one flat table of dotted keys. Sentences that several keys repeat are constants
 * above it or come from the shared texts, so one edit changes each key that refers to them. The
 * table is built once, when the module loads, and reads those constants at that moment, so they
 * have to be declared before it. Text that depends on the booking is left as named placeholders.
 */
import { PARTNER_SITES } from '@/config/sites';

import type { Texts } from '../texts';
import { CHECK_TICKET_FOR_ARRIVAL, CHECK_TICKET_FOR_GATES } from './shared';

/**
 * Covers the onward side of a trip, counted from arrival in Brussels: a train arriving at 14:00 on
 * Monday gives local travel until 14:00 on Tuesday. Three keys share it, and their last parts
 * differ: outbound on ticketsScreen, origin.content on ticketScreen, and destination under
 * journeyBreakdownScreen.legMessage. The words origin and destination therefore don't tell by
 * themselves which sentence a key holds, so look at the assigned constant before moving or copying
 * an entry.
 */
const BELGIAN_TRAINS_AFTER_ARRIVAL =
  'Your ticket is valid on any local SNCB train in Belgium for 24 hours after your Corvanta train arrives in Brussels.';
/**
 * Mirrors the sentence above for the way back, with the 24 hours ending at the departure from
 * Brussels: for a train leaving at 18:00 on Friday, local travel is covered from 18:00 on
 * Thursday. It fills abs.return on ticketsScreen, abs.destination.content on ticketScreen and
 * legMessage.abs.origin in the journey breakdown. Keep the 24 hours in step with the arrival
 * sentence if the period is the same in both directions.
 */
const BELGIAN_TRAINS_BEFORE_DEPARTURE =
  'Your ticket is valid on any local SNCB train in Belgium for 24 hours before your Corvanta train leaves Brussels.';
/**
 * Limits both Belgian sentences, whichever direction applies, so it names no direction or time. It
 * is kept apart from them because the screens have a separate key for it: smallPrint on
 * ticketsScreen and ticketScreen, footnote in the journey breakdown. A change to the excluded
 * trains here reaches these three keys, but not the Dutch and Belgian wording, which has its own
 * list.
 */
const BELGIAN_EXCLUSIONS =
  'Not valid to Brussels Airport - Zaventem, or on Verdel, TGV and ICE trains.';

/**
 * Describes the whole trip in one sentence, which is why the ads keys for origin and destination
 * can hold the same text, unlike the abs pair. The period starts 24 hours before the departure
 * from Brussels and ends 24 hours after the return there: leaving at 10:00 on Friday and coming
 * back at 18:00 on Sunday gives 10:00 on Thursday to 18:00 on Monday. Rewording it for one
 * direction would make it wrong for the other, as four keys on two screens refer to it.
 */
const DUTCH_AND_BELGIAN_TRAINS =
  'Your ticket is valid on all NS and SNCB trains in the Netherlands and Belgium, from 24 hours before your train leaves Brussels until 24 hours after you return there.';
/**
 * Goes with the Dutch and Belgian sentence and differs from the Belgian list in its trains: TGV is
 * named there but not here. The two constants are therefore not interchangeable, and merging them
 * would change what one group of passengers is told. It fills ads.smallPrint on ticketScreen and
 * legMessage.ads.footnote in the journey breakdown.
 */
const DUTCH_AND_BELGIAN_EXCLUSIONS =
  'Not valid to Brussels Airport - Zaventem, or on Verdel and ICE trains.';

/**
 * Opens with a condition, so it still reads correctly for someone who leaves the train before the
 * UK. Both the customs page, as intro1, and the body of the customs notification show it, which
 * keeps the two in agreement on what to carry. It has no placeholders and needs no values. The
 * station name is fixed in the sentence, as it is in the page's title, its steps heading and the
 * departure time in intro2, so a different stop would mean editing all of these.
 */
const LEAVE_TRAIN_FOR_CUSTOMS =
  'If you’re travelling to the UK, you’ll leave the train at Lille for customs checks. Please take your passport, your ticket and all your luggage with you.';

/**
 * Serves as step 2 of the direct train guidance for both Amsterdam and Rotterdam, so it must not
 * name a station; step 1 does that. The range leaves a margin before the limit in step 3: for a
 * 10:00 departure it asks passengers to come between 09:00 and 09:15, while standard ticket checks
 * stop at 09:30.
 */
const BE_AT_THE_GATES =
  'Be at the station 45 to 60 minutes before departure. Scan your ticket at the NS ticket gates first.';
/**
 * Gives step 3 for both cities, with two limits: for a 10:00 departure, checks stop at 09:30, or
 * at 09:40 for Business Orbelle and Velline status. The travelInfo.departure.before entries repeat
 * the 30 and 20 minutes as strings of their own, so a new limit has to be changed there as well as
 * here.
 */
const TICKET_CHECKS_STOP =
  'Ticket checks stop 30 minutes before departure, or 20 minutes if you travel in Business Orbelle or have Velline status.';

/**
 * The compiler checks this table against Texts<'journey'>. Similar prefixes, such as ticketsScreen
 * and ticketScreen, are separate keys. Entries under amsterdam.rotterdam.travelInfo suit either
 * station, while those naming one sit under amsterdam.travelInfo or rotterdam.travelInfo.
 * Placeholders come as %{name} and {{name}}; keep the spelling and style of each, since values are
 * matched by name. With latestArrivalTime 45 and earliestArrivalTime 60, standardWithRange reads
 * "Please arrive 45-60 mins before departure." The seats entry is an object with singular and
 * plural forms, not a string. The SNCB address appends /en/ to the configured site, which should
 * have no trailing slash.
 */
export const journey: Texts<'journey'> = {
  'ticketsScreen.title.passenger': 'Passenger',
  'ticketsScreen.label.childUnderFour': '(Under 4)',
  'ticketsScreen.label.goingOut': 'Going out',
  'ticketsScreen.label.comingBack': 'Coming back',
  'ticketsScreen.label.coach': 'Coach',
  'ticketsScreen.label.seat': 'Seat',
  'ticketsScreen.label.trainNumber': 'Train number',
  'ticketsScreen.label.pnrRef': 'Booking ref',
  'ticketsScreen.label.ticketNumber': 'Ticket number',
  'ticketsScreen.label.businessOrbelleArrivalTime': CHECK_TICKET_FOR_GATES,
  'ticketsScreen.label.arrivalTime': CHECK_TICKET_FOR_ARRIVAL,
  'ticketsScreen.label.twentyMinuteArrivalTime':
    'Please arrive at the station at least 20 minutes before departure.',
  'ticketsScreen.label.tenMinuteArrivalTime': CHECK_TICKET_FOR_GATES,
  'ticketsScreen.label.fifteenMinuteArrivalTime':
    'Please arrive at the station at least 15 minutes before departure.',
  'ticketsScreen.label.tgvFirst': 'TGV First',
  'ticketsScreen.label.tgvStandard': 'TGV Standard',
  'ticketsScreen.label.customsChecks': 'Customs checks',
  'ticketsScreen.label.customsChecksIn': 'Customs checks in',
  'ticketsScreen.label.customsContext':
    'You’ll leave the train with your luggage, go through customs and board again.',
  'ticketsScreen.label.googleSaveToPhone': 'Save to phone',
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
  'journeyBreakdownScreen.label.local': 'local',
  'journeyBreakdownScreen.label.gettingTo': 'Getting to',
  'journeyBreakdownScreen.label.changeStation': 'Change station',
  'journeyBreakdownScreen.nav.title': 'Journey breakdown',
  'journeyBreakdownScreen.oneWay': 'One way',
  'journeyBreakdownScreen.return': 'Return',
  'journeyBreakdownScreen.outbound': 'Outbound',
  'journeyBreakdownScreen.gateArrivalTime.standard': CHECK_TICKET_FOR_ARRIVAL,
  'journeyBreakdownScreen.gateArrivalTime.business': CHECK_TICKET_FOR_GATES,
  'journeyBreakdownScreen.abs.button.text': 'See SNCB train times',
  'journeyBreakdownScreen.abs.button.url': `${PARTNER_SITES.sncb}/en/`,
  'indirectJourneyDetailsScreen.label.changeStation': 'Change station',
  'indirectJourneyDetailsScreen.label.changePlatform': 'Change platform',
  'amsterdam.rotterdam.travelInfo.widget.title': 'Before you travel',
  'amsterdam.rotterdam.travelInfo.widget.content':
    '<bold>%{departure} %{origin}</bold> to <bold>%{destination}</bold>, %{departureDate}',
  'amsterdam.rotterdam.travelInfo.using.title': 'Using the ticket gates',
  'amsterdam.rotterdam.travelInfo.using.mobile': 'Using your phone at the gates',
  'amsterdam.rotterdam.travelInfo.using.mobile.description1':
    'The gates also take contactless payments.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description2':
    'If your phone holds a bank card, a gate can charge that card instead of reading the ticket on your screen.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description3':
    'To avoid this, add your ticket to your phone’s wallet and open it there.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description4': 'Or bring your ticket on paper.',
  'amsterdam.rotterdam.travelInfo.departure.title': 'Where to find your train',
  'amsterdam.rotterdam.travelInfo.departure.description1':
    'Corvanta trains leave from their own area, with ticket, security and passport checks.',
  'amsterdam.rotterdam.travelInfo.departure.before': 'Before departure',
  'amsterdam.rotterdam.travelInfo.departure.before.standard': 'Standard and Standard Orbelle',
  'amsterdam.rotterdam.travelInfo.departure.before.standard.time': '30 minutes',
  'amsterdam.rotterdam.travelInfo.departure.before.orbelle': 'Business Orbelle',
  'amsterdam.rotterdam.travelInfo.departure.before.orbelle.time': '20 minutes',
  'amsterdam.rotterdam.travelInfo.departure.before.corvanta':
    'Ticket checks close this long before departure:',
  'amsterdam.rotterdam.travelInfo.business.lounge': 'Business lounge',
  'amsterdam.rotterdam.travelInfo.business.description1':
    'With a Business Orbelle ticket you can wait in the Regus lounge, next to the station.',
  'amsterdam.rotterdam.travelInfo.business.description2':
    'Leave yourself time to walk to your train before ticket checks close.',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening': 'Opening hours',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening.mon.fri':
    'Monday to Friday: 08:00 to 18:00',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening.sat.sun':
    'Saturday and Sunday: 09:00 to 17:00',
  'amsterdam.travelInfo.title': 'Travelling from Amsterdam Centraal',
  'amsterdam.travelInfo.subTitle': 'How to get through the ticket gates at Amsterdam Centraal',
  'amsterdam.travelInfo.using.description':
    'Have your ticket ready when you get to Amsterdam Centraal. Its barcode opens the gates on your way to and from the platform.',
  'amsterdam.travelInfo.departure.description2':
    'At Amsterdam Centraal, follow the Corvanta signs from the main hall.',
  'rotterdam.travelInfo.title': 'Travelling from Rotterdam Centraal',
  'rotterdam.travelInfo.subTitle': 'How to get through the ticket gates at Rotterdam Centraal',
  'rotterdam.travelInfo.using.description':
    'Have your ticket ready when you get to Rotterdam Centraal. Its barcode opens the gates on your way to and from the platform.',
  'rotterdam.travelInfo.departure.description2':
    'At Rotterdam Centraal, follow the Corvanta signs from the main hall.',
  'freeRailBrusselsInfoScreen.label.info':
    'Your ticket includes a free rail transfer to Brussel-Central and other selected stations in Brussels',
  'freeRailBrusselsInfoScreen.label.title': 'Free rail transfers to Brussels-Midi/Zuid',
  'freeRailBrusselsInfoScreen.label.intro':
    'Your Corvanta ticket includes a free rail transfer from Brussels-Midi/Zuid station to the following Brussels train stations:',
  'freeRailBrusselsInfoScreen.label.notValid': 'Not valid for travel to Brussels airport.',
  'freeRailBrusselsInfoScreen.label.howToUse':
    'To use, simply present your print or mobile Corvanta ticket to the train conductor to be scanned.',
  'freeRailBrusselsInfoScreen.label.limitations':
    'This ticket cannot be used on the Brussels Metro, trams or buses.',
  'customsCheck.label.title': 'Customs checks at Lille',
  'customsCheck.label.intro1': LEAVE_TRAIN_FOR_CUSTOMS,
  'customsCheck.label.intro2': 'Your train leaves Lille for London at 21:36.',
  'customsCheck.label.stepsTitle': 'What to do at Lille',
  'customsCheck.label.step1': 'Leave the train with all your luggage.',
  'customsCheck.label.step2': 'Follow the signs to customs.',
  'customsCheck.label.step3': 'Have your passport and ticket ready.',
  'customsCheck.label.step4': 'Board the same train again, and take your seat.',
  'customsCheckNotification.header.title': 'Customs checks on your journey',
  'customsCheckNotification.header.subtitle':
    '#%{departureTime}# #%{originName}# to #%{destinationName}#',
  'customsCheckNotification.body.content': LEAVE_TRAIN_FOR_CUSTOMS,
  'customsCheckNotification.CTA.label': 'See what to do',
  'travellingFromAmsterdam.label.title': 'Travelling from Amsterdam',
  'travellingFromRotterdam.label.title': 'Travelling from Rotterdam',
  'amsterdamDirectMessaging.label.intro': 'Here’s how to catch your direct train from Amsterdam.',
  'amsterdamDirectMessaging.label.departurePlatformStep1':
    'Your train leaves from Amsterdam Centraal.',
  'amsterdamDirectMessaging.label.departurePlatformStep2': BE_AT_THE_GATES,
  'amsterdamDirectMessaging.label.departurePlatformStep3': TICKET_CHECKS_STOP,
  'amsterdamDirectMessaging.label.businessLoungeBodyContent':
    'With a Business Orbelle ticket you can wait in the lounge next to Amsterdam Centraal.',
  'rotterdamDirectMessaging.label.intro': 'Here’s how to catch your direct train from Rotterdam.',
  'rotterdamDirectMessaging.label.departurePlatformStep1':
    'Your train leaves from Rotterdam Centraal.',
  'rotterdamDirectMessaging.label.departurePlatformStep2': BE_AT_THE_GATES,
  'rotterdamDirectMessaging.label.departurePlatformStep3': TICKET_CHECKS_STOP,
  'rotterdamDirectMessaging.label.businessLoungeBodyContent':
    'With a Business Orbelle ticket you can wait in the lounge next to Rotterdam Centraal.',
  'departureInfo.label.heading': 'Departure',
  'businessLounge.label.heading': 'Business lounge',
  'ticketChange.label.heading': 'Changing your ticket',
  'ticketChange.label.bodyContent':
    'Plans changed? You can change your journey in the app, under your bookings.',
  'brusselsStop.label.title': 'Stop in Brussels',
  'brusselsStop.label.bodyContent':
    'Your train stops in Brussels for passport and security checks. Please take all your luggage with you.',
  'brusselStop.label.journeyBreakdown': 'Change in Brussels for passport and security checks',
  'printTicket.outbound': 'Outbound',
  'printTicket.return': 'Return',
  'printTicket.oneway': 'One way',
  'onboardMenu.label.menu': 'Food',
  'onboardMenu.label.drinks': 'Drinks',
  'onboardMenu.label.deals': 'Meal Deals',
  'onboardMenu.label.menuAndDeals': 'See the menu',
  'onboardMenu.label.foodOnBoard': 'Food on board',
  'onboardMenu.text.widgetMain': 'Hungry? Find hot food, snacks and drinks in our bar coach.',
  'ticket.gateArrivalTime.standardWithRange':
    'Please arrive {{latestArrivalTime}}-{{earliestArrivalTime}} mins before departure.',
  'ticket.gateArrivalTime.standardFixed': 'Please arrive {{time}} mins before departure.',
  'ticket.gateArrivalTime.business': 'Ticket checks close {{gateCloseTime}} mins before departure.',
  'travelDocsNotification.title': 'Check your travel documents',
  'travelDocsNotification.body': 'Everyone needs a valid travel document, children too.',
  'travelDocsNotification.button': 'See what you need',
  'rttiScreen.label.tomorrowsTrains': 'Tomorrow’s trains',
  'rttiScreen.label.title': 'Live train times',
  'rttiScreen.label.noTrains': 'There are no trains between these stations today.',
  'rttiScreen.label.train': 'Train',
  'rttiScreen.label.updating': 'Updating',
  'rttiScreen.label.anyStationTitle': 'Any station',
  'rttiScreen.label.anyStationDesc': 'See all trains to or from this station',
  'rttiScreen.label.less': 'Show less',
  'rttiScreen.label.more': 'Show more',
  'rttiScreen.input.from': 'From',
  'rttiScreen.input.to': 'To',
  'rttiScreen.title.recentStations': 'Recent stations',
  'rttiScreen.title.popularStations': 'Popular stations',
  'rttiScreen.title.allStations': 'All stations',
  'rttiScreen.accessibility.switchFromTo': 'Swap departure and destination',
  'tripInfo.yourNextTrip': 'Your next trip',
  'tripInfo.enRoute': 'En route',
  'tripInfo.coach': 'Coach',
  'tripInfo.seats': { one: 'Seat', other: 'Seats' },
  'tripInfo.seatsMore': '(+{{count}} more)',
  'tripInfo.downloadTicketsInfo': 'Don’t forget to download your tickets.',
  'tripInfo.downloadTickets': 'Download tickets',
  'tripInfo.viewTickets': 'View tickets',
};
