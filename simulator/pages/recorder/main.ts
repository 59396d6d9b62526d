import type { RecordedItem } from '../../world';
import { setClock } from './bars';
import { replaceContent } from './draw';
import { drawPanels } from './panels/index';
import { startPhone } from './phone';
import { addRecord, showRecords, startRecords } from './records';
import { tellApps } from './world';
import type { WorldDescription } from './world';

function find(id: string): HTMLElement {
  const place = document.getElementById(id);
  if (!place) throw new Error(`The page has no place "${id}"`);
  return place;
}

const controls = find('controls');
let stream: EventSource | undefined;
let world: WorldDescription | undefined;

const drawControls = () => world && replaceContent(controls, ...drawPanels(world));
const drawControlsLater = () => setTimeout(drawControls);

const read = <Content>(event: MessageEvent<string>) => JSON.parse(event.data) as Content;

function follow(): void {
  stream = new EventSource('/_simulator/stream');
  stream.addEventListener('records', event => showRecords(read<RecordedItem[]>(event)));
  stream.addEventListener('recorded', event => addRecord(read<RecordedItem>(event)));
  stream.addEventListener('changed', event => {
    world = read<WorldDescription>(event);
    // A control that is replaced while it is pressed would lose the press.
    if (!controls.querySelector('button:active, .toggle:active')) drawControls();
    else window.addEventListener('pointerup', drawControlsLater, { once: true });
    tellApps(world);
    setClock(world.clockOffset);
  });
}

/** Disconnects hidden tabs, since browsers open at most six connections to one address. */
function followWhileVisible(): void {
  stream?.close();
  if (!document.hidden) follow();
}

startRecords(find('records'));
startPhone(find('phone'));
followWhileVisible();
document.addEventListener('visibilitychange', followWhileVisible);
