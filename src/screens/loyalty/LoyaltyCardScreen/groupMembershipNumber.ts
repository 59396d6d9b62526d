/** Grouped as on the printed card: "308381100 4011 8263". */
export const groupMembershipNumber = (membershipNumber: string | null | undefined) =>
  [
    [0, 9],
    [9, 13],
    [13, 17],
  ]
    .map(([start, end]) => membershipNumber?.slice(start, end))
    .filter(Boolean)
    .join(' ');
