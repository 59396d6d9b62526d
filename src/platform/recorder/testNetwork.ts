import type { Phone } from './contract';

type Answer = (request: { address: string; init?: RequestInit }) => Response | Promise<Response>;
type Recorded = { service: string; name: string; data: Record<string, unknown> };

const phone: Phone = {
  flags: {},
  region: 'GB',
  publicAddress: '203.0.113.7',
  permissions: {
    location: 'undetermined',
    notifications: 'undetermined',
    tracking: 'undetermined',
  },
  storePage: true,
};

export const jsonAnswer = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { 'Content-Type': 'application/json' },
  });

/**
 * The network of a test. It plays the phone and the recorder; `answer` plays the operator's services.
 * `recorded` waits until all that was on its way has arrived.
 */
export function playNetwork(answer: Answer = () => jsonAnswer({}, 404)) {
  const entries: Recorded[] = [];
  const network = {
    phone: structuredClone(phone),
    answer,
    recorded: async (service: string) => {
      for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
      return entries.filter(entry => entry.service === service);
    },
  };
  global.fetch = async (input, init) => {
    const address = String(input);
    if (address.endsWith('/_simulator/record')) {
      entries.push(JSON.parse(String(init?.body)) as Recorded);
      return jsonAnswer({});
    }
    if (address.endsWith('/_simulator/phone')) return jsonAnswer(network.phone);
    return network.answer({ address, init });
  };
  return network;
}
