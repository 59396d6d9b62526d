import { ENABLE_REBRAND_SCREEN } from '@/config/development';
import { DashboardScreen, RebrandScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';

/** Opens the gallery above the first tab at `?gallery=design`, in development builds. */
export function openDesignGallery() {
  const isAsked = new URLSearchParams(window.location.search).get('gallery') === 'design';
  if (ENABLE_REBRAND_SCREEN && isAsked) void push(DashboardScreen, { name: RebrandScreen });
}
