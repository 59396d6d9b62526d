export function StatusGauge() {
  return null;
}
