type Listener = (link: string) => void;

const listeners = new Set<Listener>();
/**
 * A notification can be pressed while there is no home screen: before the app has started, and
 * after the phone has closed its window.
 */
const waitingLinks: string[] = [];

/** Handles a press on a notification. An older home screen may be in a window that is closing. */
export function openPushLink(link: string): void {
  const newest = [...listeners].at(-1);
  if (newest) newest(link);
  else waitingLinks.push(link);
}

export function onDeepLink(listener: Listener): () => void {
  listeners.add(listener);
  waitingLinks.splice(0).forEach(link => listener(link));
  return () => {
    listeners.delete(listener);
  };
}
