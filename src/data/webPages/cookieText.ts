/**
 * Encodes a text as UTF-8 bytes, "%XX" each. `encodeURIComponent` would leave out some characters.
 */
const encodeBytes = (text: string): string =>
  text.length === 1 && text < '\u0080'
    ? `%${text.charCodeAt(0).toString(16).toUpperCase().padStart(2, '0')}`
    : encodeURIComponent(text);

/** Encodes the characters that a cookie's value can't contain, and the percent sign. */
export const uriCookieValue = (value: string | boolean): string =>
  String(value).replace(/[^!#$&-+\--:<-[\]-~]/gu, encodeBytes);

/** Encodes the characters that a cookie's name can't contain. */
export const uriCookieKey = (key: string): string =>
  encodeURIComponent(key)
    .replace(/%(?:23|24|26|2B|5E|60|7C)/g, decodeURIComponent)
    .replace(/[()]/g, encodeBytes);
