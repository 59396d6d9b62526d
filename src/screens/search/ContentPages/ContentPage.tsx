import type { ComponentProps } from 'react';

import { CorvantaWebView } from '@/components/shared/CorvantaWebView';
import { useAppSelector } from '@/core/store/hooks';
import type { PageHeaders } from '@/data/webPages/headers';

type ContentPageProps = Pick<ComponentProps<typeof CorvantaWebView>, 'containsPayment'> & {
  uri: string;
  /** Leave out for pages outside the operator's site. */
  headers?: PageHeaders;
  /** Tells the page whether its visitor can be tracked, and in which session. */
  isCounted?: boolean;
  /** Adds the app's version to the user agent. */
  namesVersion?: boolean;
};

/** A page that is only for reading. It sends no messages to the app. */
export function ContentPage({
  uri,
  headers,
  isCounted = false,
  namesVersion = false,
  containsPayment,
}: ContentPageProps) {
  const { analyticsFlag, appInstanceIdAndSessionId, appVersion } = useAppSelector(
    state => state.app,
  );
  return (
    <CorvantaWebView
      source={{ uri, headers }}
      startInLoadingState
      containsPayment={containsPayment}
      {...(isCounted && { analyticsFlag, appInstanceIdAndSessionId })}
      {...(namesVersion && { applicationNameForUserAgent: `App version/${appVersion}` })}
    />
  );
}
