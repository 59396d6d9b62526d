/*
 * Checks on iOS how the scroll offset drives the opacity of the bar and the shadow of the cross.
 */
import { render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';

import { NavBarForModal } from './NavBarForModal';

jest.mock('@/config/device', () => ({ isIOS: true, isAndroid: false }));

// The first and last rows lie outside the range from 0 to 44 and show that the values stop at its
// ends. At 22, half way, the shadow is half of 0.3.
test.each([
  [-10, 0, 0.3],
  [22, 0.5, 0.15],
  [80, 1, 0],
])(
  'scrolled to %d the bar has the opacity %d and the cross the shadow %d',
  (y, opacity, shadow) => {
    render(<NavBarForModal componentId="club" scrollYPosition={new Animated.Value(y)} />);
    expect(screen.getByTestId('modalBar')).toHaveStyle({ opacity });
    expect(screen.getByTestId('crossShadow')).toHaveStyle({ shadowOpacity: shadow });
  },
);
