/*
 * Supplies the German texts for signing in, registering, changing or resetting a password,
 * confirming an email address and picking a country. Sentences needed under several keys come from
 * constants, some local and some from `./shared`, so an edit to a constant reaches each screen
 * that uses it. Most values are plain strings, while the `errors` entries are objects that lead
 * from a form field to a failure reason and then to the message. The whole table is built once
 * when the module loads, and `DOTCOM_URL` is written into its links at that moment.
 */
import { DOTCOM_URL } from '@/config/sites';

import type { Translation } from '../texts';
import { INVALID_EMAIL, NAME_ERRORS, TRY_AGAIN_LATER } from './shared';

const ENTER_EMAIL = 'Bitte Ihre E-\u2060Mail-Adresse eingeben.';

/**
 * Serves both `verifyPasswordReset.checkInbox` and `verifyEmail.info`. The wording therefore has
 * to fit two different emails: it says "Button oder Link" and doesn't mention what the tap
 * achieves. A sentence about new passwords would be wrong on the email confirmation screen, so
 * anything specific to one flow belongs in that flow's own keys, as with
 * `verifyPasswordReset.loginAgain`.
 */
const CHECK_INBOX =
  'Öffnen Sie unsere E-\u2060Mail und tippen Sie auf den Button oder Link darin. Nichts gefunden? Dann sehen Sie auch im Spam-Ordner nach.';

/**
 * One message for each unmet rule, shared by two forms. Registration takes this object as it is;
 * `changePasswordScreen.errors` spreads it into a new object and adds `failedRequirement` and
 * `technicalIssues`, which therefore don't appear under registration. Both lengths are present
 * because the key chosen decides which one is shown: a seven-character password can be reported
 * through `eightCharacters` or `twelveCharacters`. The numbers are repeated as prose in
 * `registerScreen.passwordRequirements` (8, with a special character),
 * `registerScreen.passwordRequirementsUpdated` (12, without one) and
 * `changePasswordScreen.requirements`, so a changed rule means editing those too.
 */
const PASSWORD_RULES = {
  enter: 'Bitte ein gültiges Passwort eingeben.',
  eightCharacters: 'Bitte mindestens 8 Zeichen verwenden.',
  twelveCharacters: 'Bitte mindestens 12 Zeichen verwenden.',
  lowerCase: 'Es fehlt ein Kleinbuchstabe.',
  upperCase: 'Es fehlt ein Großbuchstabe.',
  number: 'Es fehlt eine Zahl.',
  symbol: 'Es fehlt ein Sonderzeichen.',
  noWhitespace: 'Bitte keine Leerzeichen verwenden.',
};

export const signIn: Translation<'signIn'> = {
  'loginScreen.title.welcome': 'Willkommen',
  'loginScreen.label.info': 'Melden Sie sich an, um Ihre Buchungen und Punkte zu sehen.',
  'loginScreen.label.or': 'Oder',
  'loginScreen.placeholder.email': 'E-Mail-Adresse',
  'loginScreen.placeholder.password': 'Passwort',
  'loginScreen.CTA.submit': 'Anmelden',
  'loginScreen.CTA.forgotPassword': 'Passwort vergessen?',
  'loginScreen.CTA.createAccount': 'Konto erstellen',
  'loginScreen.CTA.joinNow': 'Konto erstellen',
  'loginScreen.link.skipAndContinue': 'Überspringen',
  'loginScreen.errors': {
    email: { enter: ENTER_EMAIL, invalid: INVALID_EMAIL },
    password: { enter: 'Bitte Ihr Passwort eingeben.' },
  },
  'loginScreen.noAccount': 'Noch kein Konto?',
  'loginScreen.feedback.forgotPasswordSuccess':
    'Wir haben Ihnen eine E-\u2060Mail geschickt. Über den Link darin vergeben Sie ein neues Passwort.',
  'loginScreen.list.saveDetails': 'Daten speichern und schneller buchen',
  'loginScreen.list.earnPoints': 'Punkte sammeln für kostenlose oder günstigere Corvanta-Tickets',
  'cognito.error.loginInvalidEmailOrPassword':
    'E-Mail-Adresse oder Passwort stimmt leider nicht. Bitte prüfen Sie beides.',
  'cognito.error.serviceError': TRY_AGAIN_LATER,
  'cognito.error.userNameExists':
    'Sie haben offenbar schon ein Corvanta-Konto. Möchten Sie [ein neues Passwort vergeben](corvanta://dl/navigate/push/ForgottenPasswordScreen)?',
  'cognito.error.tooManyLoginAttemptsError':
    'Das waren leider zu viele Anmeldeversuche. Bitte versuchen Sie es später erneut.',
  'cognito.error.profileMismatch': "(CODE: 'PROFILE_MISMATCH')",
  'registerScreen.title.screen': 'Konto erstellen',
  'registerScreen.placeholder.password': 'Passwort',
  'registerScreen.placeholder.lastName': 'Nachname',
  'registerScreen.placeholder.firstName': 'Vorname',
  'registerScreen.placeholder.email': 'E-Mail-Adresse',
  'registerScreen.placeholder.emailConfirm': 'E-Mail-Adresse bestätigen',
  'registerScreen.title':
    'Sammeln Sie Punkte für kostenlose oder günstigere Tickets und freuen Sie sich das ganze Jahr auf exklusive Angebote.',
  'registerScreen.passwordRequirements':
    'Mindestens <bold>8 Zeichen</bold>, davon <bold>1\u00a0Großbuchstabe</bold>, <bold>1\u00a0Kleinbuchstabe</bold>, <bold>1\u00a0Sonderzeichen</bold> und <bold>1\u00a0Zahl</bold>',
  'registerScreen.passwordRequirementsUpdated':
    'Mindestens <bold>12 Zeichen</bold>, davon <bold>1\u00a0Großbuchstabe</bold>, <bold>1\u00a0Kleinbuchstabe</bold> und <bold>1\u00a0Zahl</bold>',
  'registerScreen.16years': 'Ich bin mindestens 16 Jahre alt',
  'registerScreen.marketingConsentCopy':
    '<bold>Bleiben wir in Kontakt.</bold> So erfahren Sie früh von unseren Angeboten und Neuigkeiten.',
  'registerScreen.marketingConsent':
    'Ich möchte persönliche Angebote und Neuigkeiten von der Corvanta-Gruppe* und ihren Partnern erhalten.',
  'registerScreen.marketingConsentFooter':
    '*Zur Corvanta-Gruppe gehören Corvanta International Limited und das Schwesterunternehmen Verdel.',
  'registerScreen.cta': 'Konto erstellen',
  'registerScreen.errors': {
    ...NAME_ERRORS,
    email: { enter: INVALID_EMAIL, invalid: INVALID_EMAIL },
    emailConfirm: {
      enter: 'Bitte Ihre E-\u2060Mail-Adresse bestätigen.',
      invalid: INVALID_EMAIL,
      mismatch: 'Die E-\u2060Mail-Adressen sind verschieden. Bitte prüfen Sie sie.',
    },
    password: PASSWORD_RULES,
    ageConsent: { required: 'Für den Club Corvanta müssen Sie mindestens 16 Jahre alt sein.' },
  },
  'registerScreen.link.marketingPrivacyPolicy': `Sie können es sich jederzeit anders überlegen. Lesen Sie, [wie wir Ihre Daten verwenden](${DOTCOM_URL}/de-de/newsletters/signup).`,
  'registerScreen.link.privacyPolicy':
    'Mit „Konto erstellen“ akzeptiere ich die [Geschäftsbedingungen](corvanta://dl/navigate/push/TermsAndConditionsScreen) und die [Datenschutzerklärung](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'registerScreen.error.lastName': 'Bitte Ihren Nachnamen eingeben.',
  'registerScreen.error.firstName': 'Bitte Ihren Vornamen eingeben.',
  'registerScreen.error.email': INVALID_EMAIL,
  'registerScreen.CTA.submit': 'Konto erstellen',
  'registerScreen.CTA.continue': 'Weiter',
  'registerScreen.checkbox.offers': `Senden Sie mir Neuigkeiten und Angebote, wie in der [Datenschutzerklärung](${DOTCOM_URL}/be-en/privacy-policy) beschrieben.`,
  'registerScreen.checkbox.deals': 'Senden Sie mir die neuesten Angebote.',
  'registerScreen.checkbox.loyalty': 'Ich möchte dem Club Corvanta beitreten',
  'registerScreen.checkbox.marketingPolicy': 'Ich möchte von den Partnern von Corvanta hören',
  'registerScreen.checkbox.optOut':
    'Sie können jederzeit widersprechen. Lesen Sie unsere [Datenschutzerklärung](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'changePasswordScreen.errors': {
    currentPassword: { enter: 'Bitte Ihr aktuelles Passwort eingeben.' },
    password: {
      ...PASSWORD_RULES,
      failedRequirement: 'Ihr Passwort erfüllt noch nicht alle Anforderungen.',
      technicalIssues:
        'Ihr Passwort ließ sich leider nicht ändern. Bitte versuchen Sie es später erneut.',
    },
  },
  'changePasswordScreen.errors.invalid': 'Ihr aktuelles Passwort stimmt nicht.',
  'changePasswordScreen.requirements.mustHave': 'Ihr neues Passwort braucht:',
  'changePasswordScreen.requirements.maxLength': 'Mindestens zwölf Zeichen',
  'changePasswordScreen.requirements.upperCase': 'Einen Großbuchstaben',
  'changePasswordScreen.requirements.lowerCase': 'Einen Kleinbuchstaben',
  'changePasswordScreen.requirements.number': 'Eine Zahl',
  'changePasswordScreen.strength.weak': 'Schwach',
  'changePasswordScreen.strength.medium': 'Mittel',
  'changePasswordScreen.strength.strong': 'Stark',
  'forgottenPasswordScreen.title.screen': 'Neues Passwort',
  'forgottenPasswordScreen.placeholder.email': 'E-Mail-Adresse',
  'forgottenPasswordScreen.CTA.send': 'Link senden',
  'forgottenPasswordScreen.label.forgotPassword':
    'Geben Sie die E-\u2060Mail-Adresse Ihres Kontos ein. Wir senden Ihnen einen Link zu einer sicheren Seite, auf der Sie ein neues Passwort vergeben.',
  'forgottenPasswordScreen.error.email': INVALID_EMAIL,
  'forgotPasswordScreen.label.forgotPassword':
    'Geben Sie Ihre E-\u2060Mail-Adresse ein. Wir senden Ihnen einen Link, über den Sie ein neues Passwort vergeben.',
  'forgotPasswordScreen.title.screen': 'Passwort vergessen?',
  'forgotPasswordScreen.placeholder.email': 'E-Mail-Adresse',
  'forgotPasswordScreen.CTA.send': 'Senden',
  'forgotPasswordScreen.errors': { email: { enter: ENTER_EMAIL, invalid: INVALID_EMAIL } },
  'verifyPasswordReset.checkInbox': CHECK_INBOX,
  'verifyPasswordReset.loginAgain': 'Kommen Sie danach zurück und melden Sie sich an.',
  'verifyEmail.header': 'Bitte bestätigen Sie Ihre E-\u2060Mail-Adresse',
  'verifyEmail.email': 'Wir haben eine E-\u2060Mail geschickt an:',
  'verifyEmail.emailSent': 'E-Mail gesendet',
  'verifyEmail.openedInfo':
    'E-Mail-Adresse bestätigt? Dann kommen Sie zurück in die App und melden Sie sich an.',
  'verifyEmail.info': CHECK_INBOX,
  'verifyEmail.changeEmail': 'E-Mail-Adresse ändern',
  'verifyEmail.openEmailApp': 'E-Mail-App öffnen',
  'verifyEmail.chooseEmailApp': 'Welche App möchten Sie öffnen?',
  'verifyEmail.notReceived': 'Keine E-Mail erhalten?',
  'verifyEmail.reSendEmail': 'Erneut senden',
  'verifyEmail.successFeedback': 'Ihre E-\u2060Mail-Adresse ist bestätigt',
  'verifyEmail.noTime':
    'Gerade keine Zeit? Sie können Ihre E-\u2060Mail-Adresse auch später bestätigen.',
  'authScreen.title': 'Haben Sie ein Konto?',
  'authScreen.info':
    'Melden Sie sich an, um schneller zu buchen und Ihre Buchungen zu sehen oder zu ändern.',
  'authScreen.CTA.login': 'Anmelden',
  'authScreen.CTA.registerNow': 'Konto erstellen',
  'resetPasswordScreen.pleaseReset': 'Bitte neues Passwort vergeben',
  'resetPasswordScreen.resetMessage':
    'Mit einem neuen Passwort kommen Sie wieder in Ihr Corvanta-Konto.',
  'resetPasswordScreen.beenBusy': 'Wir haben Ihr Konto noch sicherer gemacht.',
  'resetPasswordScreen.cta': 'Neues Passwort',
  'countrySelectorScreen.subheading.commonCountries': 'Häufig gewählt',
  'countrySelectorScreen.subheading.allCountries': 'Alle Länder',
  'countrySelectorScreen.subheading.results': 'Ergebnisse',
  'countrySelectorScreen.placeholder.enterSearch': 'Land suchen',
  'countrySelectorScreen.title': 'Land wählen',
  'countrySelectorScreen.accessibilityHint.itemSelected':
    'Ausgewählt. Zum Abwählen doppelt tippen.',
  'countrySelectorScreen.accessibilityHint.itemDeselected': 'Zum Auswählen doppelt tippen.',
};
