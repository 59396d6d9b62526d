/*
 * Keeps a recorder page up to date: it gets the present state first, then an event for each change
 * until its connection closes.
 */
import type { ServerResponse } from 'node:http';

import { openEventStream } from './exchange';
import { describe } from './tools';
import type { RecordedItem, World } from './world';

/** Sends new records and changes of the world to a recorder page. */
export function follow(world: World, response: ServerResponse): void {
  const tell = openEventStream(response);
  const onRecorded = (item: RecordedItem) => tell('recorded', item);
  const onForgotten = () => tell('records', []);
  const onChanged = () => tell('changed', describe(world));

  tell('records', world.records);
  onChanged();
  world.on('recorded', onRecorded).on('forgotten', onForgotten).on('changed', onChanged);
  // Without this, the world would keep writing to closed pages. Removing a listener needs the same
  // function that was added, hence the constants.
  response.on('close', () => {
    world.off('recorded', onRecorded).off('forgotten', onForgotten).off('changed', onChanged);
  });
}
