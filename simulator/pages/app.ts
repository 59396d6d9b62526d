// Runs in the app's page before the bundle. The server adds the world's settings. Imports only
// types, since loading another file would delay the app's start.
import type { PageSettings, SettingsChannel } from './shared';

declare global {
  interface Window {
    __simulator: PageSettings;
  }
}

/**
 * The minimum window width for showing the phone frame with the recorder beside it. Repeated in the
 * recorder's style sheet.
 */
const PHONE_FRAME_MIN_WIDTH = 1100;

const channel: SettingsChannel = 'simulator';
const settings = window.__simulator;

/** Makes `Date` use the world's clock, which can also be changed while the app runs. */
function shiftClock(): void {
  const RealDate = Date;
  const realNow = Date.now;
  const now = () => realNow() + settings.clockOffset;
  RealDate.now = now;
  const ShiftedDate = new Proxy(RealDate, {
    construct: (target, values, newTarget) =>
      Reflect.construct(target, values.length === 0 ? [now()] : values, newTarget),
    apply: () => new RealDate(now()).toString(),
  });
  RealDate.prototype.constructor = ShiftedDate;
  window.Date = ShiftedDate;
}

function followNetwork(): void {
  const isReallyOnline = () => Reflect.get(Navigator.prototype, 'onLine', navigator) === true;
  Object.defineProperty(navigator, 'onLine', {
    get: () => !settings.offline && isReallyOnline(),
  });
}

/** The browser still shows the page, but the app believes that it is hidden. */
function followBackground(): void {
  const isReallyHidden = () => Reflect.get(Document.prototype, 'hidden', document) === true;
  const isHidden = () => settings.isInBackground === true || isReallyHidden();
  Object.defineProperties(document, {
    hidden: { get: isHidden },
    visibilityState: { get: () => (isHidden() ? 'hidden' : 'visible') },
  });
}

function followSettings(): void {
  new BroadcastChannel(channel).addEventListener(
    'message',
    ({ data }: MessageEvent<PageSettings>) => {
      const { offline: wasOffline, isInBackground: wasInBackground } = settings;
      Object.assign(settings, data);
      if (settings.offline !== wasOffline) {
        window.dispatchEvent(new Event(settings.offline ? 'offline' : 'online'));
      }
      if (settings.isInBackground !== wasInBackground) {
        document.dispatchEvent(new Event('visibilitychange'));
      }
    },
  );
}

/**
 * Framed pages have no safe areas, so this sets padding for the phone's bars. An app without a
 * frame can get them from its address, as in `?bars=47,34`.
 */
function keepClearOfBars(address: URL): void {
  const frame = window.frameElement;
  const style = document.head.appendChild(document.createElement('style'));
  const follow = () => {
    const bars = frame?.getAttribute('data-bars') ?? address.searchParams.get('bars') ?? '';
    const [status = 0, home = 0] = bars.split(',').map(Number);
    style.textContent = `[style*='safe-area-inset'] { padding: ${status}px 0 ${home}px !important }`;
  };
  follow();
  window.addEventListener('resize', follow);
}

/** Browsers have a text size too, by which pages measure the unit `rem`. */
function enlargeText(address: URL): void {
  const scale = address.searchParams.get('text');
  if (scale) document.documentElement.style.fontSize = `${Number(scale) * 100}%`;
}

/**
 * Activates the scenario in the address. Synchronous, since it must be done before the bundle runs.
 */
function playScenario(address: URL): void {
  const scenario = address.searchParams.get('scenario');
  if (!scenario) return;
  const request = new XMLHttpRequest();
  request.open('POST', '/_simulator/world/scenario', false);
  request.send(JSON.stringify({ scenario }));
  if (request.status !== 200) throw new Error(request.responseText);
  Object.assign(settings, JSON.parse(request.responseText));
}

function isAlone(): boolean {
  return window.top !== window || window.innerWidth < PHONE_FRAME_MIN_WIDTH;
}

const address = new URL(window.location.href);
playScenario(address);
if (isAlone()) {
  keepClearOfBars(address);
  enlargeText(address);
  shiftClock();
  followNetwork();
  followBackground();
  followSettings();
} else {
  address.searchParams.delete('scenario');
  window.stop();
  window.location.replace(`/_simulator/${address.search}`);
}
