import { locationText, notificationText } from './permissionTexts';

test.each([
  [false, true, 'notifications.text.turnOff'],
  [true, true, 'notifications.text.turnOn'],
  [true, false, 'notifications.location.off'],
])('notifications allowed: %s, an option on: %s', (isAllowed, hasOptionOn, text) => {
  expect(notificationText(isAllowed, hasOptionOn)).toBe(text);
});

test.each([
  [true, false, false, 'always'],
  [true, true, false, 'onlyWhileUsingTheApp'],
  [false, false, false, 'off'],
  [false, false, true, 'never'],
])(
  'an iPhone’s location allowed: %s, only while using the app: %s, refused for good: %s',
  (isAllowed, isOnlyWhileUsing, isRefusedForGood, text) => {
    const permission = {
      locationPermissionEnabled: isAllowed,
      locationPermissionEnabledOnlyWhileUsing: isOnlyWhileUsing,
      locationNeverAskAgain: isRefusedForGood,
    };
    expect(locationText(permission)).toBe(`notifications.location.${text}`);
  },
);
