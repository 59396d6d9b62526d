/*
 * Pins down the boundary of `hasTrackingPage`: 14.0 and its patch releases fall below, 14.1 above.
 */
import { hasTrackingPage } from './hasTrackingPage';

test.each([
  ['13.7', false],
  ['14.0', false],
  ['14.0.1', false],
  ['14.1', true],
  ['17.2.1', true],
])('an iPhone with version %s has a page for the tracking permission: %s', (version, hasPage) => {
  expect(hasTrackingPage(version)).toBe(hasPage);
});
