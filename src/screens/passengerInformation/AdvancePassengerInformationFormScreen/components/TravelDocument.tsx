/*
 * Draws the travel document section of the passenger form, from the document type down to the date
 * of birth. Values live in the form passed in, and the choices for the lists come from useAPIForm
 * by way of the screen. The text fields name their successor, so the keyboard can lead the
 * traveller on through the section. The expiry date differs from the rest: it carries the last
 * travel date with it, refreshed at every edit.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaDOBInput } from '@/components/shared/CorvantaDOBInput';
import { useDateField } from '@/components/shared/form';
import { Notification } from '@/components/shared/Notification';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { spaceTokens } from '@/components/shared/tokens';
import { openExternalLink } from '@/core/services/links';
import { i18n } from '@/localisation';

import { ListField, TextField } from '../../components/fields';
import type { PassengerForm } from '../../components/fields';
import type { useAPIForm } from '../../hooks/useAPIForm';

/**
 * Derived from the hook's return type, so renaming or retyping one of these values in useAPIForm
 * shows up here as a type error.
 */
type TravelDocumentProps = Pick<
  ReturnType<typeof useAPIForm>,
  'form' | 'nationalities' | 'countries' | 'genders' | 'travelDocumentTypes' | 'lastTravelDate'
>;

/** The travel document, and the passenger as the document names her. */
export const TravelDocument = ({
  form,
  nationalities,
  countries,
  genders,
  travelDocumentTypes,
  lastTravelDate,
}: TravelDocumentProps) => (
  <View>
    <APIInformation />
    <ListField
      form={form}
      name="travelDocumentType"
      label={i18n.t('advancePassengerInformationForm.travelDocumentType')}
      items={travelDocumentTypes}
    />
    <View style={styles.link}>
      <TextWithIcon
        colourVariant="blue"
        textVariant="BodyMBold"
        icon="link"
        iconPosition="right"
        onPress={() =>
          openExternalLink(
            'TravelDocumentType',
            i18n.t('advancePassengerInformationForm.travelDocumentType.linkUrl'),
          )
        }
      >
        {i18n.t('advancePassengerInformationForm.travelDocumentType.linkText')}
      </TextWithIcon>
    </View>
    <TextField
      form={form}
      name="travelDocumentNumber"
      label={i18n.t('advancePassengerInformationForm.travelDocumentNumber')}
      autoComplete="off"
      next="travelDocumentIssuingCountry"
    />
    <ListField
      form={form}
      name="travelDocumentIssuingCountry"
      label={i18n.t('advancePassengerInformationForm.travelDocumentIssuingCountry')}
      items={countries}
    />
    <ExpiryDate form={form} lastTravelDate={lastTravelDate} />
    <TextField
      form={form}
      name="firstName"
      label={i18n.t('advancePassengerInformationForm.firstName')}
      autoComplete="given-name"
      next="lastName"
    />
    <TextField
      form={form}
      name="lastName"
      label={i18n.t('advancePassengerInformationForm.lastName')}
      autoComplete="family-name"
      next="nationality"
    />
    <ListField
      form={form}
      name="nationality"
      label={i18n.t('advancePassengerInformationForm.nationality')}
      items={nationalities}
    />
    <ListField
      form={form}
      name="gender"
      label={i18n.t('advancePassengerInformationForm.gender')}
      items={genders}
    />
    <DateOfBirth form={form} />
  </View>
);

const APIInformation = () => (
  <View style={styles.information}>
    <Notification variant="info" title={i18n.t('advancePassengerInformationForm.description')} />
  </View>
);

/**
 * Submitting moves the focus to the first name, the next field on the page. With submitBehavior
 * set to submit the input doesn't blur by itself, so the keyboard can stay up during the move.
 */
function ExpiryDate({
  form,
  lastTravelDate,
}: Pick<TravelDocumentProps, 'form' | 'lastTravelDate'>) {
  // onChange is taken out of the spread so that the handler below can do its own work before
  // calling it.
  const { onChange, ...date } = useDateField(form, 'expiryDate');
  return (
    <CorvantaDOBInput
      {...date}
      label={i18n.t('advancePassengerInformationForm.expiryDate')}
      hint={i18n.t('advancePassengerInformationForm.expiryDate.hint')}
      onChange={parts => {
        // The journey may have been changed while the form was open.
        form.setValue('expiryDate.lastTravelDate', lastTravelDate);
        // This must come after the line above, so that whatever the change sets off already sees
        // the current limit. Say the form opened with a last flight on 10 June and the journey now
        // ends on 20 June: the next edit of the expiry date stores 20 June first, and then the new
        // date parts.
        onChange(parts);
      }}
      autoComplete="off"
      returnKeyType="next"
      submitBehavior="submit"
      onSubmitEditing={() => form.setFocus('firstName')}
    />
  );
}

/**
 * The last field of the section, hence the done key. It needs no value beside the date, so the
 * hook's props are spread unchanged.
 */
const DateOfBirth = ({ form }: { form: PassengerForm }) => (
  <CorvantaDOBInput
    {...useDateField(form, 'dateOfBirth')}
    label={i18n.t('advancePassengerInformationForm.dateOfBirth')}
    hint={i18n.t('advancePassengerInformationForm.dateOfBirth.hint')}
    returnKeyType="done"
  />
);

/**
 * alignSelf keeps the link as wide as its text instead of stretching it across the page.
 */
const styles = StyleSheet.create({
  information: { marginBottom: spaceTokens.m },
  link: { alignSelf: 'flex-start', marginBottom: spaceTokens.m },
});
