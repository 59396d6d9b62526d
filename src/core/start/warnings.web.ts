/** Browsers have no native animations. The package for browsers takes that for a missing library. */
const KNOWN_NOTICE = 'Animated: `useNativeDriver` is not supported';

export function quietenKnownWarnings(): void {
  const { warn } = console;
  console.warn = (...parts: unknown[]) => {
    if (!String(parts[0]).startsWith(KNOWN_NOTICE)) warn(...parts);
  };
}
