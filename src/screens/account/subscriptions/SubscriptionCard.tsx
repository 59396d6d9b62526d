/*
 * Draws one travel pass as a card: its name, a coloured pill for its state, a line with its length
 * and a date, and a support number to call. The texts and colours come from getCardConfig, which
 * gets the same moment as the card, so the warning and the relative date agree. The card itself
 * chooses between start and end, and that one date feeds both the pill and the line below it.
 */
import dayjs from 'dayjs';
import type { ConfigType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { InlineLink } from '@/components/shared/InlineLink';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';
import { openPhoneCallLink } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import type { ProfileSubscriptionStatus } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';

import { getCardConfig } from './getCardConfig';
import { getPassSupportNumber } from './getPassSupportNumber';
import type { PassType } from './passes';

// The ordinal day of 'Do' in the format below needs this plugin; without it the date wouldn't read
// like 30th Jun 2020.
dayjs.extend(advancedFormat);
// Adds the from method that gives the pill its relative date.
dayjs.extend(relativeTime);

/**
 * Keeps the support number from breaking across lines. Only the shown text gets it; the call link
 * receives the number with its spaces as they were.
 */
const NO_BREAK_SPACE = '\u00a0';

type SubscriptionCardProps = {
  durationInMonths: number;
  startDate: ConfigType;
  endDate: ConfigType;
  subscriptionType: PassType;
  status: ProfileSubscriptionStatus | null;
};

/** A travel pass, with its state as a coloured pill. */
export function SubscriptionCard({
  durationInMonths,
  startDate,
  endDate,
  subscriptionType,
  status,
}: SubscriptionCardProps) {
  // Fixed when the card is first drawn, so rendering again doesn't shift the state or the relative
  // date.
  const [now] = useState(() => dayjs());
  const locale = useAppSelector(state => state.locale.locale);
  const config = getCardConfig(status, endDate, subscriptionType, now);
  // Once a pass has started, its end is what matters.
  const hasStarted = startDate
    ? now.isAfter(dayjs(startDate))
    : config.description === 'viewSubscriptions.label.monthsEnding';
  // Without a startDate the description decides. A CANCELLED pass then shows its end, while a
  // NOT_STARTED one picks the start that it lacks: date stays undefined, the line with the months
  // is left out and the relative date is empty.
  const day = hasStarted ? endDate : startDate;
  const date = day ? dayjs(day) : undefined;
  const number = getPassSupportNumber({ locale });

  return (
    <View style={styles.card}>
      <CorvantaText role="heading" variant="FunctionalHeadingM" colour={CoreNavy} margin={0}>
        {i18n.t(config.passTitle)}
      </CorvantaText>
      <View
        style={[
          styles.pill,
          { backgroundColor: config.colors.background, borderColor: config.colors.border },
        ]}
      >
        <Icon icon={config.icon} width={16} height={16} color={Charcoal} />
        <CorvantaText variant="BodyShortBoldM" style={styles.state}>
          {config.title ? i18n.t(config.title, { relativeDate: date?.from(now) ?? '' }) : status}
        </CorvantaText>
      </View>
      <View style={styles.divider} />
      {date && (
        <CorvantaText variant="BodyXLBold">
          {i18n.t(config.description, {
            months: durationInMonths,
            date: date.format('Do MMM YYYY'),
          })}
        </CorvantaText>
      )}
      <CorvantaText variant="BodyM">{i18n.t(config.passDescription)}</CorvantaText>
      <View style={styles.divider} />
      <CorvantaText variant="BodyM">
        {i18n.t('viewSubscriptions.label.customerService')}
        <InlineLink onPress={() => void openPhoneCallLink(number)}>
          <CorvantaText variant="BodyShortMLink" colour={Colours.Shades.BlueShade20}>
            {number.replaceAll(' ', NO_BREAK_SPACE)}
          </CorvantaText>
        </InlineLink>
        {i18n.t('viewSubscriptions.label.customerServiceEnd')}
      </CorvantaText>
    </View>
  );
}

/**
 * The component above may use these, and styles, because its body runs only after the whole module
 * has been evaluated. Code at module level above this line couldn't read them yet.
 */
const { CoreNavy } = Colours.Core;
const { Charcoal, SilverGrey, White } = Colours.Greyscale;

const styles = StyleSheet.create({
  card: {
    gap: spaceTokens.s,
    padding: spaceTokens.m,
    borderTopWidth: spaceTokens.xs,
    borderTopColor: CoreNavy,
    borderRadius: borderRadiusToken,
    backgroundColor: White,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spaceTokens.xs,
    paddingVertical: spaceTokens.xxs,
    paddingHorizontal: spaceTokens.s,
    borderWidth: 1,
    borderRadius: spaceTokens.m,
  },
  state: { flexShrink: 1 },
  divider: { height: 1, backgroundColor: SilverGrey },
});
