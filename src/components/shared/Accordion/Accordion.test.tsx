/*
 * Presses the accordion's header and checks the body, the expanded state and the chevron after
 * each change. Fake timers let `settle` skip the movement.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';

import { Accordion } from './Accordion';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Runs a whole second inside `act`, so that the movement ends and React has applied what follows
 * from it.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));
const getHeader = () => screen.getByRole('button', { name: 'Journey' });

const journey = (
  <Accordion header={<PlainText>Journey</PlainText>}>
    <PlainText>No changes</PlainText>
  </Accordion>
);

test("its header opens and closes the body, which can't be reached while closed", () => {
  render(journey);
  expect(screen.queryByText('No changes')).toBeNull();
  expect(getHeader()).toBeCollapsed();

  fireEvent.press(getHeader());
  settle();
  expect(getHeader()).toBeExpanded();
  expect(screen.getByText('No changes')).toBeVisible();
  expect(screen.getByLabelText('open')).toBeTruthy();

  fireEvent.press(getHeader());
  settle();
  // The body may stay mounted after closing. What counts is that it is hidden from assistive
  // technology, so hidden elements are left out here.
  expect(screen.queryByText('No changes', { includeHiddenElements: false })).toBeNull();
  expect(screen.getByLabelText('closed')).toBeTruthy();
});

test('it can start open', () => {
  render(
    <Accordion openByDefault>
      <PlainText>No changes</PlainText>
    </Accordion>,
  );

  expect(screen.getByText('No changes')).toBeVisible();
  expect(screen.getByTestId('icon-chevronUp')).toBeTruthy();
});
