import type { PageRequest } from './contract';

/** The request that the browser's web view sends to the simulator. */
export type PageQuestion = PageRequest & { userAgent: string };

/** A page to show in a frame, or the reason why there is none. */
export type PageAnswer =
  | {
      /** Can be opened once. */
      address: string;
      /** The origins used in frames, mapped to the sites they stand for. */
      sites: Record<string, string>;
      status: number;
    }
  | { failure: string };

/** Sent by a framed page to the app: a message, or a link that was pressed. */
export type FrameMessage = { message: string } | { link: string };

/** Checked, since any page or browser extension can post messages to the window. */
export function readFrameMessage(posted: unknown): FrameMessage | undefined {
  if (typeof posted !== 'object' || posted === null) return undefined;
  if ('message' in posted && typeof posted.message === 'string') {
    return { message: posted.message };
  }
  if ('link' in posted && typeof posted.link === 'string') return { link: posted.link };
  return undefined;
}
