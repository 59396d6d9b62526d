/*
 * Supplies the Dutch texts for collecting passenger details: the explanation of why they are
 * required, the form with its field errors, and the banners that report which travellers are still
 * incomplete. The texts follow one flow, in which details are requested, entered and saved, after
 * which tickets become available. Error wording for names, e-mail and technical trouble comes from
 * ./shared, so it stays the same wherever those constants are used. The page addresses are
 * assembled from the site's base address when the module loads. Two of them, and one sentence of
 * the form, have a different version for the Netherlands in nlNL.ts.
 */
import { DOTCOM_URL } from '@/config/sites';

import type { Translation } from '../texts';
import { INVALID_EMAIL, NAME_ERRORS, TECHNICAL_PROBLEM } from './shared';

/**
 * Used by the banner for incomplete details and by the widget that guards access to the tickets,
 * both of which speak about the tickets of a whole booking. informationRequired.detail looks
 * almost identical but ends in "dit ticket" because it concerns a single one, so it can't be
 * replaced by this constant. When the request is reworded, change that string as well, or
 * travellers will read two different versions of the same message.
 */
const COMPLETE_INFORMATION_FOR_TICKETS =
  'Vul nog een paar reizigersgegevens in, dan krijg je toegang tot je tickets.';

/**
 * Serves as a link in its own right, for the question about identity cards, and as the parent of
 * the page about passenger details, whose address adds one more segment. It therefore must not end
 * in a slash, or the longer address would contain a double one. The market segment in the path is
 * Belgian; nlNL.ts lists both link keys among the pages it moves to the Dutch market, and that
 * replacement looks for a segment with a slash on each side.
 */
const TRAVEL_DOCUMENTS_PAGE = `${DOTCOM_URL}/be-nl/reisinformatie/je-reis/reisdocumenten`;

export const passengerInformation: Translation<'passengerInformation'> = {
  'passengerInformationSelectDetails.api.title': 'Reizigersgegevens (API)',
  'passengerInformationSelectDetails.api.description':
    'Vul voor elke reiziger de API-gegevens in (Advance Passenger Information). Daarna krijg je de tickets.',
  'passengerInformationSelectDetails.api.accordion.title': 'Waarom is dit verplicht?',
  'passengerInformationSelectDetails.api.accordion.description':
    'De Britse overheid vraagt deze gegevens aan iedereen die van of naar het Verenigd Koninkrijk reist.',
  'passengerInformationSelectDetails.api.accordion.link.url': `${TRAVEL_DOCUMENTS_PAGE}/reizigersgegevens-api`,
  'passengerInformationSelectDetails.api.accordion.link.text': 'Meer info',
  'passengerInformationSelectDetails.non.api.title': 'Reizigersgegevens',
  'passengerInformationSelectDetails.non.api.description.bold': 'Let op:',
  'passengerInformationSelectDetails.non.api.description.regular':
    'alleen reizigers met een geldig e-\u2060mailadres krijgen hun ticket.',
  'passengerInformationSelectPassengersList.missingInfo': 'Gegevens nodig',
  'passengerInformationSelectPassengersList.infoComplete': 'Gegevens compleet',
  'passengerInformationBannerComplete.title': 'Reizigersgegevens compleet',
  'passengerInformationBannerIncomplete.title': 'Gegevens nodig ({{complete}}/{{total}} reizigers)',
  'passengerInformationBannerIncomplete.shortTitle': 'Gegevens nodig',
  'passengerInformationBannerIncomplete.description': COMPLETE_INFORMATION_FOR_TICKETS,
  'passengerInformationBannerIncomplete.button': 'Gegevens invullen',
  'advancePassengerInformation.bookingConfirmation.textBold': 'reizigersgegevens (API)',
  'advancePassengerInformation.bookingConfirmation.title': 'Zo krijg je je tickets',
  'advancePassengerInformation.bookingConfirmation.text':
    'Vul in je boeking voor elke reiziger de <bold>%{api}</bold> in. Daarna staan je tickets klaar.',
  'advancePassengerInformation.bookingConfirmation.buttonText': 'Naar je boeking',
  'advancePassengerInformation.ticketsAvailableSingle':
    'Er zijn tickets voor <bold>1 reiziger</bold>',
  'advancePassengerInformation.ticketsAvailableMultiple':
    'Er zijn tickets voor <bold>{{total}} reizigers</bold>',
  'advancePassengerInformation.ticketsAvailableAll':
    'Er zijn tickets voor <bold>alle reizigers</bold>',
  'advancePassengerInformation.ticketsDownload': 'Tickets downloaden',
  'advancePassengerInformation.ticketsView': 'Tickets bekijken',
  'advancePassengerInformation.bookingView': 'Boeking bekijken',
  'advancePassengerInformation.upcomingBooking.allPassengers': 'Reizigersgegevens nodig',
  'advancePassengerInformation.upcomingBooking.somePassengers':
    'Reizigersgegevens nodig ({{notCaptured}}/{{passengers}})',
  'advancePassengerInformationForm.required': 'Gegevens nodig',
  'advancePassengerInformationForm.complete': 'Gegevens compleet',
  'advancePassengerInformationForm.contactDetails': 'Contactgegevens',
  'advancePassengerInformationForm.email': 'E-mailadres',
  'advancePassengerInformationForm.mobileNumber': 'Mobiel nummer (optioneel)',
  'advancePassengerInformationForm.title': 'Reizigersgegevens (API)',
  'advancePassengerInformationForm.description':
    'Vul alles precies in zoals het in je reisdocument staat.',
  'advancePassengerInformationForm.travelDocumentType': 'Soort reisdocument',
  'advancePassengerInformationForm.travelDocumentNumber': 'Nummer van je reisdocument',
  'advancePassengerInformationForm.travelDocumentIssuingCountry': 'Land van afgifte',
  'advancePassengerInformationForm.expiryDate': 'Vervaldatum',
  'advancePassengerInformationForm.select': 'Kies',
  'advancePassengerInformationForm.firstName': 'Voornaam',
  'advancePassengerInformationForm.lastName': 'Achternaam',
  'advancePassengerInformationForm.nationality': 'Nationaliteit',
  'advancePassengerInformationForm.gender': 'Geslacht',
  'advancePassengerInformationForm.dateOfBirth': 'Geboortedatum',
  'advancePassengerInformationForm.warning':
    'Om veiligheidsredenen kun je deze gegevens niet aanpassen. Wil je iets wijzigen? Vul ze dan opnieuw in.',
  'advancePassengerInformationForm.warningButton': 'Gegevens opnieuw invullen',
  'advancePassengerInformationForm.consent':
    'Als je doorgaat, bevestig je dat deze gegevens kloppen en dat je ons de gegevens van de andere reizigers mag geven.',
  'advancePassengerInformationForm.save': 'Opslaan',
  'advancePassengerInformationForm.success':
    'Gegevens compleet. Het ticket van {{firstName}} {{lastName}} staat klaar.',
  'advancePassengerInformationForm.error': TECHNICAL_PROBLEM,
  'advancePassengerInformationForm.contactAndInfantError':
    'Controleer de contactgegevens en de naam van de baby.',
  'advancePassengerInformationForm.errors': {
    ...NAME_ERRORS,
    mobileNumber: {
      enter: 'Vul een telefoonnummer in.',
      invalid: 'Vul een geldig telefoonnummer in.',
    },
    nationality: { enter: 'Kies een nationaliteit.' },
    gender: { enter: 'Kies een geslacht.' },
    email: { enter: 'Vul een e-mailadres in.', invalid: INVALID_EMAIL },
    travelDocumentNumber: { enter: 'Vul het nummer van het reisdocument in.' },
    travelDocumentType: { enter: 'Kies een soort reisdocument.' },
    travelDocumentIssuingCountry: { enter: 'Kies het land van afgifte.' },
    expiryDate: {
      enter: 'Vul de vervaldatum in.',
      invalid: 'Vul een geldige vervaldatum in.',
    },
    dateOfBirth: {
      enter: 'Vul een geboortedatum in.',
      invalid: 'Vul een geldige geboortedatum in.',
    },
  },
  'advancePassengerInformationForm.detailsExplainer.title':
    'Met deze gegevens mailen we je ticket en waarschuwen we je bij wijzigingen, vertraging en hinder.',
  'advancePassengerInformationForm.detailsExplainer.action': 'Waarom vragen we dit?',
  'advancePassengerInformationForm.detailsExplainer.line1':
    'We vragen deze gegevens om je ticket te sturen en om je te bereiken als er iets verandert aan je reis.',
  'advancePassengerInformationForm.detailsExplainer.line2':
    'We verwijderen deze gegevens uiterlijk 48 uur na je terugreis.',
  'advancePassengerInformationForm.detailsExplainer.line3':
    'We gebruiken ze niet voor marketing. We delen ze alleen met bevoegde derden als dat bij een incident nodig is.',
  'advancePassengerInformationForm.detailsExplainer.line4':
    'In ons [privacybeleid](corvanta://dl/navigate/push/PrivacyPolicyScreen) lees je hoe je je gegevens kunt inzien.',
  'advancePassengerInformationForm.travelDocumentType.linkText':
    'Mag je met je identiteitskaart reizen?',
  'advancePassengerInformationForm.travelDocumentType.linkUrl': TRAVEL_DOCUMENTS_PAGE,
  'advancePassengerInformationForm.expiryDate.hint': 'Bijvoorbeeld 13 5 2031',
  'advancePassengerInformationForm.dateOfBirth.hint': 'Bijvoorbeeld 13 5 1978',
  'advancePassengerInformationForm.infant.title': 'Reist er een baby mee?',
  'advancePassengerInformationForm.infant.description':
    'Kinderen van 0 tot en met 3 jaar reizen gratis bij een volwassene op schoot, één per volwassene. Elk kind <bold>moet</bold> een eigen paspoort hebben.',
  'advancePassengerInformationForm.infant.add': 'Baby toevoegen',
  'advancePassengerInformationForm.infant.remove': 'Baby verwijderen',
  'advancePassengerInformationForm.error.title': 'Controleer deze velden',
  'advancePassengerInformationWidget.access': COMPLETE_INFORMATION_FOR_TICKETS,
  'informationRequired.title': 'Gegevens nodig',
  'informationRequired.detail':
    'Vul nog een paar reizigersgegevens in, dan krijg je toegang tot dit ticket.',
  'informationRequired.button': 'Gegevens invullen',
};
