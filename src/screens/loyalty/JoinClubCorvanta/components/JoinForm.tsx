/*
 * Presents the club's benefits and asks for the age consent that joining requires. The form
 * library holds the consent and checks it against the schema on submission; only a valid form
 * leads to `onJoin`. The request itself belongs to the owner, which also supplies `isJoining` for
 * the button. The terms are a translated sentence whose links are put in as markup and opened as
 * web pages in the customer's locale.
 */
import { useController, useForm } from 'react-hook-form';
import { View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { checkWith, useSubmit } from '@/components/shared/form';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramName } from '@/components/shared/Pictogram';
import { Colours } from '@/components/shared/tokens';
import { WEBVIEW } from '@/config/webPages';
import { openUrl } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';

import { styles } from '../JoinClubCorvanta.styles';
import { joinClubCorvantaSchema } from '../joinClubCorvantaSchema';
import { CorvantaCheckboxInput } from './CorvantaCheckboxInput';

const { CoreBlue, CoreNavy } = Colours.Core;

/**
 * The text key also serves as the React key of its row, so no text may occur twice.
 */
const benefits: readonly { pictogram: PictogramName; text: TranslationKey }[] = [
  { pictogram: 'earnPointsDark', text: 'joinClubCorvanta.earnPoints' },
  { pictogram: 'ticketDark', text: 'joinClubCorvanta.spendPoints' },
  { pictogram: 'promotionDark', text: 'joinClubCorvanta.deals' },
  { pictogram: 'donatePointsDark', text: 'joinClubCorvanta.sharePoints' },
  { pictogram: 'groupPassengerDark', text: 'joinClubCorvanta.partnerOffers' },
];

/**
 * `isJoining` comes from outside because a request can outlive this form. `onJoin` deals with a
 * failed request itself, so the form has no failure to show.
 */
type JoinFormProps = { isJoining: boolean; onJoin: () => Promise<void> };

export function JoinForm({ isJoining, onJoin }: JoinFormProps) {
  // The consent starts as false, not undefined. Submitting an untouched form therefore passes
  // `required` and fails at `oneOf([true])`, which gives the message for an invalid consent. After
  // a submission the library checks again on each change, so ticking the box removes the error.
  const form = useForm({
    defaultValues: { ageConsent: false },
    mode: 'onBlur',
    criteriaMode: 'all',
    resolver: checkWith(() => joinClubCorvantaSchema(i18n.t('joinClubCorvanta.errors'))),
  });
  const { field, fieldState } = useController({ control: form.control, name: 'ageConsent' });
  const { submit } = useSubmit(form, onJoin);
  // The submit count grows with each attempt, which tells a repeated attempt from the former one
  // even when the message is the same.
  useAnnouncement(fieldState.error?.message, form.formState.submitCount);
  const ageConsent = i18n.t('joinClubCorvanta.ageConsentLabel');

  // The consent sentence is used twice, as the visible content of the checkbox and as its spoken
  // label. `field.onChange` takes the plain boolean that the checkbox reports; it needs no event.
  return (
    <View style={styles.form}>
      <CorvantaText
        role="heading"
        variant="FunctionalHeadingM"
        colour={CoreNavy}
        textAlign="center"
        margin={0}
      >
        {i18n.t('joinClubCorvanta.title')}
      </CorvantaText>
      <CorvantaText variant="FunctionalHeadingXS" colour={CoreNavy} margin={0}>
        {i18n.t('joinClubCorvanta.dontMissOut')}
      </CorvantaText>
      <View style={styles.benefits}>
        {benefits.map(({ pictogram, text }) => (
          <View key={text} style={styles.benefit}>
            <Pictogram icon={pictogram} size={24} />
            <CorvantaText variant="BodyXL" margin={0} style={styles.benefitText}>
              {i18n.t(text)}
            </CorvantaText>
          </View>
        ))}
      </View>
      <View style={styles.age}>
        <CorvantaText variant="BodyLBold" margin={0}>
          {i18n.t('joinClubCorvanta.confirmYoufAge')}
        </CorvantaText>
        <CorvantaCheckboxInput
          name="ageContent"
          accessibilityLabel={ageConsent}
          content={<CorvantaText margin={0}>{ageConsent}</CorvantaText>}
          checked={field.value}
          error={fieldState.error?.message}
          onPressHandler={field.onChange}
        />
      </View>
      <TermsSentence />
      <Button
        testId="submit"
        variant={ButtonTypes.SECONDARY}
        text={i18n.t('joinClubCorvanta.submit')}
        isLoading={isJoining}
        onPressHandler={submit}
      />
    </View>
  );
}

/**
 * Both parts are translations, so the page can differ by language as well as the label. A label
 * "Terms" with the page "terms" becomes "[Terms](terms)".
 */
const writeLink = (label: TranslationKey, page: TranslationKey) =>
  `[${i18n.t(label)}](${i18n.t(page)})`;

/**
 * The page in a link is only the end of an address. With the locale "be-en" and the page "terms",
 * a press opens the base address followed by "/be-en/terms", so the translated pages must be
 * written without a leading slash.
 */
function TermsSentence() {
  const { locale } = useAppSelector(state => state.locale);
  return (
    <HyperLinkText
      variant="BodyM"
      linkVariant="BodyM"
      colour={Colours.Greyscale.SteelGrey}
      linkColour={CoreBlue}
      margin={0}
      string={i18n.t('joinClubCorvanta.tocs', {
        tocs: writeLink('joinClubCorvanta.tocs.text', 'joinClubCorvanta.tocs.url'),
        privacyPolicy: writeLink('joinClubCorvanta.privacy.text', 'joinClubCorvanta.privacy.url'),
      })}
      onPress={page => void openUrl(`${WEBVIEW.trainSearch.baseUrl}/${locale}/${page}`)}
    />
  );
}
