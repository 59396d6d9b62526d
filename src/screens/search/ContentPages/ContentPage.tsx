import type { ComponentProps } from 'react';

import { CorvantaWebView, useVisit } from '@/components/shared/CorvantaWebView';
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
  const { analytics, version } = useVisit();
  return (
    <CorvantaWebView
      source={{ uri, headers }}
      startInLoadingState
      containsPayment={containsPayment}
      {...(isCounted && analytics)}
      {...(namesVersion && version)}
    />
  );
}
