/** `encodeURI` leaves these alone, but inside a value they would end that part of the address. */
const encodeSeparators = (text: string) => text.replace(/[?#&=+]/g, encodeURIComponent);

/** Fills the `{name}` placeholders of an address. A placeholder without a value stays as it is. */
export const interpolateUrl = (
  template: string,
  values: Record<string, string | null | undefined> = {},
): string =>
  template.replace(/\{(\w+)\}/g, (place, name: string) => {
    const value = values[name];
    return value ? encodeSeparators(encodeURI(value)) : place;
  });
