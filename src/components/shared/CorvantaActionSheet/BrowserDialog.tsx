/** Only browsers need this. */
export function BrowserDialog(_props: { name?: string }) {
  return null;
}
