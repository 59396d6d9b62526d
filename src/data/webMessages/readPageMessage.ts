/** A message that a page posts to the app. Each type has its own data. */
export type PostMessage = { type?: unknown; data?: unknown };

/** Undefined if the text isn't a message. Texts of pages can contain private data. */
export function readPageMessage(text: string): PostMessage | undefined {
  try {
    const content: unknown = JSON.parse(text);
    return typeof content === 'object' && content !== null ? content : undefined;
  } catch {
    return undefined;
  }
}

/** For reports. Leaves out all data about bookings, travellers and payments. */
export const describeMessage = ({ type }: PostMessage): string =>
  JSON.stringify({ type, data: '[removed]' });
