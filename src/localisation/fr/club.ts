/*
 * Supplies the French wording for the loyalty club: levels, point balances, sharing, claiming and
 * converting points, the digital card and joining. Sentences needed under more than one key are
 * constants, either declared above the table or imported from the shared module, and the table
 * refers to them by name. Many values are templates or fragments and not whole sentences, so
 * spaces, line breaks, <bold> tags and placeholders are part of the text. Two placeholder forms
 * occur, %{name} and {{name}}, and each entry must keep the form it has. Most values are strings,
 * but the validation errors for claiming, joining and converting are small nested objects.
 */
import { PARTNER_SITES } from '@/config/sites';

import type { Translation } from '../texts';
import { BOOKING_REFERENCE, COLLECT_POINTS } from './shared';

/**
 * Used by tier.benefits.member.rewards.new0 and rewardPoints.headerCopy.default, the starting
 * message in two separate groups of reward texts. It names no number of points and no particular
 * reward, which lets it stand before a member has reached any threshold. The later entries in both
 * groups do name one, such as a 12 € discount under new200 or a return journey in Standard under
 * new1000. Keep this sentence free of amounts, or it will promise something that the next entries
 * tie to a balance.
 */
const EARN_POINTS = 'Voyagez, cumulez des points et profitez de récompenses exclusives';
/**
 * Used by club.contentDescription.travelForLess and joinClubCorvanta.spendPoints, so the club
 * description and the joining texts make the same promise. It lists three uses of points: free
 * tickets, discounts and upgrades. The same three appear again as separate literals, in the
 * rewardPointsCta titles and in joinClubCorvanta.success.body. Adding or dropping a use here
 * doesn't reach those, so they have to be edited by hand to keep the offer consistent from the
 * first description to the welcome message.
 */
const SPEND_POINTS =
  'Utilisez vos points pour des billets Corvanta gratuits, des remises et des surclassements';
/**
 * Used by club.label.moveUpToDoranceDesc and club.label.activityDescAmbrelle, because the next
 * step for an Ambrelle member is the Dorance level. The three placeholders must be filled
 * together: with points 200, journeys 3 and date 31 mai it reads "Cumulez encore 200 points ou
 * faites encore 3 voyages d’ici au 31 mai pour atteindre le niveau Dorance." The date follows
 * "au", so it must be given without an article of its own. "voyages" is fixed in the plural,
 * whatever the number. club.label.moveUpToDesc is the same sentence with %{tier} in place of the
 * level name, so reword the two together.
 */
const MOVE_UP_TO_DORANCE =
  'Cumulez encore %{points} points ou faites encore %{journeys} voyages d’ici au %{date} pour atteindre le niveau Dorance.';
/**
 * Both accorModal.convertALL.url and accorModal.convertPoints.url take this address, so the two
 * directions of conversion open the same partner page. The two titles and descriptions are what
 * tell the reader which way the points go. The base comes from PARTNER_SITES and is read once at
 * load; the path begins with its own slash, so a base that ended in one would give a double slash.
 * The French page is chosen by index.fr in the path, not by a placeholder, which means that a
 * table for another language needs its own constant. The partnerName query is part of the address
 * and must not be translated.
 */
const ACCOR_PAGE = `${PARTNER_SITES.accor}/loyalty-program/partners/landingpage/index.fr.shtml?partnerName=clubcorvanta`;

/**
 * Dotted keys are plain property names, not paths: joinClubCorvanta.tocs is a string and
 * joinClubCorvanta.tocs.text sits beside it, so unfolding the keys into a tree would make them
 * clash. The claimPoints error texts are pieces to be read in sequence: the title and the first
 * three bullets end in a line break, the fourth doesn't, and the footer starts with a space so
 * that it continues the fourth bullet's line. Sharing limits are written into the text: two
 * transfers of 3 000 points reach the yearly 6 000, a figure repeated in errors.totalLimit. Change
 * both if the limit moves.
 */
export const club: Translation<'club'> = {
  'club.label.findOutMore': 'En savoir plus',
  'club.label.joinNow': 'Rejoindre le club',
  // Followed by the club's logo.
  'club.label.join': 'Rejoignez le',
  'club.label.rewardingTravel': 'Vos voyages récompensés',
  'club.label.clubCorvanta': 'Club Corvanta',
  'club.label.membershipNumber': 'Numéro de membre',
  'club.label.clubpoints': 'Points du club',
  'club.label.stayingInVelline': 'Conserver le niveau Velline',
  'club.label.moreWays': 'Plus de façons de cumuler des points',
  'club.label.moveUpToDorance': 'Atteindre le niveau Dorance',
  'club.label.moveToVelline': 'Atteindre le niveau Velline',
  'club.label.StayingDorance': 'Conserver le niveau Dorance',
  'club.label.activity': 'Votre activité',
  'club.label.aboutClubLevel': 'À propos de votre niveau',
  'club.label.journeys': 'voyages',
  'club.label.journey': 'voyage',
  'club.label.zeroJourneys': 'voyages',
  'club.label.earned': 'cumulés',
  'club.label.travelled': 'effectués',
  'club.label.returnJourneys': 'allers-retours',
  'club.label.returnJourney': 'aller-retour',
  'club.label.zeroReturnJourneys': 'allers-retours',
  'club.label.stayingInVellineDesc':
    'Cumulez encore %{points} points ou faites encore %{journeys} voyages d’ici au %{date} pour conserver le niveau Velline.',
  'club.label.moveUpToDesc':
    'Cumulez encore %{points} points ou faites encore %{journeys} voyages d’ici au %{date} pour atteindre le niveau %{tier}.',
  'club.label.stayingInDoranceDesc':
    'Cumulez encore %{points} points ou faites encore %{journeys} voyages d’ici au %{date} pour conserver le niveau Dorance.',
  'club.label.moveUpToDoranceDesc': MOVE_UP_TO_DORANCE,
  'club.label.activityDescVelline': 'Vous conservez le niveau Velline jusqu’au %{date}.',
  'club.label.activityDescDorance': 'Vous conservez le niveau Dorance jusqu’au %{date}.',
  'club.label.activityDescAmbrelle': MOVE_UP_TO_DORANCE,
  'club.label.enoughPoint': 'Vous avez assez de points pour une récompense',
  'club.label.upgradeYourPoints': 'Surclassez-vous avec vos points',
  'club.label.upgradeYourPointsDesc':
    'Utilisez vos points pour voyager dans une classe supérieure.',
  'club.label.updated24h': 'Nous mettons vos points à jour dans les 24 heures.',
  'club.label.bonAppetit': 'Bon appétit',
  'club.label.bonAppetitDesc': 'Savourez un repas léger et une boisson, servis à votre place.',
  'club.label.spaciousSurroundings': 'Plus d’espace pour vous',
  'club.label.spaciousSurroundingsDesc': 'Détendez-vous dans un siège plus large.',
  'club.content.join': 'Rejoignez GRATUITEMENT le programme de fidélité Club Corvanta',
  'club.content.collectPoints': COLLECT_POINTS,
  'club.content.description':
    'Le Club Corvanta est notre club gratuit : chaque voyage y est récompensé.',
  'club.content.dontMissOut': 'Ne manquez rien',
  'club.content.enjoyBenefits': 'Profitez de tous les avantages d’un compte.',
  'club.content.earnPoints': 'Cumulez des points',
  'club.content.travelForLess': 'Voyagez moins cher',
  'club.content.enjoyRewards': 'Profitez de récompenses exclusives',
  'club.content.moveUp': 'Montez de niveau',
  'club.content.CorvantaPartners': 'Gagnez plus avec nos partenaires',
  'club.content.cta': 'ADHÉRER GRATUITEMENT',
  'club.contentDescription.earnPoints':
    'Cumulez des points à chaque voyage (1 £, ou l’équivalent en euros, = 1 point)',
  'club.contentDescription.travelForLess': SPEND_POINTS,
  'club.contentDescription.enjoyRewards':
    'Recevez des offres et des bons plans réservés aux membres, toute l’année',
  'club.contentDescription.moveUp': 'Plus vous voyagez, plus vous avez d’avantages',
  'club.contentDescription.CorvantaPartners':
    'Gagnez des points supplémentaires avec American Express, Hertz et Accor',
  'club.title.confirmAge': 'Confirmez votre âge',
  'club.link.sharePoints': 'Partager vos points',
  'club.link.claimPoints': 'Réclamer des points',
  'club.link.pointsStatement': 'Relevé de points',
  'club.link.faq': 'Questions fréquentes',
  'club.link.termsAndConditions': 'Conditions générales',
  'club.level.moveUpLevels': 'Montez de niveau au fil de vos voyages',
  'club.level.whenYouJoin': 'Dès votre arrivée',
  'club.level.offersAndDiscount': 'Offres et remises de nos partenaires',
  'club.level.ticketDiscount': 'Remises sur vos billets',
  'club.level.upgrades': 'Surclassements avec vos points',
  'club.level.whenYouEarnDorance': 'Au niveau Dorance',
  'club.level.railTravel': 'Accès au train précédent ou suivant',
  'club.level.whenYouEarnVelline': 'Au niveau Velline',
  'club.level.fastTrack': 'Files d’enregistrement prioritaires',
  'club.level.businessLounge': 'Salons Business Orbelle',
  'club.level.prizeDraw': 'Tirages au sort pour les membres',
  'club.sharePoints.description.intro':
    'Vous pouvez envoyer jusqu’à 3 000 points à la fois et 6 000 points par an.',
  'club.sharePoints.navTitle': 'Partager vos points',
  'club.sharePoints.description.doubleCheck':
    'Vérifiez bien le numéro : une fois les points envoyés, nous ne pouvons plus les récupérer.',
  'club.sharePoints.label.transferAmount': 'Combien de points souhaitez-vous envoyer ?',
  'club.sharePoints.label.recipientNumber': 'Numéro Club Corvanta du destinataire',
  'club.sharePoints.placeholder.transferAmount': 'Choisissez',
  'club.sharePoints.placeholder.recipientNumber': 'Les 8 derniers chiffres',
  'club.sharePoints.validation.transferAmount': 'Choisissez le nombre de points à envoyer.',
  'club.sharePoints.validation.recipientNumber': 'Vérifiez le numéro Club Corvanta.',
  'club.sharePoints.button.send': 'Envoyer les points',
  'club.sharePoints.errors.totalLimit': 'Vous ne pouvez pas envoyer plus de 6 000 points par an.',
  'club.sharePoints.errors.membersLimit':
    'Vous ne pouvez pas envoyer de points à plus de quatre membres par an.',
  'club.sharePoints.errors.receiveLimit': 'Ce membre ne peut plus recevoir de points cette année.',
  'club.sharePoints.errors.recipientStatusInvalid':
    'Cette personne n’est plus membre du Club Corvanta.',
  'club.sharePoints.errors.pointsLimit': 'Vous n’avez pas assez de points pour l’instant.',
  'club.sharePoints.transferSuccess.title': 'C’est fait !',
  'club.sharePoints.transferSuccess.copy':
    'Vos points sont en route. Nous prévenons le destinataire par e-\u2060mail.',
  'club.sharePoints.transferSuccess.cta': 'OK',
  'club.sharePoints.outcomeUnknown':
    'Nous ne savons pas encore si cela a abouti. Consultez votre relevé de points avant de réessayer.',
  'club.sharePoints.alreadyLeft': '{{points}}\u00a0points ont déjà quitté votre compte récemment.',
  'club.sharePoints.sendMore': 'Souhaitez-vous envoyer encore {{points}}\u00a0points ?',
  'club.sharePoints.sorry': 'Envoi impossible',
  'club.sharePoints.tryAgain': 'Réessayer',
  'club.accor.title': 'Accor Live Limitless',
  'club.accor.converting': 'Convertir vos points',
  'club.accor.oneClubPoint': '1 point Club Corvanta',
  'club.accor.threeClubPoint': '3 points Club Corvanta',
  'club.accor.enterMembershipNumber': 'Saisissez votre numéro de membre Accor Live Limitless',
  'club.accor.pointsToConvert': 'Points à convertir',
  'club.accor.convertPoint': 'Convertir des points',
  'club.accor.nearlyThere': 'Vous y êtes presque',
  'club.claimPoints.description.intro0':
    'Il vous manque des points pour un voyage ? Saisissez votre référence de réservation : nous les ajouterons à votre compte.',
  'club.claimPoints.description.intro':
    'Attendez au moins 24 heures après la réservation avant de réclamer vos points.',
  'club.claimPoints.label.pnr': BOOKING_REFERENCE,
  'club.claimPoints.placeholder.pnr': 'p. ex. QOERSF',
  'club.claimPoints.button.claim': 'Réclamer les points',
  'club.claimPoints.errors': {
    bookingRef: { enter: 'Saisissez une référence de réservation valide (6 caractères).' },
  },
  'club.claimPoints.errors.title':
    'Désolés, nous n’avons pas pu ajouter vos points pour l’instant.\nVérifiez ceci : \n',
  'club.claimPoints.errors.description.bulletPoint1':
    '• vous avez réservé il y a au moins 24 heures\n',
  'club.claimPoints.errors.description.bulletPoint2':
    '• votre réservation n’a pas plus de 90 jours\n',
  'club.claimPoints.errors.description.bulletPoint3':
    '• votre référence de réservation est correcte\n',
  'club.claimPoints.errors.description.bulletPoint4': '• les billets sont à votre nom',
  'club.claimPoints.errors.description.footer':
    ' (vous ne pouvez pas réclamer les points d’autres voyageurs)',
  'club.claimPoints.errors.cta': 'Réessayer',
  'club.claimPoints.success.title': 'C’est fait !',
  'club.claimPoints.success.description': 'Vos points apparaîtront 24 heures après le voyage.',
  'club.claimPoints.success.cta': 'OK',
  'club.claimPoints.pending':
    'Les points de cette réservation sont en attente dans votre relevé. Ils apparaîtront 24 heures après le voyage.',
  'club.telegraphOffer.label.claimNow': 'En profiter',
  'tier.benefits.member.rewards.new0': EARN_POINTS,
  'tier.benefits.member.rewards.new1': 'Votre première récompense approche',
  'tier.benefits.member.rewards.new200': '12 € de remise sur votre prochain voyage',
  'tier.benefits.member.rewards.new400': '24 € de remise sur votre prochain voyage',
  'tier.benefits.member.rewards.new500': 'Passez en Standard Orbelle',
  'tier.benefits.member.rewards.new1000': 'Réservez un aller-retour en Standard',
  'tier.benefits.member.rewards.new2000': 'Réservez un aller-retour en Standard Orbelle',
  'tier.benefits.member.rewards.new3000': 'Réservez un voyage en Business Orbelle',
  'tier.benefits.member.rewards.new10000': 'Emmenez vos amis ou votre famille',
  'loyalty.conflict.error': 'Vous êtes déjà membre du Club Corvanta.',
  'loyalty.serviceUnavailable':
    'Nous travaillons sur le Club Corvanta. Pendant quelques heures, vous ne pourrez ni voir ni utiliser vos points.',
  'clubCorvanta.menuItems.spendPoints': 'Utiliser vos points',
  'clubCorvanta.menuItems.clubLevels': 'Niveaux et avantages',
  'clubCorvanta.menuItems.partnerOffers': 'Offres partenaires',
  'clubCorvanta.menuItems.pointsStatement': 'Relevé de points',
  'clubCorvanta.menuItems.sharePoints': 'Partager vos points',
  'clubCorvanta.subMenu.ambrelle':
    'Envie d’avantages ? <bold>Les membres Ambrelle ont accès aux offres exclusives de partenaires comme American Express, Hertz et Accor.</bold>',
  'clubCorvanta.subMenu.dorance':
    'Prenez votre temps… <bold>Les membres Dorance ont accès aux salons Corvanta de Paris et de Bruxelles.</bold>',
  'clubCorvanta.subMenu.velline':
    'Évitez la file ! <bold>Les membres Velline ont accès aux files d’enregistrement prioritaires.</bold>',
  'clubCorvanta.subMenu.sorane':
    'Un imprévu ? <bold>Le jour de leur voyage, les membres Sorane peuvent prendre le train de leur choix. Hors liaisons avec Londres.</bold>',
  'clubCorvanta.subMenu.altura':
    'Un imprévu ? <bold>Le jour de leur voyage, les membres Altura peuvent prendre le train de leur choix.</bold>',
  'rewardPoints.title': 'Utiliser vos points',
  'rewardPoints.headerCopy.default': EARN_POINTS,
  'rewardPoints.headerCopy.unlockingDiscounts': 'Votre prochaine remise approche',
  'rewardPoints.headerCopy.discountJourney':
    'Profitez de %{value}€ de remise sur votre prochain voyage',
  'rewardPoints.headerCopy.upgradeToOrbelle':
    'Et si vous passiez en Standard Orbelle pour un voyage déjà réservé ?',
  'rewardPoints.headerCopy.bookReturnJourney': 'Réservez un aller-retour avec vos points',
  'rewardPoints.headerCopy.orbelleReturnJourney':
    'Réservez un aller-retour en Standard Orbelle avec vos points',
  'rewardPoints.headerCopy.enjoyBusinessOrbelle':
    'Vos points vous offrent maintenant un voyage en Business Orbelle',
  'rewardPoints.headerLink.bookingToEarn': 'Réserver et cumuler des points',
  'rewardPoints.headerLink.upgradeNow': 'Surclasser un voyage',
  'rewardPoints.upgradeSeats.title': 'Surclassez-vous chez Corvanta',
  'rewardPoints.upgradeSeats.specialTrip':
    'Pour un voyage pas comme les autres, utilisez vos points et changez de classe.',
  'rewardPoints.upgradeSeats.bookedJourney':
    'Vous avez déjà réservé ? Passez de <bold>Standard</bold> à <bold>Standard Orbelle</bold> avec vos points.',
  'rewardPoints.upgradeSeats.bookedJourneyAlternativeText':
    'Passez de <bold>Standard</bold> à <bold>Standard Orbelle</bold> à partir de <bold>600 points</bold> par trajet et par personne.',
  // There is a phone number between these two.
  'rewardPoints.upgradeSeats.bookedJourneyCallUs': 'Une fois votre voyage réservé, appelez le ',
  'rewardPoints.upgradeSeats.bookedJourneyPhoneNumberEnd': ' pour vous faire surclasser.',
  'rewardPoints.upgradeSeats.cta': 'Réserver un voyage',
  'statusPoints.gaugeCopy.title': 'Votre statut',
  'statusPoints.gaugeCopy.renews': 'Renouvellement le <bold>%{date}</bold>',
  'statusPoints.gaugeCopy.success': 'Bravo !',
  // Followed by the name of a level.
  'statusPoints.gaugeCopy.moveUp': 'Atteindre',
  'statusPoints.gaugeCopy.stayIn': 'Conserver',
  'statusPoints.gaugeCopy.enoughPoints':
    'Vous avez assez de points pour conserver le niveau <bold>%{tier}</bold>',
  // Followed by a date.
  'statusPoints.gaugeCopy.earnPoints':
    'Cumulez encore <bold>%{points}</bold> points de statut d’ici au',
  'statusPoints.headerCopy.default': 'Cumulez des points de statut pour monter de niveau',
  'statusPoints.headerCopy.dorance':
    'Cumulez des points de statut pour atteindre le niveau Dorance',
  'statusPoints.headerCopy.velline':
    'Cumulez des points de statut pour atteindre le niveau Velline',
  'statusPoints.headerCopy.sorane': 'Cumulez des points de statut pour atteindre le niveau Sorane',
  'statusPoints.header.findOutMore': 'En savoir plus',
  'statusPoints.header.bookJourneyEarnPoints': 'Réserver et cumuler des points',
  'statusPoints.header.upgradeNow': 'Surclasser un voyage',
  'statusPoints.header.bookJourney': 'Réserver un voyage',
  'rewardPointsCta.freeTickets.title': 'Billets gratuits',
  'rewardPointsCta.freeTickets.copy': 'Réservez des billets de train gratuits avec vos points',
  'rewardPointsCta.freeTickets.link': 'Réserver avec vos points',
  'rewardPointsCta.discountedTickets.title': 'Billets à prix réduit',
  'rewardPointsCta.discountedTickets.copy':
    'Utilisez vos points au moment du paiement et payez moins cher',
  'rewardPointsCta.discountedTickets.link': 'Réserver un voyage',
  'rewardPointsCta.seatUpgrades.title': 'Surclassements',
  'rewardPointsCta.seatUpgrades.copy':
    'Surclassez-vous avec vos points pour plus d’espace et de confort',
  'rewardPointsCta.seatUpgrades.link': 'En savoir plus',
  'digitalCard.label.whatIsThis': 'Qu’est-ce que c’est ?',
  'digitalCardQRCodeInfo.title': 'À quoi sert votre code QR',
  'digitalCardQRCodeInfo.ticketsTitle': 'Billets de train',
  'digitalCardQRCodeInfo.ticketsParagraph':
    'Votre code QR est votre billet de train numérique pour les voyages entre la France, la Belgique, les Pays-Bas et l’Allemagne.',
  'digitalCardQRCodeInfo.ticketsParagraphSmall':
    '(Sauf depuis et vers Londres, où il vous faut votre billet de train.)',
  'digitalCardQRCodeInfo.loungeTitle': 'Accès aux salons',
  'digitalCardQRCodeInfo.loungeParagraph':
    'Vous êtes membre Dorance, Velline ou Sorane ? Montrez votre code QR à la réception pour entrer dans nos salons.',
  'digitalCardQRCodeInfo.loungeParagraphSmall':
    '(Les salons Business Orbelle sont réservés aux membres Velline et Sorane et aux voyageurs munis d’un billet Business Orbelle.)',
  'joinClubCorvanta.title': 'Rejoignez gratuitement notre programme de fidélité',
  'joinClubCorvanta.dontMissOut':
    'Ne manquez rien : profitez de tous les avantages de notre programme de fidélité',
  'joinClubCorvanta.earnPoints': 'Cumulez des points à chaque voyage (1 £ = 1,2 point)',
  'joinClubCorvanta.spendPoints': SPEND_POINTS,
  'joinClubCorvanta.deals': 'Profitez d’offres et de bons plans exclusifs toute l’année',
  'joinClubCorvanta.sharePoints': 'Montez de niveau avec chaque point cumulé',
  'joinClubCorvanta.partnerOffers': 'Gagnez des points supplémentaires avec nos partenaires',
  'joinClubCorvanta.confirmYoufAge': 'Confirmez votre âge',
  'joinClubCorvanta.ageConsentLabel': 'J’ai 16 ans ou plus',
  'joinClubCorvanta.errors': { ageConsent: { invalid: 'Veuillez confirmer votre âge' } },
  'joinClubCorvanta.tocs':
    'En appuyant sur « Rejoindre le club », j’accepte les %{tocs} et la %{privacyPolicy}.',
  'joinClubCorvanta.submit': 'Rejoindre le club',
  'joinClubCorvanta.tocs.text': 'conditions d’utilisation',
  'joinClubCorvanta.tocs.url': 'conditions-dutilisation',
  'joinClubCorvanta.privacy.text': 'politique de confidentialité',
  'joinClubCorvanta.privacy.url': 'confidentialite-des-donnees',
  'joinClubCorvanta.success.title': 'Bienvenue dans notre programme de fidélité',
  'joinClubCorvanta.success.body':
    'Vous cumulerez des points à chaque voyage. Utilisez-les pour des billets gratuits, des remises et des surclassements.',
  'joinClubCorvanta.success.button': 'Retour aux options du compte',
  'accorModal.title': 'Convertir des points',
  'accorModal.notEnoughPoints': 'Désolés, vous n’avez pas encore assez de points',
  'accorModal.nearlyThere':
    'Dès que vous aurez 500 points, vous pourrez les convertir en points Accor Live Limitless.',
  'accorModal.success': 'C’est fait !',
  'accorModal.successText':
    'Vos points Club Corvanta sont convertis. Ils seront sur votre compte Accor Live Limitless dans les 24 heures.',
  'accorModal.successCTA': 'OK',
  'accorModal.error': 'Désolés, un problème est survenu',
  'accorModal.errorText': 'Nous n’avons pas pu traiter votre demande.',
  'accorModal.errorCTA': 'Réessayer',
  'accorModal.convertALL.title': 'Convertir vos points ALL en points Club Corvanta',
  'accorModal.convertALL.description':
    'Sur le site de notre partenaire Accor, 4 000 points ALL valent 350 points Club Corvanta :',
  'accorModal.convertALL.link': 'Convertir vos points ALL',
  'accorModal.convertALL.url': ACCOR_PAGE,
  'accorModal.convertPoints.title': 'Convertir vos points Club Corvanta en points ALL',
  'accorModal.convertPoints.description':
    '<bold>1</bold> point de récompense = <bold>2</bold> points Accor Live Limitless.',
  'accorModal.convertPoints.accorLabel': 'Numéro de membre Accor Live Limitless',
  'accorModal.convertPoints.pointsLabel': 'Points de récompense à convertir',
  'accorModal.convertPoints.link': 'Convertir vos points',
  'accorModal.convertPoints.url': ACCOR_PAGE,
  'accorModal.convertPoints.errors': {
    accorNumber: { enter: 'Saisissez votre numéro de membre.' },
  },
  'pointsStatement.pending': 'En attente',
  'pointsStatement.retry': 'Réessayer',
  'pointsStatement.missingTransaction': 'Il manque une opération ?',
  'pointsStatement.afterTravel': 'Les points de récompense sont ajoutés 24 h après le voyage',
  'pointsStatement.noPointsData': 'Aucune opération pour le moment',
  'spendPoints.url': 'club-corvanta/billetscorvanta',
};
