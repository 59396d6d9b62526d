/** What the browser build offers to the recorder page, tests and the benchmark. */
interface Window {
  /** Opens any screen by its name: `openScreen('TicketsScreen', { pnr: 'NWTC42' })`. */
  openScreen: (name: string, passProps?: object, way?: 'push' | 'sheet' | 'modal') => Promise<void>;
}
