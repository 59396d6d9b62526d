/*
 * Shows the form for one passenger of a booking, or an error view when that passenger can't be
 * found in the store. useAPIForm supplies the form, its lists and the flags that decide which
 * travel document section appears; useSubmit wraps the saving. A press on the button closes the
 * keyboard, tracks the attempt and submits. If fields fail, Errors watches the submit count and
 * brings the problem into view, by scrolling up to the list or by focusing the infant's field.
 */
import { useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import { useFormState } from 'react-hook-form';
import { View } from 'react-native';

import {
  API_FORM_SCREEN,
  NON_API_FORM_SCREEN,
  trackFailedValidationAdvancePassengerInformationEvent,
  trackStartSaveAdvancePassengerInformationEvent,
  trackSubmitAdvancePassengerInformationAgainEvent,
  useAdvancePassengerInformationTrackScreenView,
} from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaError } from '@/components/shared/CorvantaError';
import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { KEYBOARD_AWARE_EXTRA_SCROLL } from '@/components/shared/device';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { useSubmit } from '@/components/shared/form';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { getPassengerKey } from '@/data/bookings/rules';
import { getBookingByPNR } from '@/data/bookings/selectors';
import { i18n } from '@/localisation';
import { closeKeyboard } from '@/platform/keyboard';

import { ErrorList } from '../components/ErrorList';
import type { PassengerForm } from '../components/fields';
import { InfantsFormFields } from '../components/InfantsFormFields';
import { useAPIForm } from '../hooks/useAPIForm';
import { styles } from './AdvancePassengerInformationFormScreen.styles';
import { ContactDetails } from './components/ContactDetails';
import { PassengerInformationStatusNotification } from './components/PassengerInformationStatusNotification';
import { ProvideDetailsAgain } from './components/ProvideDetailsAgain';
import { TravelDocument } from './components/TravelDocument';

type Props = ScreenComponentProps<'AdvancePassengerInformationFormScreen'>;

/**
 * Expects a passenger that is in the store, which the wrapper below has checked. The first render
 * leaves out everything after the contact details, the save button included, and a deferred render
 * adds it.
 */
function PassengerInformationForm({ pnr, passengerUUID, onSuccess }: Props) {
  const booking = useAppSelector(state => getBookingByPNR(state, pnr));
  const details = booking?.details;
  // What isn't named here, such as the lists and the last travel date, goes on to TravelDocument
  // through the spread.
  const {
    form,
    onSubmit,
    showAPIForm,
    setShowAPIForm,
    showAPIFormResubmission,
    hasMissingPassengerInformation,
    ...documentFields
  } = useAPIForm(pnr, passengerUUID, onSuccess);
  // Either flag counts as the API form, so pressing the button to provide details again doesn't
  // change the screen that is tracked.
  useAdvancePassengerInformationTrackScreenView(
    showAPIForm || showAPIFormResubmission ? API_FORM_SCREEN : NON_API_FORM_SCREEN,
    booking,
  );

  // The form opens with its first section, and the long rest follows below it.
  const isWhole = useDeferredValue(true, false);

  // Empty until the scroll view has mounted and again after it has gone, so a frame that fires
  // late scrolls nothing.
  const page = useRef<ScrollHandle>(null);
  // Android scrolls before it draws the list of errors, which would then push the page down again.
  const scrollUp = () => requestAnimationFrame(() => page.current?.scrollToPosition(0, 0, false));
  const { submit, isSubmitting } = useSubmit(
    form,
    onSubmit,
    trackFailedValidationAdvancePassengerInformationEvent,
  );

  // Tracking comes before submit, so a save that validation then rejects is counted as started
  // too.
  const save = () => {
    closeKeyboard();
    trackStartSaveAdvancePassengerInformationEvent(details);
    submit();
  };
  // showAPIForm takes precedence over showAPIFormResubmission in the markup below, so setting it
  // swaps the warning for the document fields in the same section.
  const provideAgain = () => {
    setShowAPIForm(true);
    trackSubmitAdvancePassengerInformationAgainEvent(details);
  };

  // The status and the error list share one View so that they are child 0 of the scroll content
  // and the contact details are child 1, the index given to minIndexForVisible. Splitting that
  // View would move the anchor. The infant fields are keyed by the content of their default
  // values: an equal copy keeps them mounted, while different values remount them.
  return (
    <CorvantaKeyboardAwareScrollView
      ref={page}
      keyboardDismissMode="on-drag"
      extraScrollHeight={KEYBOARD_AWARE_EXTRA_SCROLL}
      // The list of errors appears above the fields while the traveller types.
      maintainVisibleContentPosition={{ minIndexForVisible: 1 }}
      contentContainerStyle={styles.page}
    >
      <View>
        <PassengerInformationStatusNotification
          hasMissingPassengerInformation={hasMissingPassengerInformation}
        />
        <Errors form={form} scrollUp={scrollUp} />
      </View>
      <View style={styles.section}>
        <ContactDetails form={form} />
      </View>
      {isWhole && (
        <>
          {(showAPIForm || showAPIFormResubmission) && (
            <View style={styles.section}>
              <CorvantaText role="heading" variant="FunctionalHeadingS" margin={spaceTokens.m}>
                {i18n.t('advancePassengerInformationForm.title')}
              </CorvantaText>
              {showAPIForm ? (
                <TravelDocument form={form} {...documentFields} />
              ) : (
                <ProvideDetailsAgain onPress={provideAgain} />
              )}
            </View>
          )}
          <View style={styles.section}>
            {/* Opens for an infant that comes to the booking while the form is open. */}
            <InfantsFormFields
              key={JSON.stringify(form.formState.defaultValues?.infant)}
              form={form}
              details={details}
            />
          </View>
          <View style={styles.end}>
            <CorvantaText variant="BodyS" margin={spaceTokens.m}>
              {i18n.t('advancePassengerInformationForm.consent')}
            </CorvantaText>
            <Button
              variant="secondary"
              text={i18n.t('advancePassengerInformationForm.save')}
              testId="save-passenger-information"
              isLoading={isSubmitting}
              onPressHandler={save}
            />
          </View>
        </>
      )}
    </CorvantaKeyboardAwareScrollView>
  );
}

type ErrorsProps = { form: PassengerForm; scrollUp: () => void };

/**
 * The subscription to errors and submitCount sits in this small component, so that it can redraw
 * by itself when they change.
 */
function Errors({ form: { control, setFocus }, scrollUp }: ErrorsProps) {
  const { errors, submitCount } = useFormState({ control });

  // An effect event reads the latest errors without making them a dependency. As a dependency they
  // would scroll the page or move the focus whenever an error came or went during typing.
  const bringIntoView = useEffectEvent(() => {
    // Errors in email and infant leave email in listed, so the page scrolls up. An error in
    // infant.lastName alone leaves listed empty, so that field gets the focus. With no errors
    // neither happens.
    const { infant, ...listed } = errors;
    if (Object.keys(listed).length > 0) scrollUp();
    // The list doesn't name the infant.
    else if (infant) setFocus(infant.firstName ? 'infant.firstName' : 'infant.lastName');
  });
  // The effect also runs on mounting, when the count is 0; the check keeps a freshly opened form
  // where it is.
  useEffect(() => {
    if (submitCount > 0) bringIntoView();
  }, [submitCount]);

  // These are top-level names, so errors in both infant names arrive as the single key infant. The
  // count goes along because it changes even when a repeated save fails on the same fields.
  return <ErrorList errorList={Object.keys(errors)} submitCount={submitCount} />;
}

/** A booking can go while its form is open, or never have been there for a link. */
function AdvancePassengerInformation(props: Props) {
  // The check stands outside the form component so that the form's hooks don't run for an unknown
  // passenger. If the passenger disappears later, the form unmounts and its entries go with it.
  const { pop } = useNavigation();
  // Passengers are compared by getPassengerKey and not by their uuid field, which can be null. A
  // missing booking gives undefined, which counts as not known.
  const isKnown = useAppSelector(state =>
    getBookingByPNR(state, props.pnr)?.details?.passengers?.some(
      passenger => getPassengerKey(passenger) === props.passengerUUID,
    ),
  );
  return isKnown ? (
    <PassengerInformationForm {...props} />
  ) : (
    <CorvantaError onPress={() => void pop()} />
  );
}

export const AdvancePassengerInformationFormScreen: ScreenComponent<'AdvancePassengerInformationFormScreen'> =
  WithFeedback(AdvancePassengerInformation, { background: Colours.Greyscale.White });
