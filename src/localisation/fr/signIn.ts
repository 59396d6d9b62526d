/*
 * Holds the French wording for account access: login, registration, email confirmation, forgotten,
 * reset and changed passwords, and the country selector. Messages that recur are constants, either
 * local or imported from the shared texts, and are placed into the exported object when the module
 * loads. Validation messages sit in nested objects, read by field and then by failed rule, for
 * example 'loginScreen.errors', then email, then invalid. Other entries are flat strings, some of
 * which carry <bold> tags or links in the form [text](address). In such links only the bracketed
 * part is wording; the address decides where a tap leads and must survive translation unchanged.
 */
import { DOTCOM_URL } from '@/config/sites';

import type { Translation } from '../texts';
import { INVALID_EMAIL, ONLY_LETTERS, SOMETHING_WENT_WRONG } from './shared';

/**
 * Message for an email field left empty, used by 'loginScreen.errors' and
 * 'forgotPasswordScreen.errors', where a malformed address gets INVALID_EMAIL instead.
 * Registration does not use it: there the enter and invalid rules share INVALID_EMAIL, so an empty
 * field and a mistyped address read the same.
 */
const ENTER_EMAIL = 'Saisissez votre adresse e-\u2060mail.';

/**
 * Used by 'verifyEmail.info' alone. The password reset flow has a near twin in
 * 'verifyPasswordReset.checkInbox', which is written out separately because its button leads to
 * choosing a new password, not to confirming an address. A change to the shared part, such as the
 * advice about the junk folder, has to be made in both.
 */
const CHECK_INBOX =
  'Ouvrez votre messagerie et appuyez sur le bouton ou le lien de notre e-\u2060mail pour confirmer votre adresse. Vous ne le trouvez pas ? Regardez aussi dans le courrier indésirable.';

/**
 * One message per password rule, used by registration as it stands and by the change password
 * screen through a spread. The spread copies the entries into a new object, so failedRequirement
 * and technicalIssues, added there, do not appear in the registration errors. A rule added here
 * reaches both screens. Both minimum lengths are present, so this object does not settle which one
 * applies; that choice belongs to the code that reads a message. A password of 10 characters, for
 * instance, meets eightCharacters but not twelveCharacters.
 */
const PASSWORD_RULES = {
  enter: 'Saisissez un mot de passe valide.',
  eightCharacters: 'Choisissez au moins 8 caractères.',
  twelveCharacters: 'Choisissez au moins 12 caractères.',
  lowerCase: 'Ajoutez une minuscule.',
  upperCase: 'Ajoutez une majuscule.',
  number: 'Ajoutez un chiffre.',
  symbol: 'Ajoutez un symbole.',
  noWhitespace: 'Les espaces ne sont pas acceptés.',
};

/**
 * Several texts depend on one another. 'registerScreen.link.privacyPolicy' quotes the button label
 * « Créer un compte », so renaming the button means editing that sentence too. The asterisk in
 * 'marketingConsent' points to the one that opens 'marketingConsentFooter'. The requirements of
 * 'changePasswordScreen' are fragments that complete 'doit contenir :', hence no full stops.
 * 'forgottenPasswordScreen' and 'forgotPasswordScreen' are separate key families with different
 * wording and error shapes, a plain string in the first and a nested object in the second, so an
 * edit to one does not reach the other. Entries that insert DOTCOM_URL need backticks; in ordinary
 * quotes the expression would be displayed literally.
 */
export const signIn: Translation<'signIn'> = {
  'loginScreen.title.welcome': 'Bienvenue',
  'loginScreen.label.info': 'Connectez-vous pour voir vos réservations et vos points.',
  'loginScreen.label.or': 'Ou',
  'loginScreen.placeholder.email': 'Adresse e-mail',
  'loginScreen.placeholder.password': 'Mot de passe',
  'loginScreen.CTA.submit': 'Se connecter',
  'loginScreen.CTA.forgotPassword': 'Mot de passe oublié ?',
  'loginScreen.CTA.createAccount': 'Créer un compte',
  'loginScreen.CTA.joinNow': 'Créer un compte',
  'loginScreen.link.skipAndContinue': 'Passer et continuer',
  'loginScreen.errors': {
    email: { enter: ENTER_EMAIL, invalid: INVALID_EMAIL },
    password: { enter: 'Saisissez votre mot de passe.' },
  },
  'loginScreen.noAccount': 'Pas encore de compte ?',
  'loginScreen.feedback.forgotPasswordSuccess':
    'Nous vous avons envoyé un e-\u2060mail avec un lien pour réinitialiser votre mot de passe.',
  'loginScreen.list.saveDetails': 'Enregistrez vos informations pour payer plus vite',
  'loginScreen.list.earnPoints': 'Cumulez des points pour voyager gratuitement ou à prix réduit',
  'cognito.error.loginInvalidEmailOrPassword':
    'Adresse e-\u2060mail ou mot de passe incorrect. Vérifiez et réessayez.',
  'cognito.error.serviceError': SOMETHING_WENT_WRONG,
  'cognito.error.userNameExists':
    'Vous avez sans doute déjà un compte Corvanta. Voulez-vous [réinitialiser votre mot de passe](corvanta://dl/navigate/push/ForgottenPasswordScreen) ?',
  'cognito.error.tooManyLoginAttemptsError':
    'Trop de tentatives de connexion ont échoué. Réessayez plus tard.',
  'cognito.error.profileMismatch': "(CODE: 'PROFILE_MISMATCH')",
  'registerScreen.title.screen': 'Créer un compte',
  'registerScreen.placeholder.password': 'Mot de passe',
  'registerScreen.placeholder.lastName': 'Nom',
  'registerScreen.placeholder.firstName': 'Prénom',
  'registerScreen.placeholder.email': 'Adresse e-mail',
  'registerScreen.placeholder.emailConfirm': 'Confirmez l’adresse e-mail',
  'registerScreen.title':
    'Cumulez des points pour voyager gratuitement ou à prix réduit, et profitez d’offres exclusives toute l’année.',
  'registerScreen.passwordRequirements':
    'Au moins <bold>8 caractères</bold>, dont <bold>1 majuscule</bold>, <bold>1 minuscule</bold>, <bold>1 symbole</bold> et <bold>1 chiffre</bold>',
  'registerScreen.passwordRequirementsUpdated':
    'Au moins <bold>12 caractères</bold>, dont <bold>1 majuscule</bold>, <bold>1 minuscule</bold> et <bold>1 chiffre</bold>',
  'registerScreen.16years': 'J’ai 16 ans ou plus',
  'registerScreen.marketingConsentCopy':
    '<bold>Restons en contact.</bold> Découvrez nos offres et nos actualités en premier.',
  'registerScreen.marketingConsent':
    'Je souhaite recevoir des offres personnalisées et des actualités du groupe Corvanta* et de ses partenaires.',
  'registerScreen.marketingConsentFooter':
    '*Le groupe Corvanta réunit Corvanta International Limited et sa société sœur Verdel.',
  'registerScreen.cta': 'Créer un compte',
  'registerScreen.errors': {
    firstName: { enter: 'Saisissez votre prénom.', onlyLetters: ONLY_LETTERS },
    lastName: { enter: 'Saisissez votre nom.', onlyLetters: ONLY_LETTERS },
    email: { enter: INVALID_EMAIL, invalid: INVALID_EMAIL },
    emailConfirm: {
      enter: 'Confirmez votre adresse e-mail.',
      invalid: INVALID_EMAIL,
      mismatch: 'Les deux adresses e-\u2060mail sont différentes. Vérifiez-les.',
    },
    password: PASSWORD_RULES,
    ageConsent: { required: 'Vous devez avoir 16 ans ou plus pour rejoindre le Club Corvanta.' },
  },
  'registerScreen.link.marketingPrivacyPolicy': `Vous pouvez changer d’avis à tout moment. Découvrez [comment nous utilisons vos données](${DOTCOM_URL}/fr-fr/newsletters/signup).`,
  'registerScreen.link.privacyPolicy':
    'En appuyant sur « Créer un compte », j’accepte les [conditions générales](corvanta://dl/navigate/push/TermsAndConditionsScreen) et la [politique de confidentialité](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'registerScreen.error.lastName': 'Saisissez votre nom.',
  'registerScreen.error.firstName': 'Saisissez votre prénom.',
  'registerScreen.error.email': INVALID_EMAIL,
  'registerScreen.CTA.submit': 'Créer un compte',
  'registerScreen.CTA.continue': 'Continuer',
  'registerScreen.checkbox.offers': `Envoyez-moi des actualités et des offres, comme le décrit votre [politique de confidentialité](${DOTCOM_URL}/fr-fr/confidentialite-des-donnees).`,
  'registerScreen.checkbox.deals': 'Envoyez-moi les derniers bons plans.',
  'registerScreen.checkbox.loyalty': 'Je souhaite rejoindre le Club Corvanta',
  'registerScreen.checkbox.marketingPolicy':
    'Je souhaite recevoir des messages des partenaires de Corvanta',
  'registerScreen.checkbox.optOut':
    'Vous pouvez vous désinscrire à tout moment. Lisez notre [politique de confidentialité](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'changePasswordScreen.errors': {
    currentPassword: { enter: 'Saisissez votre mot de passe actuel.' },
    password: {
      ...PASSWORD_RULES,
      failedRequirement: 'Votre mot de passe ne remplit pas toutes les conditions.',
      technicalIssues:
        'Désolés, nous n’avons pas pu changer votre mot de passe. Réessayez plus tard.',
    },
  },
  'changePasswordScreen.errors.invalid': 'Votre mot de passe actuel est incorrect.',
  'changePasswordScreen.requirements.mustHave': 'Votre nouveau mot de passe doit contenir :',
  'changePasswordScreen.requirements.maxLength': 'Au moins douze caractères',
  'changePasswordScreen.requirements.upperCase': 'Une majuscule',
  'changePasswordScreen.requirements.lowerCase': 'Une minuscule',
  'changePasswordScreen.requirements.number': 'Un chiffre',
  'changePasswordScreen.strength.weak': 'Faible',
  'changePasswordScreen.strength.medium': 'Moyen',
  'changePasswordScreen.strength.strong': 'Fort',
  'forgottenPasswordScreen.title.screen': 'Mot de passe oublié',
  'forgottenPasswordScreen.placeholder.email': 'Adresse e-mail',
  'forgottenPasswordScreen.CTA.send': 'Envoyer le lien',
  'forgottenPasswordScreen.label.forgotPassword':
    'Saisissez l’adresse e-\u2060mail de votre compte. Nous vous enverrons un lien vers une page sécurisée où vous pourrez choisir un nouveau mot de passe.',
  'forgottenPasswordScreen.error.email': INVALID_EMAIL,
  'forgotPasswordScreen.label.forgotPassword':
    'Saisissez votre adresse e-\u2060mail : nous vous enverrons un lien pour réinitialiser votre mot de passe.',
  'forgotPasswordScreen.title.screen': 'Mot de passe oublié ?',
  'forgotPasswordScreen.placeholder.email': 'Adresse e-mail',
  'forgotPasswordScreen.CTA.send': 'Envoyer',
  'forgotPasswordScreen.errors': { email: { enter: ENTER_EMAIL, invalid: INVALID_EMAIL } },
  'verifyPasswordReset.checkInbox':
    'Ouvrez votre messagerie et appuyez sur le bouton ou le lien de notre e-\u2060mail pour choisir un nouveau mot de passe. Vous ne le trouvez pas ? Regardez aussi dans le courrier indésirable.',
  'verifyPasswordReset.loginAgain':
    'Revenez ensuite vous connecter avec votre nouveau mot de passe.',
  'verifyEmail.header': 'Confirmez votre adresse e-\u2060mail pour terminer votre inscription',
  'verifyEmail.email': 'Nous avons envoyé un e-mail à :',
  'verifyEmail.emailSent': 'L’e-mail est parti',
  'verifyEmail.openedInfo':
    'Une fois votre adresse e-\u2060mail confirmée, revenez dans l’application pour vous connecter.',
  'verifyEmail.info': CHECK_INBOX,
  'verifyEmail.changeEmail': 'Changer d’adresse e-mail',
  'verifyEmail.openEmailApp': 'Ouvrir la messagerie',
  'verifyEmail.chooseEmailApp': 'Quelle application souhaitez-vous ouvrir ?',
  'verifyEmail.notReceived': 'Pas reçu l’e-mail ?',
  'verifyEmail.reSendEmail': 'Renvoyer',
  'verifyEmail.successFeedback': 'Votre adresse e-mail est confirmée',
  'verifyEmail.noTime':
    'Pas le temps maintenant ? Vous pourrez confirmer votre adresse e-\u2060mail plus tard.',
  'authScreen.title': 'Vous avez un compte ?',
  'authScreen.info': 'Connectez-vous pour payer plus vite et pour voir ou gérer vos réservations.',
  'authScreen.CTA.login': 'Se connecter',
  'authScreen.CTA.registerNow': 'Créer un compte',
  'resetPasswordScreen.pleaseReset': 'Choisissez un nouveau mot de passe',
  'resetPasswordScreen.resetMessage':
    'Il vous faut un nouveau mot de passe pour accéder à votre compte Corvanta.',
  'resetPasswordScreen.beenBusy': 'Nous avons renforcé la sécurité de votre compte.',
  'resetPasswordScreen.cta': 'Réinitialiser',
  'countrySelectorScreen.subheading.commonCountries': 'Pays les plus choisis',
  'countrySelectorScreen.subheading.allCountries': 'Tous les pays',
  'countrySelectorScreen.subheading.results': 'Résultats',
  'countrySelectorScreen.placeholder.enterSearch': 'Rechercher un pays',
  'countrySelectorScreen.title': 'Choisissez un pays',
  'countrySelectorScreen.accessibilityHint.itemSelected':
    'Sélectionné. Appuyez deux fois pour désélectionner.',
  'countrySelectorScreen.accessibilityHint.itemDeselected': 'Appuyez deux fois pour sélectionner.',
};
