/*
 * Supplies the German wording for collecting passenger details before tickets are released:
 * choosing a traveller, filling in the form, the error messages, and the banners and notices that
 * report what is still missing. A few phrases and one page address are constants because several
 * keys need them, while general errors for names, e-mail addresses and technical problems come
 * from the shared module. Most entries are plain strings, but the form's errors are a nested
 * object grouped by field. The constants must stay above the table, which reads them as the module
 * loads.
 */
import { DOTCOM_URL } from '@/config/sites';

import type { Translation } from '../texts';
import { INVALID_EMAIL, NAME_ERRORS, TECHNICAL_PROBLEM } from './shared';

/**
 * Serves as the title of the selection step and of the form, and as the bold text for the booking
 * confirmation. The confirmation sentence has an %{api} placeholder inside bold tags, right after
 * the plural article "die"; with this term filled in it reads "die Vorab-Angaben (API)". A
 * replacement therefore has to work both as a heading and as a plural noun within that sentence.
 * The description in the selection step spells out the abbreviation for the reader.
 */
const ADVANCE_INFORMATION = 'Vorab-Angaben (API)';

/**
 * Used by the banner for incomplete details and by the widget, both of which speak of the
 * traveller's tickets in the plural. The similar sentence under informationRequired.detail is
 * written out separately because it refers to one particular ticket, so a change of tone here
 * should be carried over there by hand.
 */
const COMPLETE_INFORMATION_FOR_TICKETS =
  'Für Ihre Tickets fehlen noch einige Angaben zu den Reisenden.';

/**
 * Serves two links: the question whether an identity card is enough opens this page directly, and
 * the explanation of why the details are mandatory adds a further path segment for a subpage. The
 * constant must not end in a slash, or the second link would contain two in a row. The path
 * includes the German locale and German page names, so it cannot simply be copied to another
 * language.
 */
const TRAVEL_DOCUMENTS_PAGE = `${DOTCOM_URL}/de-de/reiseinfo/ihre-reise/reisedokumente`;

export const passengerInformation: Translation<'passengerInformation'> = {
  'passengerInformationSelectDetails.api.title': ADVANCE_INFORMATION,
  'passengerInformationSelectDetails.api.description':
    'Ergänzen Sie für alle Reisenden die Vorab-Angaben (Advance Passenger Information). Danach sind die Tickets bereit.',
  'passengerInformationSelectDetails.api.accordion.title': 'Warum ist das Pflicht?',
  'passengerInformationSelectDetails.api.accordion.description':
    'Die britische Regierung verlangt diese Angaben von allen, die nach oder aus Großbritannien reisen.',
  'passengerInformationSelectDetails.api.accordion.link.url': `${TRAVEL_DOCUMENTS_PAGE}/vorab-angaben-api`,
  'passengerInformationSelectDetails.api.accordion.link.text': 'Mehr erfahren',
  'passengerInformationSelectDetails.non.api.title': 'Angaben zu Reisenden',
  'passengerInformationSelectDetails.non.api.description.bold': 'Hinweis:',
  'passengerInformationSelectDetails.non.api.description.regular':
    'Nur Reisende mit einer gültigen E-\u2060Mail-Adresse bekommen ihr Ticket.',
  'passengerInformationSelectPassengersList.missingInfo': 'Angaben fehlen',
  'passengerInformationSelectPassengersList.infoComplete': 'Angaben vollständig',
  'passengerInformationBannerComplete.title': 'Angaben vollständig',
  'passengerInformationBannerIncomplete.title': 'Angaben fehlen ({{complete}}/{{total}} Reisende)',
  'passengerInformationBannerIncomplete.shortTitle': 'Angaben fehlen',
  'passengerInformationBannerIncomplete.description': COMPLETE_INFORMATION_FOR_TICKETS,
  'passengerInformationBannerIncomplete.button': 'Angaben ergänzen',
  'advancePassengerInformation.bookingConfirmation.textBold': ADVANCE_INFORMATION,
  'advancePassengerInformation.bookingConfirmation.title': 'So bekommen Sie Ihre Tickets',
  'advancePassengerInformation.bookingConfirmation.text':
    'Ergänzen Sie in Ihrer Buchung für alle Reisenden die <bold>%{api}</bold>. Danach sind Ihre Tickets bereit.',
  'advancePassengerInformation.bookingConfirmation.buttonText': 'Zur Buchung',
  'advancePassengerInformation.ticketsAvailableSingle': 'Es gibt Tickets für <bold>1 Person</bold>',
  'advancePassengerInformation.ticketsAvailableMultiple':
    'Es gibt Tickets für <bold>{{total}} Personen</bold>',
  'advancePassengerInformation.ticketsAvailableAll':
    'Es gibt Tickets für <bold>alle Reisenden</bold>',
  'advancePassengerInformation.ticketsDownload': 'Tickets laden',
  'advancePassengerInformation.ticketsView': 'Tickets ansehen',
  'advancePassengerInformation.bookingView': 'Buchung ansehen',
  'advancePassengerInformation.upcomingBooking.allPassengers': 'Angaben fehlen',
  'advancePassengerInformation.upcomingBooking.somePassengers':
    'Angaben fehlen ({{notCaptured}}/{{passengers}})',
  'advancePassengerInformationForm.required': 'Angaben fehlen',
  'advancePassengerInformationForm.complete': 'Angaben vollständig',
  'advancePassengerInformationForm.contactDetails': 'Kontaktdaten',
  'advancePassengerInformationForm.email': 'E-Mail-Adresse',
  'advancePassengerInformationForm.mobileNumber': 'Handynummer (freiwillig)',
  'advancePassengerInformationForm.title': ADVANCE_INFORMATION,
  'advancePassengerInformationForm.description':
    'Bitte geben Sie alles genau so ein, wie es im Reisedokument steht.',
  'advancePassengerInformationForm.travelDocumentType': 'Art des Reisedokuments',
  'advancePassengerInformationForm.travelDocumentNumber': 'Nummer des Reisedokuments',
  'advancePassengerInformationForm.travelDocumentIssuingCountry': 'Ausstellungsland',
  'advancePassengerInformationForm.expiryDate': 'Gültig bis',
  'advancePassengerInformationForm.select': 'Bitte wählen',
  'advancePassengerInformationForm.firstName': 'Vorname',
  'advancePassengerInformationForm.lastName': 'Nachname',
  'advancePassengerInformationForm.nationality': 'Staatsangehörigkeit',
  'advancePassengerInformationForm.gender': 'Geschlecht',
  'advancePassengerInformationForm.dateOfBirth': 'Geburtsdatum',
  'advancePassengerInformationForm.warning':
    'Aus Sicherheitsgründen lassen sich diese Angaben nicht bearbeiten. Möchten Sie etwas ändern? Dann geben Sie sie neu ein.',
  'advancePassengerInformationForm.warningButton': 'Angaben neu eingeben',
  'advancePassengerInformationForm.consent':
    'Wenn Sie fortfahren, bestätigen Sie, dass diese Angaben stimmen und dass Sie uns die Angaben der anderen Reisenden geben dürfen.',
  'advancePassengerInformationForm.save': 'Speichern',
  'advancePassengerInformationForm.success':
    'Angaben vollständig. Das Ticket für {{firstName}} {{lastName}} ist bereit.',
  'advancePassengerInformationForm.error': TECHNICAL_PROBLEM,
  'advancePassengerInformationForm.contactAndInfantError':
    'Bitte prüfen Sie die Kontaktdaten und den Namen des Kleinkinds.',
  'advancePassengerInformationForm.errors': {
    ...NAME_ERRORS,
    mobileNumber: {
      enter: 'Bitte eine Telefonnummer eingeben.',
      invalid: 'Bitte eine gültige Telefonnummer eingeben.',
    },
    nationality: { enter: 'Bitte die Staatsangehörigkeit wählen.' },
    gender: { enter: 'Bitte das Geschlecht wählen.' },
    email: { enter: 'Bitte eine E-\u2060Mail-Adresse eingeben.', invalid: INVALID_EMAIL },
    travelDocumentNumber: { enter: 'Bitte die Nummer des Reisedokuments eingeben.' },
    travelDocumentType: { enter: 'Bitte die Art des Reisedokuments wählen.' },
    travelDocumentIssuingCountry: { enter: 'Bitte das Ausstellungsland wählen.' },
    expiryDate: {
      enter: 'Bitte eingeben, bis wann das Dokument gültig ist.',
      invalid: 'Bitte ein gültiges Datum eingeben.',
    },
    dateOfBirth: {
      enter: 'Bitte das Geburtsdatum eingeben.',
      invalid: 'Bitte ein gültiges Geburtsdatum eingeben.',
    },
  },
  'advancePassengerInformationForm.detailsExplainer.title':
    'Darüber schicken wir Ihnen Ihr Ticket und melden Änderungen, Verspätungen und Störungen.',
  'advancePassengerInformationForm.detailsExplainer.action': 'Warum fragen wir danach?',
  'advancePassengerInformationForm.detailsExplainer.line1':
    'Wir erfassen diese Daten, um Ihnen Ihr Ticket zu schicken und Sie zu erreichen, wenn sich an Ihrer Reise etwas ändert.',
  'advancePassengerInformationForm.detailsExplainer.line2':
    'Wir löschen diese Daten spätestens 48 Stunden nach Ihrer Rückfahrt.',
  'advancePassengerInformationForm.detailsExplainer.line3':
    'Wir verwenden sie nicht für Werbung. An befugte Dritte geben wir sie nur weiter, wenn ein Vorfall es erfordert.',
  'advancePassengerInformationForm.detailsExplainer.line4':
    'Wie Sie Ihre Daten einsehen, lesen Sie in unserer [Datenschutzerklärung](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'advancePassengerInformationForm.travelDocumentType.linkText':
    'Prüfen, ob der Personalausweis reicht',
  'advancePassengerInformationForm.travelDocumentType.linkUrl': TRAVEL_DOCUMENTS_PAGE,
  'advancePassengerInformationForm.expiryDate.hint': 'Beispiel: 13 5 2031',
  'advancePassengerInformationForm.dateOfBirth.hint': 'Beispiel: 13 5 1978',
  'advancePassengerInformationForm.infant.title': 'Reist ein Kleinkind mit?',
  'advancePassengerInformationForm.infant.description':
    'Kinder von 0 bis 3 Jahren reisen kostenlos auf dem Schoß mit, eines pro Erwachsenem. Jedes Kind <bold>muss</bold> einen eigenen Reisepass haben.',
  'advancePassengerInformationForm.infant.add': 'Kleinkind hinzufügen',
  'advancePassengerInformationForm.infant.remove': 'Kleinkind entfernen',
  'advancePassengerInformationForm.error.title': 'Bitte prüfen Sie diese Felder',
  'advancePassengerInformationWidget.access': COMPLETE_INFORMATION_FOR_TICKETS,
  'informationRequired.title': 'Angaben fehlen',
  'informationRequired.detail': 'Für dieses Ticket fehlen noch einige Angaben zu den Reisenden.',
  'informationRequired.button': 'Angaben ergänzen',
};
