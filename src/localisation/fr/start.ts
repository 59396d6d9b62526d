/*
 * Collects the French wording for what surrounds the booking flow: settings, notification and
 * location permissions, privacy and cookie consent, the tour of new features, upgrade prompts, the
 * 'more' menu, help, legal pages and the invitation to log in. It is a single flat object in which
 * each value is a string, so one key lookup yields a text with no further nesting. The help
 * addresses are completed in two stages: HELP_URL is inserted when the module loads, and the
 * language placeholder is left for the code that opens the link. The menu and the screens it names
 * have separate keys even where the wording is identical.
 */
import { HELP_URL } from '@/config/sites';

import type { Translation } from '../texts';

/**
 * Shared by 'forceUpgrade.label.secondary' and 'update.copy', so both upgrade prompts change
 * together. The sentence says that updating is needed to go on using the application; wording for
 * an optional update would need a text of its own. The titles and buttons of the two prompts are
 * not shared: one button reads 'Mettre à jour', the other 'Télécharger'.
 */
const DOWNLOAD_LATEST_VERSION =
  'Téléchargez la dernière version pour continuer à utiliser l’application Corvanta.';

export const start: Translation<'start'> = {
  'settings.label.countryAndLanguage': 'Pays et langue',
  'settings.label.other': 'Autres',
  'settings.label.communication': 'Communication',
  'settings.label.notifications': 'Notifications',
  'settings.label.location': 'Localisation',
  'settings.label.rebrand': 'Rebrand',
  'notifications.text.locationOn':
    'L’application n’utilise votre position que pour vous donner des informations importantes sur votre voyage et l’état de votre train.',
  'notifications.text.notificationsOn':
    'Choisissez les notifications que vous souhaitez recevoir de Corvanta',
  'notifications.text.locationOff':
    'Activez la localisation : l’application utilisera votre position pour vous donner des informations importantes sur votre voyage et l’état de votre train.',
  'notifications.text.notificationsOff':
    'Pour recevoir les notifications de Corvanta, activez d’abord les notifications dans les réglages de votre téléphone.',
  'notifications.text.turnOff': 'Activer',
  // Not "activé", since it is shown with "Notifications" as well as "Localisation".
  'notifications.text.turnOn': 'Oui',
  'notifications.text.locationServices': 'Localisation :',
  'notifications.text.notifications': 'Notifications :',
  'notifications.label.location': 'Des infos en chemin',
  'notifications.label.notifications': 'Restez au courant',
  'notifications.location.enable': 'Activer la localisation',
  'notifications.location.change':
    'Pour modifier vos préférences de localisation, ouvrez les réglages de votre téléphone.',
  'notifications.location.always': 'Toujours',
  'notifications.location.onlyWhileUsingTheApp': 'Si l’application est active',
  'notifications.location.never': 'Jamais',
  'notifications.location.off': 'Non',
  'notifications.notifications.enable': 'Activer les notifications',
  'notifications.preferences.change':
    'Pour modifier vos préférences de notification, ouvrez les réglages de votre téléphone.',
  'notifications.toggle.journeyAlerts.title': 'Alertes voyage',
  'notifications.toggle.journeyAlerts.subtitle':
    'L’état de votre train, les perturbations et des infos utiles pour votre voyage.',
  'notifications.toggle.offersAndDeals.title': 'Offres et bons plans',
  'notifications.toggle.offersAndDeals.subtitle':
    'Les dernières offres et les bons plans de Corvanta.',
  'privacyManagerScreen.label.screenTitle': 'Confidentialité',
  'privacyManagerScreen.label.descriptionHeader': 'Une expérience à votre mesure',
  'privacyManagerScreen.label.descriptionCopy1':
    'Nous recueillons des informations sur votre utilisation de l’application pour connaître vos préférences. Nous les partageons parfois avec des tiers et nous nous en servons pour vous montrer des contenus qui vous correspondent.',
  'privacyManagerScreen.label.descriptionCopy2':
    'Vous pouvez gérer vos réglages de confidentialité ci-dessous et refuser cette collecte à tout moment.',
  'privacyManagerScreen.label.privacyHeader': 'Réglages de confidentialité',
  'privacyManagerScreen.label.analyticsToggleTitle': 'Autoriser les statistiques',
  'privacyManagerScreen.label.analyticsToggleSubtitle':
    'Pour nous aider à adapter l’application à vos besoins',
  'privacyManagerScreen.label.footer1.android':
    'Pour gérer vos notifications et votre localisation, ouvrez les réglages de votre téléphone.',
  'privacyManagerScreen.label.footer1.ios':
    'Pour gérer vos notifications, votre localisation et votre confidentialité, ouvrez les réglages de votre téléphone.',
  'privacyManagerScreen.label.footer2':
    'Pour en savoir plus, consultez notre politique de confidentialité.',
  'accessibilitySettingsScreen.label.screenTitle': 'Accessibilité',
  'grprScreen.label.header': 'Nos conditions changent pour mieux protéger vos données',
  'grprScreen.label.context1':
    'En continuant, vous acceptez les cookies et d’autres technologies. Ils assurent le bon fonctionnement de l’application, nous aident à comprendre comment elle est utilisée et nous permettent de l’adapter à vos besoins.',
  'grprScreen.label.context2':
    'Nous partageons parfois les données des cookies avec des tiers. Lisez notre [politique en matière de cookies](corvanta://dl/navigate/push/CookiePolicyScreen) ou [gérez vos préférences](corvanta://dl/navigate/push/PrivacyManagerScreen).',
  'grprScreen.label.ok': 'OK',
  'whatsNew.nav.title': 'Nouveautés',
  'whatsNew.slide1.title': 'Vos réservations',
  'whatsNew.slide1.description': 'Vos réservations à venir et passées, d’un seul coup d’œil.',
  'whatsNew.slide2.title': 'Votre réservation en détail',
  'whatsNew.slide2.description':
    'Une nouvelle présentation pour accéder plus vite à vos billets et aux informations de voyage.',
  'whatsNew.slide3.title': 'Votre voyage étape par étape',
  'whatsNew.slide3.description':
    'Une vue détaillée de votre voyage, avec les horaires, les arrêts et les correspondances.',
  'popup.enableNotifications.title': 'Activer les notifications',
  'popup.enableNotifications.body':
    'Autorisez les notifications dans les réglages de votre téléphone : nous vous préviendrons si votre voyage change.',
  'popup.enableNotifications.cta': 'Ouvrir les réglages',
  'popup.offers.label': 'Offres et bons plans',
  'popup.offers.text': 'Souhaitez-vous recevoir nos dernières offres ?',
  'popup.offers.notNow': 'Pas maintenant',
  'enableNotificationScreen.title': 'Ne manquez aucune info',
  'enableNotificationScreen.subTitle':
    'Activez les notifications pour recevoir les dernières informations de Corvanta.',
  'enableNotificationScreen.settings':
    'Vous pouvez modifier vos préférences à tout moment dans les réglages de l’application.',
  'enableNotificationScreen.cta': 'Activer les notifications',
  'enableNotificationScreen.notNow': 'Pas maintenant',
  'forceUpgrade.label.primary': 'Une mise à jour s’impose',
  'forceUpgrade.label.secondary': DOWNLOAD_LATEST_VERSION,
  'forceUpgrade.button.label': 'Mettre à jour',
  'update.title': 'Cette version de l’application Corvanta n’est plus à jour',
  'update.copy': DOWNLOAD_LATEST_VERSION,
  'update.cta.downloadNow': 'Télécharger',
  'more.label.bookingRef': 'Retrouver une réservation',
  'more.label.liveTrainTimes': 'Horaires et trafic en direct',
  'more.label.travelNews': 'Infos trafic',
  'more.label.onboardEntertainment': 'Divertissements à bord',
  'more.label.clubCorvantaCard': 'Carte Club Corvanta',
  'more.label.yourAccount': 'Votre compte',
  'more.label.yourDetails': 'Vos informations',
  'more.label.appSettings': 'Réglages de l’application',
  'more.label.faq': 'Questions fréquentes',
  'more.label.login': 'Se connecter',
  'more.label.logout': 'Se déconnecter',
  'more.label.tandc': 'Conditions générales',
  'more.label.helpAndFeedback': 'Aide et avis',
  'more.label.joinClubCorvanta': 'Rejoindre le Club Corvanta',
  'more.label.clubCorvanta': 'Récompenses du club',
  'more.label.lowestFareFinder': 'Petits prix',
  'more.label.viewSubscriptions': 'Voir vos abonnements',
  'more.label.subscriptionPass': 'Abonnement',
  'more.label.compareSubscription': 'Comparer les abonnements',
  'more.label.purchaseSubscription': 'Acheter un abonnement',
  'more.vireo.label.appSettings': 'Réglages de l’application',
  'helpAndFeedback.label.faq': 'Questions fréquentes',
  'helpAndFeedback.label.letUsKnow': 'Donnez-nous votre avis',
  'helpAndFeedback.label.reviewInAppStore': 'Noter l’application',
  'helpAndFeedback.faqs.url': `${HELP_URL}/faq/?language={{locale}}`,
  'helpAndFeedback.letUsKnow.url': `${HELP_URL}/email?lang={{lang}}`,
  'tandc.label.tandc': 'Conditions générales',
  'tandc.label.conditions': 'Conditions de transport',
  'tandc.label.privacy': 'Politique de confidentialité',
  'tandc.label.cookies': 'Cookies et données personnelles',
  'tandc.label.copyright': '{{year}} Corvanta International Limited\n\nTous droits réservés.',
  'rateOurApp.label.title': 'Vous avez un instant ?',
  'rateOurApp.label.description': 'Souhaitez-vous noter notre application ?',
  'rateOurApp.label.yes': 'OK',
  'rateOurApp.label.no': 'Non merci',
  'moreHeaders.rewardPoints': 'Points de récompense',
  'moreHeaders.statusPoints': 'Points de statut',
  'moreHeaders.digitalCard': 'Carte numérique',
  'openElsewhere.title': 'Corvanta est déjà ouvert dans une autre fenêtre',
  'openElsewhere.text': 'Pour continuer ici, fermez l’autre fenêtre.',
  'loginSplash.title': 'Réservez plus vite',
  'loginSplash.info':
    'Connectez-vous ou créez un compte : vous ne saisissez vos informations qu’une seule fois. Vous pouvez aussi enregistrer votre carte pour la prochaine fois. Vos données restent en sécurité.',
  'loginSplash.continueAsGuest': 'Continuer sans compte',
};
