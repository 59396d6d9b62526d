import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { getDefaultLocale } from 'react-native-calendars/src/services';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';

import { CALENDAR_HEADER_DATE_FORMAT } from './constants';

type Month = { getFullYear: () => number; getMonth: () => number };

const formatMonth = (year: number, month: number, format: string) =>
  dayjs(new Date(year, month)).format(format);

/** Goes by the month's numbers: its instant is in the month before, west of Greenwich. */
export const MonthHeader = ({ month }: { month: Month }) => (
  <View style={styles.header}>
    <CorvantaText variant="BodyLBold" role="heading" capitalize>
      {formatMonth(month.getFullYear(), month.getMonth(), CALENDAR_HEADER_DATE_FORMAT)}
    </CorvantaText>
  </View>
);

/** The list itself tells screen readers which month has come into view. */
export function nameMonthsInMarketLanguage() {
  const monthNames = Array.from({ length: 12 }, (_, index) => formatMonth(2000, index, 'MMMM'));
  Object.assign(getDefaultLocale(), { monthNames });
}

const styles = StyleSheet.create({
  header: { width: '100%', paddingHorizontal: spaceTokens.s, marginBottom: spaceTokens.xs },
});
