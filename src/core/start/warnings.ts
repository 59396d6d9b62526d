/*
 * Keeps React Native's LogBox from showing known notices, or any log at all if the development
 * setting says so.
 */
import { LogBox } from 'react-native';

import { DISABLE_YELLOW_BOX_WARNINGS } from '@/config/development';

/** Known warnings of packages that we can't do anything about. */
const KNOWN_NOTICES = [
  /^Remote debugger/,
  /^Require cycle:/,
  /componentWillReceiveProps has been renamed/,
  /componentWillMount has been renamed/,
  /componentWillUpdate has been renamed/,
  /useNativeDriver/,
  /Animated\.event now requires/,
];

export function quietenKnownWarnings(): void {
  LogBox.ignoreLogs(KNOWN_NOTICES);
  // Goes further than the patterns, which then make no difference.
  if (DISABLE_YELLOW_BOX_WARNINGS) LogBox.ignoreAllLogs();
}
