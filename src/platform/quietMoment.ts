/** By then the screen shows the result of a press. */
const UNTIL_PAINTED_MS = 100;

const LONGEST_WAIT_MS = 1000;
const WAIT_WITHOUT_IDLE_CALLBACKS_MS = 50;

export const untilPainted = () =>
  new Promise<void>(resolve => {
    setTimeout(resolve, UNTIL_PAINTED_MS);
  });

/** Lets what has just been drawn be painted before more work begins. */
export const nextTask = () =>
  new Promise<void>(resolve => {
    setTimeout(resolve);
  });

/** Resolves when the app is idle. Safari can't tell, so there it waits a moment. */
export const quietMoment = () =>
  new Promise<void>(resolve => {
    if (typeof requestIdleCallback === 'function') {
      requestIdleCallback(() => resolve(), { timeout: LONGEST_WAIT_MS });
    } else {
      setTimeout(resolve, WAIT_WITHOUT_IDLE_CALLBACKS_MS);
    }
  });
