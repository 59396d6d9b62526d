import type { PageRequest } from './contract';

/** What the browser's stand-in for a web view asks the simulator for. */
export type PageQuestion = PageRequest & { userAgent: string };

/** A page to frame, or why there is none. */
export type PageAnswer =
  | {
      /** Opens once. */
      address: string;
      /** The sites that frames stand for, by the origins that they really have. */
      sites: Record<string, string>;
      status: number;
    }
  | { failure: string };

/** What a framed page says to the app: a message of its own, or a link that was pressed. */
export type FrameMessage = { message: string } | { link: string };

/** Any page can post anything to the app's window, and so can a browser's extension. */
export function readFrameMessage(posted: unknown): FrameMessage | undefined {
  if (typeof posted !== 'object' || posted === null) return undefined;
  if ('message' in posted && typeof posted.message === 'string') {
    return { message: posted.message };
  }
  if ('link' in posted && typeof posted.link === 'string') return { link: posted.link };
  return undefined;
}
