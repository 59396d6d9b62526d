import {
  createContext,
  memo,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { ComponentType } from 'react';
import { Dimensions, FlatList, StyleSheet, View } from 'react-native';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

import type { CalendarDayProps } from './CalendarDay';
import { MonthHeader } from './MonthHeader';
import { getCalendarRows } from './rows';
import type { CalendarMonth, CalendarRow } from './rows';
import type { DayMarking, MarkedDates } from './selection';

/** The side margins of the days, for a row of weekdays above them. */
export const CALENDAR_SIDE = spaceTokens.xxs;

/** All rows have the same height, so that their positions can be calculated. */
const ROW_HEIGHT = 44;

/** The titles above a calendar and the buttons below it take up more. */
const ROWS_BESIDE_CALENDAR = 3;

/**
 * Enough to fill the calendar. With fewer, the list would draw again at once, while the calendar
 * slides in. The rows beyond the visible ones follow a little later.
 */
const countOpeningRows = () =>
  Math.ceil(Dimensions.get('window').height / ROW_HEIGHT) - ROWS_BESIDE_CALENDAR;

type CalendarListProps = {
  /** The first day that can be pressed. The list starts with its month. */
  minDate: string;
  monthCount: number;
  /** The list opens at this day's month. */
  current: string;
  markedDates: MarkedDates;
  onDayPress: (day: string) => void;
  /** Called with all visible months, when the list opens and whenever they change. */
  onVisibleMonthsChange?: (months: CalendarMonth[]) => void;
  dayComponent: ComponentType<CalendarDayProps>;
};

type WeekProps = Pick<
  CalendarListProps,
  'minDate' | 'onDayPress' | 'dayComponent' | 'markedDates'
> & {
  days: NonNullable<CalendarRow['days']>;
};

const isSameMarking = (one?: DayMarking, other?: DayMarking): boolean =>
  one === other ||
  (one?.color === other?.color &&
    one?.textColor === other?.textColor &&
    one?.startingDay === other?.startingDay &&
    one?.endingDay === other?.endingDay);

/** Redrawn only when one of its own days changes. */
const Week = memo(
  ({ days, minDate, onDayPress, dayComponent: Day, markedDates }: WeekProps) => (
    <View style={styles.week}>
      {days.map((day, place) =>
        day ? (
          <Day
            key={place}
            testID={`calendar-day-${day}`}
            date={day}
            state={day < minDate ? 'disabled' : day === minDate ? 'today' : ''}
            marking={markedDates[day]}
            onPress={onDayPress}
          />
        ) : (
          <View key={place} style={styles.noDay} />
        ),
      )}
    </View>
  ),
  (before, after) =>
    before.days === after.days &&
    before.minDate === after.minDate &&
    before.onDayPress === after.onDayPress &&
    before.dayComponent === after.dayComponent &&
    after.days.every(day => !day || isSameMarking(before.markedDates[day], after.markedDates[day])),
);

/** Passed by context, so that a press redraws the weeks it marks and not the whole list. */
const MarkedDatesContext = createContext<MarkedDates>({});

const MarkedWeek = (week: Omit<WeekProps, 'markedDates'>) => (
  <Week {...week} markedDates={useContext(MarkedDatesContext)} />
);

const getRowPlace = (_: unknown, index: number) => ({
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
  index,
});

/** A list of months. The name of the topmost month stays visible while its weeks scroll. */
export function CalendarList({
  minDate,
  monthCount,
  current,
  markedDates,
  onDayPress,
  onVisibleMonthsChange,
  dayComponent,
}: CalendarListProps) {
  const rows = useMemo(() => getCalendarRows(minDate, monthCount), [minDate, monthCount]);
  const monthIndices = useMemo(
    () => rows.flatMap(({ days }, index) => (days ? [] : index)),
    [rows],
  );
  const [openingIndex] = useState(() =>
    Math.max(
      0,
      rows.findIndex(({ key }) => key === current.slice(0, 'YYYY-MM'.length)),
    ),
  );
  const [openingRows] = useState(countOpeningRows);
  const watch = useVisibleMonths(rows, openingIndex * ROW_HEIGHT, onVisibleMonthsChange);

  const renderRow = useCallback(
    ({ item: { days, month, year } }: { item: CalendarRow }) =>
      days ? (
        <MarkedWeek {...{ days, minDate, onDayPress, dayComponent }} />
      ) : (
        <View style={styles.month}>
          <MonthHeader month={month} year={year} />
        </View>
      ),
    [minDate, onDayPress, dayComponent],
  );

  return (
    <MarkedDatesContext value={markedDates}>
      <FlatList
        testID="calendar"
        data={rows}
        renderItem={renderRow}
        getItemLayout={getRowPlace}
        stickyHeaderIndices={monthIndices}
        initialScrollIndex={openingIndex}
        initialNumToRender={openingRows}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={50}
        {...watch}
      />
    </MarkedDatesContext>
  );
}

/** Derives the visible months from the scroll position, and reports each change. */
function useVisibleMonths(
  rows: CalendarRow[],
  openingOffset: number,
  tell?: (months: CalendarMonth[]) => void,
) {
  const view = useRef({ offset: openingOffset, height: 0, told: '' });
  const latest = useRef(tell);
  useEffect(() => {
    latest.current = tell;
  });

  // The list is redrawn when it gets new handlers.
  return useMemo(() => {
    const look = () => {
      const { offset, height, told } = view.current;
      const visible = rows.slice(
        Math.max(0, Math.floor(offset / ROW_HEIGHT)),
        Math.ceil((offset + height) / ROW_HEIGHT),
      );
      const months = new Map(
        visible.map(({ month, year }) => [`${year}-${month}`, { month, year }]),
      );
      const names = [...months.keys()].join();
      if (names === '' || names === told) return;
      view.current.told = names;
      latest.current?.([...months.values()]);
    };

    return {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        view.current.height = nativeEvent.layout.height;
        look();
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        view.current.offset = nativeEvent.contentOffset.y;
        look();
      },
    };
  }, [rows]);
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row', height: ROW_HEIGHT, paddingHorizontal: CALENDAR_SIDE },
  noDay: { flex: 1 },
  month: {
    justifyContent: 'center',
    height: ROW_HEIGHT,
    backgroundColor: Colours.Greyscale.White,
  },
});
