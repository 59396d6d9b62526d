/*
 * Shows the recorded items, newest first, under a search field and a button for each kind. The
 * state lives in `items`, `shownKind` and `searched`: the search field and the kind buttons change
 * one of them and call `redraw`, which rebuilds both the buttons and the list. A single new item
 * goes through `addRecord`, which leaves the lines already drawn alone. The elements are made when
 * the module loads, and `startRecords` puts them into the page.
 */
import type { RecordedItem } from '../../world';
import { draw, replaceContent } from './draw';
import { getKind, getTitle, kinds, summarise } from './kinds';

const clockTime = new Intl.DateTimeFormat('en-GB', { timeStyle: 'medium' });

let items: RecordedItem[] = [];
/**
 * Undefined stands for all kinds.
 */
let shownKind: string | undefined;
let searched = '';

const kindButtons = draw('div', { className: 'kinds' });
const list = draw('ol', { className: 'items' });
const search = draw('input', {
  type: 'search',
  placeholder: 'Search',
  ariaLabel: 'Search what the app sent',
  oninput: () => {
    searched = search.value.toLowerCase();
    redraw();
  },
});
/**
 * Just asks the server to delete the records. The list here stays until `showRecords` is called.
 */
const clear = draw(
  'button',
  { type: 'button', onclick: () => void fetch('/_simulator/records', { method: 'DELETE' }) },
  'Clear',
);

export function startRecords(place: HTMLElement): void {
  place.append(
    draw('header', {}, draw('h2', {}, 'What the app sent'), search, clear),
    kindButtons,
    list,
  );
}

export function showRecords(all: RecordedItem[]): void {
  // Keeps the caller's array itself, not a copy, and `addRecord` later pushes into it.
  items = all;
  redraw();
}

/** Adds a single line instead of redrawing the list, so that opened items stay open. */
export function addRecord(item: RecordedItem): void {
  items.push(item);
  // An item that the filters hide still counts in the buttons, so `drawHead` runs either way.
  if (isShown(item)) {
    list.querySelector('.empty')?.remove();
    list.prepend(drawItem(item));
  }
  drawHead();
}

function isShown(item: RecordedItem): boolean {
  if (shownKind !== undefined && getKind(item) !== shownKind) return false;
  // Searches the whole item as JSON, field names included. `searched` is already in lower case, so
  // the item has to be too.
  return searched === '' || JSON.stringify(item).toLowerCase().includes(searched);
}

function redraw(): void {
  drawHead();
  // `items` itself stays oldest first, because `addRecord` appends to it.
  const shown = items.filter(isShown).toReversed();
  list.replaceChildren(...(shown.length > 0 ? shown.map(drawItem) : [drawNothing()]));
}

function drawNothing(): HTMLElement {
  const text = items.length > 0 ? 'Nothing here matches.' : 'The app has sent nothing yet.';
  return draw('li', { className: 'empty' }, text);
}

/**
 * The counts ignore the search: they cover all items of a kind, even while fewer are listed.
 */
function drawHead(): void {
  replaceContent(
    kindButtons,
    drawKind(undefined, 'All', items.length),
    ...Object.entries(kinds).map(([kind, { title }]) =>
      drawKind(kind, title, items.filter(item => getKind(item) === kind).length),
    ),
  );
}

function drawKind(kind: string | undefined, title: string, count: number): HTMLElement {
  const choose = () => {
    shownKind = kind;
    redraw();
  };
  return draw(
    'button',
    {
      id: `kind-${kind ?? 'all'}`,
      type: 'button',
      onclick: choose,
      ariaPressed: String(kind === shownKind),
    },
    title,
    draw('span', { className: 'count' }, String(count)),
  );
}

/** What a traveller would press in the e-mail. */
function drawMailLink({ service, data }: RecordedItem): HTMLElement[] {
  const { link } = (data ?? {}) as { link?: string };
  if (service !== 'mail' || !link) return [];
  return [draw('a', { href: link, target: '_blank' }, 'Open the link')];
}

/**
 * Whether the line is open is decided here, so a full redraw closes or opens lines anew, whatever
 * the user did with them.
 */
function drawItem(item: RecordedItem): HTMLElement {
  const kind = getKind(item);
  return draw(
    'li',
    {},
    draw(
      'details',
      // Only their fields tell tags apart, and e-mails are there to be read.
      { open: shownKind === 'tags' || getKind(item) === 'mail' },
      draw(
        'summary',
        {},
        draw('time', {}, clockTime.format(item.at)),
        draw('span', { className: `kind ${kind}` }, kinds[kind]?.title ?? ''),
        draw('strong', {}, getTitle(item)),
        draw('span', { className: 'gist' }, summarise(item)),
      ),
      ...drawMailLink(item),
      draw('pre', {}, JSON.stringify(item.data, null, 2) ?? ''),
    ),
  );
}
