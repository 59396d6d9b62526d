/**
 * Rises whenever a session begins or ends, and when somebody types a password. Whoever asks for a
 * customer's records notes it first: an answer that comes after it has changed belongs to nobody any
 * more.
 */
export let sessionEpoch = 0;

export function raiseSessionEpoch(): void {
  sessionEpoch += 1;
}
