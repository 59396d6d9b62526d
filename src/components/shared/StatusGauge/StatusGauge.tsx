import { useAppSelector } from '@/core/store/hooks';

import { StatusPanel } from './StatusPanel';

/** How far the signed-in member's status points have come this year. */
export function StatusGauge() {
  const loyalty = useAppSelector(({ user }) => user.account?.profile?.loyalty);
  if (!loyalty?.tier) return null;
  return <StatusPanel statusPoints={loyalty.statusPoints} tier={loyalty.tier} />;
}
