/*
 * Supplies the German texts about the club: levels, points, sharing and claiming them, joining,
 * and converting them at a partner. The table maps a flat key to a text; only the messages of
 * forms are nested, by field and then by kind of error. Sentences that appear under two keys are
 * constants above the table, and two more come from the shared texts. Placeholders stay in the
 * texts as they are, in two notations, %{name} and {{name}}, and each has to keep the notation and
 * name of its English counterpart, or comparePlaceholders reports it.
 */
import { PARTNER_SITES } from '@/config/sites';

import type { Translation } from '../texts';
import { BOOKING_REFERENCE, COLLECT_POINTS } from './shared';

/**
 * Used for tier.benefits.member.rewards.new0 and for rewardPoints.headerCopy.default, so a change
 * shows in both places. The check compares each key with its own English text, which means that
 * this sentence has to suit both: no placeholder, tag or outer space may be added for one of them
 * alone. The similar sentence with "1 € = 1 Bonuspunkt" is written out twice in the table and
 * doesn't follow this constant.
 */
const EARN_POINTS = 'Sammeln Sie auf jeder Reise Punkte und freuen Sie sich auf exklusive Vorteile';
/**
 * Used for club.contentDescription.travelForLess and for joinClubCorvanta.spendPoints. The text
 * joinClubCorvanta.success.body makes the same promise of free tickets, discounts and upgrades in
 * its own words, so a change to what points can buy has to be made there too. "Tickets" is the
 * glossary's word; findAvoidedWord would report "Fahrkarte" here.
 */
const SPEND_POINTS =
  'Lösen Sie Ihre Punkte für kostenlose Corvanta-Tickets, Rabatte und Upgrades ein';
/**
 * Used for club.label.moveUpToDoranceDesc and for club.label.activityDescAmbrelle. The quotes are
 * plain, so JavaScript leaves %{date}, %{points} and %{journeys} in the text until values are put
 * in. With 200 points and 3 journeys it reads "noch 200 Punkte oder machen Sie noch 3 Reisen".
 * German names the date first, which the check accepts because it compares the set of placeholders
 * and not their order. The level is written into the sentence, whereas club.label.moveUpToDesc
 * takes it from %{tier}; a new name for the level therefore has to be changed here by hand.
 */
const MOVE_UP_TO_DORANCE =
  'Sammeln Sie bis zum %{date} noch %{points} Punkte oder machen Sie noch %{journeys} Reisen, um zu Dorance aufzusteigen.';
/**
 * The partner's page in German, used for both directions of converting points:
 * accorModal.convertALL.url and accorModal.convertPoints.url. The host comes from the
 * configuration when the module loads, and only the path is written here. The language is the "de"
 * in "index.de.shtml". checkAddresses looks for market codes such as "de-de" and for "lang=", and
 * this path contains neither, so a wrong language in it would go unnoticed by the check. Someone
 * who copies this table for another language has to change that part by hand.
 */
const ACCOR_PAGE = `${PARTNER_SITES.accor}/loyalty-program/partners/landingpage/index.de.shtml?partnerName=clubcorvanta`;

export const club: Translation<'club'> = {
  'club.label.findOutMore': 'Mehr erfahren',
  'club.label.joinNow': 'Jetzt beitreten',
  // Followed by the club's logo.
  'club.label.join': 'Werden Sie Mitglied im',
  'club.label.rewardingTravel': 'Für Reisen, die sich lohnen',
  'club.label.clubCorvanta': 'Club Corvanta',
  'club.label.membershipNumber': 'Mitgliedsnummer',
  'club.label.clubpoints': 'Clubpunkte',
  'club.label.stayingInVelline': 'In Velline bleiben',
  'club.label.moreWays': 'So sammeln Sie noch mehr Punkte',
  'club.label.moveUpToDorance': 'Aufstieg zu Dorance',
  'club.label.moveToVelline': 'Aufstieg zu Velline',
  'club.label.StayingDorance': 'In Dorance bleiben',
  'club.label.activity': 'Ihre Aktivität',
  'club.label.aboutClubLevel': 'Über Ihre Clubstufe',
  'club.label.journeys': 'Reisen',
  'club.label.journey': 'Reise',
  'club.label.zeroJourneys': 'Reisen',
  'club.label.earned': 'gesammelt',
  'club.label.travelled': 'gemacht',
  'club.label.returnJourneys': 'Hin- und Rückfahrten',
  'club.label.returnJourney': 'Hin- und Rückfahrt',
  'club.label.zeroReturnJourneys': 'Hin- und Rückfahrten',
  'club.label.stayingInVellineDesc':
    'Sammeln Sie bis zum %{date} noch %{points} Punkte oder machen Sie noch %{journeys} Reisen, um in Velline zu bleiben.',
  'club.label.moveUpToDesc':
    'Sammeln Sie bis zum %{date} noch %{points} Punkte oder machen Sie noch %{journeys} Reisen, um zu %{tier} aufzusteigen.',
  'club.label.stayingInDoranceDesc':
    'Sammeln Sie bis zum %{date} noch %{points} Punkte oder machen Sie noch %{journeys} Reisen, um in Dorance zu bleiben.',
  'club.label.moveUpToDoranceDesc': MOVE_UP_TO_DORANCE,
  'club.label.activityDescVelline': 'Sie bleiben bis zum %{date} in Velline.',
  'club.label.activityDescDorance': 'Sie bleiben bis zum %{date} in Dorance.',
  'club.label.activityDescAmbrelle': MOVE_UP_TO_DORANCE,
  'club.label.enoughPoint': 'Ihre Punkte reichen für eine Prämie',
  'club.label.upgradeYourPoints': 'Upgrade mit Ihren Punkten',
  'club.label.upgradeYourPointsDesc': 'Reisen Sie mit Ihren Punkten in einer höheren Klasse.',
  'club.label.updated24h': 'Wir aktualisieren Ihre Punkte innerhalb von 24\u00a0Stunden.',
  'club.label.bonAppetit': 'Guten Appetit',
  'club.label.bonAppetitDesc':
    'Genießen Sie an Ihrem Sitzplatz eine leichte Mahlzeit mit Getränken.',
  'club.label.spaciousSurroundings': 'Mehr Platz für Sie',
  'club.label.spaciousSurroundingsDesc': 'Machen Sie es sich auf einem breiteren Sitzplatz bequem.',
  'club.content.join': 'Treten Sie dem Club Corvanta KOSTENLOS bei',
  'club.content.collectPoints': COLLECT_POINTS,
  'club.content.description':
    'Der Club Corvanta ist unser kostenloser Club für Reisende. Jede Reise bringt Ihnen etwas.',
  'club.content.dontMissOut': 'Seien Sie dabei',
  'club.content.enjoyBenefits': 'Genießen Sie alle Vorteile eines Kontos.',
  'club.content.earnPoints': 'Punkte sammeln',
  'club.content.travelForLess': 'Günstiger reisen',
  'club.content.enjoyRewards': 'Exklusive Vorteile',
  'club.content.moveUp': 'Im Club aufsteigen',
  'club.content.CorvantaPartners': 'Mehr Punkte bei unseren Partnern',
  'club.content.cta': 'GRATIS BEITRETEN',
  'club.contentDescription.earnPoints':
    'Sammeln Sie auf jeder Reise Punkte (1\u00a0€ = 1 Bonuspunkt)',
  'club.contentDescription.travelForLess': SPEND_POINTS,
  'club.contentDescription.enjoyRewards':
    'Das ganze Jahr Angebote und Aktionen, nur für Mitglieder',
  'club.contentDescription.moveUp': 'Je mehr Sie reisen, desto mehr Vorteile haben Sie',
  'club.contentDescription.CorvantaPartners':
    'Sammeln Sie zusätzliche Punkte bei American Express, Hertz und Accor',
  'club.title.confirmAge': 'Bestätigen Sie Ihr Alter',
  'club.link.sharePoints': 'Punkte teilen',
  'club.link.claimPoints': 'Punkte nachtragen',
  'club.link.pointsStatement': 'Punkteübersicht',
  'club.link.faq': 'Häufige Fragen',
  'club.link.termsAndConditions': 'Geschäftsbedingungen',
  'club.level.moveUpLevels': 'Je mehr Sie reisen, desto höher Ihre Clubstufe',
  'club.level.whenYouJoin': 'Wenn Sie beitreten',
  'club.level.offersAndDiscount': 'Angebote und Rabatte unserer Partner',
  'club.level.ticketDiscount': 'Rabatt auf Ihre Tickets',
  'club.level.upgrades': 'Upgrades mit Ihren Punkten',
  'club.level.whenYouEarnDorance': 'Wenn Sie Dorance erreichen',
  'club.level.railTravel': 'Nehmen Sie auch den Zug vor oder nach Ihrem',
  'club.level.whenYouEarnVelline': 'Wenn Sie Velline erreichen',
  'club.level.fastTrack': 'Schneller durch die Ticketkontrolle',
  'club.level.businessLounge': 'Business-Orbelle-Lounges',
  'club.level.prizeDraw': 'Verlosungen für Mitglieder',
  'club.sharePoints.description.intro':
    'Sie können bis zu 3000 Punkte auf einmal senden und höchstens 6000 Punkte pro Jahr.',
  'club.sharePoints.navTitle': 'Punkte teilen',
  'club.sharePoints.description.doubleCheck':
    'Bitte prüfen Sie die Nummer genau. Gesendete Punkte können wir nicht zurückholen.',
  'club.sharePoints.label.transferAmount': 'Wie viele Punkte möchten Sie senden?',
  'club.sharePoints.label.recipientNumber': 'An welche Club-Corvanta-Nummer?',
  'club.sharePoints.placeholder.transferAmount': 'Anzahl wählen',
  'club.sharePoints.placeholder.recipientNumber': 'Letzte 8 Ziffern',
  'club.sharePoints.validation.transferAmount': 'Bitte wählen Sie, wie viele Punkte Sie senden.',
  'club.sharePoints.validation.recipientNumber': 'Bitte prüfen Sie die Club-Corvanta-Nummer.',
  'club.sharePoints.button.send': 'Punkte senden',
  'club.sharePoints.errors.totalLimit': 'Sie können höchstens 6000 Punkte pro Jahr senden.',
  'club.sharePoints.errors.membersLimit':
    'Sie können pro Jahr höchstens vier Mitgliedern Punkte senden.',
  'club.sharePoints.errors.receiveLimit':
    'Dieses Mitglied kann in diesem Jahr keine Punkte mehr erhalten.',
  'club.sharePoints.errors.recipientStatusInvalid':
    'Diese Person ist nicht mehr Mitglied im Club Corvanta.',
  'club.sharePoints.errors.pointsLimit': 'Dafür haben Sie gerade nicht genug Punkte.',
  'club.sharePoints.transferSuccess.title': 'Geschafft',
  'club.sharePoints.transferSuccess.copy':
    'Ihre Punkte sind unterwegs. Die andere Person erfährt es per E-\u2060Mail.',
  'club.sharePoints.transferSuccess.cta': 'OK',
  'club.sharePoints.outcomeUnknown':
    'Wir wissen noch nicht, ob das geklappt hat. Bitte sehen Sie in Ihrer Punkteübersicht nach, bevor Sie es erneut versuchen.',
  'club.sharePoints.alreadyLeft':
    'Von Ihrem Konto sind vor Kurzem schon {{points}}\u00a0Punkte abgegangen.',
  'club.sharePoints.sendMore': 'Möchten Sie noch einmal {{points}}\u00a0Punkte senden?',
  'club.sharePoints.sorry': 'Das hat nicht geklappt',
  'club.sharePoints.tryAgain': 'Erneut versuchen',
  'club.accor.title': 'Accor Live Limitless',
  'club.accor.converting': 'Punkte umwandeln',
  'club.accor.oneClubPoint': '1 Club-Corvanta-Punkt',
  'club.accor.threeClubPoint': '3 Club-Corvanta-Punkte',
  'club.accor.enterMembershipNumber': 'Geben Sie Ihre Mitgliedsnummer von Accor Live Limitless ein',
  'club.accor.pointsToConvert': 'Anzahl der Punkte',
  'club.accor.convertPoint': 'Punkte umwandeln',
  'club.accor.nearlyThere': 'Fast geschafft',
  'club.claimPoints.description.intro0':
    'Fehlen Ihnen Punkte für eine Reise? Geben Sie Ihre Buchungsnummer ein, dann schreiben wir Ihnen die Punkte gut.',
  'club.claimPoints.description.intro':
    'Bitte warten Sie nach der Buchung mindestens 24\u00a0Stunden, bevor Sie Punkte nachtragen.',
  'club.claimPoints.label.pnr': BOOKING_REFERENCE,
  'club.claimPoints.placeholder.pnr': 'z.\u00a0B. QOERSF',
  'club.claimPoints.button.claim': 'Punkte nachtragen',
  'club.claimPoints.errors': {
    bookingRef: { enter: 'Bitte eine gültige Buchungsnummer eingeben (6 Zeichen).' },
  },
  'club.claimPoints.errors.title':
    'Ihre Punkte ließen sich gerade leider nicht nachtragen.\nVielleicht hilft das: \n',
  'club.claimPoints.errors.description.bulletPoint1':
    '• Warten Sie nach der Buchung mindestens 24\u00a0Stunden\n',
  'club.claimPoints.errors.description.bulletPoint2':
    '• Prüfen Sie, ob die Buchung höchstens 90 Tage alt ist\n',
  'club.claimPoints.errors.description.bulletPoint3':
    '• Prüfen Sie, ob die Buchungsnummer stimmt\n',
  'club.claimPoints.errors.description.bulletPoint4':
    '• Tragen Sie nur Punkte für Ihre eigenen Tickets nach',
  'club.claimPoints.errors.description.footer': ' (für andere Reisende geht das nicht)',
  'club.claimPoints.errors.cta': 'Erneut versuchen',
  'club.claimPoints.success.title': 'Geschafft',
  'club.claimPoints.success.description': 'Ihre Punkte sehen Sie 24\u00a0Stunden nach der Reise.',
  'club.claimPoints.success.cta': 'OK',
  'club.claimPoints.pending':
    'Die Punkte für diese Buchung stehen als „ausstehend“ in Ihrer Punkteübersicht. Gutgeschrieben werden sie 24\u00a0Stunden nach der Reise.',
  'club.telegraphOffer.label.claimNow': 'Jetzt sichern',
  'tier.benefits.member.rewards.new0': EARN_POINTS,
  'tier.benefits.member.rewards.new1': 'Ihre erste Prämie rückt näher',
  'tier.benefits.member.rewards.new200': 'Sparen Sie 12\u00a0€ bei Ihrer nächsten Reise',
  'tier.benefits.member.rewards.new400': 'Sparen Sie 24\u00a0€ bei Ihrer nächsten Reise',
  'tier.benefits.member.rewards.new500': 'Upgrade auf Standard Orbelle',
  'tier.benefits.member.rewards.new1000': 'Buchen Sie in Standard hin und zurück',
  'tier.benefits.member.rewards.new2000': 'Buchen Sie in Standard Orbelle hin und zurück',
  'tier.benefits.member.rewards.new3000': 'Buchen Sie eine Reise in Business Orbelle',
  'tier.benefits.member.rewards.new10000': 'Nehmen Sie Freunde oder Familie mit',
  'loyalty.conflict.error': 'Sie sind schon Mitglied im Club Corvanta.',
  'loyalty.serviceUnavailable':
    'Wir arbeiten am Club Corvanta. In den nächsten Stunden können Sie Ihre Punkte weder sehen noch einlösen.',
  'clubCorvanta.menuItems.spendPoints': 'Bonuspunkte einlösen',
  'clubCorvanta.menuItems.clubLevels': 'Clubstufen und Vorteile',
  'clubCorvanta.menuItems.partnerOffers': 'Partnerangebote',
  'clubCorvanta.menuItems.pointsStatement': 'Punkteübersicht',
  'clubCorvanta.menuItems.sharePoints': 'Bonuspunkte teilen',
  'clubCorvanta.subMenu.ambrelle':
    'Lust auf Extras? <bold>Ambrelle-Mitglieder bekommen exklusive Angebote von Partnern wie American Express, Hertz und Accor.</bold>',
  'clubCorvanta.subMenu.dorance':
    'Ganz entspannt: <bold>Dorance-Mitglieder nutzen die Corvanta-Lounges in Paris und Brüssel.</bold>',
  'clubCorvanta.subMenu.velline':
    'Keine Lust auf Schlangen? <bold>Velline-Mitglieder kommen schneller durch die Ticketkontrolle.</bold>',
  'clubCorvanta.subMenu.sorane':
    'Spontan umgeplant? <bold>Sorane-Mitglieder nehmen am Reisetag einfach einen anderen Zug. Ausgenommen sind Strecken von und nach London.</bold>',
  'clubCorvanta.subMenu.altura':
    'Spontan umgeplant? <bold>Altura-Mitglieder nehmen am Reisetag einfach einen anderen Zug.</bold>',
  'rewardPoints.title': 'Punkte einlösen',
  'rewardPoints.headerCopy.default': EARN_POINTS,
  'rewardPoints.headerCopy.unlockingDiscounts': 'Ihr nächster Rabatt rückt näher',
  'rewardPoints.headerCopy.discountJourney': 'Sparen Sie %{value}\u00a0€ bei Ihrer nächsten Reise',
  'rewardPoints.headerCopy.upgradeToOrbelle':
    'Wie wäre es mit einem Upgrade auf Standard Orbelle für eine gebuchte Reise?',
  'rewardPoints.headerCopy.bookReturnJourney': 'Buchen Sie mit Ihren Punkten hin und zurück',
  'rewardPoints.headerCopy.orbelleReturnJourney':
    'Buchen Sie mit Ihren Punkten in Standard Orbelle hin und zurück',
  'rewardPoints.headerCopy.enjoyBusinessOrbelle':
    'Ihre Punkte reichen jetzt für eine Reise in Business Orbelle',
  'rewardPoints.headerLink.bookingToEarn': 'Buchen und Punkte sammeln',
  'rewardPoints.headerLink.upgradeNow': 'Upgrade buchen',
  'rewardPoints.upgradeSeats.title': 'Ihr Upgrade bei Corvanta',
  'rewardPoints.upgradeSeats.specialTrip':
    'Eine besondere Reise? Gönnen Sie sich mit Ihren Punkten eine höhere Klasse.',
  'rewardPoints.upgradeSeats.bookedJourney':
    'Schon gebucht? Wechseln Sie mit Ihren Punkten von <bold>Standard</bold> zu <bold>Standard Orbelle</bold>.',
  'rewardPoints.upgradeSeats.bookedJourneyAlternativeText':
    'Von <bold>Standard</bold> zu <bold>Standard Orbelle</bold> ab <bold>600 Punkten</bold> pro Strecke und Person.',
  // There is a phone number between these two.
  'rewardPoints.upgradeSeats.bookedJourneyCallUs':
    'Schon gebucht? Dann rufen Sie uns für Ihr Upgrade unter ',
  'rewardPoints.upgradeSeats.bookedJourneyPhoneNumberEnd': ' an.',
  'rewardPoints.upgradeSeats.cta': 'Reise buchen',
  'statusPoints.gaugeCopy.title': 'Ihr Clubstatus',
  'statusPoints.gaugeCopy.renews': 'Verlängerung am <bold>%{date}</bold>',
  'statusPoints.gaugeCopy.success': 'Geschafft!',
  // Followed by the name of a level.
  'statusPoints.gaugeCopy.moveUp': 'Aufstieg zu',
  'statusPoints.gaugeCopy.stayIn': 'Verbleib in',
  'statusPoints.gaugeCopy.enoughPoints': 'Mit Ihren Punkten bleiben Sie in <bold>%{tier}</bold>',
  // Followed by a date.
  'statusPoints.gaugeCopy.earnPoints':
    'Sammeln Sie noch <bold>%{points}</bold> Statuspunkte bis zum',
  'statusPoints.headerCopy.default': 'Sammeln Sie Statuspunkte und steigen Sie im Club auf',
  'statusPoints.headerCopy.dorance': 'Sammeln Sie Statuspunkte und steigen Sie zu Dorance auf',
  'statusPoints.headerCopy.velline': 'Sammeln Sie Statuspunkte und steigen Sie zu Velline auf',
  'statusPoints.headerCopy.sorane': 'Sammeln Sie Statuspunkte und steigen Sie zu Sorane auf',
  'statusPoints.header.findOutMore': 'Mehr erfahren',
  'statusPoints.header.bookJourneyEarnPoints': 'Buchen und Punkte sammeln',
  'statusPoints.header.upgradeNow': 'Upgrade buchen',
  'statusPoints.header.bookJourney': 'Reise buchen',
  'rewardPointsCta.freeTickets.title': 'Kostenlose Tickets',
  'rewardPointsCta.freeTickets.copy': 'Buchen Sie mit Ihren Punkten kostenlose Zugtickets',
  'rewardPointsCta.freeTickets.link': 'Mit Punkten buchen',
  'rewardPointsCta.discountedTickets.title': 'Günstigere Tickets',
  'rewardPointsCta.discountedTickets.copy': 'Lösen Sie beim Bezahlen Punkte ein und sparen Sie',
  'rewardPointsCta.discountedTickets.link': 'Reise buchen',
  'rewardPointsCta.seatUpgrades.title': 'Upgrades',
  'rewardPointsCta.seatUpgrades.copy': 'Mit Punkten zu mehr Platz und Komfort',
  'rewardPointsCta.seatUpgrades.link': 'Mehr erfahren',
  'digitalCard.label.whatIsThis': 'Was ist das?',
  'digitalCardQRCodeInfo.title': 'Das kann Ihr QR-Code',
  'digitalCardQRCodeInfo.ticketsTitle': 'Zugtickets',
  'digitalCardQRCodeInfo.ticketsParagraph':
    'Ihr QR-Code ist Ihr digitales Zugticket auf Reisen zwischen Frankreich, Belgien, den Niederlanden und Deutschland.',
  'digitalCardQRCodeInfo.ticketsParagraphSmall':
    '(Von und nach London gilt er nicht. Dort brauchen Sie Ihr Zugticket.)',
  'digitalCardQRCodeInfo.loungeTitle': 'Zugang zu Lounges',
  'digitalCardQRCodeInfo.loungeParagraph':
    'Sind Sie Mitglied in Dorance, Velline oder Sorane? Zeigen Sie am Empfang Ihren QR-Code, dann nutzen Sie unsere Lounges.',
  'digitalCardQRCodeInfo.loungeParagraphSmall':
    '(Die Business-Orbelle-Lounges sind nur für Velline- und Sorane-Mitglieder und für Reisende mit Business-Orbelle-Ticket.)',
  'joinClubCorvanta.title': 'Kostenlos in den Club Corvanta',
  'joinClubCorvanta.dontMissOut': 'Seien Sie dabei und genießen Sie alle Vorteile unseres Clubs',
  'joinClubCorvanta.earnPoints': 'Sammeln Sie auf jeder Reise Punkte (1\u00a0€ = 1 Bonuspunkt)',
  'joinClubCorvanta.spendPoints': SPEND_POINTS,
  'joinClubCorvanta.deals': 'Freuen Sie sich das ganze Jahr auf exklusive Angebote und Aktionen',
  'joinClubCorvanta.sharePoints': 'Steigen Sie mit jedem Punkt im Club auf',
  'joinClubCorvanta.partnerOffers': 'Sammeln Sie zusätzliche Punkte bei unseren Partnern',
  'joinClubCorvanta.confirmYoufAge': 'Bestätigen Sie Ihr Alter',
  'joinClubCorvanta.ageConsentLabel': 'Ich bin mindestens 16 Jahre alt',
  'joinClubCorvanta.errors': { ageConsent: { invalid: 'Bitte bestätigen Sie Ihr Alter.' } },
  'joinClubCorvanta.tocs':
    'Mit „Jetzt beitreten“ akzeptiere ich die %{tocs} und die %{privacyPolicy}.',
  'joinClubCorvanta.submit': 'Jetzt beitreten',
  'joinClubCorvanta.tocs.text': 'Geschäftsbedingungen',
  'joinClubCorvanta.tocs.url': 'website-geschaeftsbedingungen',
  'joinClubCorvanta.privacy.text': 'Datenschutzerklärung',
  'joinClubCorvanta.privacy.url': 'datenschutzpolitik',
  'joinClubCorvanta.success.title': 'Willkommen im Club Corvanta',
  'joinClubCorvanta.success.body':
    'Ab jetzt sammeln Sie auf jeder Reise Punkte. Lösen Sie sie für kostenlose Tickets, Rabatte und Upgrades ein.',
  'joinClubCorvanta.success.button': 'Zu den Kontooptionen',
  'accorModal.title': 'Punkte umwandeln',
  'accorModal.notEnoughPoints': 'Ihre Punkte reichen leider noch nicht',
  'accorModal.nearlyThere':
    'Ab 500 Punkten können Sie sie in Punkte von Accor Live Limitless umwandeln.',
  'accorModal.success': 'Geschafft',
  'accorModal.successText':
    'Ihre Club-Corvanta-Punkte sind umgewandelt. Innerhalb von 24\u00a0Stunden sehen Sie sie in Ihrem Konto bei Accor Live Limitless.',
  'accorModal.successCTA': 'OK',
  'accorModal.error': 'Leider ist etwas schiefgelaufen',
  'accorModal.errorText': 'Wir konnten Ihre Punkte nicht umwandeln.',
  'accorModal.errorCTA': 'Erneut versuchen',
  'accorModal.convertALL.title': 'ALL-Punkte in Club-Corvanta-Punkte umwandeln',
  'accorModal.convertALL.description':
    'Auf der Website unseres Partners Accor bekommen Sie für 4000 ALL-Punkte 350 Club-Corvanta-Punkte:',
  'accorModal.convertALL.link': 'ALL-Punkte umwandeln',
  'accorModal.convertALL.url': ACCOR_PAGE,
  'accorModal.convertPoints.title': 'Club-Corvanta-Punkte in ALL-Punkte umwandeln',
  'accorModal.convertPoints.description':
    '<bold>1</bold> Bonuspunkt = <bold>2</bold> Punkte bei Accor Live Limitless.',
  'accorModal.convertPoints.accorLabel': 'Mitgliedsnummer bei Accor Live Limitless',
  'accorModal.convertPoints.pointsLabel': 'Anzahl der Bonuspunkte',
  'accorModal.convertPoints.link': 'Bonuspunkte umwandeln',
  'accorModal.convertPoints.url': ACCOR_PAGE,
  'accorModal.convertPoints.errors': {
    accorNumber: { enter: 'Bitte Ihre Mitgliedsnummer eingeben.' },
  },
  'pointsStatement.pending': 'Ausstehend',
  'pointsStatement.retry': 'Neu laden',
  'pointsStatement.missingTransaction': 'Fehlen Punkte?',
  'pointsStatement.afterTravel': 'Bonuspunkte kommen 24\u00a0Stunden nach der Reise dazu',
  'pointsStatement.noPointsData': 'Noch keine Punkte vorhanden',
  'spendPoints.url': 'club-corvanta/corvanta-tickets',
};
