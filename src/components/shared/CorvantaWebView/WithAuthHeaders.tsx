import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';

import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { useAppSelector } from '@/core/store/hooks';
import { getHeaders } from '@/data/webPages/headers';
import type { PageHeaders } from '@/data/webPages/headers';

interface PageAccess {
  headers: PageHeaders;
  customerId: string | undefined;
}

/** Whether an open page can be kept. */
const holdsFor = (former: PageAccess, latest: PageAccess): boolean =>
  former.customerId === latest.customerId && former.headers._cvntaCID === latest.headers._cvntaCID;

/**
 * Read again whenever a customer is stored. For the same customer a new token changes nothing, even if
 * there was none before, since the page would reload, perhaps in the middle of a purchase.
 */
function usePageAccess(): PageAccess | undefined {
  const cid = useAppSelector(state => state.app.cid);
  const account = useAppSelector(state => state.user.account);
  const [access, setAccess] = useState<PageAccess>();
  useEffect(() => {
    let isNewest = true;
    void getHeaders(cid).then(headers => {
      const latest = { headers, customerId: account?.customerId ?? undefined };
      if (isNewest) setAccess(former => (former && holdsFor(former, latest) ? former : latest));
    });
    return () => {
      isNewest = false;
    };
  }, [cid, account]);
  return access;
}

/**
 * Passes a screen the headers for its page. If another customer signs in, the screen is remounted
 * so that its page loads again.
 */
export const WithAuthHeaders = <Props extends object>(
  Screen: ComponentType<Props & { headers: PageHeaders }>,
) =>
  function AuthHeaders(props: Props) {
    const access = usePageAccess();
    if (!access) return <CorvantaLoader />;
    const { headers, customerId } = access;
    return <Screen key={customerId} {...props} headers={headers} />;
  };
