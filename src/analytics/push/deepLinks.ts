import { isScreenName } from '@/core/navigation/names';
import { push, toUncheckedScreen } from '@/core/navigation/navigator';
import { crashReports } from '@/platform/crashReports';

/** Links inside the app have a router of their own, which knows other commands and no query. */
const PUSH_DEEPLINK_LINK = 'corvanta://dl/';

/** Without its query, which can name the traveller. */
const reject = (reason: string, link: string) =>
  crashReports.captureError(new Error(`Airship - ${reason}: ${splitQuery(link)[0]}`));

/** Only the first "?" divides: a query can hold an address with slashes and a query of its own. */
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

/** Opens the screen that a notification points to. Whatever it says, the traveller sees no error. */
export function followPushLink(link: string, componentId: string): void {
  if (!link.startsWith(PUSH_DEEPLINK_LINK)) {
    reject('invalid deeplink', link);
    return;
  }
  const path = link.slice(PUSH_DEEPLINK_LINK.length);
  if (path.split('/')[0] === 'navigate') navigateScreen(path, componentId);
  else reject('invalid action type', link);
}
