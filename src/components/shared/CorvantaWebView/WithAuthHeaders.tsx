import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';

import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import { getHeaders } from '@/data/webPages/headers';
import type { PageHeaders } from '@/data/webPages/headers';

/** Read anew whenever another customer, or the same one with a renewed session, is stored. */
function usePageHeaders(): PageHeaders | undefined {
  const cid = useAppSelector(state => state.app.cid);
  const account = useAppSelector(state => state.user.account);
  const [headers, setHeaders] = useState<PageHeaders>();
  useEffect(() => {
    let isNewest = true;
    void getHeaders(cid).then(read => {
      if (isNewest) setHeaders(read);
    });
    return () => {
      isNewest = false;
    };
  }, [cid, account]);
  return headers;
}

/**
 * Gives a screen the headers for its page. Another access token makes the screen anew, so that its
 * page loads for whoever is signed in now.
 */
export const WithAuthHeaders = <Props extends object>(
  Screen: ComponentType<Props & { headers: PageHeaders }>,
) => {
  const AuthHeaders: ComponentType<Props> & {
    options?: ScreenOptions | ((passProps: Omit<Props, 'componentId'>) => ScreenOptions);
  } = props => {
    const headers = usePageHeaders();
    if (!headers) return <CorvantaLoader />;
    return <Screen key={headers.access_token} {...props} headers={headers} />;
  };
  return AuthHeaders;
};
