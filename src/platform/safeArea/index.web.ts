/**
 * In a browser the package assumes that every screen fills the window. This uses the insets that
 * the frame passes down instead.
 */
export { View as ScreenSafeArea } from 'react-native';

/** Undefined where nothing covers the page's upper edge, as in most browsers. */
export function getStatusBarHeight(): number | undefined {
  const probe = document.body.appendChild(document.createElement('div'));
  probe.style.cssText = 'position: fixed; padding-top: env(safe-area-inset-top)';
  const height = parseInt(getComputedStyle(probe).paddingTop, 10);
  probe.remove();
  return height || undefined;
}
