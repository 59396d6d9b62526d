/*
 * Shows a warning with one button and keeps no state of its own. The form screen passes a handler
 * that switches on the document fields, which then take the place of this warning. Nothing is
 * cleared or sent from here.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/shared/Button';
import { Notification } from '@/components/shared/Notification';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

/** Recorded details of a travel document can't be read or edited, only replaced. */
export const ProvideDetailsAgain = ({ onPress }: { onPress: () => void }) => (
  <Notification
    variant="warning"
    notificationIcon="warningTriangle"
    title={i18n.t('advancePassengerInformationForm.warning')}
  >
    <Button
      variant="tertiaryNavy"
      size="sm"
      text={i18n.t('advancePassengerInformationForm.warningButton')}
      rightIcon="chevronRight"
      rightIconSize={16}
      testId="provide-details-again"
      onPressHandler={onPress}
      style={styles.button}
    />
  </Notification>
);

const styles = StyleSheet.create({ button: { marginTop: spaceTokens.m } });
