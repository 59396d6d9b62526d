import type { ComponentProps } from 'react';

import { CorvantaWebView } from '@/components/shared/CorvantaWebView';
import { useAppSelector } from '@/core/store/hooks';
import type { PageHeaders } from '@/data/webPages/headers';

type ContentPageProps = Pick<ComponentProps<typeof CorvantaWebView>, 'containsPayment'> & {
  uri: string;
  /** Pages outside the operator's site get none. */
  headers?: PageHeaders;
  /** Tells the page whether its visitor may be counted, and in which session. */
  isCounted?: boolean;
  /** Adds the app's version to the name that the web view gives itself. */
  namesVersion?: boolean;
};

/** One page to read. It has nothing to tell the app. */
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
