import type { Cookies, SessionCookie } from './contract';

let jar: SessionCookie[] = [];

export const cookies: Cookies = {
  set: async (_site, list) => {
    const names = list.map(({ name }) => name);
    jar = [...jar.filter(({ name }) => !names.includes(name)), ...list];
  },
  removeSession: async () => {
    jar = [];
  },
};
