/*
 * Checks how the card's optional parts change it: the kind of link picks the icon, and a picture
 * picks the typeface of the title.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CtaCard } from './CtaCard';

const action = jest.fn();

test.each([
  ['outside the app', true, 'icon-link'],
  ['in the app', false, 'icon-arrowInCircleRightFilled'],
])('a link to a page %s', (_, external, icon) => {
  // Both cases share one mock, so its calls are cleared to let the count of one hold for each.
  action.mockClear();
  const link = { text: 'Find a hotel', external, action };
  render(<CtaCard content={{ title: 'Hotel Offers', copy: 'Earn points.', link }} />);
  expect(screen.getByTestId(icon)).toBeTruthy();
  // The test ID is derived from the title: "Hotel Offers" becomes "hotelOffers".
  fireEvent.press(screen.getByTestId('CtaCard_link-hotelOffers'));
  expect(action).toHaveBeenCalledTimes(1);
});

test.each([
  ['with a picture the title is small', { uri: 'hotel' }, 'ABCSocial-Bold'],
  ['without one it is in the brand’s type', undefined, 'LaPontaise-SemiBold'],
])('%s', (_, image, fontFamily) => {
  render(<CtaCard content={{ title: 'Hotels', copy: 'Earn points.', image }} />);
  expect(screen.getByRole('heading')).toHaveStyle({ fontFamily });
  // Neither case passes a link, so there must be nothing to press.
  expect(screen.queryByRole('button')).toBeNull();
});
