/*
 * Tests the code field through its test IDs: deleting by tap, the colours of its cells, the return
 * key and an empty error. The field is controlled, so the tests look at what it reports or how it
 * is drawn for a fixed value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { CodeField } from './CodeField';

/** Screen readers only see the field, not the cells. */
const getCell = (index: number) =>
  screen.getByTestId(`code-field-text-${index}`, { includeHiddenElements: true });
/**
 * The ID ends with the `name` prop, so each test that uses this has to pass "code".
 */
const getField = () => screen.getByTestId('code-field-code');

test('a tap on a cell deletes the code from there on', () => {
  const change = jest.fn();
  render(<CodeField name="code" value="204816" onChange={change} />);
  for (let index = 0; index < 6; index++) {
    // Nothing is laid out in a test, so each cell is told its place: 40 wide, one every 50.
    const layout = { x: index * 50, y: 0, width: 40, height: 64 };
    fireEvent(getCell(index), 'layout', { nativeEvent: { layout } });
  }

  // 120 lies within the cell at index 2, which spans 100 to 140. The digits before it, "20",
  // remain.
  fireEvent(getField(), 'pressOut', { nativeEvent: { locationX: 120, locationY: 30 } });

  expect(change).toHaveBeenCalledWith('20');
});

test('with an error every cell is red except the one that waits for a digit', () => {
  const { ErrorRed, ErrorRedLight } = Colours.Messaging;
  render(<CodeField name="code" value="20" error="Enter 6 digits" />);
  expect(getCell(2)).toHaveStyle({ borderColor: ErrorRed, backgroundColor: ErrorRedLight });

  // Two digits are filled in, so focus falls on the cell at index 2, and its red has to give way
  // to blue.
  fireEvent(getField(), 'focus');

  expect(getCell(2)).toHaveStyle({
    borderColor: Colours.Core.CoreBlue,
    backgroundColor: 'transparent',
  });
  expect(getCell(1)).toHaveStyle({ borderColor: ErrorRed, backgroundColor: ErrorRedLight });
  expect(getCell(3)).toHaveStyle({ borderColor: ErrorRed, backgroundColor: ErrorRedLight });
});

test('the return key closes the keyboard, although the package switches that off', () => {
  render(<CodeField name="code" />);
  expect(getField().props.submitBehavior).toBe('blurAndSubmit');
});

test("an empty error doesn't count", () => {
  render(<CodeField name="code" error="" />);
  expect(getCell(0)).toHaveStyle({ borderColor: Colours.Greyscale.CloudGrey });
  expect(screen.queryByTestId('icon-exclamation')).toBeNull();
});
