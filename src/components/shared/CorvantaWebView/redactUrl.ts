const REMOVED = '[removed]';

const escapeForPattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * Makes an address safe to report. With a booking reference and surname anyone could open the
 * booking, so this removes the given private values and all query values.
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
