/*
 * Provides the English wording for getting into an account: logging in, registering, verifying an
 * email address, resetting or changing a password, and choosing a country. Labels and messages are
 * strings under dotted keys, while the validation messages of a form are nested objects, keyed by
 * field and then by the rule that failed. The email and password messages that forms share are
 * constants, read when the table is built at module load. Some texts carry links inside square and
 * round brackets, which lead either to a screen of the app or to a page on the configured website.
 */
import { DOTCOM_URL } from '@/config/sites';

import type { Texts } from '../texts';

/**
 * Fills three slots of registerScreen.errors: enter and invalid for the email, and invalid for its
 * confirmation. An empty email and a malformed one therefore give the same message, while an empty
 * confirmation and a mismatch have wording of their own. The single keys
 * registerScreen.error.email and forgottenPasswordScreen.error.email spell out a similar sentence
 * with a full stop; they don't read this constant, so a rewording has to be repeated there.
 */
const INVALID_EMAIL = 'Please enter a valid email address';

/**
 * Maps each password rule to the message for breaking it; the property names are what a form looks
 * up, so renaming one changes both forms that use the object. Registration refers to this very
 * object, while the change password errors copy its entries into a larger one. Both length rules
 * are present, and which applies is not decided here: a password of ten characters meets
 * eightCharacters but not twelveCharacters. The registration hints show the same two sets, one
 * asking for 8 characters and a symbol, the other for 12 characters and no symbol.
 */
const PASSWORD_RULES = {
  enter: 'Please enter a valid password',
  eightCharacters: 'At least 8 characters long',
  twelveCharacters: 'At least 12 characters long',
  lowerCase: 'Please include a lowercase character.',
  upperCase: 'Please include an uppercase character.',
  number: 'Please include a number.',
  symbol: 'Please include a symbol.',
  noWhitespace: 'Sorry, you can’t include spaces in your password',
};

/**
 * Keys that look alike are distinct: registerScreen.error.* are single strings beside the nested
 * registerScreen.errors, and forgottenPasswordScreen and forgotPasswordScreen each have their own
 * texts. In changePasswordScreen.errors, password.invalid concerns the new password, while the
 * separate key changePasswordScreen.errors.invalid concerns the current one. Order matters around
 * the spread of PASSWORD_RULES: an entry of the same name there would replace the invalid written
 * before it, but would lose to failedRequirement and technicalIssues after it. The minimum age of
 * 16 stands in both the checkbox label and the ageConsent error, so change them together. Texts
 * with a straight apostrophe need double quotes.
 */
export const signIn: Texts<'signIn'> = {
  'loginScreen.title.welcome': 'Welcome',
  'loginScreen.label.info': 'Log in to see your bookings and your points.',
  'loginScreen.label.or': 'Or',
  'loginScreen.placeholder.email': 'Email',
  'loginScreen.placeholder.password': 'Password',
  'loginScreen.CTA.submit': 'Log in',
  'loginScreen.CTA.forgotPassword': 'Forgotten your password?',
  'loginScreen.CTA.createAccount': 'Create an account',
  'loginScreen.CTA.joinNow': 'Join now',
  'loginScreen.link.skipAndContinue': 'Skip and continue',
  'loginScreen.errors': {
    email: { enter: 'Please enter your email address.', invalid: 'Invalid email format' },
    password: { enter: 'Please enter your password.' },
  },
  'loginScreen.noAccount': 'No account?',
  'loginScreen.feedback.forgotPasswordSuccess':
    'We’ve sent you an email with a link to reset your password.',
  'loginScreen.list.saveDetails': 'Save your details for a faster checkout',
  'loginScreen.list.earnPoints': 'Earn points to spend on free or discounted Corvanta tickets.',
  'cognito.error.loginInvalidEmailOrPassword':
    "Sorry, we don't recognise that username or password.",
  'cognito.error.serviceError': 'Sorry, something went wrong. Please try again later.',
  'cognito.error.userNameExists':
    'It looks like you already have a Corvanta account. Would you like to [reset your password](corvanta://dl/navigate/push/ForgottenPasswordScreen)?',
  'cognito.error.tooManyLoginAttemptsError':
    'Sorry, you’ve had too many failed login attempts. Please try again later.',
  'cognito.error.profileMismatch': "(CODE: 'PROFILE_MISMATCH')",
  'registerScreen.title.screen': 'Create an account',
  'registerScreen.placeholder.password': 'Password',
  'registerScreen.placeholder.lastName': 'Last name',
  'registerScreen.placeholder.firstName': 'First name',
  'registerScreen.placeholder.email': 'Email',
  'registerScreen.placeholder.emailConfirm': 'Confirm email',
  'registerScreen.title':
    'Earn points to spend on free or discounted tickets, and enjoy exclusive offers throughout the year.',
  'registerScreen.passwordRequirements':
    'At least <bold>8 characters</bold> with <bold>1 uppercase</bold>, <bold>1 lowercase</bold>, <bold>1 symbol</bold> and <bold>1 number</bold>',
  'registerScreen.passwordRequirementsUpdated':
    'At least <bold>12 characters</bold> with <bold>1 uppercase</bold>, <bold>1 lowercase</bold> and <bold>1 number</bold>',
  'registerScreen.16years': 'I am 16 years or over',
  'registerScreen.marketingConsentCopy':
    '<bold>Stay in touch.</bold> Be the first to hear about our offers and news.',
  'registerScreen.marketingConsent':
    'I’d like to receive personalised offers and news from the Corvanta Group* and its partners.',
  'registerScreen.marketingConsentFooter':
    '*The Corvanta Group is Corvanta International Limited and its sister company Verdel.',
  'registerScreen.cta': 'Register',
  'registerScreen.errors': {
    firstName: {
      enter: 'First name is required',
      onlyLetters: "Sorry, we can't accept special characters",
    },
    lastName: {
      enter: 'Last name is required',
      onlyLetters: "Sorry, we can't accept special characters",
    },
    email: { enter: INVALID_EMAIL, invalid: INVALID_EMAIL },
    emailConfirm: {
      enter: 'Please confirm your email address.',
      invalid: INVALID_EMAIL,
      mismatch: 'Your emails don’t match. Please try again.',
    },
    password: PASSWORD_RULES,
    ageConsent: { required: 'You need to be 16 or over to join Club Corvanta' },
  },
  'registerScreen.link.marketingPrivacyPolicy': `You can change your mind at any time. Find out [how we use your details](${DOTCOM_URL}/uk-en/newsletters/signup).`,
  'registerScreen.link.privacyPolicy':
    'By tapping ‘Register’ I accept the [Terms and conditions](corvanta://dl/navigate/push/TermsAndConditionsScreen) and [Privacy Policy](corvanta://dl/navigate/push/PrivacyPolicyScreen)',
  'registerScreen.error.lastName': 'Please enter your last name.',
  'registerScreen.error.firstName': 'Please enter your first name.',
  'registerScreen.error.email': 'Please enter a valid email address.',
  'registerScreen.CTA.submit': 'Create an account',
  'registerScreen.CTA.continue': 'Continue',
  'registerScreen.checkbox.offers': `Send me news and offers, as our [privacy policy](${DOTCOM_URL}/uk-en/privacy-policy) describes.`,
  'registerScreen.checkbox.deals': 'Send me the latest deals.',
  'registerScreen.checkbox.loyalty': 'I’d like to join Club Corvanta',
  'registerScreen.checkbox.marketingPolicy': 'I’d like to hear from Corvanta’s partners',
  'registerScreen.checkbox.optOut':
    'You can opt out at any time. Read our [Privacy Policy](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'changePasswordScreen.errors': {
    currentPassword: { enter: 'Please enter a valid password' },
    password: {
      invalid: 'Your password is invalid.',
      ...PASSWORD_RULES,
      failedRequirement: 'Your password doesn’t meet all the requirements.',
      technicalIssues: 'Sorry, we couldn’t change your password. Please try again later.',
    },
  },
  'changePasswordScreen.errors.invalid': 'Your current password is invalid.',
  'changePasswordScreen.requirements.mustHave': 'Your new password must:',
  'changePasswordScreen.requirements.maxLength': 'Be at least twelve characters long',
  'changePasswordScreen.requirements.upperCase': 'Include an uppercase letter',
  'changePasswordScreen.requirements.lowerCase': 'Include a lowercase letter',
  'changePasswordScreen.requirements.number': 'Include a number',
  'changePasswordScreen.strength.weak': 'Weak',
  'changePasswordScreen.strength.medium': 'Medium',
  'changePasswordScreen.strength.strong': 'Strong',
  'forgottenPasswordScreen.title.screen': 'Reset your password',
  'forgottenPasswordScreen.placeholder.email': 'Email',
  'forgottenPasswordScreen.CTA.send': 'Send reset link',
  'forgottenPasswordScreen.label.forgotPassword':
    'Enter the email you use for your account and we will send you a link to a secure page where you can create your new password.',
  'forgottenPasswordScreen.error.email': 'Please enter a valid email address.',
  'forgotPasswordScreen.label.forgotPassword':
    'Enter your email address, and we’ll send you a link to reset your password.',
  'forgotPasswordScreen.title.screen': 'Forgotten your password?',
  'forgotPasswordScreen.placeholder.email': 'Email',
  'forgotPasswordScreen.CTA.send': 'Send',
  'forgotPasswordScreen.errors': {
    email: { enter: 'Please enter your email address.', invalid: 'Invalid email format' },
  },
  'verifyPasswordReset.checkInbox':
    'Please check your inbox and click the button or link in the email to verify your address. Make sure you check your junk folder if you can’t find our email.',
  'verifyPasswordReset.loginAgain': "Come back and log in once you've verified your email.",
  'verifyEmail.header': 'Verify your email address to complete your registration',
  'verifyEmail.email': "We've sent an email to:",
  'verifyEmail.emailSent': 'An email has been sent',
  'verifyEmail.openedInfo':
    'Once your email address is verified, you can return to the app to login.',
  'verifyEmail.info':
    'Please check your inbox and click the button or link in the email to verify your address. Make sure you check your spam folder if you can’t find our email.',
  'verifyEmail.changeEmail': 'Change email address',
  'verifyEmail.openEmailApp': 'Open email application',
  'verifyEmail.chooseEmailApp': 'What app would you like to open?',
  'verifyEmail.notReceived': 'Didn’t get the email?',
  'verifyEmail.reSendEmail': 'Send again',
  'verifyEmail.successFeedback': 'Your email address is verified',
  'verifyEmail.noTime': 'No time now? You can verify your email address later.',
  'authScreen.title': 'Have an account?',
  'authScreen.info': 'Log in for a faster checkout and to view or manage your bookings.',
  'authScreen.CTA.login': 'Log in',
  'authScreen.CTA.registerNow': 'Join now',
  'resetPasswordScreen.pleaseReset': 'Please reset your password',
  'resetPasswordScreen.resetMessage':
    'To access your Corvanta account you’ll need to set a new password.',
  'resetPasswordScreen.beenBusy': 'We’ve been busy making your account more secure.',
  'resetPasswordScreen.cta': 'Reset password',
  'countrySelectorScreen.subheading.commonCountries': 'Common countries',
  'countrySelectorScreen.subheading.allCountries': 'All countries',
  'countrySelectorScreen.subheading.results': 'Results',
  'countrySelectorScreen.placeholder.enterSearch': 'Search for a country',
  'countrySelectorScreen.title': 'Select a country',
  'countrySelectorScreen.accessibilityHint.itemSelected': 'Selected. Double tap to deselect.',
  'countrySelectorScreen.accessibilityHint.itemDeselected': 'Double tap to select.',
};
