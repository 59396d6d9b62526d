import { drawBars, resizeBars } from './bars';
import type { Bars } from './bars';
import { choice, draw } from './draw';
import { ask } from './world';

type Size = { width: number; height: number; bars: Bars };

const medium: Size = { width: 390, height: 844, bars: { status: 47, home: 34 } };

const sizes: Record<string, Size> = {
  small: { width: 320, height: 568, bars: { status: 20, home: 0 } },
  medium,
  large: { width: 430, height: 932, bars: { status: 59, home: 34 } },
};

const sizeTitles = { small: 'Small', medium: 'Medium', large: 'Large' };
const systemTitles = { ios: 'iPhone', android: 'Android' };
const textTitles = { '': 'Usual text', '1.3': '130 %', '1.5': '150 %', '2': '200 %' };
/** Only in Belgium the language matters too. */
const regionTitles = {
  '': 'Any region',
  'BE-nl': 'Belgium, Dutch',
  'BE-en': 'Belgium, English',
  'BE-fr': 'Belgium, French',
  FR: 'France',
  DE: 'Germany',
  NL: 'Netherlands',
  GB: 'United Kingdom',
  US: 'United States',
};

/** The space taken by the frame, the toolbar and the margins. */
const SPACE_ABOVE_AND_BELOW = 110;

/** The choices are part of the page's address, so that they survive a reload and can be shared. */
const address = new URL(window.location.href);
const app = draw('iframe', { title: 'Corvanta' });
const notice = draw('p', { className: 'building', role: 'status' });
const screen = draw('div', { className: 'screen' }, app, notice, ...drawBars());
const frame = draw('div', { className: 'frame' }, screen);

function set(name: string, value: string): void {
  if (value === '') address.searchParams.delete(name);
  else address.searchParams.set(name, value);
  window.history.replaceState(null, '', address);
}

/** The app's window keeps the phone's real size. Only its display is scaled down. */
function fit(): void {
  const { width, height, bars } = sizes[address.searchParams.get('size') ?? ''] ?? medium;
  const scale = Math.min(1, (window.innerHeight - SPACE_ABOVE_AND_BELOW) / height);
  resizeBars(app, bars);
  Object.assign(screen.style, {
    width: `${width}px`,
    height: `${height}px`,
    transform: `scale(${scale})`,
  });
  Object.assign(frame.style, { width: `${width * scale}px`, height: `${height * scale}px` });
}

/** The frame with the app, if there is room for the phone. */
export const getApp = (): Window | null => app.contentWindow;

/** The frame's load event fires once the app's code is running, or if there is none. */
app.addEventListener('load', () => {
  const page = app.contentDocument?.defaultView;
  // Without a server there is a page of the browser, which can't be read.
  const hasCode = !page || '__r' in page;
  notice.hidden = hasCode || app.src === 'about:blank';
  notice.textContent = 'The app can’t be built. The terminal says why.';
});

/** Tells after a reload that there was a phone in this tab. */
const WAS_HERE = 'phone';

function start(): void {
  notice.textContent = 'Building the app. The first time takes a minute.';
  notice.hidden = false;
  app.src = `/${address.search}`;
  window.sessionStorage.setItem(WAS_HERE, 'yes');
}

/** Unloads the app first, since its databases can't be deleted while they are open. */
async function startAsNewTraveller(): Promise<void> {
  app.src = 'about:blank';
  await new Promise(resolve => app.addEventListener('load', resolve, { once: true }));
  window.localStorage.clear();
  window.sessionStorage.clear();
  for (const { name } of await indexedDB.databases()) {
    if (name) indexedDB.deleteDatabase(name);
  }
  await ask('world/anew');
  start();
}

function drawToolbar(): HTMLElement {
  const read = (name: string) => address.searchParams.get(name) ?? '';
  const pick = (name: string, label: string, titles: Record<string, string>, standard = '') =>
    choice(name, label, titles, read(name) || standard, value => {
      set(name, value);
      fit();
      if (name !== 'size') start();
    });
  const country = read('region') === 'BE' ? `BE-${read('language') || 'en'}` : read('region');
  return draw(
    'div',
    { className: 'toolbar' },
    pick('size', 'Size', sizeTitles, 'medium'),
    pick('platform', 'System', systemTitles, 'ios'),
    pick('text', 'Text', textTitles),
    choice('region', 'Region', regionTitles, country, value => {
      const [region = '', language = ''] = value.split('-');
      set('region', region);
      set('language', language);
      // The app only asks for them at its first start.
      void startAsNewTraveller();
    }),
  );
}

export function startPhone(place: HTMLElement): void {
  // A narrow window has only room for the records, unless the phone was there first.
  const hasRoom = getComputedStyle(place).display !== 'none';
  if (!hasRoom && !window.sessionStorage.getItem(WAS_HERE)) {
    window.addEventListener('resize', () => startPhone(place), { once: true });
    return;
  }
  const restart = draw('button', { type: 'button', onclick: start }, 'Restart the app');
  const renew = draw(
    'button',
    { type: 'button', onclick: () => void startAsNewTraveller() },
    'New traveller',
  );
  fit();
  start();
  place.append(drawToolbar(), frame, draw('div', { className: 'buttons' }, restart, renew));
  window.addEventListener('resize', fit);
}
