/*
 * Turns a stored customer into an avatar: it derives the initials and the tier, looks up the text
 * colour, and leaves the drawing to `CorvantaAvatar`. Without an account it draws nothing and
 * requests nothing.
 */
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { useDidAppear } from '@/core/navigation/visibility';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import type { Customer, LoyaltyTier } from '@/data/customer/state';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

import type { AvatarSize } from './circles';
import { CorvantaAvatar } from './CorvantaAvatar';

type Named = Pick<Customer, 'firstName' | 'lastName'>;

/** The part of a customer that an avatar needs. */
export type AvatarAccount = Named & {
  profile?: { loyalty?: { tier?: Pick<LoyaltyTier, 'tierCode'> | null } | null } | null;
};

export type AvatarProps = { account?: AvatarAccount | null; size: AvatarSize };

/**
 * Refreshes the stored customer each time its screen appears. The result arrives as a new
 * `account`.
 */
export function Avatar({ account, size }: AvatarProps) {
  // Stands before the early return because React needs the same hooks in the same order on every
  // render, with or without an account.
  useDidAppear(() => {
    if (account) void refetchCustomer({ onlyWithoutErrors: true });
  });
  if (!account) return null;

  // Any gap on the way to the tier, and an empty code too, leads to the first tier.
  const tierCode = account.profile?.loyalty?.tier?.tierCode || LoyaltyTierCode.TIER1;
  return (
    <CorvantaAvatar
      initials={getAvatarInitials(account)}
      colour={getLoyaltyColours(tierCode).color}
      size={size}
      variant={tierCode}
    />
  );
}

export function getAvatarInitials(account?: Named | null): string | undefined {
  if (!account) return undefined;
  // Destructuring takes the first whole character, even one made of two code units, and gives
  // undefined for an empty name. "Claire" and "Brandt" become "CB".
  const [first] = account.firstName ?? '';
  const [last] = account.lastName ?? '';
  return first && last ? first + last : '?';
}
