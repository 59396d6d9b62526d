/*
 * Supplies the Dutch texts for the loyalty club: joining, levels, sharing and claiming points,
 * converting them, and the statement of points. It is one flat object of keys and texts, with
 * sentences used twice kept in constants above it and a few taken from the shared Dutch texts.
 * Placeholders stay unfilled here; `i18n.t` replaces them with the caller's parameters at lookup.
 * A placeholder without a matching parameter becomes an empty string, so a misspelt name leaves a
 * gap in the sentence and raises no error.
 */
import { PARTNER_SITES } from '@/config/sites';

import type { Translation } from '../texts';
import { BOOKING_REFERENCE, COLLECT_POINTS } from './shared';

/**
 * Used for the starting reward at 0 points and for the default header of the reward points. Both
 * places change together when this is reworded, so the sentence has to make sense in either.
 */
const EARN_POINTS = 'Verdien punten als je reist en geniet van exclusieve voordelen';
/**
 * Used both in the description of travelling for less and in the list of reasons to join. It has
 * no placeholders, so neither place needs to pass parameters.
 */
const SPEND_POINTS = 'Gebruik je punten voor gratis Corvanta-tickets, kortingen en upgrades';
/**
 * `%{…}` in an ordinary string is a placeholder for i18n, not TypeScript interpolation, so it
 * survives until lookup. With points 200, journeys 3 and date '1 mei' the text becomes 'Verdien
 * nog 200 punten of maak nog 3 reizen vóór 1 mei om naar Dorance te gaan.' It also serves as the
 * activity text for Ambrelle, which therefore needs all three values, while the activity texts for
 * Velline and Dorance need only the date. The level is fixed here; 'club.label.moveUpToDesc' is
 * the variant that takes it as `%{tier}`.
 */
const MOVE_UP_TO_DORANCE =
  'Verdien nog %{points} punten of maak nog %{journeys} reizen vóór %{date} om naar Dorance te gaan.';
/**
 * Here `${…}` is real interpolation, done once when the module loads. The path brings its own
 * leading slash, so the configured site must not end in one. The page is the Dutch one, as the
 * `nl` in its file name shows. Both directions of converting points use this address, so a change
 * affects the two links together.
 */
const ACCOR_PAGE = `${PARTNER_SITES.accor}/loyalty-program/partners/landingpage/index.nl.shtml?partnerName=clubcorvanta`;

export const club: Translation<'club'> = {
  'club.label.findOutMore': 'Meer info',
  'club.label.joinNow': 'Nu lid worden',
  'club.label.join': 'Word lid van',
  'club.label.rewardingTravel': 'Haal meer uit elke reis',
  'club.label.clubCorvanta': 'Club Corvanta',
  'club.label.membershipNumber': 'Lidnummer',
  'club.label.clubpoints': 'Clubpunten',
  'club.label.stayingInVelline': 'In Velline blijven',
  'club.label.moreWays': 'Meer manieren om punten te verdienen',
  'club.label.moveUpToDorance': 'Naar Dorance',
  'club.label.moveToVelline': 'Naar Velline',
  'club.label.StayingDorance': 'In Dorance blijven',
  'club.label.activity': 'Je activiteit',
  'club.label.aboutClubLevel': 'Over je clubniveau',
  'club.label.journeys': 'reizen',
  'club.label.journey': 'reis',
  'club.label.zeroJourneys': 'reizen',
  'club.label.earned': 'verdiend',
  'club.label.travelled': 'gemaakt',
  'club.label.returnJourneys': 'retourreizen',
  'club.label.returnJourney': 'retourreis',
  'club.label.zeroReturnJourneys': 'retourreizen',
  'club.label.stayingInVellineDesc':
    'Verdien nog %{points} punten of maak nog %{journeys} reizen vóór %{date} om in Velline te blijven.',
  'club.label.moveUpToDesc':
    'Verdien nog %{points} punten of maak nog %{journeys} reizen vóór %{date} om naar %{tier} te gaan.',
  'club.label.stayingInDoranceDesc':
    'Verdien nog %{points} punten of maak nog %{journeys} reizen vóór %{date} om in Dorance te blijven.',
  'club.label.moveUpToDoranceDesc': MOVE_UP_TO_DORANCE,
  'club.label.activityDescVelline': 'Je blijft in Velline tot %{date}.',
  'club.label.activityDescDorance': 'Je blijft in Dorance tot %{date}.',
  'club.label.activityDescAmbrelle': MOVE_UP_TO_DORANCE,
  'club.label.enoughPoint': 'Je hebt genoeg punten voor een beloning',
  'club.label.upgradeYourPoints': 'Upgraden met je punten',
  'club.label.upgradeYourPointsDesc': 'Reis met je punten in een hogere klasse.',
  'club.label.updated24h': 'We werken je punten binnen 24 uur bij.',
  'club.label.bonAppetit': 'Eet smakelijk',
  'club.label.bonAppetitDesc': 'Geniet op je zitplaats van een lichte maaltijd met drankjes.',
  'club.label.spaciousSurroundings': 'Meer ruimte voor jou',
  'club.label.spaciousSurroundingsDesc': 'Strek je uit op een bredere zitplaats.',
  'club.content.join': 'Word GRATIS lid van Club Corvanta, ons spaarprogramma',
  'club.content.collectPoints': COLLECT_POINTS,
  'club.content.description':
    'Club Corvanta is onze gratis club voor reizigers: elke reis levert je iets op.',
  'club.content.dontMissOut': 'Loop het niet mis',
  'club.content.enjoyBenefits': 'Geniet van alle voordelen van een account.',
  'club.content.earnPoints': 'Punten verdienen',
  'club.content.travelForLess': 'Goedkoper reizen',
  'club.content.enjoyRewards': 'Exclusieve voordelen',
  'club.content.moveUp': 'Een hoger clubniveau',
  'club.content.CorvantaPartners': 'Extra punten bij onze partners',
  'club.content.cta': 'GRATIS LID WORDEN',
  'club.contentDescription.earnPoints':
    'Verdien punten op elke reis (£1, of evenveel in euro, = 1 punt)',
  'club.contentDescription.travelForLess': SPEND_POINTS,
  'club.contentDescription.enjoyRewards':
    'Het hele jaar door acties en aanbiedingen, alleen voor leden',
  'club.contentDescription.moveUp': 'Hoe meer je reist, hoe meer voordelen je krijgt',
  'club.contentDescription.CorvantaPartners':
    'Verdien extra punten bij American Express, Hertz en Accor',
  'club.title.confirmAge': 'Bevestig je leeftijd',
  'club.link.sharePoints': 'Je punten delen',
  'club.link.claimPoints': 'Punten aanvragen',
  'club.link.pointsStatement': 'Puntenoverzicht',
  'club.link.faq': 'Veelgestelde vragen',
  'club.link.termsAndConditions': 'Algemene voorwaarden',
  'club.level.moveUpLevels': 'Hoe meer je reist, hoe hoger je clubniveau',
  'club.level.whenYouJoin': 'Als je lid wordt',
  'club.level.offersAndDiscount': 'Aanbiedingen en kortingen van onze partners',
  'club.level.ticketDiscount': 'Korting op je tickets',
  'club.level.upgrades': 'Upgrades met je punten',
  'club.level.whenYouEarnDorance': 'Als je Dorance bereikt',
  'club.level.railTravel': 'Reis met de trein voor of na die van jou',
  'club.level.whenYouEarnVelline': 'Als je Velline bereikt',
  'club.level.fastTrack': 'Fast-trackpoortjes',
  'club.level.businessLounge': 'Business Orbelle-lounges',
  'club.level.prizeDraw': 'Winacties voor leden',
  'club.sharePoints.description.intro':
    'Je kunt tot 3000 punten per keer sturen, en maximaal 6000 punten per jaar.',
  'club.sharePoints.navTitle': 'Je punten delen',
  'club.sharePoints.description.doubleCheck':
    'Controleer het nummer goed. Verstuurde punten kunnen we niet terughalen.',
  'club.sharePoints.label.transferAmount': 'Hoeveel punten wil je sturen?',
  'club.sharePoints.label.recipientNumber': 'Club Corvanta-nummer van de ontvanger',
  'club.sharePoints.placeholder.transferAmount': 'Kies een aantal',
  'club.sharePoints.placeholder.recipientNumber': 'Laatste 8 cijfers',
  'club.sharePoints.validation.transferAmount': 'Kies hoeveel punten je wilt sturen.',
  'club.sharePoints.validation.recipientNumber': 'Controleer het Club Corvanta-nummer.',
  'club.sharePoints.button.send': 'Punten sturen',
  'club.sharePoints.errors.totalLimit': 'Je kunt niet meer dan 6000 punten per jaar sturen.',
  'club.sharePoints.errors.membersLimit':
    'Je kunt per jaar aan niet meer dan vier leden punten sturen.',
  'club.sharePoints.errors.receiveLimit': 'Dit lid kan dit jaar geen punten meer ontvangen.',
  'club.sharePoints.errors.recipientStatusInvalid':
    'Deze ontvanger is geen lid meer van Club Corvanta.',
  'club.sharePoints.errors.pointsLimit': 'Je hebt nu niet genoeg punten.',
  'club.sharePoints.transferSuccess.title': 'Gelukt',
  'club.sharePoints.transferSuccess.copy':
    'Je punten zijn onderweg. We laten het de ontvanger weten met een e-\u2060mail.',
  'club.sharePoints.transferSuccess.cta': 'OK',
  'club.sharePoints.outcomeUnknown':
    'We weten nog niet of dit gelukt is. Kijk in je puntenoverzicht voordat je het opnieuw probeert.',
  'club.sharePoints.alreadyLeft': 'Er zijn onlangs al {{points}} punten van je account afgegaan.',
  'club.sharePoints.sendMore': 'Wil je nog {{points}} punten sturen?',
  'club.sharePoints.sorry': 'Sorry',
  'club.sharePoints.tryAgain': 'Opnieuw proberen',
  'club.accor.title': 'Accor Live Limitless',
  'club.accor.converting': 'Je punten omzetten',
  'club.accor.oneClubPoint': '1 Club Corvanta-punt',
  'club.accor.threeClubPoint': '3 Club Corvanta-punten',
  'club.accor.enterMembershipNumber': 'Vul je lidnummer van Accor Live Limitless in',
  'club.accor.pointsToConvert': 'Aantal punten',
  'club.accor.convertPoint': 'Punten omzetten',
  'club.accor.nearlyThere': 'Je bent er bijna',
  'club.claimPoints.description.intro0':
    'Mis je punten voor een van je reizen? Vul je boekingsnummer in, dan zetten we ze op je account.',
  'club.claimPoints.description.intro':
    'Wacht minstens 24 uur na je boeking voordat je punten aanvraagt.',
  'club.claimPoints.label.pnr': BOOKING_REFERENCE,
  'club.claimPoints.placeholder.pnr': 'bijv. QOERSF',
  'club.claimPoints.button.claim': 'Punten aanvragen',
  'club.claimPoints.errors': {
    bookingRef: { enter: 'Vul een geldig boekingsnummer in (6 tekens).' },
  },
  'club.claimPoints.errors.title':
    'Sorry, we konden je punten nu niet toevoegen.\nMisschien helpt dit: \n',
  'club.claimPoints.errors.description.bulletPoint1':
    '• wacht minstens 24 uur na je boeking voordat je punten aanvraagt\n',
  'club.claimPoints.errors.description.bulletPoint2':
    '• controleer of je boeking niet ouder is dan 90 dagen\n',
  'club.claimPoints.errors.description.bulletPoint3': '• controleer of je boekingsnummer klopt\n',
  'club.claimPoints.errors.description.bulletPoint4':
    '• vraag alleen punten aan voor tickets waarmee je zelf reist',
  'club.claimPoints.errors.description.footer':
    ' (voor andere reizigers kun je geen punten aanvragen)',
  'club.claimPoints.errors.cta': 'Opnieuw proberen',
  'club.claimPoints.success.title': 'Gelukt',
  'club.claimPoints.success.description': 'Je ziet je punten 24 uur na je reis.',
  'club.claimPoints.success.cta': 'OK',
  'club.claimPoints.pending':
    'De punten voor deze boeking staan als ‘in behandeling’ in je overzicht. Je ziet ze 24 uur na je reis.',
  'club.telegraphOffer.label.claimNow': 'Nu aanvragen',
  'tier.benefits.member.rewards.new0': EARN_POINTS,
  'tier.benefits.member.rewards.new1': 'Je bent op weg naar je eerste beloning',
  'tier.benefits.member.rewards.new200': 'Krijg €12 korting op je volgende reis',
  'tier.benefits.member.rewards.new400': 'Krijg €24 korting op je volgende reis',
  'tier.benefits.member.rewards.new500': 'Upgrade naar Standard Orbelle',
  'tier.benefits.member.rewards.new1000': 'Boek een retour in Standard',
  'tier.benefits.member.rewards.new2000': 'Boek een retour in Standard Orbelle',
  'tier.benefits.member.rewards.new3000': 'Boek een reis in Business Orbelle',
  'tier.benefits.member.rewards.new10000': 'Neem je vrienden of familie mee',
  'loyalty.conflict.error': 'Je bent al lid van Club Corvanta.',
  'loyalty.serviceUnavailable':
    'We werken aan Club Corvanta. De komende uren kun je je punten niet bekijken of gebruiken.',
  'clubCorvanta.menuItems.spendPoints': 'Spaarpunten gebruiken',
  'clubCorvanta.menuItems.clubLevels': 'Clubniveaus en voordelen',
  'clubCorvanta.menuItems.partnerOffers': 'Partneraanbiedingen',
  'clubCorvanta.menuItems.pointsStatement': 'Puntenoverzicht',
  'clubCorvanta.menuItems.sharePoints': 'Spaarpunten delen',
  'clubCorvanta.subMenu.ambrelle':
    'Zin in extra’s? <bold>Ambrelle-leden krijgen exclusieve aanbiedingen van partners zoals American Express, Hertz en Accor.</bold>',
  'clubCorvanta.subMenu.dorance':
    'Even tot rust komen? <bold>Dorance-leden zijn welkom in de lounges in Parijs en Brussel.</bold>',
  'clubCorvanta.subMenu.velline':
    'Geen zin in wachtrijen? <bold>Velline-leden gaan door de fast-trackpoortjes.</bold>',
  'clubCorvanta.subMenu.sorane':
    'Plannen op het laatste moment? <bold>Sorane-leden nemen op hun reisdag elke trein. Niet geldig van en naar Londen.</bold>',
  'clubCorvanta.subMenu.altura':
    'Plannen op het laatste moment? <bold>Altura-leden nemen op hun reisdag elke trein.</bold>',
  'rewardPoints.title': 'Gebruik je punten',
  'rewardPoints.headerCopy.default': EARN_POINTS,
  'rewardPoints.headerCopy.unlockingDiscounts': 'Je bent op weg naar korting op je reis',
  'rewardPoints.headerCopy.discountJourney': 'Krijg €%{value} korting op je volgende reis',
  'rewardPoints.headerCopy.upgradeToOrbelle':
    'Upgrade een reis die je al hebt geboekt naar Standard Orbelle',
  'rewardPoints.headerCopy.bookReturnJourney': 'Boek een retour met je punten',
  'rewardPoints.headerCopy.orbelleReturnJourney':
    'Boek met je punten een retour in Standard Orbelle',
  'rewardPoints.headerCopy.enjoyBusinessOrbelle': 'Je kunt nu een reis maken in Business Orbelle',
  'rewardPoints.headerLink.bookingToEarn': 'Boek een reis en verdien punten',
  'rewardPoints.headerLink.upgradeNow': 'Nu upgraden',
  'rewardPoints.upgradeSeats.title': 'Upgrade je zitplaats bij Corvanta',
  'rewardPoints.upgradeSeats.specialTrip':
    'Maak je reis extra bijzonder: upgrade je zitplaats met je punten.',
  'rewardPoints.upgradeSeats.bookedJourney':
    'Al geboekt? Upgrade met je punten van <bold>Standard</bold> naar <bold>Standard Orbelle</bold>.',
  'rewardPoints.upgradeSeats.bookedJourneyAlternativeText':
    'Upgrade van <bold>Standard</bold> naar <bold>Standard Orbelle</bold> vanaf <bold>600 punten</bold> per persoon en per enkele reis.',
  'rewardPoints.upgradeSeats.bookedJourneyCallUs': 'Heb je geboekt? Bel ons dan op ',
  'rewardPoints.upgradeSeats.bookedJourneyPhoneNumberEnd': ' voor je upgrade.',
  'rewardPoints.upgradeSeats.cta': 'Reis boeken',
  'statusPoints.gaugeCopy.title': 'Je clubstatus',
  'statusPoints.gaugeCopy.renews': 'Verlenging lidmaatschap: <bold>%{date}</bold>',
  'statusPoints.gaugeCopy.success': 'Gelukt!',
  'statusPoints.gaugeCopy.moveUp': 'Op naar',
  'statusPoints.gaugeCopy.stayIn': 'Blijf in',
  'statusPoints.gaugeCopy.enoughPoints':
    'Je hebt genoeg punten om in <bold>%{tier}</bold> te blijven',
  'statusPoints.gaugeCopy.earnPoints':
    'Verdien nog <bold>%{points}</bold> statuspunten, uiterlijk op',
  'statusPoints.headerCopy.default': 'Verdien statuspunten voor een hoger clubniveau',
  'statusPoints.headerCopy.dorance': 'Verdien statuspunten om naar Dorance te gaan',
  'statusPoints.headerCopy.velline': 'Verdien statuspunten om naar Velline te gaan',
  'statusPoints.headerCopy.sorane': 'Verdien statuspunten om naar Sorane te gaan',
  'statusPoints.header.findOutMore': 'Meer info',
  'statusPoints.header.bookJourneyEarnPoints': 'Boek een reis en verdien punten',
  'statusPoints.header.upgradeNow': 'Nu upgraden',
  'statusPoints.header.bookJourney': 'Reis boeken',
  'rewardPointsCta.freeTickets.title': 'Gratis tickets',
  'rewardPointsCta.freeTickets.copy': 'Boek gratis treintickets met je punten',
  'rewardPointsCta.freeTickets.link': 'Boeken met punten',
  'rewardPointsCta.discountedTickets.title': 'Tickets met korting',
  'rewardPointsCta.discountedTickets.copy': 'Gebruik je punten als je betaalt en krijg korting',
  'rewardPointsCta.discountedTickets.link': 'Reis boeken',
  'rewardPointsCta.seatUpgrades.title': 'Zitplaats upgraden',
  'rewardPointsCta.seatUpgrades.copy': 'Upgrade met je punten voor meer ruimte en comfort',
  'rewardPointsCta.seatUpgrades.link': 'Meer info',
  'digitalCard.label.whatIsThis': 'Wat is dit?',
  'digitalCardQRCodeInfo.title': 'Zo gebruik je je QR-code',
  'digitalCardQRCodeInfo.ticketsTitle': 'Treintickets',
  'digitalCardQRCodeInfo.ticketsParagraph':
    'Op reizen tussen Frankrijk, België, Nederland en Duitsland is je QR-code je digitale treinticket.',
  'digitalCardQRCodeInfo.ticketsParagraphSmall':
    '(Van en naar Londen geldt je QR-code niet. Daar heb je je treinticket nodig.)',
  'digitalCardQRCodeInfo.loungeTitle': 'Toegang tot de lounges',
  'digitalCardQRCodeInfo.loungeParagraph':
    'Ben je Dorance-, Velline- of Sorane-lid? Toon je QR-code aan de balie en je bent welkom in onze lounges.',
  'digitalCardQRCodeInfo.loungeParagraphSmall':
    '(De Business Orbelle-lounges zijn alleen voor Velline- en Sorane-leden en voor reizigers met een Business Orbelle-ticket.)',
  'joinClubCorvanta.title': 'Word gratis lid van ons spaarprogramma',
  'joinClubCorvanta.dontMissOut':
    'Loop het niet mis: geniet van alle voordelen van ons spaarprogramma',
  'joinClubCorvanta.earnPoints': 'Verdien punten op elke reis (£1 = 1,2 punten)',
  'joinClubCorvanta.spendPoints': SPEND_POINTS,
  'joinClubCorvanta.deals': 'Geniet het hele jaar van exclusieve acties en aanbiedingen',
  'joinClubCorvanta.sharePoints': 'Met elk punt kom je dichter bij een hoger clubniveau',
  'joinClubCorvanta.partnerOffers': 'Verdien extra punten bij onze partners',
  'joinClubCorvanta.confirmYoufAge': 'Bevestig je leeftijd',
  'joinClubCorvanta.ageConsentLabel': 'Ik ben 16 jaar of ouder',
  'joinClubCorvanta.errors': { ageConsent: { invalid: 'Bevestig dat je 16 jaar of ouder bent.' } },
  'joinClubCorvanta.tocs':
    'Door op ‘Nu lid worden’ te tikken, ga ik akkoord met de %{tocs} en het %{privacyPolicy}.',
  'joinClubCorvanta.submit': 'Nu lid worden',
  'joinClubCorvanta.tocs.text': 'algemene voorwaarden',
  'joinClubCorvanta.tocs.url': 'gebruiksvoorwaarden-website',
  'joinClubCorvanta.privacy.text': 'privacybeleid',
  'joinClubCorvanta.privacy.url': 'privacybeleid',
  'joinClubCorvanta.success.title': 'Je bent nu lid van ons spaarprogramma',
  'joinClubCorvanta.success.body':
    'Je verdient punten op elke reis. Gebruik ze voor gratis tickets, kortingen en upgrades.',
  'joinClubCorvanta.success.button': 'Terug naar accountopties',
  'accorModal.title': 'Punten omzetten',
  'accorModal.notEnoughPoints': 'Sorry, je hebt nog niet genoeg punten',
  'accorModal.nearlyThere':
    'Vanaf 500 punten kun je ze omzetten in punten van Accor Live Limitless.',
  'accorModal.success': 'Gelukt',
  'accorModal.successText':
    'Je Club Corvanta-punten zijn omgezet. Binnen 24 uur staan ze op je Accor Live Limitless-account.',
  'accorModal.successCTA': 'OK',
  'accorModal.error': 'Sorry, er ging iets mis',
  'accorModal.errorText': 'We konden je aanvraag niet verwerken.',
  'accorModal.errorCTA': 'Opnieuw proberen',
  'accorModal.convertALL.title': 'Zet je ALL-punten om in spaarpunten van Club Corvanta',
  'accorModal.convertALL.description':
    'Op de partnersite van Accor krijg je voor 4000 ALL-punten 350 Club Corvanta-punten:',
  'accorModal.convertALL.link': 'ALL-punten omzetten',
  'accorModal.convertALL.url': ACCOR_PAGE,
  'accorModal.convertPoints.title': 'Zet je Club Corvanta-punten om in ALL-punten',
  'accorModal.convertPoints.description':
    '<bold>1</bold> spaarpunt = <bold>2</bold> punten van Accor Live Limitless.',
  'accorModal.convertPoints.accorLabel': 'Lidnummer van Accor Live Limitless',
  'accorModal.convertPoints.pointsLabel': 'Aantal spaarpunten',
  'accorModal.convertPoints.link': 'Club Corvanta-punten omzetten',
  'accorModal.convertPoints.url': ACCOR_PAGE,
  'accorModal.convertPoints.errors': { accorNumber: { enter: 'Vul je lidnummer in.' } },
  'pointsStatement.pending': 'In behandeling',
  'pointsStatement.retry': 'Opnieuw',
  'pointsStatement.missingTransaction': 'Mis je punten?',
  'pointsStatement.afterTravel': 'Je krijgt je spaarpunten 24 uur na je reis',
  'pointsStatement.noPointsData': 'Je hebt nog geen punten',
  'spendPoints.url': 'club-corvanta/corvanta-tickets',
};
