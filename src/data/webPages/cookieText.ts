/** The UTF-8 bytes of a text as "%XX"; `encodeURIComponent` leaves some characters alone. */
const encodeBytes = (text: string): string =>
  text.length === 1 && text < '\u0080'
    ? `%${text.charCodeAt(0).toString(16).toUpperCase().padStart(2, '0')}`
    : encodeURIComponent(text);

/** Encodes what may not stand in a cookie's value, and the percent sign. */
export const uriCookieValue = (value: string | boolean): string =>
  String(value).replace(/[^!#$&-+\--:<-[\]-~]/gu, encodeBytes);

/** Encodes what may not stand in a cookie's name. */
export const uriCookieKey = (key: string): string =>
  encodeURIComponent(key)
    .replace(/%(?:23|24|26|2B|5E|60|7C)/g, decodeURIComponent)
    .replace(/[()]/g, encodeBytes);
