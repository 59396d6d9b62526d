type Listener = (link: string) => void;

const listeners = new Set<Listener>();
/**
 * A notification can be pressed while there is no home screen: before the app has started, and
 * after Android has closed its window.
 */
const waitingLinks: string[] = [];

/** Handles a press on a notification. */
export function openPushLink(link: string): void {
  if (listeners.size === 0) waitingLinks.push(link);
  listeners.forEach(listener => listener(link));
}

export function onDeepLink(listener: Listener): () => void {
  listeners.add(listener);
  waitingLinks.splice(0).forEach(link => listener(link));
  return () => {
    listeners.delete(listener);
  };
}
