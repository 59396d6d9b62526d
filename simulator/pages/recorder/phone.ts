import type { Language } from '@/localisation/languages';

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
const regionTitles = {
  '': 'Any region',
  BE: 'Belgium',
  FR: 'France',
  DE: 'Germany',
  NL: 'Netherlands',
  GB: 'United Kingdom',
  US: 'United States',
};
const languageTitles: Record<Language | '', string> = {
  '': 'Any language',
  nl: 'Dutch',
  en: 'English',
  fr: 'French',
  de: 'German',
};

/** The space taken by the frame, the toolbar and the margins. */
const SPACE_ABOVE_AND_BELOW = 110;

/** The choices are part of the page's address, so that they survive a reload and can be shared. */
const address = new URL(window.location.href);
const app = draw('iframe', { title: 'Corvanta' });
const notice = draw(
  'p',
  { className: 'building', role: 'status' },
  'Building the app. The first time takes a minute.',
);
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

/** The frame's load event fires once the app's code is running. */
app.addEventListener('load', () => (notice.hidden = true));

function start(): void {
  notice.hidden = false;
  app.src = `/${address.search}`;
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
  const pick = (name: string, label: string, titles: Record<string, string>, standard = '') =>
    choice(name, label, titles, address.searchParams.get(name) ?? standard, value => {
      set(name, value);
      fit();
      // The app asks for these two only at its first start.
      if (name === 'region' || name === 'language') void startAsNewTraveller();
      else if (name !== 'size') start();
    });
  return draw(
    'div',
    { className: 'toolbar' },
    pick('size', 'Size', sizeTitles, 'medium'),
    pick('platform', 'System', systemTitles, 'ios'),
    pick('text', 'Text', textTitles),
    pick('region', 'Region', regionTitles),
    pick('language', 'Language', languageTitles),
  );
}

export function startPhone(place: HTMLElement): void {
  /** In a narrow window there is only room for the records. */
  if (getComputedStyle(place).display === 'none') return;
  const restart = draw('button', { type: 'button', onclick: start }, 'Restart the app');
  const renew = draw(
    'button',
    { type: 'button', onclick: () => void startAsNewTraveller() },
    'New traveller',
  );
  place.append(drawToolbar(), frame, draw('div', { className: 'buttons' }, restart, renew));
  fit();
  start();
  window.addEventListener('resize', fit);
}
