import { DashboardScreen, RebrandScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';

/** Development builds open the gallery over the first tab at `?gallery=design`. */
export function openDesignGallery() {
  const isOffered = BUILD_SETTINGS.ENABLE_REBRAND_SCREEN === 'true';
  const isAsked = new URLSearchParams(window.location.search).get('gallery') === 'design';
  if (isOffered && isAsked) void push(DashboardScreen, { name: RebrandScreen });
}
