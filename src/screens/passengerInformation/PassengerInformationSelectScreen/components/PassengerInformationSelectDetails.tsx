/*
 * Shows the centred header above the list of passengers: a picture, a heading and an explanation
 * whose wording depends on a single flag. With the flag set, the explanation is a short text and
 * an accordion that leads to a web page; without it, it is one paragraph about the email address.
 * The texts come from the translations, and the components here keep no state of their own.
 */
import { Image, StyleSheet, View } from 'react-native';

import groupPassenger from '@/assets/passengerInfo/groupPassenger.png';
import { Accordion } from '@/components/shared/Accordion';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { interpolateUrl } from '@/core/services/interpolateUrl';
import { openUrl } from '@/core/services/links';
import { i18n } from '@/localisation';

type Props = { advancePassengerInformationRequired: boolean };

/**
 * The flag is read twice, for the heading and for the body, and both must agree: true gives the
 * `api.title` key with `WhyMandatory`, false gives `non.api.title` with `EmailNeeded`.
 */
export const PassengerInformationSelectDetails = ({
  advancePassengerInformationRequired,
}: Props) => (
  <View style={styles.header}>
    <Image source={groupPassenger} />
    <CorvantaText role="heading" variant="BrandBlackHeadingS" textAlign="center">
      {i18n.t(
        advancePassengerInformationRequired
          ? 'passengerInformationSelectDetails.api.title'
          : 'passengerInformationSelectDetails.non.api.title',
      )}
    </CorvantaText>
    {advancePassengerInformationRequired ? <WhyMandatory /> : <EmailNeeded />}
  </View>
);

/**
 * The address of the link is a translation as well, so it can differ by language, and it passes
 * through `interpolateUrl` before it opens.
 */
const WhyMandatory = () => (
  <>
    <CorvantaText textAlign="center">
      {i18n.t('passengerInformationSelectDetails.api.description')}
    </CorvantaText>
    <View style={styles.accordion}>
      <Accordion
        backgroundColour={Colours.Greyscale.MistGrey}
        header={
          <TextWithIcon icon="help" textVariant="BodyLBold">
            {i18n.t('passengerInformationSelectDetails.api.accordion.title')}
          </TextWithIcon>
        }
      >
        <CorvantaText margin={spaceTokens.s}>
          {i18n.t('passengerInformationSelectDetails.api.accordion.description')}
        </CorvantaText>
        <View style={styles.link}>
          <TextWithIcon
            colourVariant="blue"
            textVariant="BodyLBold"
            icon="link"
            iconPosition="right"
            onPress={() =>
              void openUrl(
                interpolateUrl(i18n.t('passengerInformationSelectDetails.api.accordion.link.url')),
              )
            }
          >
            {i18n.t('passengerInformationSelectDetails.api.accordion.link.text')}
          </TextWithIcon>
        </View>
      </Accordion>
    </View>
  </>
);

/**
 * The bold sentence is nested in the outer text so that both run on as one paragraph. The explicit
 * space is needed because JSX drops the line break between them.
 */
const EmailNeeded = () => (
  <CorvantaText textAlign="center">
    <CorvantaText variant="BodyLBold">
      {i18n.t('passengerInformationSelectDetails.non.api.description.bold')}
    </CorvantaText>{' '}
    {i18n.t('passengerInformationSelectDetails.non.api.description.regular')}
  </CorvantaText>
);

/**
 * `WhyMandatory` returns a fragment, so its accordion is a direct child of `header` and would be
 * centred at the width of its content without `stretch`.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: spaceTokens.s },
  accordion: { alignSelf: 'stretch' },
  link: { alignSelf: 'flex-start' },
});
