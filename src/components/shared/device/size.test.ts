/*
 * Checks the size and notch functions of the device module against invented phones. Each case
 * mocks the platform, the window and the insets, loads the module afresh and calls what it
 * exports.
 */
import type * as DeviceSize from '.';

type Phone = {
  width?: number;
  height: number;
  isIOS?: boolean;
  isIPad?: boolean;
  /** Defined on phones only. */
  statusBar?: number;
};

/** The window's size is read when the module loads, so each phone needs to load it again. */
function loadOn({ width = 375, height, isIOS = true, isIPad = false, statusBar }: Phone) {
  // Without this, `require` would return the module already loaded for the previous phone, with
  // its sizes.
  jest.resetModules();
  // `doMock` isn't hoisted as `mock` is, so the factories can use this phone's values. All the
  // mocks must be in place before the `require`.
  jest.doMock('@/config/device', () => ({ isIOS, isIPad, isAndroid: !isIOS }));
  jest.doMock('react-native', () => ({
    Dimensions: { get: () => ({ width, height }) },
    StatusBar: { currentHeight: undefined },
  }));
  // Without a `statusBar` the metrics are null, as in the browser cases below.
  jest.doMock('react-native-safe-area-context', () => ({
    initialWindowMetrics: statusBar === undefined ? null : { insets: { top: statusBar } },
  }));
  return require('.') as typeof DeviceSize;
}

// The heights lie on both sides of each limit and show that both are inclusive: 568 is small but
// 569 isn't, and 736 is large but 735 isn't.
test.each([
  [568, true, false],
  [569, false, false],
  [735, false, false],
  [736, false, true],
])('a window %p high: small %p, large %p', (height, isSmall, isLarge) => {
  const { isSmallDevice, isLargeDevice } = loadOn({ height });
  expect([isSmallDevice(), isLargeDevice()]).toEqual([isSmall, isLarge]);
});

// A height of 812 means a notch on an iPhone only, not on an iPad or an Android phone.
test.each<[string, Phone, boolean]>([
  ['a notched iPhone in the browser', { height: 812 }, true],
  ['a notched iPhone in the browser, in landscape', { width: 896, height: 414 }, true],
  ['an older iPhone in the browser', { height: 667 }, false],
  ['an iPhone with an island, of whatever height', { height: 874, statusBar: 62 }, true],
  ['an iPhone with a home button', { height: 667, statusBar: 20 }, false],
  ['an iPad of the same height', { height: 812, isIPad: true }, false],
  ['an Android phone of the same height', { height: 812, isIOS: false }, false],
])('%s', (_, phone, isNotched) => {
  const { isIphoneXorAbove, IOS_STATUS_BAR_HEIGHT } = loadOn(phone);
  expect(isIphoneXorAbove()).toBe(isNotched);
  // One of two fixed heights is expected, not the reported inset: an inset of 62 still gives 60.
  expect(IOS_STATUS_BAR_HEIGHT).toBe(isNotched ? 60 : 20);
});
