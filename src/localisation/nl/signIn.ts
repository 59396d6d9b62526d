/*
 * Builds the Dutch texts for signing in, registering, confirming an e-mail address, resetting or
 * changing a password and choosing a country, as one object from key to text. Entries are plain
 * strings, except the keys ending in .errors, which hold messages nested by field and kind of
 * error. Shared messages come in through constants: the name errors are spread, the e-mail error
 * is referenced, and the password rules go into both the sign-up and the change-password errors.
 * The object is put together once, when the module is evaluated, so DOTCOM_URL is fixed in the
 * links from then on.
 */
import { DOTCOM_URL } from '@/config/sites';

import type { Translation } from '../texts';
import { INVALID_EMAIL, NAME_ERRORS } from './shared';

/**
 * The sign-up errors take this object as it is, while CHANGE_PASSWORD_ERRORS spreads it and adds
 * messages of its own, so an edit here shows in both. The two length messages have to stay side by
 * side, because PasswordRule in texts.ts names eightCharacters and twelveCharacters alike; nothing
 * in this table decides which one applies. The constant has no type annotation: if a rule is
 * missing, the compiler reports it where signIn uses the object, not here. A surplus key is not
 * reported at all, since that check covers keys written directly in a typed literal, not those
 * that arrive through a constant.
 */
const PASSWORD_RULES = {
  enter: 'Vul een geldig wachtwoord in.',
  eightCharacters: 'Gebruik minstens 8 tekens.',
  twelveCharacters: 'Gebruik minstens 12 tekens.',
  lowerCase: 'Gebruik minstens één kleine letter.',
  upperCase: 'Gebruik minstens één hoofdletter.',
  number: 'Gebruik minstens één cijfer.',
  symbol: 'Gebruik minstens één symbool.',
  noWhitespace: 'Gebruik geen spaties in je wachtwoord.',
};

/** The Dutch table adds one message. */
export const CHANGE_PASSWORD_ERRORS = {
  currentPassword: { enter: 'Vul je huidige wachtwoord in.' },
  password: {
    ...PASSWORD_RULES,
    failedRequirement: 'Je wachtwoord voldoet niet aan alle eisen.',
    technicalIssues: 'Sorry, we konden je wachtwoord niet wijzigen. Probeer het later opnieuw.',
  },
};

const CHECK_INBOX =
  'Open de e-\u2060mail en tik op de knop of de link om je adres te bevestigen. Zie je onze e-\u2060mail niet? Kijk dan ook in je map met ongewenste e-\u2060mail.';

export const signIn: Translation<'signIn'> = {
  'loginScreen.title.welcome': 'Welkom',
  'loginScreen.label.info': 'Log in om je boekingen en je punten te zien.',
  'loginScreen.label.or': 'Of',
  'loginScreen.placeholder.email': 'E-mailadres',
  'loginScreen.placeholder.password': 'Wachtwoord',
  'loginScreen.CTA.submit': 'Inloggen',
  'loginScreen.CTA.forgotPassword': 'Wachtwoord vergeten?',
  'loginScreen.CTA.createAccount': 'Account maken',
  'loginScreen.CTA.joinNow': 'Account maken',
  'loginScreen.link.skipAndContinue': 'Overslaan en doorgaan',
  'loginScreen.errors': {
    email: { enter: 'Vul je e-mailadres in.', invalid: INVALID_EMAIL },
    password: { enter: 'Vul je wachtwoord in.' },
  },
  'loginScreen.noAccount': 'Nog geen account?',
  'loginScreen.feedback.forgotPasswordSuccess':
    'We hebben je een e-\u2060mail gestuurd met een link om een nieuw wachtwoord in te stellen.',
  'loginScreen.list.saveDetails': 'Bewaar je gegevens en boek voortaan sneller',
  'loginScreen.list.earnPoints': 'Verdien punten voor gratis Corvanta-tickets of korting',
  'cognito.error.loginInvalidEmailOrPassword':
    'Je e-\u2060mailadres of wachtwoord klopt niet. Probeer het opnieuw.',
  'cognito.error.serviceError': 'Sorry, er ging iets mis. Probeer het later opnieuw.',
  'cognito.error.userNameExists':
    'Je hebt blijkbaar al een Corvanta-account. Wil je [een nieuw wachtwoord instellen](corvanta://dl/navigate/push/ForgottenPasswordScreen)?',
  'cognito.error.tooManyLoginAttemptsError':
    'Sorry, je hebt te vaak geprobeerd in te loggen. Probeer het later opnieuw.',
  'cognito.error.profileMismatch': "(CODE: 'PROFILE_MISMATCH')",
  'registerScreen.title.screen': 'Account maken',
  'registerScreen.placeholder.password': 'Wachtwoord',
  'registerScreen.placeholder.lastName': 'Achternaam',
  'registerScreen.placeholder.firstName': 'Voornaam',
  'registerScreen.placeholder.email': 'E-mailadres',
  'registerScreen.placeholder.emailConfirm': 'E-mailadres bevestigen',
  'registerScreen.title':
    'Verdien punten voor gratis tickets of korting, en geniet het hele jaar van exclusieve aanbiedingen.',
  'registerScreen.passwordRequirements':
    'Minstens <bold>8 tekens</bold>, met <bold>1\u00a0hoofdletter</bold>, <bold>1\u00a0kleine letter</bold>, <bold>1\u00a0symbool</bold> en <bold>1\u00a0cijfer</bold>',
  'registerScreen.passwordRequirementsUpdated':
    'Minstens <bold>12 tekens</bold>, met <bold>1\u00a0hoofdletter</bold>, <bold>1\u00a0kleine letter</bold> en <bold>1\u00a0cijfer</bold>',
  'registerScreen.16years': 'Ik ben 16 jaar of ouder',
  'registerScreen.marketingConsentCopy':
    '<bold>Blijf op de hoogte.</bold> Hoor als eerste over onze aanbiedingen en ons nieuws.',
  'registerScreen.marketingConsent':
    'Stuur mij persoonlijke aanbiedingen en nieuws van de Corvanta-groep* en haar partners.',
  'registerScreen.marketingConsentFooter':
    '*De Corvanta-groep bestaat uit Corvanta International Limited en haar zusterbedrijf Verdel.',
  'registerScreen.cta': 'Account maken',
  'registerScreen.errors': {
    ...NAME_ERRORS,
    email: { enter: INVALID_EMAIL, invalid: INVALID_EMAIL },
    emailConfirm: {
      enter: 'Bevestig je e-mailadres.',
      invalid: INVALID_EMAIL,
      mismatch: 'De e-\u2060mailadressen zijn niet gelijk. Probeer het opnieuw.',
    },
    password: PASSWORD_RULES,
    ageConsent: { required: 'Je moet 16 jaar of ouder zijn om lid te worden van Club Corvanta.' },
  },
  'registerScreen.link.marketingPrivacyPolicy': `Je kunt je keuze op elk moment herzien. Lees [hoe we je gegevens gebruiken](${DOTCOM_URL}/be-nl/newsletters/signup).`,
  'registerScreen.link.privacyPolicy':
    'Door op ‘Account maken’ te tikken, ga ik akkoord met de [algemene voorwaarden](corvanta://dl/navigate/push/TermsAndConditionsScreen) en het [privacybeleid](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'registerScreen.error.lastName': 'Vul je achternaam in.',
  'registerScreen.error.firstName': 'Vul je voornaam in.',
  'registerScreen.error.email': INVALID_EMAIL,
  'registerScreen.CTA.submit': 'Maak een account',
  'registerScreen.CTA.continue': 'Doorgaan',
  'registerScreen.checkbox.offers': `Stuur mij nieuws en aanbiedingen, zoals beschreven in het [privacybeleid](${DOTCOM_URL}/be-nl/privacybeleid).`,
  'registerScreen.checkbox.deals': 'Stuur mij de nieuwste acties.',
  'registerScreen.checkbox.loyalty': 'Ik word graag lid van Club Corvanta',
  'registerScreen.checkbox.marketingPolicy': 'Ik hoor graag van de partners van Corvanta',
  'registerScreen.checkbox.optOut':
    'Je kunt je op elk moment afmelden. Lees ons [privacybeleid](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'changePasswordScreen.errors': CHANGE_PASSWORD_ERRORS,
  'changePasswordScreen.errors.invalid': 'Je huidige wachtwoord klopt niet.',
  'changePasswordScreen.requirements.mustHave': 'Je nieuwe wachtwoord bevat:',
  'changePasswordScreen.requirements.maxLength': 'Minstens twaalf tekens',
  'changePasswordScreen.requirements.upperCase': 'Een hoofdletter',
  'changePasswordScreen.requirements.lowerCase': 'Een kleine letter',
  'changePasswordScreen.requirements.number': 'Een cijfer',
  'changePasswordScreen.strength.weak': 'Zwak',
  'changePasswordScreen.strength.medium': 'Gemiddeld',
  'changePasswordScreen.strength.strong': 'Sterk',
  'forgottenPasswordScreen.title.screen': 'Nieuw wachtwoord',
  'forgottenPasswordScreen.placeholder.email': 'E-mailadres',
  'forgottenPasswordScreen.CTA.send': 'Link sturen',
  'forgottenPasswordScreen.label.forgotPassword':
    'Vul het e-\u2060mailadres van je account in. We sturen je een link naar een beveiligde pagina, waar je een nieuw wachtwoord instelt.',
  'forgottenPasswordScreen.error.email': INVALID_EMAIL,
  'forgotPasswordScreen.label.forgotPassword':
    'Vul je e-\u2060mailadres in. We sturen je een link om een nieuw wachtwoord in te stellen.',
  'forgotPasswordScreen.title.screen': 'Wachtwoord vergeten?',
  'forgotPasswordScreen.placeholder.email': 'E-mailadres',
  'forgotPasswordScreen.CTA.send': 'Versturen',
  'forgotPasswordScreen.errors': {
    email: { enter: 'Vul je e-mailadres in.', invalid: INVALID_EMAIL },
  },
  'verifyPasswordReset.checkInbox':
    'Open onze e-\u2060mail en tik op de knop of de link om een nieuw wachtwoord in te stellen. Zie je de e-\u2060mail niet? Kijk dan ook in je map met ongewenste e-\u2060mail.',
  'verifyPasswordReset.loginAgain':
    'Kom daarna terug naar de app en log in met je nieuwe wachtwoord.',
  'verifyEmail.header': 'Bevestig je e-\u2060mailadres om je account af te ronden',
  'verifyEmail.email': 'We hebben een e-\u2060mail gestuurd naar:',
  'verifyEmail.emailSent': 'De e-mail is verstuurd',
  'verifyEmail.openedInfo':
    'Heb je je e-\u2060mailadres bevestigd? Kom dan terug naar de app en log in.',
  'verifyEmail.info': CHECK_INBOX,
  'verifyEmail.changeEmail': 'E-mailadres wijzigen',
  'verifyEmail.openEmailApp': 'E-mailapp openen',
  'verifyEmail.chooseEmailApp': 'Welke app wil je openen?',
  'verifyEmail.notReceived': 'Geen e-mail gekregen?',
  'verifyEmail.reSendEmail': 'Opnieuw sturen',
  'verifyEmail.successFeedback': 'Je e-mailadres is bevestigd',
  'verifyEmail.noTime': 'Nu geen tijd? Je kunt je e-\u2060mailadres later bevestigen.',
  'authScreen.title': 'Heb je een account?',
  'authScreen.info': 'Log in om sneller te boeken en je boekingen te bekijken of te beheren.',
  'authScreen.CTA.login': 'Inloggen',
  'authScreen.CTA.registerNow': 'Account maken',
  'resetPasswordScreen.pleaseReset': 'Stel een nieuw wachtwoord in',
  'resetPasswordScreen.resetMessage':
    'Met een nieuw wachtwoord krijg je weer toegang tot je Corvanta-account.',
  'resetPasswordScreen.beenBusy': 'We hebben je account nog beter beveiligd.',
  'resetPasswordScreen.cta': 'Nieuw wachtwoord instellen',
  'countrySelectorScreen.subheading.commonCountries': 'Veelgekozen landen',
  'countrySelectorScreen.subheading.allCountries': 'Alle landen',
  'countrySelectorScreen.subheading.results': 'Resultaten',
  'countrySelectorScreen.placeholder.enterSearch': 'Zoek een land',
  'countrySelectorScreen.title': 'Kies een land',
  'countrySelectorScreen.accessibilityHint.itemSelected':
    'Geselecteerd. Dubbeltik om te deselecteren.',
  'countrySelectorScreen.accessibilityHint.itemDeselected': 'Dubbeltik om te selecteren.',
};
