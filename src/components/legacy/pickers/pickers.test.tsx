/*
 * Tests the pickers and the faux field as the user meets them, on an iPhone by default and on
 * Android where a test switches the device flag. The phone's own lists and calendars are replaced
 * by bare elements, so a test reads the props they were given and fires their events by hand.
 * Tests that change the flag restore it at their end, because the mocked module is shared by the
 * whole file.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import * as device from '@/config/device';
import type * as DatePicker from '@/platform/datePicker';

import { CorvantaDatePicker } from './CorvantaDatePicker';
import type { CorvantaDatePickerProps } from './CorvantaDatePicker';
import { CorvantaMultiPicker } from './CorvantaMultiPicker';
import { CorvantaPicker } from './CorvantaPicker';
import type { CorvantaPickerProps } from './CorvantaPicker';
import { FauxInput } from './FauxInput';
import type { PickerValue } from './items';

// `__esModule` makes `import * as device` return this very object instead of a copy. Without it
// `replaceProperty` would change the copy, and the components would go on reading the old flag.
jest.mock('@/config/device', () => ({ __esModule: true, isIOS: true, isAndroid: false }));
// Fixes the room on the screen at 812 - 60 = 752, on which the scroll test below relies.
jest.mock('@/components/shared/device', () => ({
  deviceHeight: 812,
  IOS_STATUS_BAR_HEIGHT: 60,
  isSmallDevice: () => false,
}));
/** Replaces the phone's own list and calendars with views that keep the props they were given. */
jest.mock('@/platform/valuePicker', () => ({ ValueList: 'ValueList' }));
// A string as a component renders as an element of that name, which the tests then find by type.
jest.mock('@/platform/datePicker', () => ({
  InlineCalendar: 'InlineCalendar',
  openDateDialog: jest.fn(),
}));

/**
 * The same mock function that the component calls, so its calls can be checked.
 */
const { openDateDialog } = jest.requireMock<typeof DatePicker>('@/platform/datePicker');

/**
 * Gives an empty array when no list is open, so closed lists can be counted as 0.
 */
const getLists = () => screen.UNSAFE_queryAllByType('ValueList' as never);

/**
 * Fires `onValueChange` on one of the lists drawn, by default the first.
 */
const choose = (value: PickerValue, list = 0) =>
  fireEvent(getLists()[list] as never, 'valueChange', value);

/**
 * Text and value differ, so a test can tell which of them is shown.
 */
const items = [100, 200].map(value => ({ text: `${value} points`, value }));

describe('a picker on an iPhone', () => {
  const renderPicker = (props: Partial<CorvantaPickerProps> = {}) =>
    render(
      <CorvantaPicker
        items={items}
        placeholder="Select"
        onChangeValue={() => {}}
        index={0}
        {...props}
      />,
    );

  // Covers both ways of having no value, a match, the string "200" that doesn't equal the number
  // 200, and a number without an item.
  test.each([
    ['', 'Select'],
    [undefined, 'Select'],
    [200, '200 points'],
    ['200', '200'],
    [700, '700'],
  ])('with the value %p shows "%s"', (value, text) => {
    renderPicker({ value });
    expect(screen.getByTestId('selectionPickerText-0')).toHaveTextContent(text);
  });

  test('opens its list below, which stays open after a choice', () => {
    const change = jest.fn();
    renderPicker({ onChangeValue: change, value: 100 });
    expect(getLists()).toHaveLength(0);

    fireEvent.press(screen.getByTestId('selectionPicker-0'));
    choose(200);

    expect(change).toHaveBeenCalledWith(200);
    // The `value` prop is still 100 here, so the 200 comes from the picker's own state.
    expect(getLists()[0]?.props.value).toBe(200);
    fireEvent.press(screen.getByTestId('selectionPicker-0'));
    expect(getLists()).toHaveLength(0);
  });

  // The field's end plus 216 for the wheel and 20 below is compared with 752. 516 reaches it
  // exactly and asks for a scroll, while 515 gives 751 and stays just under.
  test.each([
    [516, [[216]]],
    [515, []],
  ])('whose field ends at %d asks for a scroll: %j', (bottom, calls) => {
    // Nothing is laid out in a test, so the measurement is made up: a field 52 high that ends at
    // `bottom`.
    jest
      .spyOn(View.prototype, 'measureInWindow')
      .mockImplementation(report => report(0, bottom - 52, 300, 52));
    const scroll = jest.fn();
    renderPicker({ onScrollHandler: scroll });

    fireEvent.press(screen.getByTestId('selectionPicker-0'));
    // The second press closes the list and must not ask again, hence a single call in the first
    // case.
    fireEvent.press(screen.getByTestId('selectionPicker-0'));

    expect(scroll.mock.calls).toEqual(calls);
  });
});

test("an Android phone's list fills the field", () => {
  // The flag is read at each render, so it has to change before the picker is drawn.
  jest.replaceProperty(device, 'isIOS', false);
  const change = jest.fn();
  render(<CorvantaPicker items={items} onChangeValue={change} index={0} />);
  choose(100);
  expect(change).toHaveBeenCalledWith(100);
  // Puts the flag back for the tests that follow, and also ends the spy on `measureInWindow`.
  jest.restoreAllMocks();
});

test('several pickers report together, with a gap between them', () => {
  const change = jest.fn();
  const hours = [{ text: '7 am', value: '07' }];
  // "08" is not among the items, yet it has to be kept and reported for the pickers left alone.
  const picker = { defaultValue: '08', items: hours };
  render(
    <CorvantaMultiPicker pickers={[picker, picker, picker]} onChangeValue={change} index={2} />,
  );

  // Only the middle list opens, so it is the first one that `choose` finds.
  fireEvent.press(screen.getByTestId('multiDatePicker-2-1'));
  choose('07');

  expect(change).toHaveBeenCalledWith(['08', '07', '08']);
  expect(screen.getByTestId('multiDatePickerText-2-1')).toHaveTextContent('07');
  // The columns have no test id. They are recognised by a style array whose second entry has a
  // `marginLeft`, and other views add nothing to the result.
  const columns = screen.UNSAFE_getAllByType(View).flatMap(({ props }) => {
    const margin = Array.isArray(props.style) ? props.style[1] : undefined;
    return margin && 'marginLeft' in margin ? [[margin.marginLeft, margin.marginRight]] : [];
  });
  expect(columns).toEqual([
    [0, 5],
    [5, 5],
    [5, 0],
  ]);
});

describe('a date picker', () => {
  const errorConfig = { label: 'Too late', styles: { container: { borderColor: 'red' } } };
  const renderDates = (props: Partial<CorvantaDatePickerProps> = {}) =>
    render(
      <CorvantaDatePicker
        onChangeValue={() => {}}
        styles={{}}
        errorConfig={errorConfig}
        {...props}
      />,
    );
  const findCalendar = () => screen.UNSAFE_queryByType('InlineCalendar' as never);
  // Months count from zero, so 2 is March. The time is local midnight, which matches how the
  // picker reads and writes its days.
  const day = new Date(2024, 2, 5);

  // The last case has no value and must give an empty field, not today's date.
  test.each([
    [{ value: '2024-03-05' }, 'March 05, 2024'],
    [{ value: '2024-03-05', locale: 'de', dateRepresentation: 'D. MMMM' }, '5. März'],
    [{}, ''],
  ])('%j shows "%s"', (props, text) => {
    renderDates(props);
    expect(screen.getByTestId('datePickerText')).toHaveTextContent(text);
  });

  test('opens a calendar in which one choice is enough, and keeps its error line', () => {
    const change = jest.fn();
    renderDates({ onChangeValue: change, maximumDate: day, showError: true });
    const field = screen.getByTestId('datePicker');
    expect(field).toHaveStyle({ borderColor: 'red' });

    fireEvent.press(field);
    // The very same object, since without a value the calendar starts at the maximum date itself.
    expect(findCalendar()?.props.value).toBe(day);
    // The open style has replaced the error frame, but the error line must stay readable.
    expect(field).not.toHaveStyle({ borderColor: 'red' });
    expect(screen.getByText('Too late')).toBeOnTheScreen();

    // Calls the `onChoose` handler, which reports the day and closes the calendar in one go.
    fireEvent(findCalendar() as never, 'choose', day);
    expect(change).toHaveBeenCalledWith('2024-03-05');
    expect(findCalendar()).toBeNull();
  });

  test('that is read-only has no chevron and opens nothing', () => {
    renderDates({ editable: false });
    fireEvent.press(screen.getByTestId('datePicker'));
    expect(screen.queryByTestId('datePickerChevron')).toBeNull();
    expect(findCalendar()).toBeNull();
  });

  test("opens an Android phone's own dialog", () => {
    // `isIOS` stays true, which does no harm because the date picker asks only for `isAndroid`.
    jest.replaceProperty(device, 'isAndroid', true);
    renderDates({ value: '2024-03-05', minimumDate: day });
    fireEvent.press(screen.getByTestId('datePicker'));
    // The dialog also gets a handler and a maximum date, which this check leaves open.
    expect(openDateDialog).toHaveBeenCalledWith(
      expect.objectContaining({ value: day, minimumDate: day }),
    );
    expect(findCalendar()).toBeNull();
    jest.restoreAllMocks();
  });
});

test('an error replaces the value and the icons of a faux field', () => {
  // React Native represents a bundled image as a number, so 1 can stand in for an icon.
  const field = { accessibilityLabel: 'Country', onPress: () => {}, label: 'From', iconRight: 1 };
  const { rerender } = render(<FauxInput {...field} value="Belgium" />);
  expect(screen.getByText('From')).toBeOnTheScreen();
  expect(screen.getByTestId('countryPickerChevron')).toBeOnTheScreen();

  // The value is passed again, so the test shows that the message wins over it and not that it was
  // gone.
  rerender(<FauxInput {...field} value="Belgium" feedbackMessage="Choose one" />);
  expect(screen.getByTestId('countryPickerText')).toHaveTextContent('Choose one');
  expect(screen.queryByText('From')).toBeNull();
  expect(screen.queryByTestId('countryPickerChevron')).toBeNull();
});
