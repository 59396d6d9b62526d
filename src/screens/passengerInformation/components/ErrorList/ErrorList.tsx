import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Notification } from '@/components/shared/Notification';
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
};

export function ErrorList({ errorList }: ErrorListProps) {
  const failing = listedFields.filter(field => errorList.includes(field));
  if (failing.length === 0) return null;
  return (
    <View style={styles.list}>
      <Notification
        variant="error"
        title={i18n.t('advancePassengerInformationForm.error.title')}
        testID="passenger-information"
      >
        <View style={styles.gap} />
        {failing.map(field => (
          <CorvantaText key={field} variant="BodyMCollapsed" margin={spaceTokens.xxs}>
            {i18n.t(`advancePassengerInformationForm.${field}`)}
          </CorvantaText>
        ))}
      </Notification>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: spaceTokens.m, paddingBottom: 0 },
  gap: { height: spaceTokens.xs },
});
