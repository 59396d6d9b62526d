import { useAppSelector } from '@/core/store/hooks';

/** What the operator's pages may know of the app: whose visit they count, and its version. */
export function useVisit() {
  const { appVersion, analyticsFlag, appInstanceIdAndSessionId } = useAppSelector(
    state => state.app,
  );
  return {
    analytics: { analyticsFlag, appInstanceIdAndSessionId },
    version: { applicationNameForUserAgent: `App version/${appVersion}` },
  };
}
