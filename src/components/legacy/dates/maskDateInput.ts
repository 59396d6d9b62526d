const MASK_LENGTH = 'DD/MM/YYYY'.length;

const removeAt = (text: string, place: number) => text.slice(0, place) + text.slice(place + 1);

/** Deleting a slash also deletes the digit before it. Otherwise the slash would come right back. */
function getDigits(previous: string, next: string): string {
  const digits = next.replaceAll('/', '');
  const before = previous.split('/');
  const after = next.split('/');
  if (before.length <= after.length) return digits;

  const isFirstSlash = before.length === 2 || before[2] === after[1];
  return removeAt(digits, isFirstSlash ? 1 : 3);
}

/** Adds the slashes of "DD/MM/YYYY" while the traveller types. */
export function maskDateInput(previous: string, next: string): string {
  if (next.length > MASK_LENGTH) return previous;

  const digits = getDigits(previous, next);
  const [day, month, year] = [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)];
  if (digits.length >= 4) return `${day}/${month}/${year}`;
  return digits.length >= 2 ? `${day}/${month}` : digits;
}
