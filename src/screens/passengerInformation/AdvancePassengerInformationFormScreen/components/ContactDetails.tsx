/*
 * Draws the first section of the passenger form: e-mail address, mobile number and an accordion
 * that explains why the details are wanted. Both inputs are bound to the form that the screen
 * passes in, so no values are kept here. The link in the explanation opens a screen of the app
 * through the navigation id taken from context.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaPhoneInput } from '@/components/shared/CorvantaPhoneInput';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { usePhoneField, useStoredKey } from '@/components/shared/form';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { spaceTokens } from '@/components/shared/tokens';
import { NavigationContext } from '@/core/navigation/useNavigation';
import { navigateToScreen } from '@/core/services/deepLinks';
import { i18n } from '@/localisation';

import { AccordionSmall } from '../../components/AccordionSmall';
import { TextField } from '../../components/fields';
import type { PassengerForm } from '../../components/fields';

/**
 * The key from useStoredKey remounts the phone input when it changes, which discards whatever
 * state the input and its hook hold. The hook is called here, in the parent, because a component
 * can't set its own key.
 */
export const ContactDetails = ({ form }: { form: PassengerForm }) => (
  <View>
    <CorvantaText role="heading" variant="FunctionalHeadingS" margin={spaceTokens.m}>
      {i18n.t('advancePassengerInformationForm.contactDetails')}
    </CorvantaText>
    <TextField
      form={form}
      name="email"
      label={i18n.t('advancePassengerInformationForm.email')}
      keyboardType="email-address"
      autoComplete="email"
      next="mobileNumber"
    />
    <MobileNumber key={useStoredKey(form, 'mobileNumber')} form={form} />
    <Explainer />
  </View>
);

/**
 * A component of its own so that usePhoneField is remounted together with the input.
 */
const MobileNumber = ({ form }: { form: PassengerForm }) => (
  <CorvantaPhoneInput
    {...usePhoneField(form, 'mobileNumber')}
    label={i18n.t('advancePassengerInformationForm.mobileNumber')}
    returnKeyType="done"
  />
);

/**
 * The first three lines are plain text; the fourth goes through HyperLinkText, which hands the
 * pressed address to navigateToScreen along with this screen's id.
 */
function Explainer() {
  const componentId = useContext(NavigationContext);
  return (
    <AccordionSmall
      title={i18n.t('advancePassengerInformationForm.detailsExplainer.title')}
      actionText={i18n.t('advancePassengerInformationForm.detailsExplainer.action')}
    >
      <View style={styles.lines}>
        {(['line1', 'line2', 'line3'] as const).map(line => (
          <CorvantaText key={line} variant="BodyM">
            {i18n.t(`advancePassengerInformationForm.detailsExplainer.${line}`)}
          </CorvantaText>
        ))}
        <HyperLinkText
          variant="BodyM"
          string={i18n.t('advancePassengerInformationForm.detailsExplainer.line4')}
          onPress={address => navigateToScreen(address, componentId)}
        />
      </View>
    </AccordionSmall>
  );
}

const styles = StyleSheet.create({ lines: { gap: spaceTokens.xs } });
