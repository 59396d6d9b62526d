/*
 * Supplies the French wording for tickets, journey steps, station guidance, customs checks,
 * onboard food and live train times. Travel rules that several screens repeat are constants above
 * the table or imports from the shared module, so that a ticket and the matching journey step
 * can't drift apart. Texts for Amsterdam and Rotterdam are split: keys under amsterdam.rotterdam
 * hold what applies to both stations, while those under amsterdam or rotterdam alone name the
 * station. Times given as digits in a sentence are fixed text, and only the names inside %{} or
 * {{}} are meant to vary. Placeholders and tags must survive any rewording.
 */
import { PARTNER_SITES } from '@/config/sites';

import type { Translation } from '../texts';
import { CHECK_TICKET_FOR_ARRIVAL, CHECK_TICKET_FOR_GATES } from './shared';

/**
 * Covers the 24 hours after the Corvanta train reaches Brussels: an arrival at 14:00 on Monday
 * makes the ticket valid on SNCB trains until 14:00 on Tuesday. Three keys share it, and the words
 * origin and destination in a key don't tell you which sentence it takes.
 * ticketScreen.label.abs.origin.content uses this one, whereas in the journey breakdown it belongs
 * to legMessage.abs.destination. Check the table before moving it from one key to another.
 */
const BELGIAN_TRAINS_AFTER_ARRIVAL =
  'Votre billet est valable dans tous les trains SNCB en Belgique pendant les 24 heures qui suivent l’arrivée de votre train Corvanta à Bruxelles.';
/**
 * The counterpart for the way back, with the window counted backwards from the departure of the
 * Corvanta train. A train leaving Brussels at 14:00 on Tuesday makes the ticket valid from 14:00
 * on Monday. The limit is tied to that departure and not to the calendar day, so "the day before"
 * would be a wrong shortening. Like the sentence above, it serves three keys.
 */
const BELGIAN_TRAINS_BEFORE_DEPARTURE =
  'Votre billet est valable dans tous les trains SNCB en Belgique pendant les 24 heures qui précèdent le départ de Bruxelles de votre train Corvanta.';
/**
 * Small print for both Belgian sentences, whichever direction they describe, which is why it
 * mentions neither arrival nor departure. It is stored apart from them so that it can be a
 * smallPrint or footnote entry. They say "tous les trains SNCB", and this line narrows that, so
 * wherever one of them is shown the exclusions need to go with it.
 */
const BELGIAN_EXCLUSIONS =
  'Non valable vers Brussels Airport - Zaventem, ni dans les trains Verdel, TGV et ICE.';

/**
 * One sentence covers the outward and the return journey, so the origin and destination keys both
 * take it, on the ticket and in the journey breakdown. The period runs across the whole trip:
 * leaving Brussels on Friday at 10:00 and returning there on Sunday at 18:00 gives Thursday 10:00
 * to Monday 18:00. Both ends are measured at Brussels, not at a Dutch station. Splitting it by
 * direction, as the Belgian texts are, would lose the days in between.
 */
const DUTCH_AND_BELGIAN_TRAINS =
  'Votre billet est valable dans tous les trains NS et SNCB aux Pays-Bas et en Belgique, de 24 heures avant le départ de votre train à Bruxelles à 24 heures après votre retour dans cette gare.';
/**
 * Kept separate from the Belgian small print because the lists differ: this one excludes Verdel
 * and ICE trains but doesn't mention TGV. Merging the two constants would change the conditions
 * shown for one of the tickets. It is the smallPrint and footnote text for the ads keys.
 */
const DUTCH_AND_BELGIAN_EXCLUSIONS =
  'Non valable vers Brussels Airport - Zaventem, ni dans les trains Verdel et ICE.';

/**
 * Used as the first introduction on the customs page and as the body of the customs notification,
 * so it has to make sense without the page around it. That is why it names Lille, gives the
 * condition of travelling to the United Kingdom and lists what to carry. The page goes on with
 * customsCheck.label.intro2, which gives a fixed departure time of 21h36, and with four steps. A
 * change of station or time must be made in those texts as well.
 */
const LEAVE_TRAIN_FOR_CUSTOMS =
  'Si vous allez au Royaume-Uni, vous descendrez du train à Lille pour le contrôle douanier. Prenez avec vous votre passeport, votre billet et tous vos bagages.';

/**
 * Second step in both the Amsterdam and the Rotterdam instructions. It names no city, since the
 * first step has already done so, and adding one would make it wrong for the other station. For a
 * train at 10:00 the advice means arriving between 9:00 and 9:15. Scanning at the NS gates comes
 * first because they stand between the traveller and the train.
 */
const BE_AT_THE_GATES =
  'Soyez à la gare 45 à 60 minutes avant le départ. Scannez d’abord votre billet aux portillons NS.';
/**
 * Third step for both Dutch stations, giving the moment when it is too late and not the
 * recommended arrival. For a train at 10:00, check-in closes at 9:30, or at 9:40 with a Business
 * Orbelle ticket or Velline status. The same 30 and 20 minutes are written separately in
 * amsterdam.rotterdam.travelInfo.departure.before.standard.time and before.orbelle.time, so all
 * three need to change together. The closing time must also stay later than the arrival window in
 * the step before.
 */
const TICKET_CHECKS_STOP =
  'L’enregistrement ferme 30 minutes avant le départ, ou 20 minutes si vous voyagez en Business Orbelle ou si vous avez le statut Velline.';

export const journey: Translation<'journey'> = {
  'ticketsScreen.title.tickets': 'Billets',
  'ticketsScreen.title.passenger': 'Voyageur',
  'ticketsScreen.label.childUnderFour': '(0-3 ans)',
  'ticketsScreen.label.goingOut': 'Aller',
  'ticketsScreen.label.comingBack': 'Retour',
  'ticketsScreen.label.coach': 'Voiture',
  'ticketsScreen.label.seat': 'Place',
  'ticketsScreen.label.trainNumber': 'Train n°',
  'ticketsScreen.label.pnrRef': 'Référence',
  'ticketsScreen.label.ticketNumber': 'Billet n°',
  'ticketsScreen.label.businessOrbelleArrivalTime': CHECK_TICKET_FOR_GATES,
  'ticketsScreen.label.arrivalTime': CHECK_TICKET_FOR_ARRIVAL,
  'ticketsScreen.label.twentyMinuteArrivalTime':
    'Présentez-vous à la gare au moins 20 minutes avant le départ.',
  'ticketsScreen.label.tenMinuteArrivalTime': CHECK_TICKET_FOR_GATES,
  'ticketsScreen.label.fifteenMinuteArrivalTime':
    'Présentez-vous à la gare au moins 15 minutes avant le départ.',
  'ticketsScreen.label.tgvFirst': 'TGV 1re classe',
  'ticketsScreen.label.tgvStandard': 'TGV 2e classe',
  'ticketsScreen.label.customsChecks': 'Contrôle douanier',
  'ticketsScreen.label.customsChecksIn': 'Contrôle douanier à',
  'ticketsScreen.label.customsContext':
    'Vous descendrez du train avec vos bagages, passerez la douane, puis remonterez à bord.',
  'ticketsScreen.label.googleSaveToPhone': 'Enregistrer sur le téléphone',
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
  'journeyBreakdownScreen.label.local': 'heure locale',
  'journeyBreakdownScreen.label.gettingTo': 'Aller à',
  'journeyBreakdownScreen.label.changeStation': 'Changer de gare',
  'journeyBreakdownScreen.nav.title': 'Étapes du voyage',
  'journeyBreakdownScreen.oneWay': 'Aller simple',
  'journeyBreakdownScreen.return': 'Retour',
  'journeyBreakdownScreen.outbound': 'Aller',
  'journeyBreakdownScreen.gateArrivalTime.standard': CHECK_TICKET_FOR_ARRIVAL,
  'journeyBreakdownScreen.gateArrivalTime.business': CHECK_TICKET_FOR_GATES,
  'journeyBreakdownScreen.abs.button.text': 'Voir les horaires SNCB',
  'journeyBreakdownScreen.abs.button.url': `${PARTNER_SITES.sncb}/fr/`,
  'indirectJourneyDetailsScreen.label.changeStation': 'Changer de gare',
  'indirectJourneyDetailsScreen.label.changePlatform': 'Changer de voie',
  'amsterdam.rotterdam.travelInfo.widget.title': 'Avant le départ',
  'amsterdam.rotterdam.travelInfo.widget.content':
    '<bold>%{departure} %{origin}</bold> vers <bold>%{destination}</bold>, %{departureDate}',
  'amsterdam.rotterdam.travelInfo.using.title': 'Passer les portillons',
  'amsterdam.rotterdam.travelInfo.using.mobile': 'Passer avec votre téléphone',
  'amsterdam.rotterdam.travelInfo.using.mobile.description1':
    'Les portillons acceptent aussi les paiements sans contact.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description2':
    'Si une carte bancaire est enregistrée dans votre téléphone, le portillon peut la débiter au lieu de lire le billet à l’écran.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description3':
    'Pour l’éviter, ajoutez votre billet au Wallet de votre téléphone et ouvrez-le à partir de là.',
  'amsterdam.rotterdam.travelInfo.using.mobile.description4': 'Ou prenez votre billet sur papier.',
  'amsterdam.rotterdam.travelInfo.departure.title': 'Trouver votre train',
  'amsterdam.rotterdam.travelInfo.departure.description1':
    'Les trains Corvanta partent d’une zone réservée, après le contrôle des billets, des bagages et des passeports.',
  'amsterdam.rotterdam.travelInfo.departure.before': 'Avant le départ',
  'amsterdam.rotterdam.travelInfo.departure.before.standard': 'Standard et Standard Orbelle',
  'amsterdam.rotterdam.travelInfo.departure.before.standard.time': '30 minutes',
  'amsterdam.rotterdam.travelInfo.departure.before.orbelle': 'Business Orbelle',
  'amsterdam.rotterdam.travelInfo.departure.before.orbelle.time': '20 minutes',
  'amsterdam.rotterdam.travelInfo.departure.before.corvanta':
    'Fin de l’enregistrement avant le départ :',
  'amsterdam.rotterdam.travelInfo.business.lounge': 'Salon Business',
  'amsterdam.rotterdam.travelInfo.business.description1':
    'Avec un billet Business Orbelle, vous pouvez patienter au salon Regus, à côté de la gare.',
  'amsterdam.rotterdam.travelInfo.business.description2':
    'Prévoyez le temps de rejoindre votre train avant la fin de l’enregistrement.',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening': 'Heures d’ouverture',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening.mon.fri':
    'Du lundi au vendredi : de 8h00 à 18h00',
  'amsterdam.rotterdam.travelInfo.business.lounge.opening.sat.sun':
    'Samedi et dimanche : de 9h00 à 17h00',
  'amsterdam.travelInfo.title': 'Au départ d’Amsterdam Centraal',
  'amsterdam.travelInfo.subTitle': 'Comment passer les portillons à Amsterdam Centraal',
  'amsterdam.travelInfo.using.description':
    'Gardez votre billet à portée de main à Amsterdam Centraal : son code-barres ouvre les portillons, à l’entrée comme à la sortie.',
  'amsterdam.travelInfo.departure.description2':
    'À Amsterdam Centraal, suivez les panneaux Corvanta depuis le hall principal.',
  'rotterdam.travelInfo.title': 'Au départ de Rotterdam Centraal',
  'rotterdam.travelInfo.subTitle': 'Comment passer les portillons à Rotterdam Centraal',
  'rotterdam.travelInfo.using.description':
    'Gardez votre billet à portée de main à Rotterdam Centraal : son code-barres ouvre les portillons, à l’entrée comme à la sortie.',
  'rotterdam.travelInfo.departure.description2':
    'À Rotterdam Centraal, suivez les panneaux Corvanta depuis le hall principal.',
  'freeRailBrusselsInfoScreen.label.info':
    'Votre billet comprend un trajet gratuit en train vers Bruxelles-Central et d’autres gares de Bruxelles',
  'freeRailBrusselsInfoScreen.label.title': 'Transfert gratuit pour Bruxelles-Midi/Zuid',
  'freeRailBrusselsInfoScreen.label.intro':
    'Votre billet Corvanta comprend un trajet gratuit en train de Bruxelles-\u2060Midi à l’une de ces gares de Bruxelles :',
  'freeRailBrusselsInfoScreen.label.notValid': 'Non valable vers l’aéroport de Bruxelles.',
  'freeRailBrusselsInfoScreen.label.howToUse':
    'Il vous suffit de présenter votre billet Corvanta, sur papier ou sur votre téléphone, à l’accompagnateur du train.',
  'freeRailBrusselsInfoScreen.label.limitations':
    'Ce billet n’est pas valable dans le métro, les trams et les bus de Bruxelles.',
  'customsCheck.label.title': 'Contrôle douanier à Lille',
  'customsCheck.label.intro1': LEAVE_TRAIN_FOR_CUSTOMS,
  'customsCheck.label.intro2': 'Votre train quitte Lille pour Londres à 21h36.',
  'customsCheck.label.stepsTitle': 'Que faire à Lille',
  'customsCheck.label.step1': 'Descendez du train avec tous vos bagages.',
  'customsCheck.label.step2': 'Suivez les panneaux vers la douane.',
  'customsCheck.label.step3': 'Préparez votre passeport et votre billet.',
  'customsCheck.label.step4': 'Remontez dans le même train et reprenez votre place.',
  'customsCheckNotification.header.title': 'Contrôle douanier pendant votre voyage',
  'customsCheckNotification.header.subtitle':
    '#%{departureTime}# #%{originName}# vers #%{destinationName}#',
  'customsCheckNotification.body.content': LEAVE_TRAIN_FOR_CUSTOMS,
  'customsCheckNotification.CTA.label': 'Voir les étapes',
  'travellingFromAmsterdam.label.title': 'Au départ d’Amsterdam',
  'travellingFromRotterdam.label.title': 'Au départ de Rotterdam',
  'amsterdamDirectMessaging.label.intro': 'Voici comment prendre votre train direct à Amsterdam.',
  'amsterdamDirectMessaging.label.departurePlatformStep1': 'Votre train part d’Amsterdam Centraal.',
  'amsterdamDirectMessaging.label.departurePlatformStep2': BE_AT_THE_GATES,
  'amsterdamDirectMessaging.label.departurePlatformStep3': TICKET_CHECKS_STOP,
  'amsterdamDirectMessaging.label.businessLoungeBodyContent':
    'Avec un billet Business Orbelle, vous pouvez patienter au salon à côté d’Amsterdam Centraal.',
  'rotterdamDirectMessaging.label.intro': 'Voici comment prendre votre train direct à Rotterdam.',
  'rotterdamDirectMessaging.label.departurePlatformStep1':
    'Votre train part de Rotterdam Centraal.',
  'rotterdamDirectMessaging.label.departurePlatformStep2': BE_AT_THE_GATES,
  'rotterdamDirectMessaging.label.departurePlatformStep3': TICKET_CHECKS_STOP,
  'rotterdamDirectMessaging.label.businessLoungeBodyContent':
    'Avec un billet Business Orbelle, vous pouvez patienter au salon à côté de Rotterdam Centraal.',
  'departureInfo.label.heading': 'Départ',
  'businessLounge.label.heading': 'Salon Business',
  'ticketChange.label.heading': 'Échanger votre billet',
  'ticketChange.label.bodyContent':
    'Vos plans ont changé ? Échangez votre réservation dans l’application, sous « Réservations ».',
  'brusselsStop.label.title': 'Arrêt à Bruxelles',
  'brusselsStop.label.bodyContent':
    'Votre train s’arrête à Bruxelles pour le contrôle des passeports et des bagages. Prenez tous vos bagages avec vous.',
  'brusselStop.label.journeyBreakdown':
    'Changement à Bruxelles pour le contrôle des passeports et des bagages',
  'printTicket.outbound': 'Aller',
  'printTicket.return': 'Retour',
  'printTicket.oneway': 'Aller simple',
  'onboardMenu.label.menu': 'Repas',
  'onboardMenu.label.drinks': 'Boissons',
  'onboardMenu.label.deals': 'Formules',
  'onboardMenu.label.menuAndDeals': 'Carte et formules',
  'onboardMenu.label.foodOnBoard': 'Se restaurer à bord',
  'onboardMenu.text.widgetMain':
    'Une petite faim ? Plats chauds, snacks et boissons vous attendent à la voiture-bar.',
  'ticket.gateArrivalTime.standardWithRange':
    'Présentez-vous {{latestArrivalTime}} à {{earliestArrivalTime}} minutes avant le départ.',
  'ticket.gateArrivalTime.standardFixed': 'Présentez-vous {{time}} minutes avant le départ.',
  'ticket.gateArrivalTime.business':
    'L’enregistrement ferme {{gateCloseTime}} minutes avant le départ.',
  'travelDocsNotification.title': 'Vérifiez vos documents de voyage',
  'travelDocsNotification.body':
    'Chaque voyageur doit avoir un document de voyage en cours de validité, les enfants aussi.',
  'travelDocsNotification.button': 'Voir ce qu’il vous faut',
  'rttiScreen.label.tomorrowsTrains': 'Les trains de demain',
  'rttiScreen.label.title': 'Horaires en direct',
  'rttiScreen.label.noTrains': 'Aucun train ne circule entre ces gares aujourd’hui.',
  'rttiScreen.label.train': 'Train',
  'rttiScreen.label.updating': 'Actualisation',
  'rttiScreen.label.anyStationTitle': 'Toutes les gares',
  'rttiScreen.label.anyStationDesc': 'Voir tous les trains de cette gare, au départ et à l’arrivée',
  'rttiScreen.label.less': 'Afficher moins',
  'rttiScreen.label.more': 'Afficher plus',
  'rttiScreen.input.from': 'Départ',
  'rttiScreen.input.to': 'Arrivée',
  'rttiScreen.title.recentStations': 'Gares récentes',
  'rttiScreen.title.popularStations': 'Gares populaires',
  'rttiScreen.title.allStations': 'Toutes les gares',
  'rttiScreen.accessibility.switchFromTo': 'Inverser le départ et l’arrivée',
  'tripInfo.yourNextTrip': 'Votre prochain voyage',
  'tripInfo.enRoute': 'En route',
  'tripInfo.coach': 'Voiture',
  'tripInfo.seats': { one: 'Place', other: 'Places' },
  'tripInfo.seatsMore': '(+{{count}})',
  'tripInfo.downloadTicketsInfo': 'N’oubliez pas de télécharger vos billets.',
  'tripInfo.downloadTickets': 'Télécharger vos billets',
  'tripInfo.viewTickets': 'Voir vos billets',
};
