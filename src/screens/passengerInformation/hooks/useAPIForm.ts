/*
 * Holds the state and the logic of the form for one passenger: it fills the form from the stored
 * booking, picks the rules to check it by, and saves it. The booking comes from the store and is
 * followed while the form is open, so entries the traveller hasn't touched stay up to date. A
 * valid submit reads the booking afresh, hands it to `savePassengerInformation`, and then either
 * shows an error and leaves the form open, or closes the screen and calls `onSuccess`.
 */
import { useEffect, useMemo, useState } from 'react';
import { useForm } from 'react-hook-form';

import {
  trackFailedSaveAdvancePassengerInformationEvent,
  trackSuccessfulSaveAdvancePassengerInformationEvent,
} from '@/analytics';
import { completeDialCode } from '@/components/shared/CorvantaPhoneInput/dialCodes';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import {
  getLastTravelDate,
  getPassengerKey,
  getValidPassengers,
  hasMissingAdvancePassengerInformation,
  hasMissingPassengerInformation,
  hasSubmittedAdvancePassengerInformation,
} from '@/data/bookings/rules';
import { getBookingByPNR } from '@/data/bookings/selectors';
import type { BookingPassenger } from '@/data/bookings/state';
import { explainFailure } from '@/data/clients';
import { COUNTRIES_LIST } from '@/data/countries/countriesList';
import type { CountryOption } from '@/data/countries/countriesList';
import { getNationalityList } from '@/data/countries/nationalities';
import { getGenderList, getTravelDocumentTypeList } from '@/data/passengerInformation/choices';
import type { Choice } from '@/data/passengerInformation/choices';
import type { APIFormValues } from '@/data/passengerInformation/formValues';
import { savePassengerInformation } from '@/data/passengerInformation/save';
import {
  advancedPersonalInformationSchema,
  schemaWithoutAdvancedPersonalInformation,
} from '@/data/passengerInformation/schemas';
import { i18n } from '@/localisation';

import { checkAskedFields } from './checkAskedFields';

/** Travel documents use three-letter country codes. */
const byThreeLetters = (countries: readonly CountryOption[]): Choice[] =>
  countries.filter(({ iso3 }) => iso3).map(({ label, iso3 }) => ({ label, value: iso3 }));

/**
 * Contact details and the infant come from the booking, but the document fields start empty even
 * if a document was submitted before. The last travel date sits inside `expiryDate`, so that a
 * check of that group has it at hand.
 */
const getStoredValues = (
  passenger: BookingPassenger | undefined,
  lastTravelDate: string,
  market: string,
): APIFormValues => ({
  email: passenger?.email ?? '',
  mobileNumber: {
    countryCode: completeDialCode(passenger?.unformattedPhoneNumber?.countryCode, market),
    number: passenger?.unformattedPhoneNumber?.number ?? '',
  },
  infant: {
    firstName: passenger?.infant?.firstName ?? '',
    lastName: passenger?.infant?.lastName ?? '',
  },
  travelDocumentType: '',
  travelDocumentNumber: '',
  travelDocumentIssuingCountry: '',
  expiryDate: { day: '', month: '', year: '', lastTravelDate },
  firstName: '',
  lastName: '',
  nationality: '',
  gender: '',
  dateOfBirth: { day: '', month: '', year: '' },
});

/**
 * One name is enough: "Milo" without a last name counts as an infant, two empty strings don't.
 */
const hasName = ({ firstName, lastName }: APIFormValues['infant']) =>
  firstName !== '' || lastName !== '';

/**
 * The form for one passenger. Submit it with `useSubmit(form, onSubmit)`, which stays busy until the
 * screen has closed or the error message shows.
 */
export function useAPIForm(pnr: string, passengerUUID: string, onSuccess: () => void) {
  const { pop, mergeOptions } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const market = useAppSelector(state => state.locale.locale);
  const details = useAppSelector(state => getBookingByPNR(state, pnr)?.details);
  const isMeant = (candidate: BookingPassenger) => getPassengerKey(candidate) === passengerUUID;
  const passenger = details?.passengers?.find(isMeant);
  const lastTravelDate = getLastTravelDate(details) ?? '';

  const storedValues = getStoredValues(passenger, lastTravelDate, market);
  // Decided once, when the form opens. Storing a document later doesn't switch the open form to
  // the short one; that takes `setShowAPIForm`.
  const [showAPIForm, setShowAPIForm] = useState(() =>
    hasMissingAdvancePassengerInformation(passenger),
  );
  // The memo keeps the resolver, and with it the rules it has built, from one render to the next.
  // Changing `showAPIForm` has to replace it, since the other schema applies then.
  const resolver = useMemo(
    () =>
      checkAskedFields(() => {
        const messages = i18n.t('advancePassengerInformationForm.errors');
        // Both schemas keep values that they have no rules for.
        return showAPIForm
          ? advancedPersonalInformationSchema(messages)
          : schemaWithoutAdvancedPersonalInformation(messages);
      }),
    [showAPIForm],
  );
  // With mode `all` the fields are checked on every change and on blur, which is why the resolver
  // checks single fields where it can. If the booking changes, typed entries and visible errors
  // stay, while an untouched email takes the new value.
  const form = useForm<APIFormValues>({
    mode: 'all',
    // What the traveller hasn't touched follows the booking: an earlier save may still be under way.
    values: storedValues,
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    resolver,
    // The screen shows the list of errors instead, without a keyboard in front of it.
    shouldFocusError: false,
  });

  const title = `${passenger?.firstName ?? ''} ${passenger?.lastName ?? ''}`;
  useEffect(() => mergeOptions({ topBar: { title: { text: title } } }), [mergeOptions, title]);

  // The initialiser runs once, so the long country lists aren't mapped again with every letter
  // typed.
  const [lists] = useState(() => ({
    nationalities: byThreeLetters(getNationalityList(market)),
    countries: byThreeLetters(COUNTRIES_LIST),
  }));

  async function save(values: APIFormValues): Promise<void> {
    // Read from the store at this moment, because `details` belongs to the render in which this
    // function was created.
    const booking = getBookingByPNR(getState(), pnr);
    // The train may have arrived while the form was open.
    const traveller = getValidPassengers(booking?.details).find(isMeant);
    // Thrown before any request is sent; `onSubmit` catches it and shows it like a failure of the
    // service.
    if (!booking || !traveller) throw new Error('The passenger no longer travels.');
    // An infant counts as removed when the booking had a name and the form has none: stored "Milo"
    // and two empty fields give true. If neither has a name the result is false, so nothing is
    // deleted that was never recorded.
    await savePassengerInformation({
      booking: { pnr, lastName: booking.lastName },
      passenger: traveller,
      values,
      hasDocument: showAPIForm,
      isInfantRemoved: hasName(storedValues.infant) && !hasName(values.infant),
    });
  }

  // A failed save doesn't reject: it is tracked and shown here, and the early return keeps the
  // screen open with its entries.
  async function onSubmit(values: APIFormValues): Promise<void> {
    try {
      await save(values);
    } catch (error) {
      const message = i18n.t(explainFailure(error, 'advancePassengerInformationForm.error'));
      trackFailedSaveAdvancePassengerInformationEvent(error, message);
      setFeedbackState({ message, isError: true });
      return;
    }
    // Closing starts first and the tracking doesn't wait for it. `onSuccess` does, so the list
    // shows its message once the form has gone.
    const closed = pop();
    trackSuccessfulSaveAdvancePassengerInformationEvent(details);
    await closed;
    onSuccess();
  }

  // Unlike `showAPIForm`, the resubmission and missing-information flags are derived from the
  // stored passenger at each render, so they change as soon as a save reaches the store.
  return {
    form,
    onSubmit,
    showAPIForm,
    setShowAPIForm,
    showAPIFormResubmission: hasSubmittedAdvancePassengerInformation(passenger),
    hasMissingPassengerInformation: hasMissingPassengerInformation(passenger),
    ...lists,
    genders: getGenderList(market),
    travelDocumentTypes: getTravelDocumentTypeList(market),
    lastTravelDate,
  };
}
