/*
 * Tests the calendar on two levels: first the plain functions that expand, mark and change a
 * selection, then the drawn list with presses, scrolling, new properties and another language. The
 * first part uses fixed dates. The second depends on the real date, as the calendar starts today,
 * and takes its days from the next month.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';

import { Colours } from '@/components/shared/tokens';
import { setTranslationsLocale } from '@/localisation';

import { Calendar } from './Calendar';
import type { CalendarProps } from './Calendar';
import { formatDateRange, getDateRange, selectDay } from './selection';

const { Charcoal, White } = Colours.Greyscale;
const { CoreBlue } = Colours.Core;

describe('a range of days', () => {
  test.each([
    [{}, []],
    [{ startDate: '2026-06-10' }, ['2026-06-10']],
    [
      { startDate: '2026-06-30', endDate: '2026-07-02' },
      ['2026-06-30', '2026-07-01', '2026-07-02'],
    ],
    [
      { startDate: '2028-02-28', endDate: '2028-03-01' },
      ['2028-02-28', '2028-02-29', '2028-03-01'],
    ],
    // The clocks go forward in this period.
    [
      { startDate: '2026-03-28', endDate: '2026-03-30' },
      ['2026-03-28', '2026-03-29', '2026-03-30'],
    ],
    [{ startDate: '2026-06-10', endDate: '2026-06-09' }, []],
  ])('%j', (selection, days) => {
    // Both ends belong to the range. A start alone is a range of one day, while no start, or an
    // end before the start, gives an empty one.
    expect(getDateRange(selection)).toEqual(days);
  });

  test('has a rounded mark at each end', () => {
    // Flags shared by all marked days. Each end then switches on only its own rounded side.
    const within = { selected: true, startingDay: false, endingDay: false };
    const middle = { ...within, color: '#E7F8FF', textColor: Charcoal };
    const end = { ...within, color: CoreBlue, textColor: White };
    expect(formatDateRange(['2026-06-10', '2026-06-11', '2026-06-12'])).toEqual({
      '2026-06-10': { ...end, startingDay: true },
      '2026-06-11': middle,
      '2026-06-12': { ...end, endingDay: true },
    });
    expect(formatDateRange()).toEqual({});
  });
});

test.each([
  ['the end moves back, the start stays', '2026-06-11', '2026-06-10', '2026-06-11'],
  ['an earlier day makes the old start the end', '2026-06-05', '2026-06-05', '2026-06-10'],
  ['the start itself is a period of one day', '2026-06-10', '2026-06-10', '2026-06-10'],
])('%s', (_, pressed, startDate, endDate) => {
  // The old end, 12 June, is dropped in all three cases: the pressed day or the old start takes
  // its place.
  const selection = { startDate: '2026-06-10', endDate: '2026-06-12' };
  expect(selectDay(selection, pressed, 'period')).toEqual({ startDate, endDate });
});

describe('the calendar', () => {
  // Timers are faked, so that the list's delayed drawing runs only when told to. The date stays
  // real, because the expected days are calculated from it.
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['Date'] }));
  afterEach(() => jest.useRealTimers());

  const today = dayjs();
  // Days of the next month are never before today and can be pressed on whatever date the test
  // runs. Dates up to 28 exist in all months.
  const nextMonth = (date: number) => today.add(1, 'month').date(date);
  const write = (day: Dayjs) => day.format('YYYY-MM-DD');
  // The same format as the label of a day, which is how days are found and compared here.
  const say = (day: Dayjs) => day.format('dddd, D MMMM YYYY');

  const draw = (properties: CalendarProps = {}) => render(<Calendar {...properties} />);
  const press = (day: Dayjs) => fireEvent.press(screen.getByRole('button', { name: say(day) }));
  const getSelectedDays = () =>
    screen
      .queryAllByRole('button', { selected: true })
      .map(({ props }) => props.accessibilityLabel);

  test('starts today, marks what is pressed and reports it', () => {
    const onChange = jest.fn();
    draw({ onChange });
    expect(getSelectedDays()).toEqual([say(today)]);

    press(nextMonth(5));
    expect(onChange).toHaveBeenLastCalledWith({
      startDate: write(today),
      endDate: write(nextMonth(5)),
    });
    // The difference leaves out one end, hence the 1. From 20 June to 5 July it is 15 days, but 16
    // are marked.
    expect(getSelectedDays()).toHaveLength(nextMonth(5).diff(today, 'day') + 1);
  });

  test('reports every visible month, also when it opens', () => {
    const onMonthChange = jest.fn();
    draw({ onMonthChange });
    const list = screen.getByTestId('calendar');
    const box = (height: number) => ({ width: 320, height });
    // The visible months are worked out from the offset alone. The two sizes are there for the
    // list, which reads them from each scroll event itself.
    const scrollTo = (y: number) =>
      fireEvent.scroll(list, {
        nativeEvent: {
          contentOffset: { x: 0, y },
          contentSize: box(80 * 44),
          layoutMeasurement: box(10 * 44),
        },
      });
    const month = (distance: number) => {
      // Adding a month stops at its last day: 31 January gives the end of February and doesn't
      // skip to March.
      const day = today.add(distance, 'month');
      // Day.js counts months from 0, the calendar reports them from 1.
      return { month: day.month() + 1, year: day.year() };
    };

    // A month has five to seven rows.
    fireEvent(list, 'layout', { nativeEvent: { layout: box(10 * 44) } });
    expect(onMonthChange).toHaveBeenLastCalledWith([month(0), month(1)]);
    // The last visible row is now ceil(441 / 44) = 11 instead of 10. It belongs to the same two
    // months, so nothing is reported.
    scrollTo(1);
    expect(onMonthChange).toHaveBeenCalledTimes(1);
    // Far past the end there are no rows, and an empty set of months isn't reported either.
    scrollTo(100_000 * 44);
    expect(onMonthChange).toHaveBeenCalledTimes(1);
  });

  test('changed properties move the marks, not the selection', () => {
    const onChange = jest.fn();
    draw({ onChange, startDate: write(nextMonth(10)), endDate: write(nextMonth(12)) });
    screen.rerender(
      <Calendar onChange={onChange} startDate={write(nextMonth(15))} mode="single-date" />,
    );
    expect(getSelectedDays()).toEqual([say(nextMonth(15))]);

    screen.rerender(<Calendar onChange={onChange} startDate={write(nextMonth(15))} />);
    // The marks start at the 15th by now, but the press continues the selection made at the start.
    // The reported period therefore begins on the 10th.
    press(nextMonth(16));
    expect(onChange).toHaveBeenLastCalledWith({
      startDate: write(nextMonth(10)),
      endDate: write(nextMonth(16)),
    });
  });

  test("names months and days in the market's language", () => {
    setTranslationsLocale('de-DE');
    draw({ mode: 'single-date', startDate: write(nextMonth(10)) });
    // Created after the switch, so it takes the new locale. The constant today was created before
    // and keeps the old one, which is why the line below sets 'de' itself.
    expect(screen.getByText(dayjs().format('MMMM YYYY'))).toBeTruthy();
    expect(getSelectedDays()).toEqual([say(nextMonth(10).locale('de'))]);
    // The locale is shared and would outlive this test.
    setTranslationsLocale('en-GB');
  });
});
