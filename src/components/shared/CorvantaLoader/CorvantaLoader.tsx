export type CorvantaLoaderProps = {
  /** Laid over its parent behind a veil, instead of filling it. */
  overlay?: boolean;
  backgroundColor?: string;
  testID?: string;
};

export function CorvantaLoader(_props: CorvantaLoaderProps) {
  return null;
}
