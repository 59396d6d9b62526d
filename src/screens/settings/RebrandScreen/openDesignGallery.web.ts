import { ENABLE_REBRAND_SCREEN } from '@/config/development';
import { DashboardScreen, RebrandScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';

/** Development builds open the gallery over the first tab at `?gallery=design`. */
export function openDesignGallery() {
  const isAsked = new URLSearchParams(window.location.search).get('gallery') === 'design';
  if (ENABLE_REBRAND_SCREEN && isAsked) void push(DashboardScreen, { name: RebrandScreen });
}
