/*
 * Supplies the English wording for settings, notifications, privacy, app updates, help and the
 * other screens and popups whose keys belong to the start group. Each entry pairs a flat, dotted
 * key with a string, and the Texts<'start'> annotation has the compiler check the object against
 * the shared text type. The help address comes from configuration and is joined into two entries
 * once, when the module loads. Names in double braces are not filled in here; they stay in the
 * string as placeholders until a value is put in. The table holds data only, so the order of its
 * entries carries no meaning.
 */
import { HELP_URL } from '@/config/sites';

import type { Texts } from '../texts';

/**
 * Shared by forceUpgrade.label.secondary and update.copy, so an edit here changes the sentence in
 * both places. The titles and buttons around it differ: one group has "Time for an update" with
 * "Update now", the other says the version is out of date and has "Download now". The sentence
 * therefore has to read well under either title and beside either button. If one of them needs its
 * own wording, give that key a literal and leave this constant to the other. The declaration has
 * to stay above the table, because a const can't be read before it has been initialised.
 */
const DOWNLOAD_LATEST_VERSION = 'Download the latest version to continue using the Corvanta app.';

export const start: Texts<'start'> = {
  'settings.label.countryAndLanguage': 'Country and language',
  'settings.label.other': 'Other',
  'settings.label.communication': 'Communication',
  'settings.label.notifications': 'Notifications',
  'settings.label.location': 'Location',
  'settings.label.rebrand': 'Rebrand',
  'notifications.text.locationOn':
    'This app only uses your location to provide important travel information and status updates about your journey.',
  'notifications.text.notificationsOn':
    'Select the notifications you would like to receive from Corvanta',
  'notifications.text.locationOff':
    'Enable location services to allow this app to use your location to provide important travel information and status updates about your journey.',
  'notifications.text.notificationsOff':
    'To receive notifications from Corvanta, first enable notifications in your phone Settings',
  'notifications.text.turnOff': 'Turn on',
  'notifications.text.turnOn': 'On',
  'notifications.text.locationServices': 'Location services:',
  'notifications.text.notifications': 'Notifications:',
  'notifications.label.location': 'Information on the move',
  'notifications.label.notifications': 'Stay in the know',
  'notifications.location.enable': 'Enable location services',
  'notifications.location.change':
    "To change your location services preferences go to your phone's settings.",
  'notifications.location.always': 'Always',
  'notifications.location.onlyWhileUsingTheApp': 'While using the app',
  'notifications.location.never': 'Never',
  'notifications.location.off': 'Off',
  'notifications.notifications.enable': 'Enable notifications',
  'notifications.preferences.change':
    'To change your notification preferences, go to your phone’s settings.',
  'notifications.toggle.journeyAlerts.title': 'Journey alerts',
  'notifications.toggle.journeyAlerts.subtitle':
    'Updates about your train’s status, travel disruptions and helpful journey information.',
  'notifications.toggle.offersAndDeals.title': 'Offers and deals',
  'notifications.toggle.offersAndDeals.subtitle':
    'Alerts about the latest Corvanta offers and deals.',
  'privacyManagerScreen.label.screenTitle': 'Privacy manager',
  'privacyManagerScreen.label.descriptionHeader': 'Tailored experience',
  'privacyManagerScreen.label.descriptionCopy1':
    'We collect information about how you use the app to learn what you like. We sometimes share it with third parties, and we use it to show you content that suits you.',
  'privacyManagerScreen.label.descriptionCopy2':
    'You can manage your privacy settings below, and opt out of this at any time.',
  'privacyManagerScreen.label.privacyHeader': 'Privacy settings',
  'privacyManagerScreen.label.analyticsToggleTitle': 'Enable analytics',
  'privacyManagerScreen.label.analyticsToggleSubtitle': 'To help us tailor your experience',
  'privacyManagerScreen.label.footer1.android':
    "To manage your push notification and location preferences, you can go to your phone's settings screen.",
  'privacyManagerScreen.label.footer1.ios':
    'To manage your push notifications, location preferences and privacy settings, you can go to your phone’s settings screen.',
  'privacyManagerScreen.label.footer2': 'For more information, please see our Privacy Policy.',
  'accessibilitySettingsScreen.label.screenTitle': 'Accessibility',
  'grprScreen.label.header': 'We’ve updated our terms to protect your data',
  'grprScreen.label.context1':
    'By continuing, you accept cookies and other technologies. They make the app work at its best, help us understand how it’s used and let us tailor it to you.',
  'grprScreen.label.context2':
    'We sometimes share cookie data with third parties. Read our [Cookies Policy](corvanta://dl/navigate/push/CookiePolicyScreen) or [manage your preferences](corvanta://dl/navigate/push/PrivacyManagerScreen).',
  'grprScreen.label.ok': 'OK',
  'whatsNew.nav.title': "What's new",
  'whatsNew.slide1.title': 'Your bookings',
  'whatsNew.slide1.description': 'See all your upcoming and past bookings at a glance.',
  'whatsNew.slide2.title': 'Booking details',
  'whatsNew.slide2.description':
    'A new view of your booking for faster access to tickets and journey information.',
  'whatsNew.slide3.title': 'Journey breakdown',
  'whatsNew.slide3.description':
    'A detailed view of your journey showing travel times, stops and connections.',
  'popup.enableNotifications.title': 'Turn on notifications',
  'popup.enableNotifications.body':
    'Allow notifications in your phone’s settings, and we’ll tell you about changes to your journey.',
  'popup.enableNotifications.cta': 'Go to phone settings',
  'popup.offers.label': 'Offers and deals',
  'popup.offers.text': 'Would you like to hear about our latest offers?',
  'popup.offers.notNow': 'Not now',
  'enableNotificationScreen.title': 'Be the first to know',
  'enableNotificationScreen.subTitle':
    'Turn on notifications to receive the latest info from Corvanta.',
  'enableNotificationScreen.settings':
    'You can change your notification preferences at any time in app settings.',
  'enableNotificationScreen.cta': 'Enable notifications',
  'enableNotificationScreen.notNow': 'Not now',
  'forceUpgrade.label.primary': 'Time for an update',
  'forceUpgrade.label.secondary': DOWNLOAD_LATEST_VERSION,
  'forceUpgrade.button.label': 'Update now',
  'update.title': 'This version of the Corvanta app is now out of date',
  'update.copy': DOWNLOAD_LATEST_VERSION,
  'update.cta.downloadNow': 'Download now',
  'more.label.bookingRef': 'Enter a booking reference',
  'more.label.liveTrainTimes': 'Live train status & timetables',
  'more.label.travelNews': 'Travel updates',
  'more.label.onboardEntertainment': 'Onboard entertainment',
  'more.label.clubCorvantaCard': 'Club Corvanta card',
  'more.label.yourAccount': 'Your account',
  'more.label.yourDetails': 'Your details',
  'more.label.appSettings': 'App settings',
  'more.label.faq': 'FAQs',
  'more.label.login': 'Log in',
  'more.label.logout': 'Log out',
  'more.label.tandc': 'Terms and conditions',
  'more.label.helpAndFeedback': 'Help and feedback',
  'more.label.joinClubCorvanta': 'Join Club Corvanta',
  'more.label.clubCorvanta': 'Club rewards',
  'more.label.lowestFareFinder': 'Lowest Fare Finder',
  'more.label.viewSubscriptions': 'View subscriptions',
  'more.label.subscriptionPass': 'Subscription pass',
  'more.label.compareSubscription': 'Compare subscriptions',
  'more.label.purchaseSubscription': 'Purchase subscriptions',
  'more.vireo.label.appSettings': 'App settings',
  'helpAndFeedback.label.faq': 'FAQs',
  'helpAndFeedback.label.letUsKnow': 'Let us know what you think',
  'helpAndFeedback.label.reviewInAppStore': 'Leave an app review',
  'helpAndFeedback.faqs.url': `${HELP_URL}/faq/?language={{locale}}`,
  'helpAndFeedback.letUsKnow.url': `${HELP_URL}/email?lang={{lang}}`,
  'tandc.label.tandc': 'Terms and conditions',
  'tandc.label.conditions': 'Conditions of carriage',
  'tandc.label.privacy': 'Privacy policy',
  'tandc.label.cookies': 'Cookies and personal data',
  'tandc.label.copyright': '{{year}} Corvanta International Limited\n\nAll rights reserved.',
  'rateOurApp.label.title': 'Do you have a moment',
  'rateOurApp.label.description': 'Would you like to rate our App?',
  'rateOurApp.label.yes': 'OK',
  'rateOurApp.label.no': 'No thanks',
  'moreHeaders.rewardPoints': 'Reward Points',
  'moreHeaders.statusPoints': 'Status Points',
  'moreHeaders.digitalCard': 'Digital card',
  'openElsewhere.title': 'Corvanta is already open in another window',
  'openElsewhere.text': 'To continue here, close the other window.',
  'loginSplash.title': 'Save time on your bookings',
  'loginSplash.info':
    'Log in or register, and enter your details only once. You can save your card for next time, too. We keep everything secure.',
  'loginSplash.continueAsGuest': 'Continue as a guest',
};
