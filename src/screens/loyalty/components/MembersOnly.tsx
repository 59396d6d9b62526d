import type { ReactNode } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { isMember } from '@/screens/loyalty/rules/isMember';

import { ClubInvitation } from './ClubInvitation';

/** Shows the club's invitation to everybody else, since links open members' pages for guests too. */
export function MembersOnly({ children }: { children: ReactNode }) {
  const loyalty = useAppSelector(state => state.user.account?.profile?.loyalty);
  return isMember(loyalty) ? children : <ClubInvitation />;
}
