import { isScreenName, LoginScreen, RegisterScreen } from '@/core/navigation/names';
import type { ScreenName } from '@/core/navigation/names';
import { popToRoot, pushOnce, showModal } from '@/core/navigation/navigator';
import type { Screen } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';

import { userEnabledLogError } from './logError';

export const DEEPLINK_LINK = 'corvanta://dl';
export const IN_APP_DEEPLINK_URL = `${DEEPLINK_LINK}/navigate`;
export const DEEPLINK_NAV_TYPES = { push: 'push', showModal: 'showModal' } as const;

export const LOGIN = 'login';
export const REGISTER = 'register';

/** Screens opened by a link have no title of their own, except the terms. */
export const getScreenTitle = (screenName: string): string =>
  screenName === 'TermsAndConditionsScreen' ? i18n.t('tandc.label.tandc') : '';

/** The screen's name is only known at run time, so its properties can't be type-checked. */
const getLinkedScreen = (name: ScreenName, passProps: Record<string, unknown>) =>
  ({ name, passProps, options: { topBar: { title: { text: getScreenTitle(name) } } } }) as Screen;

/**
 * Opens a link such as "corvanta://dl/navigate/push/PrivacyPolicyScreen". `componentId` can be any
 * screen of the stack to open it on. With `fromRoot` that stack first returns to its first screen.
 */
export function navigateToScreen(
  link: string,
  componentId: string,
  properties: Record<string, unknown> = {},
  fromRoot = false,
): void {
  const marker = `${IN_APP_DEEPLINK_URL}/`;
  const markerAt = link.indexOf(marker);
  if (markerAt === -1) {
    userEnabledLogError(`Invalid deeplink with url: ${link}`);
    return;
  }

  const [command = '', screenName = ''] = link.slice(markerAt + marker.length).split('/');
  if (fromRoot) void popToRoot(componentId);
  if (!isScreenName(screenName)) return;

  const screen = getLinkedScreen(screenName, properties);
  if (command === DEEPLINK_NAV_TYPES.push) void pushOnce(componentId, screen);
  if (command === DEEPLINK_NAV_TYPES.showModal) void showModal(screen);
}

export function navigateToAuthenticationScreen(componentId: string, mode: string): void {
  void pushOnce(componentId, { name: mode === LOGIN ? LoginScreen : RegisterScreen });
}

/** The parts of an incoming route: "navigate/TicketsScreen/…". */
export const getDeeplinkFunction = (route: string) => route.split('/')[0] || undefined;
export const getIncomingDeeplinkRoute = (route: string) => route.split('/')[1];
export const interpretIncomingDeeplink = (route: string, functionName: string) =>
  route.split('/')[0] === functionName;
