/** Only browsers need this. */
export function BrowserDialog() {
  return null;
}
