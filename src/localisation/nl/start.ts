/*
 * Builds the Dutch texts for the settings, notification and privacy screens, the news and update
 * messages, the More menu, help, legal links, the rating request and the login splash. The values
 * are all plain strings, with no plural pairs or nested form errors. Two kinds of insertion meet
 * here: HELP_URL is filled in once, when the module is evaluated, while names in double braces,
 * such as {{locale}}, stay in the string for a later replacement. The finished object is checked
 * against the keys of its group, so a key added there has to get a text here before the code
 * compiles.
 */
import { HELP_URL } from '@/config/sites';

import type { Translation } from '../texts';

/**
 * Used by both forceUpgrade.label.secondary and update.copy, so an edit changes the two messages
 * at once. The sentence says that the newest version is needed to go on using the app, and it has
 * to stay true in both places. If one of them ever needs a milder wording, give that key its own
 * text instead of changing this one.
 */
const DOWNLOAD_LATEST_VERSION = 'Download de nieuwste versie om de app te blijven gebruiken.';

/**
 * Names in double braces must be kept letter for letter, because they are placeholders and not
 * words to translate. In helpAndFeedback.faqs.url the template fills in HELP_URL and leaves the
 * rest: the result is that address followed by /faq/?language={{locale}}. The template supplies
 * the slash, so a HELP_URL that ended in one would give two. In the notifications keys, On and Off
 * describe the current state and not the action: locationOff asks the traveller to switch location
 * on, and turnOff reads 'Inschakelen'. The two footer1 texts differ in content, as the iOS one
 * also names privacy, so don't merge them.
 */
export const start: Translation<'start'> = {
  'settings.label.countryAndLanguage': 'Land en taal',
  'settings.label.other': 'Overige',
  'settings.label.communication': 'Communicatie',
  'settings.label.notifications': 'Meldingen',
  'settings.label.location': 'Locatie',
  'settings.label.rebrand': 'Rebrand',
  'notifications.text.locationOn':
    'De app gebruikt je locatie alleen om je belangrijke reisinformatie en updates over je reis te geven.',
  'notifications.text.notificationsOn': 'Kies welke meldingen je van Corvanta wilt krijgen',
  'notifications.text.locationOff':
    'Schakel je locatievoorzieningen in. De app gebruikt je locatie om je belangrijke reisinformatie en updates over je reis te geven.',
  'notifications.text.notificationsOff':
    'Wil je meldingen van Corvanta krijgen? Schakel ze dan eerst in bij de instellingen van je telefoon.',
  'notifications.text.turnOff': 'Inschakelen',
  'notifications.text.turnOn': 'Aan',
  'notifications.text.locationServices': 'Locatievoorzieningen:',
  'notifications.text.notifications': 'Meldingen:',
  'notifications.label.location': 'Informatie voor onderweg',
  'notifications.label.notifications': 'Blijf op de hoogte',
  'notifications.location.enable': 'Locatie inschakelen',
  'notifications.location.change':
    'Je locatievoorkeuren wijzig je in de instellingen van je telefoon.',
  'notifications.location.always': 'Altijd',
  'notifications.location.onlyWhileUsingTheApp': 'Bij gebruik van de app',
  'notifications.location.never': 'Nooit',
  'notifications.location.off': 'Uit',
  'notifications.notifications.enable': 'Meldingen inschakelen',
  'notifications.preferences.change':
    'Je voorkeuren voor meldingen wijzig je in de instellingen van je telefoon.',
  'notifications.toggle.journeyAlerts.title': 'Reismeldingen',
  'notifications.toggle.journeyAlerts.subtitle':
    'Updates over je trein, hinder onderweg en handige informatie over je reis.',
  'notifications.toggle.offersAndDeals.title': 'Acties en aanbiedingen',
  'notifications.toggle.offersAndDeals.subtitle':
    'Meldingen over de nieuwste acties en aanbiedingen van Corvanta.',
  'privacyManagerScreen.label.screenTitle': 'Privacybeheer',
  'privacyManagerScreen.label.descriptionHeader': 'Afgestemd op jou',
  'privacyManagerScreen.label.descriptionCopy1':
    'We verzamelen informatie over hoe je de app gebruikt en delen die soms met derden. Zo leren we wat je leuk vindt en tonen we je inhoud die bij je past.',
  'privacyManagerScreen.label.descriptionCopy2':
    'Hieronder beheer je je privacy-instellingen. Je kunt je op elk moment afmelden.',
  'privacyManagerScreen.label.privacyHeader': 'Privacy-instellingen',
  'privacyManagerScreen.label.analyticsToggleTitle': 'Analyse toestaan',
  'privacyManagerScreen.label.analyticsToggleSubtitle': 'Zo stemmen we de app beter op je af',
  'privacyManagerScreen.label.footer1.android':
    'Je voorkeuren voor pushmeldingen en locatie beheer je in de instellingen van je telefoon.',
  'privacyManagerScreen.label.footer1.ios':
    'Je voorkeuren voor pushmeldingen, locatie en privacy beheer je in de instellingen van je telefoon.',
  'privacyManagerScreen.label.footer2': 'Meer informatie vind je in ons privacybeleid.',
  'accessibilitySettingsScreen.label.screenTitle': 'Toegankelijkheid',
  'grprScreen.label.header': 'We hebben onze voorwaarden aangepast om je gegevens te beschermen',
  'grprScreen.label.context1':
    'Als je doorgaat, ga je akkoord met cookies en andere technologieën. Daarmee werkt de app op zijn best, zien we hoe hij wordt gebruikt en kunnen we hem op jou afstemmen.',
  'grprScreen.label.context2':
    'Soms delen we cookiegegevens met derden. Lees ons [cookiebeleid](corvanta://dl/navigate/push/CookiePolicyScreen) of [beheer je voorkeuren](corvanta://dl/navigate/push/PrivacyManagerScreen).',
  'grprScreen.label.ok': 'OK',
  'whatsNew.nav.title': 'Nieuw in de app',
  'whatsNew.slide1.title': 'Je boekingen',
  'whatsNew.slide1.description': 'Al je geplande en afgelopen boekingen in één oogopslag.',
  'whatsNew.slide2.title': 'Boekingsdetails',
  'whatsNew.slide2.description':
    'Je boeking in een nieuw jasje: zo vind je je tickets en reisinformatie sneller.',
  'whatsNew.slide3.title': 'Reisoverzicht',
  'whatsNew.slide3.description':
    'Je reis stap voor stap, met reistijden, tussenstops en overstappen.',
  'popup.enableNotifications.title': 'Schakel meldingen in',
  'popup.enableNotifications.body':
    'Sta meldingen toe in de instellingen van je telefoon en we laten je weten als er iets verandert aan je reis.',
  'popup.enableNotifications.cta': 'Naar telefooninstellingen',
  'popup.offers.label': 'Acties en aanbiedingen',
  'popup.offers.text': 'Wil je onze nieuwste aanbiedingen ontvangen?',
  'popup.offers.notNow': 'Niet nu',
  'enableNotificationScreen.title': 'Als eerste op de hoogte',
  'enableNotificationScreen.subTitle':
    'Schakel meldingen in en krijg het laatste nieuws van Corvanta.',
  'enableNotificationScreen.settings':
    'Je kunt je voorkeuren op elk moment wijzigen in de app-instellingen.',
  'enableNotificationScreen.cta': 'Meldingen inschakelen',
  'enableNotificationScreen.notNow': 'Niet nu',
  'forceUpgrade.label.primary': 'Tijd voor een update',
  'forceUpgrade.label.secondary': DOWNLOAD_LATEST_VERSION,
  'forceUpgrade.button.label': 'Nu updaten',
  'update.title': 'Deze versie van de app is verouderd',
  'update.copy': DOWNLOAD_LATEST_VERSION,
  'update.cta.downloadNow': 'Nu downloaden',
  'more.label.bookingRef': 'Boeking toevoegen',
  'more.label.liveTrainTimes': 'Actuele treintijden',
  'more.label.travelNews': 'Reisnieuws',
  'more.label.onboardEntertainment': 'Entertainment aan boord',
  'more.label.clubCorvantaCard': 'Club Corvanta-kaart',
  'more.label.yourAccount': 'Je account',
  'more.label.yourDetails': 'Je gegevens',
  'more.label.appSettings': 'App-instellingen',
  'more.label.faq': 'Veelgestelde vragen',
  'more.label.login': 'Inloggen',
  'more.label.logout': 'Uitloggen',
  'more.label.tandc': 'Algemene voorwaarden',
  'more.label.helpAndFeedback': 'Hulp en feedback',
  'more.label.joinClubCorvanta': 'Word lid van Club Corvanta',
  'more.label.clubCorvanta': 'Clubvoordelen',
  'more.label.lowestFareFinder': 'Lage tarieven',
  'more.label.viewSubscriptions': 'Abonnementen bekijken',
  'more.label.subscriptionPass': 'Abonnement',
  'more.label.compareSubscription': 'Abonnementen vergelijken',
  'more.label.purchaseSubscription': 'Abonnement kopen',
  'more.vireo.label.appSettings': 'App-instellingen',
  'helpAndFeedback.label.faq': 'Veelgestelde vragen',
  'helpAndFeedback.label.letUsKnow': 'Laat ons weten wat je ervan vindt',
  'helpAndFeedback.label.reviewInAppStore': 'Beoordeel de app',
  'helpAndFeedback.faqs.url': `${HELP_URL}/faq/?language={{locale}}`,
  'helpAndFeedback.letUsKnow.url': `${HELP_URL}/email?lang={{lang}}`,
  'tandc.label.tandc': 'Algemene voorwaarden',
  'tandc.label.conditions': 'Vervoersvoorwaarden',
  'tandc.label.privacy': 'Privacybeleid',
  'tandc.label.cookies': 'Cookies en persoonsgegevens',
  'tandc.label.copyright': '{{year}} Corvanta International Limited\n\nAlle rechten voorbehouden.',
  'rateOurApp.label.title': 'Heb je even tijd?',
  'rateOurApp.label.description': 'Wil je onze app beoordelen?',
  'rateOurApp.label.yes': 'OK',
  'rateOurApp.label.no': 'Nee, bedankt',
  'moreHeaders.rewardPoints': 'Spaarpunten',
  'moreHeaders.statusPoints': 'Statuspunten',
  'moreHeaders.digitalCard': 'Digitale kaart',
  'openElsewhere.title': 'Corvanta is al open in een ander venster',
  'openElsewhere.text': 'Sluit het andere venster om hier verder te gaan.',
  'loginSplash.title': 'Boek voortaan sneller',
  'loginSplash.info':
    'Log in of maak een account, dan vul je je gegevens maar één keer in. Ook je betaalkaart kun je bewaren voor de volgende keer. We bewaren alles veilig.',
  'loginSplash.continueAsGuest': 'Doorgaan zonder account',
};
