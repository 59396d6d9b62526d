import { HAS_FIREBASE } from '@/config/services';

import type { Analytics } from './contract';
import type * as Firebase from './firebase';
import { recordedAnalytics } from './recorded';

/** Loaded only if the service's files exist. Without them its native code would crash the app. */
const loadFirebase = () => (require('./firebase') as typeof Firebase).firebaseAnalytics;

export const analytics: Analytics = HAS_FIREBASE ? loadFirebase() : recordedAnalytics;
