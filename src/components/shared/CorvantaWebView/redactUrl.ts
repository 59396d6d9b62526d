const REMOVED = '[removed]';

const escapeForPattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * An address that can be reported. A booking reference and a surname open the booking, so the given
 * private values go wherever they stand, and every value of the query goes too.
 */
export function redactUrl(address: string, privateValues: readonly string[] = []): string {
  const written = privateValues
    .filter(Boolean)
    .flatMap(value => [value, encodeURI(value), encodeURIComponent(value)])
    .map(escapeForPattern)
    .sort((one, other) => other.length - one.length);
  const withoutPrivate =
    written.length > 0 ? address.replace(new RegExp(written.join('|'), 'gi'), REMOVED) : address;
  return withoutPrivate.replace(/([?&#][^=?&#]*=)[^&#]*/g, `$1${REMOVED}`);
}
