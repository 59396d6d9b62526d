import { atAppServer } from '@/config/appServer';

import type { Cookies } from './contract';

/** The simulator loads the pages, so it stores their cookies too. */
const askSimulator = async (method: string, list?: unknown): Promise<void> => {
  const body = JSON.stringify(list);
  const answer = await fetch(atAppServer('/_simulator/cookies'), { method, body });
  if (!answer.ok) throw new Error(`The simulator answered ${answer.status}`);
};

export const cookies: Cookies = {
  set: (_site, list) => askSimulator('POST', { list }),
  removeSession: () => askSimulator('DELETE'),
};
