/*
 * Supplies the German texts for the settings, notification and privacy screens, the cookie
 * consent, the news and upgrade prompts, the menu with its help and legal pages, and the login
 * splash. Values are filled in at two different times. `HELP_URL` is inserted when the module
 * loads, because it stands in a template literal as `${...}`. Names in double braces, such as
 * `{{locale}}` or `{{year}}`, mean nothing to TypeScript and stay in the string as they are, for
 * whoever displays or opens the text to replace.
 */
import { HELP_URL } from '@/config/sites';

import type { Translation } from '../texts';

/**
 * Used as the second line of the forced upgrade (`forceUpgrade.label.secondary`) and as the body
 * of the update page (`update.copy`). It has to read well after both headings, "Zeit für ein
 * Update" and "Diese Version der Corvanta-App ist veraltet", and before both buttons, "Jetzt
 * aktualisieren" and "Jetzt laden". The words "weiter zu nutzen" say that the app can't be used
 * further without the update, so the sentence doesn't suit a prompt that the user may dismiss.
 */
const DOWNLOAD_LATEST_VERSION =
  'Laden Sie die neueste Version, um die Corvanta-App weiter zu nutzen.';

export const start: Translation<'start'> = {
  'settings.label.countryAndLanguage': 'Land und Sprache',
  'settings.label.other': 'Sonstiges',
  'settings.label.communication': 'Kommunikation',
  'settings.label.notifications': 'Mitteilungen',
  'settings.label.location': 'Standort',
  'settings.label.rebrand': 'Rebrand',
  'notifications.text.locationOn':
    'Die App verwendet Ihren Standort nur, um Ihnen wichtige Informationen und Neuigkeiten zu Ihrer Reise zu geben.',
  'notifications.text.notificationsOn':
    'Wählen Sie, welche Mitteilungen Corvanta Ihnen senden darf',
  'notifications.text.locationOff':
    'Schalten Sie die Ortungsdienste ein. Die App verwendet Ihren Standort, um Ihnen wichtige Informationen und Neuigkeiten zu Ihrer Reise zu geben.',
  'notifications.text.notificationsOff':
    'Um Mitteilungen von Corvanta zu erhalten, schalten Sie sie zuerst in den Einstellungen Ihres Telefons ein.',
  'notifications.text.turnOff': 'Einschalten',
  'notifications.text.turnOn': 'Ein',
  'notifications.text.locationServices': 'Ortungsdienste:',
  'notifications.text.notifications': 'Mitteilungen:',
  'notifications.label.location': 'Infos für unterwegs',
  'notifications.label.notifications': 'Immer informiert',
  'notifications.location.enable': 'Ortung einschalten',
  'notifications.location.change':
    'Die Ortungsdienste ändern Sie in den Einstellungen Ihres Telefons.',
  'notifications.location.always': 'Immer',
  'notifications.location.onlyWhileUsingTheApp': 'Beim Verwenden der App',
  'notifications.location.never': 'Nie',
  'notifications.location.off': 'Aus',
  'notifications.notifications.enable': 'Mitteilungen einschalten',
  'notifications.preferences.change':
    'Ihre Mitteilungen ändern Sie in den Einstellungen Ihres Telefons.',
  'notifications.toggle.journeyAlerts.title': 'Reisemeldungen',
  'notifications.toggle.journeyAlerts.subtitle':
    'Neuigkeiten zu Ihrem Zug, Störungen und nützliche Hinweise zu Ihrer Reise.',
  'notifications.toggle.offersAndDeals.title': 'Angebote und Aktionen',
  'notifications.toggle.offersAndDeals.subtitle':
    'Die neuesten Angebote und Aktionen von Corvanta.',
  'privacyManagerScreen.label.screenTitle': 'Datenschutz',
  'privacyManagerScreen.label.descriptionHeader': 'Auf Sie abgestimmt',
  'privacyManagerScreen.label.descriptionCopy1':
    'Wir erfassen, wie Sie die App nutzen, und geben diese Daten manchmal an Dritte weiter. So erfahren wir, was Ihnen gefällt, und zeigen Ihnen Inhalte, die zu Ihnen passen.',
  'privacyManagerScreen.label.descriptionCopy2':
    'Unten legen Sie fest, was Sie erlauben. Sie können jederzeit widersprechen.',
  'privacyManagerScreen.label.privacyHeader': 'Datenschutzeinstellungen',
  'privacyManagerScreen.label.analyticsToggleTitle': 'Analyse erlauben',
  'privacyManagerScreen.label.analyticsToggleSubtitle':
    'Damit wir die App auf Sie abstimmen können',
  'privacyManagerScreen.label.footer1.android':
    'Push-Mitteilungen und Standort verwalten Sie in den Einstellungen Ihres Telefons.',
  'privacyManagerScreen.label.footer1.ios':
    'Push-Mitteilungen, Standort und Datenschutz verwalten Sie in den Einstellungen Ihres Telefons.',
  'privacyManagerScreen.label.footer2':
    'Weitere Informationen finden Sie in unserer Datenschutzerklärung.',
  'accessibilitySettingsScreen.label.screenTitle': 'Barrierefreiheit',
  'grprScreen.label.header': 'Neue Bedingungen, besserer Schutz für Ihre Daten',
  'grprScreen.label.context1':
    'Wenn Sie fortfahren, stimmen Sie Cookies und anderen Technologien zu. Damit läuft die App am besten, wir sehen, wie sie genutzt wird, und können sie auf Sie abstimmen.',
  'grprScreen.label.context2':
    'Manchmal geben wir Cookie-Daten an Dritte weiter. Lesen Sie unsere [Cookie-Richtlinie](corvanta://dl/navigate/push/CookiePolicyScreen) oder [ändern Sie Ihre Einstellungen](corvanta://dl/navigate/push/PrivacyManagerScreen).',
  'grprScreen.label.ok': 'OK',
  'whatsNew.nav.title': 'Neu in der App',
  'whatsNew.slide1.title': 'Ihre Buchungen',
  'whatsNew.slide1.description': 'Alle kommenden und vergangenen Buchungen auf einen Blick.',
  'whatsNew.slide2.title': 'Buchungsdetails',
  'whatsNew.slide2.description':
    'Ihre Buchung in neuer Ansicht: So finden Sie Tickets und Reiseinformationen schneller.',
  'whatsNew.slide3.title': 'Reiseverlauf',
  'whatsNew.slide3.description':
    'Ihre Reise Schritt für Schritt, mit Fahrzeiten, Halten und Umstiegen.',
  'popup.enableNotifications.title': 'Mitteilungen einschalten',
  'popup.enableNotifications.body':
    'Erlauben Sie Mitteilungen in den Einstellungen Ihres Telefons, dann sagen wir Ihnen, wenn sich an Ihrer Reise etwas ändert.',
  'popup.enableNotifications.cta': 'Zu den Einstellungen',
  'popup.offers.label': 'Angebote und Aktionen',
  'popup.offers.text': 'Möchten Sie unsere neuesten Angebote erhalten?',
  'popup.offers.notNow': 'Jetzt nicht',
  'enableNotificationScreen.title': 'Immer auf dem Laufenden',
  'enableNotificationScreen.subTitle':
    'Schalten Sie Mitteilungen ein und erhalten Sie das Neueste von Corvanta.',
  'enableNotificationScreen.settings': 'Sie können das jederzeit in den App-Einstellungen ändern.',
  'enableNotificationScreen.cta': 'Mitteilungen einschalten',
  'enableNotificationScreen.notNow': 'Jetzt nicht',
  'forceUpgrade.label.primary': 'Zeit für ein Update',
  'forceUpgrade.label.secondary': DOWNLOAD_LATEST_VERSION,
  'forceUpgrade.button.label': 'Jetzt aktualisieren',
  'update.title': 'Diese Version der Corvanta-App ist veraltet',
  'update.copy': DOWNLOAD_LATEST_VERSION,
  'update.cta.downloadNow': 'Jetzt laden',
  'more.label.bookingRef': 'Buchungsnummer eingeben',
  'more.label.liveTrainTimes': 'Zugstatus und Fahrplan',
  'more.label.travelNews': 'Aktuelle Reiseinfos',
  'more.label.onboardEntertainment': 'Unterhaltung an Bord',
  'more.label.clubCorvantaCard': 'Club-Corvanta-Karte',
  'more.label.yourAccount': 'Ihr Konto',
  'more.label.yourDetails': 'Ihre Angaben',
  'more.label.appSettings': 'App-Einstellungen',
  'more.label.faq': 'Häufige Fragen',
  'more.label.login': 'Anmelden',
  'more.label.logout': 'Abmelden',
  'more.label.tandc': 'Geschäftsbedingungen',
  'more.label.helpAndFeedback': 'Hilfe und Feedback',
  'more.label.joinClubCorvanta': 'Club Corvanta beitreten',
  'more.label.clubCorvanta': 'Clubvorteile',
  'more.label.lowestFareFinder': 'Sparpreise finden',
  'more.label.viewSubscriptions': 'Abos ansehen',
  'more.label.subscriptionPass': 'Abo',
  'more.label.compareSubscription': 'Abos vergleichen',
  'more.label.purchaseSubscription': 'Abo kaufen',
  'more.vireo.label.appSettings': 'App-Einstellungen',
  'helpAndFeedback.label.faq': 'Häufige Fragen',
  'helpAndFeedback.label.letUsKnow': 'Sagen Sie uns Ihre Meinung',
  'helpAndFeedback.label.reviewInAppStore': 'App bewerten',
  'helpAndFeedback.faqs.url': `${HELP_URL}/faq/?language={{locale}}`,
  'helpAndFeedback.letUsKnow.url': `${HELP_URL}/email?lang={{lang}}`,
  'tandc.label.tandc': 'Geschäftsbedingungen',
  'tandc.label.conditions': 'Beförderungsbedingungen',
  'tandc.label.privacy': 'Datenschutzerklärung',
  'tandc.label.cookies': 'Cookies und persönliche Daten',
  'tandc.label.copyright': '{{year}} Corvanta International Limited\n\nAlle Rechte vorbehalten.',
  'rateOurApp.label.title': 'Haben Sie kurz Zeit?',
  'rateOurApp.label.description': 'Möchten Sie unsere App bewerten?',
  'rateOurApp.label.yes': 'OK',
  'rateOurApp.label.no': 'Nein, danke',
  'moreHeaders.rewardPoints': 'Bonuspunkte',
  'moreHeaders.statusPoints': 'Statuspunkte',
  'moreHeaders.digitalCard': 'Digitale Karte',
  'openElsewhere.title': 'Corvanta ist schon in einem anderen Fenster offen',
  'openElsewhere.text': 'Um hier weiterzumachen, schließen Sie das andere Fenster.',
  'loginSplash.title': 'Schneller zur nächsten Buchung',
  'loginSplash.info':
    'Melden Sie sich an oder erstellen Sie ein Konto, dann geben Sie Ihre Daten nur einmal ein. Auch Ihre Zahlungskarte können Sie speichern. Ihre Daten sind bei uns sicher.',
  'loginSplash.continueAsGuest': 'Ohne Konto fortfahren',
};
