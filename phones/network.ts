import type { Platform } from './linked';

interface Surroundings {
  platform: Platform;
  /** The server that everything is asked from. Without one the phone is offline. */
  server: string | undefined;
  /** Whose simulated services these are. */
  world: string;
  emit: (event: string, content: unknown) => void;
  reportError: (error: string) => void;
}

type Body = { string?: string; blob?: { blobId: string } } | undefined;
type Part = { type: 'string'; data: string } | { type: 'blob'; data: { blobId: string } };

/** Native modules for requests. They answer by events, and long texts travel as blobs. */
export function createNetwork({ platform, server, world, emit, reportError }: Surroundings) {
  const blobs = new Map<string, string>();
  let requests = 0;
  let open = 0;

  async function send(
    id: number,
    method: string,
    url: string,
    headers: Record<string, string>,
    data: Body,
    responseType: string,
  ) {
    open += 1;
    // Only then does React Native know an Android request's number.
    await Promise.resolve();
    try {
      if (!server || !url.startsWith(server)) throw new Error('No network');
      const body = data?.string ?? (data?.blob && blobs.get(data.blob.blobId));
      // Without a key for crash reports they go to the recorder, together with the start.
      if (body && /"service":"crashReports","name":"(?!start")/.test(body)) reportError(body);
      const answer = await fetch(url, {
        method,
        headers: { ...headers, cookie: `world=${world}` },
        body: body || undefined,
      });
      const text = await answer.text();
      const answered = Object.fromEntries(answer.headers);
      emit('didReceiveNetworkResponse', [id, answer.status, answered, url]);
      if (responseType === 'blob') blobs.set(`answer${id}`, text);
      const blob = { blobId: `answer${id}`, offset: 0, size: text.length };
      emit('didReceiveNetworkData', [id, responseType === 'blob' ? blob : text]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch {
      emit('didCompleteNetworkResponse', [id, 'No network', false]);
    } finally {
      open -= 1;
    }
  }

  type Query = {
    method: string;
    url: string;
    headers: Record<string, string>;
    data: Body;
    responseType: string;
  };

  /** Android is told the request's number, an iPhone chooses it. */
  const sendRequest = {
    android: (
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      data: Body,
      responseType: string,
    ) => void send(id, method, url, Object.fromEntries(headers), data, responseType),
    ios: (query: Query, answer: (id: number) => void) => {
      requests += 1;
      answer(requests);
      void send(requests, query.method, query.url, query.headers, query.data, query.responseType);
    },
  }[platform];

  return {
    isIdle: () => open === 0,
    modules: {
      Networking: { sendRequest },
      BlobModule: {
        createFromParts: (parts: Part[], id: string) => {
          const texts = parts.map(part =>
            part.type === 'string' ? part.data : blobs.get(part.data.blobId),
          );
          blobs.set(id, texts.join(''));
        },
      },
      FileReaderModule: { readAsText: async ({ blobId }: { blobId: string }) => blobs.get(blobId) },
      RNCNetInfo: {
        getCurrentState: async () => ({
          type: server ? 'wifi' : 'none',
          isConnected: !!server,
          isInternetReachable: !!server,
          details: server ? { isConnectionExpensive: false } : null,
        }),
      },
    },
  };
}
