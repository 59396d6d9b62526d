/*
 * Draws the heading, the renewal date if there is one, and the gauges that getGauges derives from
 * the points and the tier. The date is formatted once and also passed to each gauge, so both
 * places show it alike.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';

import { BoldI18nText } from '@/components/shared/BoldI18nText/BoldI18nText';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { Gauge } from './Gauge';
import { getGauges } from './gauges';
import type { StatusPoints } from './gauges';
import { styles } from './StatusGauge.styles';

export function StatusPanel(status: StatusPoints) {
  const { pointsResetDate } = status.tier;
  // '2027-03-14' becomes '14 Mar 2027'. Without a date both the renewal row and the sentence about
  // points still to earn are left out.
  const date = pointsResetDate ? dayjs(pointsResetDate).format('DD MMM YYYY') : undefined;
  // The lower end can serve as the key: a second gauge exists only if its min isn't zero, as in 0
  // and 300.
  return (
    <View style={styles.panel}>
      <CorvantaText
        role="heading"
        variant="BrandBlackHeadingS"
        colour={Colours.Core.CoreNavy}
        textAlign="center"
        margin={spaceTokens.s}
      >
        {i18n.t('statusPoints.gaugeCopy.title')}
      </CorvantaText>
      {date && (
        <View style={styles.renewal}>
          <View style={styles.renewalIcon}>
            <Icon icon="calendarFilled" />
          </View>
          <View style={styles.renewalText}>
            <BoldI18nText id="statusPoints.gaugeCopy.renews" stringVars={{ date }} />
          </View>
        </View>
      )}
      {getGauges(status).map(gauge => (
        <Gauge key={gauge.min} {...gauge} date={date} />
      ))}
    </View>
  );
}
