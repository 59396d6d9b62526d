/*
 * Draws the title row of a direction: a train in the given colour, the name of the direction and
 * the date if there is one. It keeps no state and leaves the choice of colour to its caller.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { i18n } from '@/localisation';

type BreakdownHeaderProps = {
  colour: string;
  direction: JourneyDirection;
  oneWay: boolean;
  date: string | null | undefined;
};

/**
 * Not consulted for a one-way journey, which has a title of its own.
 */
const titles = {
  [OUTBOUND]: 'journeyBreakdownScreen.outbound',
  [INBOUND]: 'journeyBreakdownScreen.return',
} as const;

/**
 * The train is mirrored on the way back, so that it faces the other way. In English, 2030-03-07
 * reads 07 Mar 2030.
 */
export const BreakdownHeader = ({ colour, direction, oneWay, date }: BreakdownHeaderProps) => (
  <View style={styles.header}>
    <Icon
      icon="trainStreamlinedFilled"
      width={32}
      height={32}
      color={colour}
      style={direction === INBOUND && styles.mirrored}
    />
    <View style={styles.words}>
      <CorvantaText variant="BodyLBold" margin={0}>
        {i18n.t(oneWay ? 'journeyBreakdownScreen.oneWay' : titles[direction])}
      </CorvantaText>
      {date && (
        <CorvantaText variant="BodyM" colour={Colours.Greyscale.SteelGrey} margin={0}>
          {dayjs(date).format('DD MMM YYYY')}
        </CorvantaText>
      )}
    </View>
  </View>
);

/**
 * Title and date share a baseline despite their different text sizes, and the date wraps below
 * when the row is too narrow.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.s },
  words: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: spaceTokens.xs,
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});
