/** Left alone in a whole address; in a value they would end the part of the address it stands in. */
const encodeSeparators = (text: string) => text.replace(/[?#&=+]/g, encodeURIComponent);

/** Fills the `{name}` places of an address. A place without a value stays as it is written. */
export const interpolateUrl = (
  template: string,
  values: Record<string, string | null | undefined> = {},
): string =>
  template.replace(/\{(\w+)\}/g, (place, name: string) => {
    const value = values[name];
    return value ? encodeSeparators(encodeURI(value)) : place;
  });
