import { useAppSelector } from '@/core/store/hooks';

import { StatusPanel } from './StatusPanel';

/** Shows how many status points the signed-in member has earned this year. */
export function StatusGauge() {
  const loyalty = useAppSelector(({ user }) => user.account?.profile?.loyalty);
  if (!loyalty?.tier) return null;
  return <StatusPanel statusPoints={loyalty.statusPoints} tier={loyalty.tier} />;
}
