/*
 * Lays out the scrolling part of the club's page: the benefits first, then the age consent, the
 * marketing consent and the privacy link. It keeps no state. Presses on the boxes go to the page
 * through the two setters, and the page answers with `isAgeMissing`, which makes the age error
 * visible.
 */
import { View } from 'react-native';

import card from '@/assets/clubCorvanta/card.png';
import partner from '@/assets/clubCorvanta/partner.png';
import pig from '@/assets/clubCorvanta/pig.png';
import reward from '@/assets/clubCorvanta/reward.png';
import ticket from '@/assets/clubCorvanta/ticket.png';
import {
  Checkbox,
  CheckboxWithErrorLabel,
  HyperlinkText,
  I18nText,
  LegacyCorvantaText,
  TextIconInfo,
} from '@/components/legacy';
import { navigateToScreen } from '@/core/services/deepLinks';
import { i18n } from '@/localisation';

import { linkStyles, styles } from './JoinClubContent.styles';

/**
 * `name` selects the translations and `testIDKey` is only for finding the row, so the two may
 * differ. The name "earnPoints" leads to "club.content.earnPoints" and
 * "club.contentDescription.earnPoints"; a new benefit needs both texts. `as const` keeps the names
 * as literals, so that these composed keys can be checked by type.
 */
const benefits = [
  { icon: pig, name: 'earnPoints', testIDKey: 'earnPoints' },
  { icon: ticket, name: 'travelForLess', testIDKey: 'travelForLess' },
  { icon: reward, name: 'enjoyRewards', testIDKey: 'exclusiveRewards' },
  { icon: card, name: 'moveUp', testIDKey: 'moveUpLevels' },
  { icon: partner, name: 'CorvantaPartners', testIDKey: 'partner' },
] as const;

type JoinClubContentProps = {
  /**
   * Passed along with a pressed link, so that the navigation knows which screen it starts from.
   */
  componentId: string;
  /**
   * Decided by the page, because only it knows whether the customer has already tried to join.
   */
  isAgeMissing: boolean;
  setAgeConsent: (isGiven: boolean) => void;
  setMarketingConsent: (isGiven: boolean) => void;
};

export function JoinClubContent({
  componentId,
  isAgeMissing,
  setAgeConsent,
  setMarketingConsent,
}: JoinClubContentProps) {
  // Each sentence is both shown beside its box and read out as the label.
  const age = i18n.t('registerScreen.16years');
  const marketing = i18n.t('registerScreen.marketingConsent');
  // The consents must stay near the end, since the page scrolls there when the age consent is
  // missing. Only the age box can show an error; the marketing box may be left empty. The name
  // "ageConsent" also appears in the identifiers by which the tests find the box and its error.
  return (
    <View>
      <View testID="joinClubCorvantaContentBackground" style={styles.club}>
        <LegacyCorvantaText testID="joinClubCorvantaText" style={styles.description}>
          {i18n.t('club.content.description')}
        </LegacyCorvantaText>
        <LegacyCorvantaText testID="dontMissOut" fontType="medium" style={styles.title}>
          {i18n.t('club.content.dontMissOut')}
        </LegacyCorvantaText>
        <LegacyCorvantaText testID="enjoyBenefits" fontType="medium" style={styles.subtitle}>
          {i18n.t('club.content.enjoyBenefits')}
        </LegacyCorvantaText>
        {benefits.map(({ icon, name, testIDKey }) => (
          <TextIconInfo
            key={name}
            testIDKey={testIDKey}
            iconImg={icon}
            title={i18n.t(`club.content.${name}`)}
            description={i18n.t(`club.contentDescription.${name}`)}
          />
        ))}
      </View>
      <LegacyCorvantaText testID="ageConsentTitle" fontType="medium" style={styles.ageTitle}>
        {i18n.t('club.title.confirmAge')}
      </LegacyCorvantaText>
      <CheckboxWithErrorLabel
        name="ageConsent"
        accessibilityLabel={age}
        content={<LegacyCorvantaText style={styles.label}>{age}</LegacyCorvantaText>}
        isError={isAgeMissing}
        errorLabel={i18n.t('registerScreen.errors').ageConsent.required}
        onPressHandler={setAgeConsent}
      />
      <Checkbox
        accessibilityLabel={marketing}
        content={<LegacyCorvantaText style={styles.label}>{marketing}</LegacyCorvantaText>}
        onPressHandler={setMarketingConsent}
      />
      <View style={styles.privacy}>
        <HyperlinkText
          string={i18n.t('registerScreen.link.marketingPrivacyPolicy')}
          styles={linkStyles}
          onPress={link => navigateToScreen(link, componentId)}
        />
      </View>
      <LegacyCorvantaText style={styles.footnote}>
        <I18nText id="registerScreen.marketingConsentFooter" />
      </LegacyCorvantaText>
    </View>
  );
}
