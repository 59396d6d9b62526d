/*
 * Draws the name and year of a month as a heading over the full width.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';

import { CALENDAR_HEADER_DATE_FORMAT } from './constants';
import type { CalendarMonth } from './rows';

/**
 * Months count from 1 here but from 0 in `Date`, so month 3 of 2025 becomes `new Date(2025, 2)`,
 * the first of March.
 */
export const MonthHeader = ({ month, year }: CalendarMonth) => (
  <View style={styles.header}>
    <CorvantaText variant="BodyLBold" role="heading" capitalize>
      {dayjs(new Date(year, month - 1)).format(CALENDAR_HEADER_DATE_FORMAT)}
    </CorvantaText>
  </View>
);

const styles = StyleSheet.create({
  header: { width: '100%', paddingHorizontal: spaceTokens.m },
});
