/*
 * Breaks a child on purpose and checks what the boundary draws in its place and what it reports.
 * The logger is mocked, so the reports can be read from its calls.
 */
import { render, screen } from '@testing-library/react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { userEnabledLogError } from '@/core/services/logError';

import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/core/services/logError');

// React prints errors caught by a boundary to the console as well. They are expected here, so they
// are silenced, and the spy is removed after each test.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

function Content({ isBroken }: { isBroken: boolean }) {
  if (isBroken) throw new TypeError('no legs');
  return <LegacyCorvantaText>Journey</LegacyCorvantaText>;
}

test('the notice replaces broken content for good, and one report is sent', () => {
  const draw = (isBroken: boolean) => (
    <>
      <ErrorBoundary>
        <Content isBroken={isBroken} />
      </ErrorBoundary>
      <LegacyCorvantaText>Tab bar</LegacyCorvantaText>
    </>
  );
  const { rerender } = render(draw(false));
  expect(screen.getByText('Journey')).toBeOnTheScreen();

  rerender(draw(true));
  // The content would work again now, but the boundary keeps its error state, so the notice has to
  // stay.
  rerender(draw(false));

  expect(screen.queryByText('Journey')).toBeNull();
  expect(screen.getByText('Sorry, please close and then open the app again')).toBeOnTheScreen();
  expect(screen.getByText('Tab bar')).toBeOnTheScreen();
  // Compares every call with the full text, line breaks and indentation included, so a changed
  // layout of the report fails here. A missing screen or booking is written as "null".
  expect(jest.mocked(userEnabledLogError).mock.calls).toEqual([
    [
      '\n      screen=null,' +
        '\n      viewableBookingPnr=null,' +
        '\n      error=TypeError: no legs\n    ',
    ],
  ]);
});

test.each([
  ['ABC123', 'viewableBookingPnr=ABC123,'],
  ['', 'viewableBookingPnr=null,'],
])('the report names the booking "%s"', (pnr, line) => {
  render(
    <ErrorBoundary screen="BPAScreen" viewableBooking={{ pnr }} hasNoNavigation>
      <Content isBroken />
    </ErrorBoundary>,
  );
  // Looks at the latest call only, so reports from earlier cases don't matter.
  expect(userEnabledLogError).toHaveBeenLastCalledWith(expect.stringContaining(line));
  expect(screen.getByTestId('crashLogo')).toBeOnTheScreen();
});
