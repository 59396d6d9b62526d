import { MEMBERSHIP_PREFIX } from '@/components/shared/CorvantaClubNumberInput';

const MEMBER_DIGITS = 8;

/** Separates the member's own digits from the prefix that all numbers share. */
export function formatMembershipNumber(membershipNumber: string): string {
  if (membershipNumber.length !== MEMBERSHIP_PREFIX.length + MEMBER_DIGITS) {
    console.warn("Membership number is of invalid length and can't be formatted");
    return membershipNumber;
  }
  return `${membershipNumber.slice(0, -MEMBER_DIGITS)} ${membershipNumber.slice(-MEMBER_DIGITS)}`;
}
