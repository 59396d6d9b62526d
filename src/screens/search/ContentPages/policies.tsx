/*
 * Builds two screens from one factory, each showing a policy page of the website in the
 * traveller's market. The address is put together from the site, the market and the path that the
 * given function returns for that market. A loader stands in for the page until the request
 * headers have been read.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { DOTCOM_URL } from '@/config/sites';
import { useAppSelector } from '@/core/store/hooks';
import { getCookieUrl, getPrivacyPolicyUrl } from '@/data/webPages/addresses';
import { getHeaders } from '@/data/webPages/headers';
import type { PageHeaders } from '@/data/webPages/headers';

import { ContentPage } from './ContentPage';

/**
 * Read only once, since a renewed session would reload the page and scroll a long text back to the
 * top.
 */
function useHeadersAtOpening(): PageHeaders | undefined {
  const cid = useAppSelector(state => state.app.cid);
  const [headers, setHeaders] = useState<PageHeaders>();
  // As an effect event this sees the current cid without being a dependency, so a later change of
  // cid doesn't read the headers again.
  const read = useEffectEvent(() => getHeaders(cid));
  useEffect(() => {
    void read().then(setHeaders);
  }, []);
  return headers;
}

const makePolicyScreen = (getPage: typeof getCookieUrl) => () => {
  const market = useAppSelector(state => state.locale.locale);
  const headers = useHeadersAtOpening();
  if (!headers) return <CorvantaLoader />;
  return (
    <ContentPage uri={`${DOTCOM_URL}/${market}/${getPage(market)}`} headers={headers} isCounted />
  );
};

export const CookiePolicyScreen = makePolicyScreen(getCookieUrl);
export const PrivacyPolicyScreen = makePolicyScreen(getPrivacyPolicyUrl);
