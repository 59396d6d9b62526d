import { isScreenName } from '@/core/navigation/names';
import { push, toUncheckedScreen } from '@/core/navigation/navigator';
import { crashReports } from '@/platform/crashReports';

/** Links inside the app are handled elsewhere. They have other commands and no query. */
const PUSH_DEEPLINK_LINK = 'corvanta://dl/';

/** Without its query, which may contain the traveller's name. */
const reject = (reason: string, link: string) =>
  crashReports.captureError(new Error(`Airship - ${reason}: ${splitQuery(link)[0]}`));

/** Splits at the first "?" only, since a query can contain an address with its own query. */
function splitQuery(path: string): [route: string, queryString: string] {
  const at = path.indexOf('?');
  return at === -1 ? [path, ''] : [path.slice(0, at), path.slice(at + 1)];
}

/** Takes a path such as "navigate/push/LFFScreen?origin=7015400". */
function navigateScreen(path: string, componentId: string): void {
  const [route, queryString] = splitQuery(path);
  const [, command, screenName = ''] = route.split('/');
  if (command !== 'push' || !componentId || !isScreenName(screenName)) {
    reject('invalid navigation command', path);
    return;
  }
  const passProps = queryString ? { queryString } : undefined;
  void push(componentId, toUncheckedScreen({ name: screenName, passProps }));
}

/** Opens the screen that a notification links to. The traveller never sees an error. */
export function followPushLink(link: string, componentId: string): void {
  if (!link.startsWith(PUSH_DEEPLINK_LINK)) {
    reject('invalid deeplink', link);
    return;
  }
  const path = link.slice(PUSH_DEEPLINK_LINK.length);
  if (path.split('/')[0] === 'navigate') navigateScreen(path, componentId);
  else reject('invalid action type', link);
}
