/*
 * Checks the loader's test id, its background and what a screen reader finds, for the page and for
 * the veil.
 */
import { render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { CorvantaLoader } from './CorvantaLoader';

const { Greyscale, Opacities } = Colours;

// Each row has the expected test id, the props and the expected background. The third shows that a
// caller's test id replaces the default one but leaves the veil's colour.
test.each([
  ['corvantaLoader', {}, Greyscale.White],
  ['corvantaLoader-overlay', { overlay: true }, Opacities.BlackOpacity65],
  ['paying', { overlay: true, testID: 'paying' }, Opacities.BlackOpacity65],
  ['corvantaLoader', { backgroundColor: Greyscale.MistGrey }, Greyscale.MistGrey],
])('%s %p', (testID, props, backgroundColor) => {
  render(<CorvantaLoader {...props} />);

  // The role, the name and the test id must all belong to the same element, the outer one.
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBe(screen.getByTestId(testID));
  expect(screen.getByTestId(testID)).toHaveStyle({ backgroundColor });
});
