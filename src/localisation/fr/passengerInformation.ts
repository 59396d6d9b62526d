/*
 * Maps the text keys of the passenger information feature to French wording: explanations,
 * completeness banners, ticket availability, form labels and validation messages. The link
 * addresses and the shared error messages are put in once, when the module loads, and the result
 * is exported as one object. Values known only at run time, such as names and counts, stay in the
 * strings as placeholders for the consumer to fill. Nearly all values are plain strings; the
 * form's validation messages are a nested object instead, grouped by field and then by the rule
 * that failed. The type import is erased on compilation, so only the site configuration and the
 * shared texts are needed at run time.
 */
import { DOTCOM_URL } from '@/config/sites';

import type { Translation } from '../texts';
import { INVALID_EMAIL, ONLY_LETTERS, TECHNICAL_PROBLEM } from './shared';

/**
 * Serves two links: the travel document question uses it unchanged, and the accordion link appends
 * '/information-prealable-sur-les-passagers' to it. It therefore has to stay free of a trailing
 * slash and of a query string, or the longer address would break. The slash after the host comes
 * from this template, so DOTCOM_URL is expected without one. The 'be-fr' segment is fixed here,
 * which keeps both links in the same regional section of the site whatever region the user has
 * chosen.
 */
const TRAVEL_DOCUMENTS_PAGE = `${DOTCOM_URL}/be-fr/voyage/en-route/passeports-et-cartes-didentite`;

/**
 * Shown under two keys, the description of the incomplete banner and
 * 'advancePassengerInformationWidget.access', so a new wording reaches both places. It has to make
 * sense without the banner's title, because the widget key uses the sentence by itself. It
 * contains no placeholder, so neither use has to pass in a value.
 */
const COMPLETE_INFORMATION_FOR_TICKETS =
  'Pour accéder à vos billets, complétez d’abord quelques informations sur les voyageurs.';

export const passengerInformation: Translation<'passengerInformation'> = {
  'passengerInformationSelectDetails.api.title': 'Informations préalables sur les voyageurs',
  'passengerInformationSelectDetails.api.description':
    'Complétez les informations préalables (API) de chaque voyageur. Les billets seront ensuite disponibles.',
  'passengerInformationSelectDetails.api.accordion.title': 'Pourquoi est-ce obligatoire ?',
  'passengerInformationSelectDetails.api.accordion.description':
    'Le gouvernement britannique demande ces informations à toute personne qui voyage vers ou depuis le Royaume-Uni.',
  'passengerInformationSelectDetails.api.accordion.link.url': `${TRAVEL_DOCUMENTS_PAGE}/information-prealable-sur-les-passagers`,
  'passengerInformationSelectDetails.api.accordion.link.text': 'En savoir plus',
  'passengerInformationSelectDetails.non.api.title': 'Informations sur les voyageurs',
  'passengerInformationSelectDetails.non.api.description.bold': 'À noter :',
  'passengerInformationSelectDetails.non.api.description.regular':
    'seuls les voyageurs qui ont donné une adresse e-\u2060mail valide ont accès à leur billet.',
  'passengerInformationSelectPassengersList.missingInfo': 'Informations manquantes',
  'passengerInformationSelectPassengersList.infoComplete': 'Informations complètes',
  'passengerInformationBannerComplete.title': 'Informations complètes',
  'passengerInformationBannerIncomplete.title':
    'Informations manquantes ({{complete}}/{{total}} voyageurs)',
  'passengerInformationBannerIncomplete.shortTitle': 'Informations manquantes',
  'passengerInformationBannerIncomplete.description': COMPLETE_INFORMATION_FOR_TICKETS,
  'passengerInformationBannerIncomplete.button': 'Compléter les informations',
  'advancePassengerInformation.bookingConfirmation.textBold': 'informations préalables (API)',
  'advancePassengerInformation.bookingConfirmation.title': 'Comment obtenir vos billets',
  'advancePassengerInformation.bookingConfirmation.text':
    'Dans votre réservation, complétez les <bold>%{api}</bold> de chaque voyageur. Vos billets seront ensuite disponibles.',
  'advancePassengerInformation.bookingConfirmation.buttonText': 'Voir la réservation',
  'advancePassengerInformation.ticketsAvailableSingle':
    'Le billet est disponible pour <bold>1 voyageur</bold>',
  'advancePassengerInformation.ticketsAvailableMultiple':
    'Les billets sont disponibles pour <bold>{{total}} voyageurs</bold>',
  'advancePassengerInformation.ticketsAvailableAll':
    'Les billets sont disponibles pour <bold>tous les voyageurs</bold>',
  'advancePassengerInformation.ticketsDownload': 'Télécharger vos billets',
  'advancePassengerInformation.ticketsView': 'Voir vos billets',
  'advancePassengerInformation.bookingView': 'Voir la réservation',
  'advancePassengerInformation.upcomingBooking.allPassengers': 'Informations manquantes',
  'advancePassengerInformation.upcomingBooking.somePassengers':
    'Informations manquantes ({{notCaptured}}/{{passengers}})',
  'advancePassengerInformationForm.required': 'Informations manquantes',
  'advancePassengerInformationForm.complete': 'Informations complètes',
  'advancePassengerInformationForm.contactDetails': 'Coordonnées',
  'advancePassengerInformationForm.email': 'Adresse e-mail',
  'advancePassengerInformationForm.mobileNumber': 'Numéro de GSM (facultatif)',
  'advancePassengerInformationForm.title': 'Informations préalables sur les voyageurs (API)',
  'advancePassengerInformationForm.description':
    'Recopiez les informations exactement comme sur votre document de voyage.',
  'advancePassengerInformationForm.travelDocumentType': 'Type de document de voyage',
  'advancePassengerInformationForm.travelDocumentNumber': 'Numéro du document de voyage',
  'advancePassengerInformationForm.travelDocumentIssuingCountry': 'Pays de délivrance du document',
  'advancePassengerInformationForm.expiryDate': 'Date d’expiration',
  'advancePassengerInformationForm.select': 'Choisir',
  'advancePassengerInformationForm.firstName': 'Prénom',
  'advancePassengerInformationForm.lastName': 'Nom',
  'advancePassengerInformationForm.nationality': 'Nationalité',
  'advancePassengerInformationForm.gender': 'Sexe',
  'advancePassengerInformationForm.dateOfBirth': 'Date de naissance',
  'advancePassengerInformationForm.warning':
    'Pour des raisons de sécurité, ces informations ne sont pas modifiables. Pour les changer, saisissez-les à nouveau.',
  'advancePassengerInformationForm.warningButton': 'Saisir à nouveau',
  'advancePassengerInformationForm.consent':
    'En continuant, vous confirmez que ces informations sont exactes et que vous pouvez nous communiquer celles des autres voyageurs.',
  'advancePassengerInformationForm.save': 'Enregistrer',
  'advancePassengerInformationForm.success':
    'Informations complètes. Le billet de {{firstName}} {{lastName}} est disponible.',
  'advancePassengerInformationForm.error': TECHNICAL_PROBLEM,
  'advancePassengerInformationForm.contactAndInfantError':
    'Vérifiez les coordonnées et le nom du bébé.',
  'advancePassengerInformationForm.errors': {
    firstName: { enter: 'Saisissez le prénom.', onlyLetters: ONLY_LETTERS },
    lastName: { enter: 'Saisissez le nom.', onlyLetters: ONLY_LETTERS },
    mobileNumber: {
      enter: 'Saisissez un numéro de téléphone.',
      invalid: 'Saisissez un numéro de téléphone valide.',
    },
    nationality: { enter: 'Choisissez la nationalité.' },
    gender: { enter: 'Choisissez le sexe.' },
    email: { enter: 'Saisissez une adresse e-\u2060mail.', invalid: INVALID_EMAIL },
    travelDocumentNumber: { enter: 'Saisissez le numéro du document de voyage.' },
    travelDocumentType: { enter: 'Choisissez le type de document de voyage.' },
    travelDocumentIssuingCountry: { enter: 'Choisissez le pays de délivrance du document.' },
    expiryDate: {
      enter: 'Saisissez la date d’expiration.',
      invalid: 'Saisissez une date d’expiration valide.',
    },
    dateOfBirth: {
      enter: 'Saisissez la date de naissance.',
      invalid: 'Saisissez une date de naissance valide.',
    },
  },
  'advancePassengerInformationForm.detailsExplainer.title':
    'Ces coordonnées nous servent à envoyer votre billet par e-\u2060mail et à vous prévenir en cas de changement, de retard ou de perturbation.',
  'advancePassengerInformationForm.detailsExplainer.action': 'Pourquoi ces coordonnées ?',
  'advancePassengerInformationForm.detailsExplainer.line1':
    'Nous recueillons ces données pour vous envoyer votre billet et pour vous joindre si votre voyage change.',
  'advancePassengerInformationForm.detailsExplainer.line2':
    'Elles seront supprimées au plus tard 48 heures après votre voyage de retour.',
  'advancePassengerInformationForm.detailsExplainer.line3':
    'Nous ne les utilisons pas à des fins commerciales. Nous ne les partageons qu’avec des tiers autorisés, si un incident l’exige.',
  'advancePassengerInformationForm.detailsExplainer.line4':
    'Découvrez comment accéder à vos données dans notre [politique de confidentialité](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'advancePassengerInformationForm.travelDocumentType.linkText':
    'Une carte d’identité suffit-elle ?',
  'advancePassengerInformationForm.travelDocumentType.linkUrl': TRAVEL_DOCUMENTS_PAGE,
  'advancePassengerInformationForm.expiryDate.hint': 'Exemple : 13 5 2031',
  'advancePassengerInformationForm.dateOfBirth.hint': 'Exemple : 13 5 1978',
  'advancePassengerInformationForm.infant.title': 'Ce voyageur est accompagné d’un bébé ?',
  'advancePassengerInformationForm.infant.description':
    'Les bébés de 0 à 3 ans voyagent gratuitement sur les genoux d’un adulte, un seul par adulte. Chaque enfant <bold>doit avoir</bold> son propre passeport.',
  'advancePassengerInformationForm.infant.add': 'Ajouter un bébé',
  'advancePassengerInformationForm.infant.remove': 'Retirer le bébé',
  'advancePassengerInformationForm.error.title': 'Vérifiez ces champs',
  'advancePassengerInformationWidget.access': COMPLETE_INFORMATION_FOR_TICKETS,
  'informationRequired.title': 'Informations manquantes',
  'informationRequired.detail':
    'Complétez d’abord les informations de ce voyageur pour accéder à son billet.',
  'informationRequired.button': 'Compléter',
};
