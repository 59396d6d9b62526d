/*
 * Plays the part of a phone's permission system in the browser. The answers live in the recorder:
 * the get calls look them up, and the request calls go through ask, which may show a question and
 * hands the new answer back to the recorder. Both kinds then pass through the same status tables
 * as on a phone.
 */
import { isAndroid } from '@/config/device';

import { showAlert } from '../alerts';
import { answerPermission, readPhone, record } from '../recorder';
import type { PermissionAnswer, PhonePermission } from '../recorder/contract';
import type { Permissions } from './contract';
import { getLocationStatus, getNotificationsStatus } from './status';
import { isTrackingAllowed, trackingStatus } from './tracking';

export { PermissionStatus } from './status';

/** Shows a system question, in the phone's language rather than the app's. */
const questions: Record<PhonePermission, string> = {
  location: 'Allow “Corvanta” to use your location?',
  notifications: '“Corvanta” would like to send you notifications',
  tracking: 'Allow “Corvanta” to track your activity across other companies’ apps and websites?',
};

/**
 * Reads the phone's state again on each call, so an answer changed elsewhere is noticed.
 */
const readAnswer = async (permission: PhonePermission): Promise<PermissionAnswer> =>
  (await readPhone()).permissions[permission];

/** iPhones ask once. Android asks again until the second refusal. */
const canAsk = (answer: PermissionAnswer) =>
  answer === 'undetermined' || (isAndroid && answer === 'denied');

async function ask(permission: PhonePermission): Promise<PermissionAnswer> {
  const former = await readAnswer(permission);
  // A settled answer comes back without a question, as when an iPhone's former answer is 'denied'.
  if (!canAsk(former)) return former;

  // On Android a first refusal turns 'undetermined' into 'denied', and a second turns 'denied'
  // into 'blocked', after which canAsk stops further questions.
  const refusal: PermissionAnswer = former === 'denied' ? 'blocked' : 'denied';
  const answer = await new Promise<PermissionAnswer>(resolve =>
    showAlert(questions[permission], undefined, [
      { text: 'Don’t allow', style: 'cancel', onPress: () => resolve(refusal) },
      { text: 'Allow', onPress: () => resolve('granted') },
    ]),
  );
  // Waits for the recorder before returning, so a failure to store the answer rejects the request.
  await answerPermission(permission, answer);
  return answer;
}

/**
 * Takes either readAnswer or ask. On Android neither is called, so no tracking question appears
 * there.
 */
const readTracking = async (read: (permission: 'tracking') => Promise<PermissionAnswer>) =>
  isAndroid ? 'unavailable' : trackingStatus[await read('tracking')];

export const permissions: Permissions = {
  getLocationPermissionStatus: async () => getLocationStatus(await readAnswer('location')),
  requestLocationPermission: async () => getLocationStatus(await ask('location')),
  getNotificationsPermissionStatus: async () =>
    getNotificationsStatus(await readAnswer('notifications')),
  requestNotificationsPermission: async () => getNotificationsStatus(await ask('notifications')),
  getTrackingStatus: () => readTracking(readAnswer),
  requestTracking: () => readTracking(ask),
  openAppDetailsSettings: async () => record('links', 'app-settings:'),
};

export const getTrackingTransparencyStatus = () => isTrackingAllowed(permissions);
