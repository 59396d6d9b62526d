/*
 * Supplies the English wording for collecting passenger details before tickets are released: the
 * choice of passenger, progress banners, the form with its hints and errors, and the notices that
 * tickets are ready or still blocked. Most entries are plain strings under dotted keys, but the
 * form's error messages are one nested object, grouped by field and then by what went wrong. Web
 * addresses are built from the configured site when the module loads, so the host is set in one
 * place. Names, counts and similar details are left as placeholders to be filled when a text is
 * shown.
 */
import { DOTCOM_URL } from '@/config/sites';

import type { Texts } from '../texts';
import { TECHNICAL_PROBLEM } from './shared';

/**
 * Tells passengers that tickets are blocked until their details are complete, without saying whose
 * details or how many are missing, so it fits a booking with one passenger or several. The
 * description of the incomplete banner and the access text of advancePassengerInformationWidget
 * both use it. The counts belong to the banner's title, which has placeholders for them; adding
 * one here would oblige both places to supply a value.
 */
const COMPLETE_INFORMATION_FOR_TICKETS =
  'To access your tickets, you’ll need to complete some additional passenger information.';

/**
 * Two counters run in opposite directions. With four passengers and one finished, the incomplete
 * banner takes complete 1 and total 4 and reads "(1/4 passengers)", while
 * upcomingBooking.somePassengers takes notCaptured 3 and passengers 4 and reads "(3/4)". The
 * non.api description is split in two, and its second half starts in lower case because it
 * continues after the bold "Note:". In the errors object, enter is for an empty field, and invalid
 * or onlyLetters for a rejected value; fields without a format message have enter alone. The date
 * hints use 13 as the day, so the order day, month, year can't be misread.
 */
export const passengerInformation: Texts<'passengerInformation'> = {
  'passengerInformationSelectDetails.api.title': 'Advance Passenger Information',
  'passengerInformationSelectDetails.api.description':
    'Please complete the Advance Passenger Information (API) for each passenger. Then their tickets are ready.',
  'passengerInformationSelectDetails.api.accordion.title': 'Why is this mandatory?',
  'passengerInformationSelectDetails.api.accordion.description':
    'The UK government requires this information from everyone who travels to or from the UK.',
  'passengerInformationSelectDetails.api.accordion.link.url': `${DOTCOM_URL}/uk-en/travel-info/your-trip/travel-documents/advance-passenger-information`,
  'passengerInformationSelectDetails.api.accordion.link.text': 'Find out more',
  'passengerInformationSelectDetails.non.api.title': 'Passenger information',
  'passengerInformationSelectDetails.non.api.description.bold': 'Note:',
  'passengerInformationSelectDetails.non.api.description.regular':
    'tickets will only be available to passengers who have provided a valid email address.',
  'passengerInformationSelectPassengersList.missingInfo': 'Information required',
  'passengerInformationSelectPassengersList.infoComplete': 'Information complete',
  'passengerInformationBannerComplete.title': 'Passenger information complete',
  'passengerInformationBannerIncomplete.title':
    'Information required ({{complete}}/{{total}} passengers)',
  'passengerInformationBannerIncomplete.shortTitle': 'Information required',
  'passengerInformationBannerIncomplete.description': COMPLETE_INFORMATION_FOR_TICKETS,
  'passengerInformationBannerIncomplete.button': 'Add passenger information',
  'advancePassengerInformation.bookingConfirmation.textBold': 'Advance Passenger Information (API)',
  'advancePassengerInformation.bookingConfirmation.title': 'How to get your tickets',
  'advancePassengerInformation.bookingConfirmation.text':
    'In your booking, complete the <bold>%{api}</bold> for each passenger. Then your tickets are ready.',
  'advancePassengerInformation.bookingConfirmation.buttonText': 'Go to your booking',
  'advancePassengerInformation.ticketsAvailableSingle':
    'Tickets are available for <bold>1 passenger</bold>',
  'advancePassengerInformation.ticketsAvailableMultiple':
    'Tickets are available for <bold>{{total}} passengers</bold>',
  'advancePassengerInformation.ticketsAvailableAll':
    'Tickets are available for <bold>all passengers</bold>',
  'advancePassengerInformation.ticketsDownload': 'Download tickets',
  'advancePassengerInformation.ticketsView': 'View tickets',
  'advancePassengerInformation.bookingView': 'View booking',
  'advancePassengerInformation.upcomingBooking.allPassengers': 'Passenger information required',
  'advancePassengerInformation.upcomingBooking.somePassengers':
    'Passenger information required ({{notCaptured}}/{{passengers}})',
  'advancePassengerInformationForm.required': 'Information required',
  'advancePassengerInformationForm.complete': 'Information complete',
  'advancePassengerInformationForm.contactDetails': 'Contact details',
  'advancePassengerInformationForm.email': 'Email',
  'advancePassengerInformationForm.mobileNumber': 'Mobile number (optional)',
  'advancePassengerInformationForm.title': 'Advance Passenger Information (API)',
  'advancePassengerInformationForm.description':
    'Please complete exactly as it appears in your travel document.',
  'advancePassengerInformationForm.travelDocumentType': 'Travel document type',
  'advancePassengerInformationForm.travelDocumentNumber': 'Travel document number',
  'advancePassengerInformationForm.travelDocumentIssuingCountry': 'Travel document issuing country',
  'advancePassengerInformationForm.expiryDate': 'Expiry date',
  'advancePassengerInformationForm.select': 'Select',
  'advancePassengerInformationForm.firstName': 'First name',
  'advancePassengerInformationForm.lastName': 'Last name',
  'advancePassengerInformationForm.nationality': 'Nationality',
  'advancePassengerInformationForm.gender': 'Gender',
  'advancePassengerInformationForm.dateOfBirth': 'Date of birth',
  'advancePassengerInformationForm.warning':
    'For security reasons you can’t edit these details. To change them, please provide them again.',
  'advancePassengerInformationForm.warningButton': 'Provide your details again',
  'advancePassengerInformationForm.consent':
    'By continuing, you confirm that this information is accurate, and that you may give us the details of the other travellers.',
  'advancePassengerInformationForm.save': 'Save',
  'advancePassengerInformationForm.success':
    'Information complete. Tickets are now available for {{firstName}} {{lastName}}.',
  'advancePassengerInformationForm.error': TECHNICAL_PROBLEM,
  'advancePassengerInformationForm.contactAndInfantError':
    'Please check the contact details and the name of the infant.',
  'advancePassengerInformationForm.errors': {
    firstName: {
      enter: 'First name is required',
      onlyLetters: "Sorry, we can't accept special characters",
    },
    lastName: {
      enter: 'Last name is required',
      onlyLetters: "Sorry, we can't accept special characters",
    },
    mobileNumber: {
      enter: 'Phone number is required',
      invalid: 'Phone number is not in a valid format',
    },
    nationality: { enter: 'Nationality is required' },
    gender: { enter: 'Gender is required' },
    email: { enter: 'Email address is required', invalid: 'Please enter a valid email address' },
    travelDocumentNumber: { enter: 'Travel document number is required' },
    travelDocumentType: { enter: 'Select your travel document type' },
    travelDocumentIssuingCountry: { enter: 'Travel document issuing country is required' },
    expiryDate: {
      enter: 'Expiry date is required',
      invalid: 'Expiry date is not a valid format',
    },
    dateOfBirth: {
      enter: 'Date of birth is required',
      invalid: 'Date of birth is not a valid format',
    },
  },
  'advancePassengerInformationForm.detailsExplainer.title':
    'We use these details to email your ticket, and to tell you about changes, delays and disruption.',
  'advancePassengerInformationForm.detailsExplainer.action': 'Why do we need these details',
  'advancePassengerInformationForm.detailsExplainer.line1':
    'We collect this data to send you your ticket and to reach you if something changes on your journey.',
  'advancePassengerInformationForm.detailsExplainer.line2':
    'This data will be deleted at the latest 48 hours after your return trip.',
  'advancePassengerInformationForm.detailsExplainer.line3':
    'We won’t use it for marketing. We only share it with authorised third parties when an incident requires it.',
  'advancePassengerInformationForm.detailsExplainer.line4':
    'Find out how to access your data in our [privacy policy](corvanta://dl/navigate/push/PrivacyPolicyScreen).',
  'advancePassengerInformationForm.travelDocumentType.linkText':
    'Check if you can use a national ID card',
  'advancePassengerInformationForm.travelDocumentType.linkUrl': `${DOTCOM_URL}/uk-en/travel-info/your-trip/travel-documents`,
  'advancePassengerInformationForm.expiryDate.hint': 'Example: 13 5 2031',
  'advancePassengerInformationForm.dateOfBirth.hint': 'Example: 13 5 1978',
  'advancePassengerInformationForm.infant.title': 'Passenger travelling with an infant?',
  'advancePassengerInformationForm.infant.description':
    'Infants aged 0-3 travel free on an adult’s lap, one infant per adult. Every child <bold>must have</bold> their own passport.',
  'advancePassengerInformationForm.infant.add': 'Add an infant',
  'advancePassengerInformationForm.infant.remove': 'Remove infant',
  'advancePassengerInformationForm.error.title': 'Please complete the following fields',
  'advancePassengerInformationWidget.access': COMPLETE_INFORMATION_FOR_TICKETS,
  'informationRequired.title': 'Information required',
  'informationRequired.detail':
    'Some passenger details are required before this ticket can be accessed.',
  'informationRequired.button': 'Add passenger information',
};
