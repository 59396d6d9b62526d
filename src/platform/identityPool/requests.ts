import type { CognitoUserPool } from 'amazon-cognito-identity-js';

import { NETWORK_ERROR_CODE } from './contract';

const TIMEOUT_MS = 8000;

type Answer = (error: (Error & { code?: string }) | null, content?: unknown) => void;
type Request = (operation: string, content: unknown, answer: Answer) => void;

/** The part of the library that sends requests. It is missing from its types. */
type Sender = { request: Request; requestWithRetry: Request };

const noAnswer = (reason: string) => Object.assign(new Error(reason), { code: NETWORK_ERROR_CODE });

/**
 * Sends each request once, with a time limit. By default the library retries a renewal for seconds,
 * even after a refusal, and the silent sign-in that follows needs that time.
 */
export function askOnce(pool: CognitoUserPool): void {
  const sender = (pool as unknown as { client: Sender }).client;
  const send = sender.request.bind(sender);
  const ask: Request = (operation, content, answer) => {
    let isOver = false;
    const patience = setTimeout(() => {
      isOver = true;
      answer(noAnswer(`No answer within ${TIMEOUT_MS} ms`));
    }, TIMEOUT_MS);
    send(operation, content, (error, answered) => {
      if (isOver) return;
      clearTimeout(patience);
      // Errors of the pool always have a name. Without one, something else answered or the response
      // was incomplete.
      answer(error && !error.code ? noAnswer(error.message) : error, answered);
    });
  };
  sender.request = ask;
  sender.requestWithRetry = ask;
}
