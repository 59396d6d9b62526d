/** What a page posts to the app. Each type brings data of its own. */
export type PostMessage = { type?: unknown; data?: unknown };

/** Undefined when the text is no message. Any other text of a page could hold private data. */
export function readPageMessage(text: string): PostMessage | undefined {
  try {
    const content: unknown = JSON.parse(text);
    return typeof content === 'object' && content !== null ? content : undefined;
  } catch {
    return undefined;
  }
}

/** For reports: what a page says of a booking, its traveller or a payment stays on the phone. */
export const describeMessage = ({ type }: PostMessage): string =>
  JSON.stringify({ type, data: '[removed]' });
