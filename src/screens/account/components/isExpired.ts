/** A card is valid until its month is over. */
export function isExpired(expiryYear: string, expiryMonth: string, now: Date): boolean {
  const monthsLeft =
    (Number(expiryYear) - now.getFullYear()) * 12 + Number(expiryMonth) - (now.getMonth() + 1);
  return monthsLeft < 0;
}
