import { draw } from './draw';

/** The heights that the bars take up in the app's window, in points. */
export type Bars = { status: number; home: number };

const clockFace = new Intl.DateTimeFormat('en-GB', { timeStyle: 'short' });

const clock = draw('time');
const statusBar = draw('div', { className: 'status-bar' }, clock, draw('span'));
const homeBar = draw('div', { className: 'home-bar' });

let clockOffset = 0;

const showTime = () => {
  clock.textContent = clockFace.format(Date.now() + clockOffset);
};

/** The clock in the status bar shows the app's time. */
export function setClock(offset: number): void {
  clockOffset = offset;
  showTime();
}

/** Draws the phone's bars over the app, and tells it how much space to leave. */
export function drawBars(): HTMLElement[] {
  showTime();
  setInterval(showTime, 1000);
  return [statusBar, homeBar];
}

export function resizeBars(app: HTMLIFrameElement, { status, home }: Bars): void {
  app.dataset.bars = `${status},${home}`;
  statusBar.style.height = `${status}px`;
  homeBar.hidden = home === 0;
}
