/*
 * Explains what the traveller can do about a disrupted train and offers a button for each choice.
 * Another train, a voucher and a direct refund open booking pages, which report back through the
 * caller's handler. If no direct refund is available, a link to a request form takes its place.
 * The voucher link within the text only calls the parent, which has to show the information
 * itself.
 */
import { View } from 'react-native';

import { ArrowLink } from '@/components/shared/ArrowLink';
import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { Colours } from '@/components/shared/tokens';
import { openUrl } from '@/core/services/links';
import { logError } from '@/core/services/logError';
import type { PostMessageType } from '@/data/webMessages/types';
import { i18n } from '@/localisation';
import { BulletPoint } from '@/screens/bookings/components/BulletPoint';
import { useBookingPages } from '@/screens/bookings/hooks';

import { styles as S } from './DisruptionsWidget.styles';

type DisruptionPRRProps = {
  /**
   * Together with the surname it tells the booking pages which booking to open.
   */
  pnr: string;
  surname: string;
  /** The passengers' numbers, separated by commas. */
  passengerIds: string;
  /**
   * Used with `destination` in the introductory text only, not for the pages.
   */
  origin: string;
  destination: string;
  /**
   * Chooses between the refund page and the request form, so that one of them is shown but not
   * both. A booking paid partly in cash, for example, gets the form.
   */
  refundAvailable: boolean;
  /**
   * Handed to the opened booking pages as their message handler.
   */
  onSuccess?: (type: PostMessageType) => void;
  handleOpenEvoucherInfo: () => void;
};

/** The traveller's options when a train is disrupted: another train, a voucher or a refund. */
export function DisruptionPRR({
  pnr,
  surname,
  passengerIds,
  origin,
  destination,
  refundAvailable,
  onSuccess,
  handleOpenEvoucherInfo,
}: DisruptionPRRProps) {
  // Binds the booking and the handler once, so the buttons only name a page. Voucher and refund
  // share the `refund` page and differ in the method: passengers 1 and 2 with a voucher give an
  // address ending in `&method=VOUCHER&passengers=1,2`.
  const { openBookingPage } = useBookingPages({
    pnr,
    lastName: surname,
    handlePostMessage: onSuccess,
  });

  return (
    <View testID="disruption-disruption-prr" style={S.content}>
      <BoldI18nText id="widgets.disruptions.options.text" stringVars={{ origin, destination }} />
      <CorvantaText>{i18n.t('widgets.disruptions.options.header')}</CorvantaText>
      <BulletPoint>
        <BoldI18nText id="widgets.disruptions.options.1" />
      </BulletPoint>
      <BulletPoint>
        <HyperLinkText
          testID="disruption-prr-evoucher"
          string={i18n.t('widgets.disruptions.options.2')}
          linkColour={Colours.Shades.BlueShade20}
          onPress={handleOpenEvoucherInfo}
        />
      </BulletPoint>
      <BulletPoint>
        <BoldI18nText id="widgets.disruptions.options.3" />
      </BulletPoint>
      <CorvantaText>{i18n.t('widgets.disruptions.options.footer')}</CorvantaText>

      <View style={S.buttons}>
        <Option
          text={i18n.t('widgets.disruptions.options.cta.change')}
          testId="disruption-prr-change-date"
          onPress={() => openBookingPage('anotherTrain')}
        />
        <Option
          text={i18n.t('widgets.disruptions.options.cta.voucher')}
          testId="disruption-prr-claim-voucher"
          onPress={() => openBookingPage('refund', { passengerIds, method: 'VOUCHER' })}
        />
        {refundAvailable ? (
          <Option
            text={i18n.t('widgets.disruptions.options.cta.refund')}
            testId="disruption-prr-refund"
            onPress={() => openBookingPage('refund', { passengerIds, method: 'CC' })}
          />
        ) : (
          <View style={S.link}>
            <ArrowLink testId="disruption-prr-refund-request" onPress={() => void openRefundForm()}>
              {i18n.t('widgets.disruptions.options.cta.requestRefund')}
            </ArrowLink>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Catches its own errors, because the link discards the promise and a rejection would go
 * unhandled.
 */
async function openRefundForm() {
  try {
    // The address is a translation, so each language can lead to its own form. For the market
    // `be-fr` it ends in `/form?language=fr-fr`.
    await openUrl(i18n.t('widgets.disruptions.options.cta.requestRefundLink'));
  } catch (error) {
    logError('openRefundForm', error);
  }
}

type OptionProps = { text: string; testId: string; onPress: () => void };

/**
 * One full-width button per choice. `Button` puts `button-action-` before the test ID, which the
 * tests rely on.
 */
const Option = ({ text, testId, onPress }: OptionProps) => (
  <Button
    text={text}
    variant={ButtonTypes.SECONDARY}
    testId={testId}
    onPressHandler={onPress}
    style={S.optionCta}
  />
);
