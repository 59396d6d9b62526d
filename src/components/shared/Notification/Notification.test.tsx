/*
 * Renders notifications and checks the parts that depend on props: the icon and colours of a
 * variant, the action button, the test ids and the start of the fade. Several tests render again
 * with other props, to show that the same notification follows the change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { Notification, NotificationBox } from '.';
import type { NotificationVariant } from '.';

const { Messaging } = Colours;

// The columns are the variant, its icon, its background and its border. Info and error share an
// icon, so only the colours tell these two apart.
test.each<[NotificationVariant, string, string, string]>([
  ['warning', 'warningTriangle', Messaging.WarningOrangeLight, Messaging.WarningOrange],
  ['info', 'information', Messaging.InfoBlueLight, Messaging.InfoBlue],
  ['success', 'tickInCircle', Messaging.SuccessGreenLight, Messaging.SuccessGreen],
  ['error', 'information', Messaging.ErrorRedLight, Messaging.ErrorRed],
])('%s has its own icon and colours', (variant, icon, backgroundColor, borderColor) => {
  render(<Notification variant={variant} title="Gates" />);

  expect(screen.getByTestId(`icon-${icon}`)).toBeTruthy();
  expect(screen.getByTestId(`notification-${variant}`)).toHaveStyle({
    backgroundColor,
    borderColor,
  });
});

test('its icon can be replaced or left out', () => {
  // The info variant would show the information icon by itself, so the triangle can only come from
  // the prop.
  render(<Notification variant="info" notificationIcon="warningTriangle" title="Gates" />);
  expect(screen.getByTestId('icon-warningTriangle')).toBeTruthy();

  screen.rerender(<Notification variant="info" hideNotificationIcon title="Gates" />);
  // The pattern would match any test id that contains the word icon. The box stays out of it,
  // because notification-info doesn't contain those four letters in a row.
  expect(screen.queryByTestId(/icon/)).toBeNull();
});

test('an action needs an icon', () => {
  const open = jest.fn();
  render(<Notification variant="error" action={open} actionAccessibilityLabel="Add passport" />);
  // The action and its label are there, but without an icon there would be nothing to press.
  expect(screen.queryByRole('button')).toBeNull();

  screen.rerender(
    <Notification
      variant="error"
      action={open}
      actionIcon="chevronRight"
      actionAccessibilityLabel="Add passport"
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Add passport' }));

  expect(open).toHaveBeenCalledTimes(1);
  // No test id was passed in, so nothing stands between the variant and the ending.
  expect(screen.getByTestId('notification-error-action')).toBeTruthy();
});

test('a plain box has its own test id', () => {
  render(<NotificationBox variant="warning" testID="hint" />);

  expect(screen.getByTestId('notification-warning-hint')).toBeTruthy();
});

test('fades in if asked to', () => {
  render(<Notification variant="info" title="New" fadeIn />);

  // Read straight after the render, when the opacity is still at its starting value.
  expect(screen.getByTestId('animated')).toHaveStyle({ opacity: 0 });
});
