/**
 * Increases whenever a session starts or ends, and when somebody types a password. Read it before
 * requesting a customer's data: if it has changed by the time the response arrives, drop the
 * response.
 */
export let sessionEpoch = 0;

export function raiseSessionEpoch(): void {
  sessionEpoch += 1;
}
