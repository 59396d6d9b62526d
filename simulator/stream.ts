import type { ServerResponse } from 'node:http';

import { describe } from './tools';
import type { RecordedItem, World } from './world';

/** Sends new records and changes of the world to a recorder page. */
export function follow(world: World, response: ServerResponse): void {
  const tell = (event: string, data: unknown) =>
    response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`);
  const onRecorded = (item: RecordedItem) => tell('recorded', item);
  const onForgotten = () => tell('records', []);
  const onChanged = () => tell('changed', describe(world));

  response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  tell('records', world.records);
  onChanged();
  world.on('recorded', onRecorded).on('forgotten', onForgotten).on('changed', onChanged);
  response.on('close', () => {
    world.off('recorded', onRecorded).off('forgotten', onForgotten).off('changed', onChanged);
  });
}
