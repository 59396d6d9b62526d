import { StyleSheet } from 'react-native';

import { ErrorSummary } from '@/components/shared/form';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

/** In the order in which they are listed. */
const listedFields = [
  'firstName',
  'lastName',
  'email',
  'nationality',
  'gender',
  'mobileNumber',
  'travelDocumentType',
  'travelDocumentNumber',
  'travelDocumentIssuingCountry',
  'dateOfBirth',
  'expiryDate',
] as const;

type ErrorListProps = {
  /** The names of the fields with errors. An infant's names are only marked at their fields. */
  errorList: readonly string[];
  /** How often the form was to be sent. */
  submitCount: number;
};

export function ErrorList({ errorList, submitCount }: ErrorListProps) {
  const failing = listedFields.filter(field => errorList.includes(field));
  return (
    <ErrorSummary
      title={i18n.t('advancePassengerInformationForm.error.title')}
      fields={failing.map(field => i18n.t(`advancePassengerInformationForm.${field}`))}
      attempt={submitCount}
      testID="passenger-information"
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { margin: spaceTokens.m, marginBottom: 0 },
});
