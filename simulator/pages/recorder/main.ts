/*
 * Connects the recorder page to the simulator's event stream. Records go straight to their list,
 * while each new state of the world is kept in `world` and redraws the controls, informs the apps
 * and sets the clock. The places for records and phone are set up before the stream opens.
 */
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

const IN_USE = 'button:active, .toggle:active, #clock:focus';

/** A control that is replaced while somebody uses it would lose the press, or what was typed. */
function drawControls(): void {
  if (!world) return;
  if (controls.querySelector(IN_USE)) {
    // A press ends with the first event and typing with the second. Either one leads back to
    // `drawControls`, which draws the latest world, not the one that was postponed.
    window.addEventListener('pointerup', drawControlsLater, { once: true });
    window.addEventListener('focusout', drawControlsLater, { once: true });
  } else {
    replaceContent(controls, ...drawPanels(world));
  }
}

/**
 * The timeout lets the current event finish, so a button gets its click before it's replaced.
 */
const drawControlsLater = () => setTimeout(drawControls);

const read = <Content>(event: MessageEvent<string>) => JSON.parse(event.data) as Content;

function follow(): void {
  stream = new EventSource('/_simulator/stream');
  stream.addEventListener('records', event => showRecords(read<RecordedItem[]>(event)));
  stream.addEventListener('recorded', event => addRecord(read<RecordedItem>(event)));
  stream.addEventListener('changed', event => {
    world = read<WorldDescription>(event);
    drawControls();
    tellApps(world);
    setClock(world.clockOffset);
  });
}

/** Disconnects hidden tabs, since browsers open at most six connections to one address. */
function followWhileVisible(): void {
  // Closing first prevents two streams at once, which would add each record twice.
  stream?.close();
  if (!document.hidden) follow();
}

startRecords(find('records'));
startPhone(find('phone'));
followWhileVisible();
document.addEventListener('visibilitychange', followWhileVisible);
