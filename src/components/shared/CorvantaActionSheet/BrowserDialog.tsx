/** Phones know a sheet by themselves. */
export function BrowserDialog(_props: { name?: string }) {
  return null;
}
