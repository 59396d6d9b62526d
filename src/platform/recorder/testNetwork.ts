/*
 * Replaces the global `fetch` in tests with a router that works in memory. Posts to the recorder
 * are parsed into a list, questions about the phone or the outside are answered from a phone
 * object, and other addresses go to `answer`. Each request looks up the current members of the
 * returned object, so a test can change them midway.
 */
import type { Phone } from './contract';
import { newPhone } from './newPhone';

type Answer = (request: { address: string; init?: RequestInit }) => Response | Promise<Response>;
type Recorded = { service: string; name: string; data: Record<string, unknown> };

export const jsonAnswer = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { 'Content-Type': 'application/json' },
  });

type PlayedNetwork = {
  phone: Phone;
  answerAsPhone: () => Promise<Response>;
  answer: Answer;
  recorded: (service: string) => Promise<Recorded[]>;
};

/**
 * The network in tests. It stands in for the phone and the recorder, and `answer` for the
 * operator's services. `recorded` waits until everything that was sent has arrived.
 */
export function playNetwork(answer: Answer = () => jsonAnswer({}, 404)): PlayedNetwork {
  const entries: Recorded[] = [];
  // The phone is a copy, so that a test's changes don't reach `newPhone`.
  const network: PlayedNetwork = {
    phone: structuredClone(newPhone),
    answerAsPhone: async () => jsonAnswer(network.phone),
    answer,
    recorded: async (service: string) => {
      // `record` sends through a chain of promises, so an entry arrives a few turns after the
      // call. Waiting this way needs no timer.
      for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
      return entries.filter(entry => entry.service === service);
    },
  };
  global.fetch = async (input, init) => {
    const address = input instanceof Request ? input.url : input.toString();
    if (address.endsWith('/_simulator/record')) {
      entries.push(JSON.parse(init?.body as string) as Recorded);
      return jsonAnswer({});
    }
    // Both get the whole phone, which includes the two members that `readOutside` expects.
    if (/_simulator\/(phone|outside)$/.test(address)) return network.answerAsPhone();
    return network.answer({ address, init });
  };
  return network;
}
